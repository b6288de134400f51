#pragma once

#include "app/view/base/GameNode.h"

namespace ruvudodariz
{

// A starfish that turns in its bubble, for the ball to pick up. Positioned by its centre.
class StarFish : public GameNode
{
public:
    // `kind`: index of the picture, taken modulo the number of pictures.
    StarFish(stage::Ref<GameContent> content, int kind);
};

} // namespace ruvudodariz
