#pragma once

#include "app/kit/Ring.h"
#include "stage/physics/World.h"

#include <functional>

// A box, open at the top, into which things fall and pile up. Each thing starts above the box, and above
// any other things that are still there.
//     _pile = add<Pile>(Rect{16, 0, 1248, height - 96}, 128.f);
//     _pile->pour(0.2, 37, [this] { _pile->drop(nextBall())->addCircle(64, Pile::BOUNCY); });
class Pile : public stage::Node
{
public:
    static constexpr stage::Material BOUNCY{.elasticity = 0.5f};

    // `thingWidth` is the width of the widest thing. If the box is too narrow for three such things side by
    // side, all things fall in the middle.
    Pile(stage::Rect innerBox, float thingWidth);

    // Drops a thing and returns its body. Give the body a shape around its centre.
    stage::Ref<stage::Body> drop(stage::Ref<stage::Node> thing);
    // Calls `dropNext` every `seconds` while the pile has fewer than `maxThings`.
    void pour(double seconds, int maxThings, std::function<void()> dropNext);
    void stopPouring() { _pouring.cancel(); }
    bool rests() const { return _world.movingBodies().empty(); }
    // Called when the finger is lifted, with the thing on which it came down.
    void onTapped(std::function<void(stage::Node& thing)> listener);
    void take(stage::Node& thing); // removes the thing at once
    void pop(stage::Node& thing);  // removes the thing, which swells and fades

private:
    float nextX();
    stage::Ref<stage::Node> thingAt(stage::Point place) const;

    stage::Rect _innerBox;
    float _slotWidth;
    Ring<int> _slotNumbers;
    stage::World _world{steps()};
    stage::Steps::Handle _pouring;
    stage::Ref<stage::Node> _touchedThing;
};
