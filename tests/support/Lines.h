#pragma once

#include "app/kit/PairLines.h"
#include "stage/Stage.h"
#include "tools/drive/Player.h"

#include <vector>

// Returns a line for each pair, from its first endpoint to its second. Together, the lines fill the field. If
// there is no solution, returns no lines.
std::vector<std::vector<Cell>> solveLines(const PairLines::Field& field);

// Draws with the finger from cell to cell of a grid that lies on `board`.
inline void drawLine(Player& player, const stage::Node& board, const Grid& grid,
                     const std::vector<Cell>& cells)
{
    stage::Stage& stage = stage::Stage::get();
    stage.press(board.toStage(grid.middleOf(cells.front())));
    for (const Cell cell : cells)
    {
        stage.move(board.toStage(grid.middleOf(cell)));
        player.wait(0.02);
    }
    stage.release();
}
