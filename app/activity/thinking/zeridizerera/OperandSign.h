#pragma once

#include "app/activity/thinking/zeridizerera/Cargo.h"
#include "app/view/base/GameContent.h"
#include "stage/display/Image.h"

namespace zeridizerera
{

// The picture of an operator. Positioned by its centre.
class OperandSign : public stage::Image
{
public:
    OperandSign(const GameContent& content, Operand operand) : Image(content.assets->texture(nameOf(operand)))
    {
        alignPivot();
    }

private:
    static const char* nameOf(Operand operand)
    {
        constexpr const char* NAMES[] = {"operand_add", "operand_minus", "operand_multiply",
                                         "operand_divide"};
        return NAMES[static_cast<int>(operand)];
    }
};

} // namespace zeridizerera
