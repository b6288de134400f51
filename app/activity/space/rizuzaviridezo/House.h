/*
 * Turns one roof record of the street into pictures: a strip of wall, a shade over both rows and a
 * strip of roof, all as wide as the record says. It reads the record only while it is built, so
 * later changes to the street don't reach it.
 */
#pragma once

#include "app/activity/space/rizuzaviridezo/Street.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Quad.h"
#include "stage/display/TiledImage.h"

namespace rizuzaviridezo
{

// A roof and the wall below it. Positioned by the roof's upper left corner.
class House : public GameNode
{
public:
    House(stage::Ref<GameContent> content, const Street::Roof& roof) : GameNode(std::move(content))
    {
        constexpr float TILE_SIZE = Street::TILE_SIZE;
        setName("house");
        const auto roofPictures = textures("roof"), wallPictures = textures("wall");
        const float width = TILE_SIZE * static_cast<float>(roof.cols);
        // The index wraps round the list of pictures: with three of them, roof 4 gets picture 1.
        // Both lists must hold at least one picture, or the remainder has no divisor.
        add<stage::TiledImage>(wallPictures[roof.index % wallPictures.size()], width, TILE_SIZE)
            ->setY(TILE_SIZE);
        const auto shade = add<stage::Quad>(width, 2 * TILE_SIZE, stage::SHADE);
        shade->setCornerAlphas({0, 0.3f, 0.1f, 0.5f});
        add<stage::TiledImage>(roofPictures[roof.index % roofPictures.size()], width, TILE_SIZE);
        setX(TILE_SIZE * static_cast<float>(roof.col));
    }
};

} // namespace rizuzaviridezo
