#pragma once

#include "app/kit/PairLines.h"
#include "stage/Stage.h"
#include "tools/drive/Player.h"

#include <vector>

// A line from the first end of each pair to the other, so that no cell is left: the first such solution, or
// nothing when there is none.
std::vector<std::vector<Cell>> solveLines(const PairLines::Field& field);

// Draws with the finger from cell to cell of a grid that lies on `ground`.
inline void drawLine(Player& player, const stage::Node& ground, const Grid& grid,
                     const std::vector<Cell>& cells)
{
    stage::Stage& stage = stage::Stage::get();
    stage.press(ground.toStage(grid.middleOf(cells.front())));
    for (const Cell cell : cells)
    {
        stage.move(ground.toStage(grid.middleOf(cell)));
        player.wait(0.02);
    }
    stage.release();
}
