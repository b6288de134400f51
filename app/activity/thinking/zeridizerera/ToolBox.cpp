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
    for (const Operand operand : OPERANDS)
    {
        const auto tool = add<Button>(make<OperandSign>(*this->content(), operand));
        tool->setPosition(GAP_X * (static_cast<float>(_tools.size()) - 1.5f), frame->height() / 2);
        tool->onTriggered([this, operand] { select(operand); });
        _tools.push_back(tool);
    }
}

void ToolBox::select(Operand operand)
{
    play(SoundManager::SELECT);
    const bool isSelected = _operand == operand;
    deselect();
    if (isSelected)
        return;
    _operand = operand;
    setChosen(*_tools[static_cast<int>(operand)], true);
    raise(SELECT_OPERAND);
}

void ToolBox::deselect()
{
    if (_operand)
        setChosen(*_tools[static_cast<int>(*_operand)], false);
    _operand = {};
}

} // namespace zeridizerera
