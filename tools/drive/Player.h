#pragma once

#include "stage/base/Geometry.h"
#include "stage/display/Node.h"

#include <functional>
#include <string>
#include <string_view>
#include <vector>

namespace stage
{
class Stage;
}

// A player who reads the stage instead of looking at it: touches what is written or shown, and waits for what
// shall appear. Tests play scenes and games with it, and the driver plays the whole app:
//     Player player;
//     player.tap("Play");
//     player.until("Level 2");
// What can't be done throws a sentence that says why.
class Player
{
public:
    Player();

    // Waiting and dragging let time pass, at most a sixtieth of a second at a time. A tap takes no time.
    void wait(double seconds);
    void until(std::string_view what, double seconds = 10);
    // Returns false when `isSo` is still false after `seconds`.
    bool waitFor(const std::function<bool()>& isSo, double seconds = 10);

    void tap(stage::Point place);
    void tap(std::string_view what) { tap(placeOf(what)); }
    // Drags straight and evenly. At the end the finger rests for a moment, so that nothing is thrown.
    void drag(stage::Point from, stage::Point to, double seconds);
    // Taps or drags something at random, or touches two things with both thumbs, and then waits a moment.
    // Often touches the same thing again, or something else while the first thing still moves.
    void touchSomething();
    // The app goes to the background and comes back.
    void leaveApp(double seconds);

    // The topmost visible object with this text, name or picture name ("card_*" finds any that begins with
    // "card_"). Otherwise one whose text contains these words, ignoring case. Null when there is neither.
    stage::Node* find(std::string_view what) const;
    bool sees(std::string_view what) const { return find(what) != nullptr; }
    // The middle of the visible part of what find() returns.
    stage::Point placeOf(std::string_view what) const;
    // All visible objects with exactly this text, name or picture name (or "card_*"), the topmost last.
    std::vector<stage::Node*> findAll(std::string_view what) const;

    struct Writing
    {
        std::string text;
        stage::Rect box; // around the letters
    };
    // Everything that can be read, from the lowest to the topmost.
    std::vector<Writing> texts() const;
    // False when the object or one of its parents is hidden, or on the far side of a card.
    static bool isVisible(const stage::Node& node);
    // The visible part of an object: empty when it is hidden, off the screen or clipped away.
    stage::Rect seenPart(const stage::Node& node) const;

private:
    void step(double seconds);
    std::string listWhatIsThere() const;

    stage::Stage& _stage;
    stage::Ref<const stage::Node> _lastTouched; // held, so that no new object takes its address
};
