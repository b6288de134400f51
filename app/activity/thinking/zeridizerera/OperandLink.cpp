/*
 * Switches a link between an empty ring that can be touched and an operator's sign that can't.
 * addOperand() expects a link without a sign; both ways of removing one end in clear().
 */
#include "app/activity/thinking/zeridizerera/OperandLink.h"

#include "app/view/base/RisingMark.h"

using namespace stage;

namespace zeridizerera
{

OperandLink::OperandLink(Ref<GameContent> content)
    : Button(110.f, 110.f, BLACK, 0.f), // room for a finger
      _content(std::move(content))
{
    face().alignPivot();
    add<Image>(_content->assets->texture("link_hbar"))->alignPivot();
    _emptyRing = add<Image>(_content->assets->texture("link_joint"));
    _emptyRing->alignPivot();
}

void OperandLink::addOperand(Operation operation)
{
    setTouchable(false);
    _emptyRing->hide();
    _sign = add<OperandSign>(*_content, operation);
}

void OperandLink::refuseOperation()
{
    // The member is emptied as the sign is handed to the rising mark, so that clear() doesn't
    // remove the sign.
    if (_sign)
        add<RisingMark>(std::exchange(_sign, nullptr));
    clear();
}

void OperandLink::clear()
{
    setTouchable(true);
    _emptyRing->show();
    if (_sign)
        std::exchange(_sign, nullptr)->removeFromParent();
}

} // namespace zeridizerera
