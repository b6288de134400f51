#pragma once

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"
#include "stage/physics/World.h"

namespace rovodozezeduv
{

// A donut on a rope that swings from just below the dashboard. Until start() it stays still, held to the
// right; then it swings until the rope is cut.
class Swing : public GameNode
{
public:
    static constexpr float ROPE_TOP_Y = BaseDashBoard::BOARD_HEIGHT;

    // The donut waits at `start`, then swings about `pivot`. Both points are relative to the rope's top.
    Swing(stage::Ref<GameContent> content, stage::Ref<stage::Texture> donut, stage::Point start,
          stage::Point pivot);

    void start() { _world.resume(); }
    void stop() { _world.pause(); }
    void cut();
    bool isCut() const { return _isCut; }

protected:
    stage::World _world{steps()};
    stage::Ref<stage::Body> _donut;

private:
    void stretchRope();

    stage::Ref<stage::TiledImage> _rope;
    stage::Ref<stage::Image> _knot;
    bool _isCut = false;
};

} // namespace rovodozezeduv
