#pragma once

#include "stage/base/Ref.h"
#include "stage/touch/Touch.h"

#include <limits>
#include <memory>
#include <optional>
#include <vector>

namespace stage
{

// Follows the finger: finds what it touches, keeps the touch with it to the end, and recognizes swipes.
// Whoever has heard a touch begin also hears it end, at the latest when it can hear again.
//
// Two thumbs play, but one finger is heard at a time: the one that came last, unless the other is dragging.
// Two that come down together on the same key, piece or place count as one.
class Touches
{
public:
    // `inch` in stage units.
    Touches(Node& root, Rect stage, float inch) : _root(root), _stage(stage), _inch(inch) {}

    // Begins a touch. That of another finger ends as if lifted, or is cancelled if it rests or is no tap.
    void press(int finger, Point point, double now);
    void keep(bool isKept) { _longestRest = isKept ? std::numeric_limits<double>::infinity() : 0; }
    void denyTap() { _mayTap = false; }
    void move(int finger, Point point, double now);
    void release(int finger, double now);
    void forget(); // the finger is gone
    void forget(int finger);
    void cancel();
    void cancel(const Node& where); // also sends the cancels that are still owed there
    void takeOver(Node& node);
    // Begins a touch in that object with a finger that is down, but touches nothing.
    void beginAnew(const Node& where, double now);
    void endTap(double now);
    Node* target() const { return _target.lock().get(); }
    // Reports moves. Call it once per rendered frame.
    void onFrame(double now);

private:
    using Watched = std::vector<std::weak_ptr<Node>>;

    struct Aim
    {
        Node* target;
        Point miss; // from where the finger is to what it means
    };

    static bool canHear(const Node& node);
    static const Node* hearerOf(const Node* target);
    Aim aim(Point point) const;
    bool isHeard() const;                       // somebody listens to the finger
    std::vector<Ref<Node>> findHearers() const; // the target and its parents
    bool giveWay(Point to, double now);
    void drag(double now);
    void deliver(Touch::Phase phase);
    void settleOwed();
    void sendCancel(const Watched& hearers);
    void tell(Node& hearer, const Touch& touch);
    void findSwipe(double now);

    Node& _root;
    Rect _stage;
    float _inch;
    std::optional<int> _number; // of the finger that is heard, while it is on the screen
    bool _isTouching = false;   // that finger touches something
    std::weak_ptr<Node> _target;
    Watched _hearers;    // those who know of the running touch
    Watched _owedCancel; // those who haven't heard yet that a touch has ended
    Point _finger;
    Point _lastReported;     // where it was at the last phase reported
    std::vector<Point> _way; // since then
    Point _start;
    double _startTime = 0;
    bool _maySwipe = false, _mayTap = true;
    Point _rest; // where the finger has rested since `_restingSince`
    double _restingSince = 0;
    std::optional<double> _longestRest; // seconds of rest before another finger is heard
    Point _miss;
    double _deafUntil = 0; // to a second tap at the place of the last
};

} // namespace stage
