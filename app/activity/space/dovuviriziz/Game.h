#pragma once

#include "app/activity/space/dovuviriziz/Cake.h"
#include "app/view/base/BaseGame.h"

namespace dovuviriziz
{

// A cake that grows layer by layer. The next layer slides to and fro above it and falls at a touch; what
// hangs over is cut off. Each layer that lands completes a level; a layer that misses ends the run.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;
    void init(int level) override { bringLayer(); }

private:
    void bringLayer();
    void slide(float seconds);
    void drop();
    void land(Span layer, const Cut& cut);
    void tumble(Cake& piece, float spin);
    double lowerCake();
    stage::Point placeForScore() const;
    float topY() const; // of the cake's upper edge, in _cake's coordinates

    stage::Ref<stage::Node> _cake;
    Span _topSpan;
    int _layerCount = 0;
    stage::Ref<Cake> _layer; // the one that slides
    float _velocity = 0;     // units a second
};

} // namespace dovuviriziz
