/*
 * Assembles the ship from a hull and the particle trail at its tail.
 */
#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/display/Particles.h"

namespace vivazavuvezov
{

// The spaceship, positioned by its centre and facing right.
class SpaceShip : public GameNode
{
public:
    explicit SpaceShip(stage::Ref<GameContent> content) : GameNode(std::move(content))
    {
        // Made before the trail, which needs its width, but added after it, so that the hull is
        // drawn on top.
        const auto hull = stage::make<stage::Image>(texture("spaceship"));
        hull->alignPivot();
        // The parameter of the same name has been moved from, hence the member function.
        trail = add<stage::Particles>(this->content()->assets->particles("trail"), texture("trail"));
        trail->setX(-hull->width() / 2);
        add(hull);
        noseX = hull->width() / 2;
    }

    stage::Ref<stage::Particles> trail;
    // Distance from the ship's centre to its nose, before any turn. The game tests this point, not
    // the centre, for hits.
    float noseX;
};

} // namespace vivazavuvezov
