/*
 * Picks an operator's texture by the operator's place in the enum and centres the picture on its
 * position.
 */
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
    OperandSign(const GameContent& content, Operation operation)
        : Image(content.assets->texture(pictureNameOf(operation)))
    {
        alignPivot();
    }

private:
    // Static, because it runs before the base class is constructed. NAMES must keep the order of
    // Operation: MULTIPLY is 2 and finds "operand_multiply".
    static const char* pictureNameOf(Operation operation)
    {
        constexpr const char* NAMES[] = {"operand_add", "operand_minus", "operand_multiply",
                                         "operand_divide"};
        return NAMES[static_cast<int>(operation)];
    }
};

} // namespace zeridizerera
