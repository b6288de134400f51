#pragma once

#include "app/activity/space/dovuviriziz/Span.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Quad.h"
#include "stage/display/TiledImage.h"

namespace dovuviriziz
{

// A layer of the cake, or a piece of a layer. Positioned by the middle of its lower edge.
class Cake : public GameNode
{
public:
    static constexpr float HEIGHT = 64;

    // `pictureX` is the x at which the tiled picture begins: the same for both pieces of a cut layer.
    Cake(stage::Ref<GameContent> content, int kind, Span span, int pictureX)
        : GameNode(std::move(content)), _kind(kind)
    {
        const auto pictures = textures("cake_");
        const auto width = static_cast<float>(span.width());
        add<stage::TiledImage>(pictures[kind % pictures.size()], width, HEIGHT)
            ->setOffset(static_cast<float>(pictureX - span.left), 0);
        // A cake is round, and the light comes from the left. The shade is warm, or icing would turn grey.
        const auto addShade = [this, width](float x, float leftAlpha, float rightAlpha)
        {
            const auto shadeQuad = add<stage::Quad>(width / 2, HEIGHT, 0x7A2440);
            shadeQuad->setX(x);
            shadeQuad->setCornerAlphas({leftAlpha, rightAlpha, leftAlpha, rightAlpha});
        };
        addShade(0, 0.16f, 0);
        addShade(width / 2, 0, 0.42f);
        alignPivot(0.5f, 1);
        setX(span.middle());
    }

    int kind() const { return _kind; }

private:
    int _kind;
};

} // namespace dovuviriziz
