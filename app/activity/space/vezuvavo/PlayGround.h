#pragma once

#include "app/kit/PairLines.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

#include <optional>

namespace vezuvavo
{

// A garden in which the finger plants rows of flowers, each from a flower to its twin. Raises LEVEL_COMPLETE
// when all twins are joined and the garden is full.
class PlayGround : public GameNode
{
public:
    PlayGround(stage::Ref<GameContent> content, PairLines::Field garden);

private:
    void followTouch(const stage::Touch& touch);
    void updateFlowers();
    stage::Ref<stage::Image> addFlower(int kind, Cell cell);
    stage::Ref<stage::Image> growFlower(int kind, Cell cell);
    void swellFlowers(int kind);
    std::optional<int> kindAt(Cell cell) const;

    PairLines _lines;
    stage::Ref<stage::Node> _flowerBed;
    std::vector<stage::Ref<stage::Image>> _flowers; // by cell index; null where none grows
};

} // namespace vezuvavo
