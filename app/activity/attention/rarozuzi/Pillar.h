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

    // `turn`: how many of its kind came before; foods and fires look different by turns.
    Pillar(stage::Ref<GameContent> content, Track::Tile tile, int turn);

    static float shaftHeight(); // without its load
    Track::Tile tile() const { return _tile; }
    void consume(); // its food

private:
    Track::Tile _tile;
    stage::Ref<stage::Node> _load; // food or fire
};

} // namespace rarozuzi
