#pragma once

#include "app/activity/attention/rarozuzi/Track.h"
#include "app/view/base/GameNode.h"

namespace rarozuzi
{

// One tile of the row: a pillar with whatever sits on it, or a gap.
class Pillar : public GameNode
{
public:
    static constexpr float WIDTH = 128;

    // `variant` chooses among the pictures of food or fire.
    Pillar(stage::Ref<GameContent> content, Track::Tile tile, int variant);

    static float pillarHeight(); // without its food or fire
    Track::Tile tile() const { return _tile; }
    void consumeFood();

private:
    Track::Tile _tile;
    stage::Ref<stage::Node> _foodOrFire;
};

} // namespace rarozuzi
