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

// Plays the app in place of a human: finds objects by their text or name, touches them, and waits for
// others to appear. Tests play scenes and games with this class, and the driver plays the whole app:
//     Player player;
//     player.tap("Play");
//     player.until("Level 2");
// A function that can't find or do something throws an error that says why.
class Player
{
public:
    Player();

    // wait() and drag() advance the stage in steps of at most 1/60 second. A tap takes no time.
    void wait(double seconds);
    // Waits until find(what) finds an object. Throws an error if there is still none after `seconds`.
    void until(std::string_view what, double seconds = 10);
    // Waits until `condition` returns true. Returns false if it still doesn't after `seconds`.
    bool waitFor(const std::function<bool()>& condition, double seconds = 10);

    void tap(stage::Point place);
    void tap(std::string_view what) { tap(placeOf(what)); }
    // Drags straight and evenly. The finger rests before it lifts, so that a dragged list doesn't glide on.
    void drag(stage::Point from, stage::Point to, double seconds);
    // Taps or drags something at random, or touches two things with both thumbs, and then waits a moment.
    // Often touches the same thing again, or something else while the first thing still moves.
    void touchSomething();
    // Sends the app to the background, and brings it back after `seconds`.
    void leaveApp(double seconds);

    // The topmost visible object with this text, name or picture name ("card_*" finds any that begins with
    // "card_"). Otherwise one whose text contains these words, ignoring case. Null when there is neither.
    stage::Node* find(std::string_view what) const;
    bool sees(std::string_view what) const { return find(what) != nullptr; }
    // The middle of the visible part of what find() returns.
    stage::Point placeOf(std::string_view what) const;
    // All visible objects with exactly this text, name or picture name (or "card_*"), the topmost last.
    std::vector<stage::Node*> findAll(std::string_view what) const;

    struct VisibleText
    {
        std::string text;
        stage::Rect box; // around the text, on the stage
    };
    // All visible texts, the topmost last.
    std::vector<VisibleText> texts() const;
    // False when the object or one of its parents is hidden, or is the side of a card that faces away.
    static bool isVisible(const stage::Node& node);
    // The visible part of an object: empty when it is hidden, off the screen or clipped away.
    stage::Rect visiblePart(const stage::Node& node) const;

private:
    void step(double seconds);
    std::string listWhatIsThere() const;

    stage::Stage& _stage;
    stage::Ref<const stage::Node> _lastTouched; // kept alive, so that no new object gets its address
};
