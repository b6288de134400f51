#pragma once

#include "app/activity/thinking/zeridizerera/OperandSign.h"
#include "stage/controls/Button.h"

namespace zeridizerera
{

// The bar between two wagons, with a ring that takes an operator. Positioned by the ring's centre.
class OperandLink : public stage::Button
{
public:
    explicit OperandLink(stage::Ref<GameContent> content);

    // Puts an operator on the link, which can't be touched while it holds one.
    void addOperand(Operation operation);
    void refuseOperation(); // the operator's sign flies off
    void clear();           // removes the sign immediately

private:
    stage::Ref<GameContent> _content;
    stage::Ref<stage::Node> _emptyRing;
    stage::Ref<OperandSign> _sign;
};

} // namespace zeridizerera
