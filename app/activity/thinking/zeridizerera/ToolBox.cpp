/*
 * Builds a row of operator buttons and keeps at most one of them chosen. A tap goes through
 * select(), which marks the button and raises SELECT_OPERAND. The choice stays in _operation until
 * deselect() clears it.
 */
#include "app/activity/thinking/zeridizerera/ToolBox.h"

#include "app/activity/thinking/zeridizerera/OperandSign.h"
#include "app/kit/Chosen.h"

using namespace stage;

namespace zeridizerera
{

ToolBox::ToolBox(Ref<GameContent> content) : GameNode(std::move(content))
{
    constexpr float GAP_X = 96;
    const auto frame = add<Image>(texture("tool_box"));
    frame->alignPivot(0.5f, 0);
    for (const Operation operation : OPERATIONS)
    {
        const auto tool = add<Button>(make<OperandSign>(*this->content(), operation));
        // The size is read before the push, so x runs -144, -48, 48, 144: a row of four is centred
        // on the frame.
        tool->setPosition(GAP_X * (static_cast<float>(_tools.size()) - 1.5f), frame->height() / 2);
        tool->onTriggered([this, operation] { select(operation); });
        _tools.push_back(tool);
    }
}

void ToolBox::select(Operation operation)
{
    play(SoundManager::SELECT);
    // Compared before deselect() empties _operation; a second tap on the chosen tool thus only
    // releases it.
    const bool isSelected = _operation == operation;
    deselect();
    if (isSelected)
        return;
    _operation = operation;
    setChosen(*_tools[static_cast<int>(operation)], true);
    raise(SELECT_OPERAND);
}

void ToolBox::deselect()
{
    if (_operation)
        setChosen(*_tools[static_cast<int>(*_operation)], false);
    _operation = {};
}

} // namespace zeridizerera
