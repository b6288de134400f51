#pragma once

#include "stage/base/Ref.h"
#include "stage/touch/Touch.h"

#include <limits>
#include <memory>
#include <optional>
#include <vector>

namespace stage
{

// Follows the finger: finds the object that it touches, reports the touch to it until the end, and recognizes
// swipes. An object that heard a touch begin also hears it end; a paused one hears that once it resumes.
//
// Players use two thumbs, but only one finger counts at a time: the one that came down last, unless the other
// is dragging. Two fingers that come down together on the same key, piece or place count as one.
class Touches
{
public:
    // `inch` in stage units.
    Touches(Node& root, Rect stage, float inch) : _root(root), _stage(stage), _inch(inch) {}

    // Begins a touch after ending another finger's, as a tap or by a cancel. Ignored while that finger drags.
    void press(int finger, Point point, double now);
    void keep(bool isKept) { _longestRest = isKept ? std::numeric_limits<double>::infinity() : 0; }
    void cancelOnOtherFinger() { _mayTap = false; }
    void move(int finger, Point point, double now);
    void release(int finger, double now);
    void forget(); // cancels the touch: the finger is gone
    void forget(int finger);
    void cancel();
    void cancel(const Node& where); // a touch in that object; also sends the cancels still owed there
    void takeOver(Node& node);
    // Begins a touch in that object with a finger that is down, but touches nothing.
    void beginAnew(const Node& where, double now);
    void ignoreSecondTap(double now);
    Node* target() const { return _target.lock().get(); }
    // Reports moves. Call it once per rendered frame.
    void onFrame(double now);

private:
    using WeakNodes = std::vector<std::weak_ptr<Node>>;

    struct Aim
    {
        Node* target;
        Point offset; // from the finger to the point that it was meant for
    };

    static bool canHear(const Node& node);
    static const Node* hearerOf(const Node* target);
    Aim aim(Point point) const;
    bool isHeard() const;                       // some object listens to the running touch
    std::vector<Ref<Node>> findHearers() const; // those of the target and its parents that can hear
    bool giveWay(Point to, double now);
    void reportMove(double now);
    void deliver(Touch::Phase phase);
    void sendOwedCancels();
    void sendCancel(const WeakNodes& hearers);
    void tell(Node& hearer, const Touch& touch);
    void findSwipe(double now);

    Node& _root;
    Rect _stage;
    float _inch;
    std::optional<int> _fingerNumber; // the finger that counts, while it is down
    bool _isTouching = false;         // finger `_fingerNumber` touches something
    std::weak_ptr<Node> _target;
    WeakNodes _hearers;    // objects that know of the running touch
    WeakNodes _owedCancel; // objects that haven't heard yet that a touch has ended
    Point _fingerPoint;
    Point _lastReportedPoint; // `_fingerPoint` at the last phase that was reported
    std::vector<Point> _way;  // the finger's points since the last report
    Point _startPoint;
    double _startTime = 0;
    bool _maySwipe = false, _mayTap = true;
    Point _restingPoint; // where the finger has rested since `_restingSince`
    double _restingSince = 0;
    std::optional<double> _longestRest; // seconds of rest until another finger may take over
    Point _aimOffset;
    double _deafUntil = 0; // ignores a second tap at the same place until then
};

} // namespace stage
