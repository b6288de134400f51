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
// What can't be done is thrown as a sentence that says why.
class Player
{
public:
    Player();

    // Time passes only while the player waits or drags, one rendered frame at a time.
    void wait(double seconds);
    void until(std::string_view what, double seconds = 10);
    // False when it did not come true in that time.
    bool waitFor(const std::function<bool()>& isSo, double seconds = 10);

    void tap(stage::Point place);
    void tap(std::string_view what) { tap(placeOf(what)); }
    // Straight and evenly. The finger rests there for a moment, so that nothing is thrown.
    void drag(stage::Point from, stage::Point to, double seconds);
    // Taps or drags one of the things that are there, as a small child would, or two with both thumbs, and
    // waits a moment: often the same again, or the next while the last still flies.
    void touchSomething();
    // The app goes to the background and comes back.
    void leaveApp(double seconds);

    // An object with this text, name or picture name ("card_*": one that begins so), the topmost of several.
    // Where there is none, one whose text contains these words, in capitals or not. Null when nothing like
    // that can be seen.
    stage::Node* find(std::string_view what) const;
    bool sees(std::string_view what) const { return find(what) != nullptr; }
    // The middle of what can be seen of it.
    stage::Point placeOf(std::string_view what) const;
    // All with exactly this text, name or picture name (or "card_*"), from the lowest to the topmost.
    std::vector<stage::Node*> findAll(std::string_view what) const;

    struct Writing
    {
        std::string text;
        stage::Rect box; // around the letters
    };
    // Everything that can be read, from the lowest to the topmost.
    std::vector<Writing> texts() const;
    // Neither it nor anything around it is hidden or the far side of a card.
    static bool isVisible(const stage::Node& node);
    // What can be seen of an object: nothing where it is hidden, off the screen or cut away.
    stage::Rect seenPart(const stage::Node& node) const;

private:
    void step(double seconds);
    std::string listWhatIsThere() const;

    stage::Stage& _stage;
    stage::Ref<const stage::Node> _lastTouched; // held, so that no new object takes its address
};
