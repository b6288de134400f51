#pragma once

#include "app/activity/thinking/shared/Position.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Shape.h"

#include <optional>

namespace dodadodido
{

// A sheet that is ruled in squares. Stones lie on the crossings inside.
class PlayGround : public GameNode
{
public:
    static constexpr float TILE_SIZE = 50;

    PlayGround(stage::Ref<GameContent> content, GridSize squares);

    // Returns a grid with one crossing in the middle of each cell. Its upper left corner lies at GRID_CORNER.
    const Grid& crossings() const { return _crossings; }
    static constexpr stage::Point GRID_CORNER = {TILE_SIZE / 2, TILE_SIZE / 2};
    static stage::Ref<stage::Node> makeStone(const GameNode& node, thinking::Side side);
    // Lights up the lines that meet at a crossing, or none.
    void lightLines(std::optional<Cell> crossing);

private:
    Grid _crossings;
    stage::Ref<stage::Shape> _litLines;
};

} // namespace dodadodido
