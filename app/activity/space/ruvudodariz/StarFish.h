#pragma once

#include "app/view/base/GameNode.h"

namespace ruvudodariz
{

// A starfish that turns in its bubble, for the ball to pick up. Its place is its middle.
class StarFish : public GameNode
{
public:
    // `kind`: which of the pictures, counted on and on.
    StarFish(stage::Ref<GameContent> content, int kind);
};

} // namespace ruvudodariz
