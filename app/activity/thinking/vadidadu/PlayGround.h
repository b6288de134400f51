#pragma once

#include "app/activity/thinking/vadidadu/Dog.h"
#include "app/activity/thinking/vadidadu/Walk.h"
#include "app/kit/DepthOrder.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Shape.h"

#include <functional>
#include <optional>

namespace vadidadu
{

// A meadow as it is seen, and the dog that walks over it.
class PlayGround : public GameNode
{
public:
    // `mayWalk` is asked before each step of the dog.
    PlayGround(stage::Ref<GameContent> content, std::function<bool()> mayWalk);

    void init(const stage::Json& level);
    // The box around the tiles.
    stage::Rect area() const { return _ground->boundsIn(*this); }
    void onTapped(std::function<void(Cell)> listener); // the cell may lie outside the meadow
    // Called when the dog has come home, or stepped on lava, and begins to fade.
    void onEnd(std::function<void(bool isHome)> listener) { _onEnd = std::move(listener); }

    Tile at(Cell cell) const { return _meadow->at(cell); }
    void lay(Tile tile, Cell cell);

    void sendOff() { walkOn(); }
    void resetDog();
    // Returns whether the dog has come home or stepped on lava.
    bool hasWalkEnded() const { return _hasWalkEnded; }

private:
    struct StandingItem : Footprint
    {
        stage::Ref<stage::Node> picture;
    };

    void showTile(Cell cell);
    void addStone(Cell cell);
    void removeStone(Cell cell);
    stage::Ref<stage::Node> makeTile(Tile tile) const;
    void setDogFootprint(Footprint footprint);
    void sortByDepth();

    void walkOn();
    void moveDog(Cell from);
    void sinkTile();
    void endWalk(bool isHome);
    void showBeam();

    SlantedGrid _grid{{}, TILE_WIDTH};
    std::optional<Meadow> _meadow;
    std::optional<Walk> _walk;
    stage::Steps _walkSteps{*this}; // the dog's timers and tweens
    bool _hasWalkEnded = false;
    std::function<bool()> _mayWalk;
    std::function<void(bool)> _onEnd;

    stage::Ref<stage::Shape> _light;
    stage::Ref<stage::Node> _ground, _standingLayer;
    std::vector<stage::Ref<stage::Node>> _tiles; // null in a hole
    stage::Ref<Dog> _dog;
    std::vector<StandingItem> _items; // the dog comes last, so that a stone laid in its cell doesn't hide it
};

} // namespace vadidadu
