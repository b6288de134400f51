#pragma once

#include "app/kit/Grid.h"
#include "stage/data/Json.h"

#include <optional>
#include <vector>

namespace freejelly
{

// A lawn in cells, on which a jelly runs by itself: straight on, until a tube leads it round a bend, a spring
// sends it back, or an obstacle kills it. Tubes can be moved, except the one with the jelly in it.
class Course
{
public:
    static constexpr float TILE_SIZE = 128;
    static constexpr int STEPS_PER_SECOND = 30;

    enum class Tile
    {
        EMPTY,
        BLOCK,
        EXIT,
        STAR,
        SPRING,
        KEY
    };
    // A bent way through a few cells, open at both ends.
    struct Tube
    {
        Cell cell; // the upper left cell of its bounding box
        int type = 0;

        std::vector<Cell> cells() const; // from one end to the other
        // The direction in which the jelly leaves a cell that it enters; nothing where it can't enter.
        std::optional<Direction> directionAfter(Cell enteredCell, Direction entryDirection) const;
    };
    struct Spring
    {
        Cell cell;
        Direction direction; // in which the jelly bounces off
    };
    struct Hero // the jelly
    {
        Cell cell; // the cell that its front is in
        Direction direction;
        stage::Point position; // of its middle
    };

    // {rows, cols, hero: [row, col, direction], springs: [[row, col, direction], ...],
    // tubes: [[row, col, type], ...], stars and blocks: [[row, col], ...], exit and key: [row, col]}.
    // Directions count clockwise from 0 (up).
    Course(const stage::Json& level, int levelNumber);

    Grid grid() const { return {_size, TILE_SIZE}; }
    Tile at(Cell cell) const; // ignores tubes
    const std::vector<Tube>& tubes() const { return _tubes; }
    const std::vector<Spring>& springs() const { return _springs; }
    const Hero& hero() const { return _hero; }
    std::optional<int> heroTubeIndex() const { return _heroTubeIndex; }
    std::optional<int> tubeIndexAt(Cell cell) const;
    bool isExitLocked() const { return _isExitLocked; } // until the key is taken

    // Moves a tube if it fits there: on empty cells, and not onto the jelly.
    void moveTube(int tubeIndex, Cell cell);

    enum class Event
    {
        NONE,
        STAR_TAKEN, // from the hero's cell
        KEY_TAKEN,
        BOUNCED, // off the spring that is now behind the hero
        ESCAPED, // into the exit in front of the hero
        DIED
    };
    Event step();

private:
    bool fits(int tubeIndex, Cell cell) const;
    Event enter(Cell next);
    Event advance();
    float distancePastMiddle() const;

    GridSize _size;
    std::vector<Tile> _tiles;
    std::vector<Tube> _tubes;
    std::vector<Spring> _springs;
    bool _isExitLocked = false;

    Hero _hero;
    float _speed; // distance per step
    std::optional<int> _heroTubeIndex;
    Direction _nextDirection = Direction::UP; // in which the hero will leave its cell, while in a tube
};

} // namespace freejelly
