/*
 * Shows one star: the texture of its pattern, tinted in its colour and with a white glow, over an
 * unseen square that sets the touch area.
 */
#pragma once

#include "app/activity/observation/twinklestar/Star.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

namespace twinklestar
{

constexpr stage::Color COLORS[] = {0xFFFF00, 0x8BC5EB, 0xFBB254, 0x95C94F, 0xEF5068, 0xC9A9D0};

// A star in the sky, positioned by its centre and touchable all over its cell.
class StarNode : public GameNode
{
public:
    // Game also takes it as the cell size of its grid and as the distance beyond the screen edge,
    // so a change here moves the stars as well.
    static constexpr float SIZE = 128;

    StarNode(stage::Ref<GameContent> content, Star star) : GameNode(std::move(content))
    {
        setName("star_" + std::to_string(star.pattern) + "_" + std::to_string(star.color));
        add<stage::Quad>(SIZE, SIZE, stage::WHITE, 0.f)->alignPivot();
        // Pattern and colour are plain indices: the pattern must be below the number of these
        // textures, the colour below the length of COLORS.
        const auto body = add<stage::Image>(textures("pattern_")[star.pattern]);
        body->alignPivot();
        body->setTint(COLORS[star.color]);
        setFilter(stage::Filter::glow({.color = stage::WHITE, .blur = 3, .strength = 2}));
    }
};

} // namespace twinklestar
