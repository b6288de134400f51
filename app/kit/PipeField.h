#pragma once

#include "app/kit/PairLines.h"
#include "stage/assets/Assets.h"
#include "stage/display/Node.h"

#include <functional>
#include <string>

// Cells on which the finger joins pairs of outlets by pipes. The game provides "floor_tile"; the other
// pictures come from art/main, unless the game has its own of the same names. Each picture fills a cell.
class PipeField : public stage::Node
{
public:
    static constexpr float CELL_SIZE = 210;
    static constexpr double MOVE_TIME = 0.8;
    struct Pair
    {
        std::array<Cell, 2> ends;
        stage::Color tint = stage::WHITE;
        std::string signPicture = {}; // name of the picture shown on both ends, if any
    };

    PipeField(stage::Ref<stage::Assets> assets, GridSize size, const std::vector<Pair>& pairs,
              bool joinsDiagonally = true);

    const PairLines& lines() const { return _lines; }
    // Called when the finger has changed a pipe.
    void onDrawn(std::function<void(PairLines::Change)> listener) { _listener = std::move(listener); }
    // Draws a pipe from each of these cells to the next without a finger, for a title picture.
    void draw(const std::vector<Cell>& cells);

    // Slides in from the right to its current position, while its siblings slide out to the left and are
    // removed.
    void arrive();

private:
    void showPipes();
    void swell(int pair);
    void addPiece(const std::string& picture, Cell cell, Direction direction, stage::Color tint);

    stage::Ref<stage::Assets> _assets;
    PairLines _lines;
    std::vector<Pair> _pairs;
    stage::Ref<stage::Node> _pieces;
    std::function<void(PairLines::Change)> _listener = [](PairLines::Change) {};
};
