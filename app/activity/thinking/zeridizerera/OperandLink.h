#pragma once

#include "app/activity/thinking/zeridizerera/OperandSign.h"
#include "stage/controls/Button.h"

namespace zeridizerera
{

// The bar between two wagons, with a ring that takes an operand. Its place is the middle of the ring.
class OperandLink : public stage::Button
{
public:
    explicit OperandLink(stage::Ref<GameContent> content);

    // While it holds one, no touch reaches it.
    void addOperand(Operand operand);
    void refuseOperand(); // its sign flies off
    void clear();         // at once

private:
    stage::Ref<GameContent> _content;
    stage::Ref<stage::Node> _joint;
    stage::Ref<OperandSign> _sign;
};

} // namespace zeridizerera
