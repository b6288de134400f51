/*
 * Turns a sign into a picture, with the shape choosing the texture and the color choosing the
 * tint.
 */
#pragma once

#include "app/activity/reasoning/rodiradudud/Pattern.h"
#include "app/view/base/GameContent.h"
#include "stage/display/Image.h"

namespace rodiradudud
{

// The picture of a sign, positioned by its centre.
class Symbol : public stage::Image
{
public:
    static constexpr float SCALE_ON_KEY = 0.62f, SCALE_ON_CLOCK = 0.5f;

    Symbol(const GameContent& content, Sign sign) : Image(content.assets->textures("symbol_")[sign.shape])
    {
        // One entry for each color that Pattern deals, so the sign's color must be 0 or 1.
        constexpr stage::Color PATTERN_COLORS[] = {0xB01B86, 0x316FB7};
        setTint(PATTERN_COLORS[sign.color]);
        // Adding the color gives two signs of the same shape different names.
        setName(pictureName() + "_" + std::to_string(sign.color));
        setTouchable(false);
        alignPivot();
    }
};

} // namespace rodiradudud
