#pragma once

#include "stage/base/Ref.h"
#include "stage/touch/Touch.h"

#include <limits>
#include <memory>
#include <optional>
#include <vector>

namespace stage
{

// Follows the finger: finds the touched object, reports the touch to that object, and recognizes swipes. An
// object that heard a touch begin also hears its end; a paused object hears the end when it resumes.
//
// Players use two thumbs, but only one finger counts at a time: the one that came down last, unless the other
// is dragging. Two fingers that come down together on the same key, piece or place count as one.
class Touches
{
public:
    // `inch`: the length of an inch in stage units.
    Touches(Node& root, Rect stageArea, float inch) : _root(root), _stageArea(stageArea), _inch(inch) {}

    // Begins a touch. If another finger has been touching something, its tap is completed, or its longer
    // touch is cancelled. But while the other finger drags, the new one is ignored.
    void press(int finger, Point point, double now);
    void keepTouch(bool isKept) { _longestRest = isKept ? std::numeric_limits<double>::infinity() : 0; }
    void cancelOnOtherFinger() { _mayTap = false; }
    void move(int finger, Point point, double now);
    void release(int finger, double now);
    void forget(); // cancels the touch, since its finger is gone
    void forget(int finger);
    void cancel();
    void cancel(const Node& node); // only if the touch is on `node` or inside it
    void takeOver(Node& node);
    // Begins a new touch if a finger still lies on `node` after the finger's touch was cancelled.
    void restartTouch(const Node& node, double now);
    void ignoreSecondTap(double now);
    Node* target() const { return _target.lock().get(); }
    // Reports moves. Call it once per rendered frame.
    void onFrame(double now);

private:
    using WeakNodes = std::vector<std::weak_ptr<Node>>;

    struct Aim
    {
        Node* target;
        Point offset; // from the finger to the point that the player meant
    };

    static bool canHear(const Node& node);
    static const Node* hearerOf(const Node* target);
    Aim aim(Point point) const;
    bool isHeard() const;                       // some object listens to the running touch
    std::vector<Ref<Node>> findHearers() const; // the target and its parents, if they can hear
    bool giveWay(Point newPoint, double now);
    void reportMove(double now);
    void deliver(Touch::Phase phase);
    void sendOwedCancels();
    void sendCancel(const WeakNodes& hearers);
    void tell(Node& hearer, const Touch& touch);
    void reportSwipe(double now);

    Node& _root;
    Rect _stageArea;
    float _inch;
    std::optional<int> _fingerNumber; // the finger that counts, while it is down
    bool _isTouching = false;         // finger `_fingerNumber` touches something
    std::weak_ptr<Node> _target;
    WeakNodes _hearers;    // objects that know of the running touch
    WeakNodes _owedCancel; // objects that will hear of a touch's end once they can hear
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
    double _ignoringUntil = 0; // until then, a second tap at the same place is ignored
};

} // namespace stage
