#pragma once

#include "app/kit/Actor.h"
#include "app/kit/Cell.h"

#include <string>

namespace durudoroza
{

// A beetle in its cell, seen from above.
class Avatar : public Actor
{
public:
    // `kind` is the word with which the names of its pictures begin.
    Avatar(stage::Ref<stage::Assets> assets, const std::string& kind, Cell cell, Direction way)
        : Actor(std::move(assets), kind + "_idle_", Style{.framesPerSecond = 12}), _kind(kind), _cell(cell)
    {
        face(way);
    }

    Cell cell() const { return _cell; }
    bool isWalking() const { return _isWalking; }

    void face(Direction way) { setRotation(rotationOf(way)); }
    void walk(stage::Point place, double seconds, std::function<void()> then)
    {
        _isWalking = true;
        act(_kind + "_walk_");
        tween(seconds, {.x = place.x, .y = place.y, .ease = stage::Ease::LINEAR, .then = std::move(then)});
    }
    void arrive(Cell cell)
    {
        _cell = cell;
        halt();
    }
    // Stops where it is, even between two cells.
    void halt()
    {
        stopTweens();
        _isWalking = false;
        act(_kind + "_idle_");
    }

private:
    std::string _kind;
    Cell _cell;
    bool _isWalking = false;
};

} // namespace durudoroza
