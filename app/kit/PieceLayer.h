#pragma once

#include "app/kit/Grid.h"
#include "stage/display/Node.h"

#include <functional>
#include <utility>
#include <vector>

// Shows the pieces of a grid, with a picture in each cell that holds a piece. Call its functions when pieces
// come, move or go. Pictures are positioned by their pivot.
template <class Picture> class PieceLayer : public stage::Node
{
public:
    // `pivotInCell`: where a picture's pivot lies, measured from the upper left corner of its cell.
    PieceLayer(Grid grid, stage::Point pivotInCell)
        : _grid(grid), _pivotInCell(pivotInCell), _pictures(grid.size())
    {
    }
    explicit PieceLayer(Grid grid) : PieceLayer(grid, grid.middleOf({0, 0})) {}

    stage::Point placeOf(Cell cell) const
    {
        const stage::Rect box = _grid.boxOf(cell);
        return stage::Point{box.x, box.y} + _pivotInCell;
    }
    // Null where there is no picture.
    Picture* at(Cell cell) const { return _pictures[_grid.indexOf(cell)].get(); }

    // Called with the cell on which a finger is lifted.
    void onTapped(std::function<void(Cell)> listener)
    {
        onTouch(
            [this, listener = std::move(listener)](const stage::Touch& touch)
            {
                if (const Cell cell = _grid.cellAt(touch.in(*this)); touch.ended() && _grid.contains(cell))
                    listener(cell);
            });
    }

    void clear()
    {
        removeChildren();
        _pictures.assign(_grid.size(), nullptr);
    }
    void put(Cell cell, stage::Ref<Picture> picture)
    {
        picture->setPosition(placeOf(cell));
        _pictures[_grid.indexOf(cell)] = add(std::move(picture));
    }
    // Puts a picture into a cell. The picture fades in as it falls there from above the grid.
    void drop(Cell cell, stage::Ref<Picture> picture, double seconds, double delay)
    {
        put(cell, picture);
        picture->setY(placeOf({cell.col, -1}).y);
        picture->setAlpha(0);
        picture->tween(seconds, {.y = placeOf(cell).y, .alpha = 1, .delay = delay});
    }
    // Replaces all pictures by new ones that drop in. Returns the seconds after which all are in place.
    template <class MakePicture> double deal(double seconds, const MakePicture& makePicture)
    {
        constexpr double ROW_DELAY = 0.02, COL_DELAY = 0.01;
        clear();
        for (int index = _grid.size() - 1; index >= 0; --index)
        {
            const Cell cell = _grid.cellOf(index);
            drop(cell, makePicture(cell), seconds, ROW_DELAY * cell.row + COL_DELAY * cell.col);
        }
        return seconds + ROW_DELAY * _grid.rows + COL_DELAY * _grid.cols;
    }
    void move(Cell from, Cell to, double seconds)
    {
        auto picture = takeOut(from);
        moveTo(*picture, to, seconds);
        _pictures[_grid.indexOf(to)] = std::move(picture);
    }
    void exchange(Cell cell, Cell other, double seconds)
    {
        std::swap(_pictures[_grid.indexOf(cell)], _pictures[_grid.indexOf(other)]);
        moveTo(*at(cell), cell, seconds);
        moveTo(*at(other), other, seconds);
    }
    // Frees the cell and returns its picture, which is still shown.
    stage::Ref<Picture> takeOut(Cell cell) { return std::exchange(_pictures[_grid.indexOf(cell)], nullptr); }
    void vanish(const std::vector<Cell>& cells, double seconds)
    {
        for (const Cell cell : cells)
        {
            const auto picture = takeOut(cell);
            picture->tween(seconds,
                           {.alpha = 0, .then = [&picture = *picture] { picture.removeFromParent(); }});
        }
    }

protected:
    // The whole grid, so that the layer also takes touches between the pictures.
    stage::Rect ownBounds() const override { return {0, 0, _grid.width(), _grid.height()}; }

private:
    // Stops earlier tweens, since the picture may still be about to drop into its old cell.
    void moveTo(Picture& picture, Cell cell, double seconds)
    {
        const stage::Point place = placeOf(cell);
        picture.stopTweens();
        picture.tween(seconds, {.x = place.x, .y = place.y, .alpha = 1});
    }

    Grid _grid;
    stage::Point _pivotInCell;
    std::vector<stage::Ref<Picture>> _pictures; // by the index of their cells
};
