#pragma once

#include "stage/display/Quad.h"
#include "stage/display/TiledImage.h"

namespace decalcomanie
{

// A page of paper that meets another one at a fold. Positioned by its centre.
class Page : public stage::Node
{
public:
    static constexpr float WIDTH = 420, HEIGHT = 520;
    static constexpr stage::Color COLOR = 0xFFEFC8; // cream, so that the white cells stand out

    enum class Fold
    {
        LEFT,
        RIGHT
    };

    Page(stage::Ref<stage::Texture> paper, stage::Color color, Fold fold)
    {
        add<stage::TiledImage>(std::move(paper), WIDTH, HEIGHT, color)->setPosition(-WIDTH / 2, -HEIGHT / 2);
        // Shade, where the page bends down to the fold.
        constexpr float BEND_WIDTH = 60, SHADE_ALPHA = 0.16f;
        const bool isFoldAtLeft = fold == Fold::LEFT;
        const auto shade = add<stage::Quad>(BEND_WIDTH, HEIGHT, 0x6B4A2E);
        shade->setTouchable(false);
        shade->setPosition(isFoldAtLeft ? -WIDTH / 2 : WIDTH / 2 - BEND_WIDTH, -HEIGHT / 2);
        shade->setCornerAlphas(isFoldAtLeft ? stage::CornerAlphas{SHADE_ALPHA, 0, SHADE_ALPHA, 0}
                                            : stage::CornerAlphas{0, SHADE_ALPHA, 0, SHADE_ALPHA});
    }

    // Puts a thing on the paper, below the shade.
    void lay(stage::Node& thing) { addAt(thing, 1); }
};

} // namespace decalcomanie
