#pragma once

#include "stage/base/Ref.h"
#include "stage/touch/Touch.h"

#include <memory>
#include <vector>

namespace stage
{

// Follows the finger: finds what it touches, keeps the touch with it to the end, and makes out swipes.
// Whoever has heard a touch begin also hears it end, at the latest when it can hear again.
class Touches
{
public:
    // `inch` in stage units.
    Touches(Node& root, float inch) : _root(root), _inch(inch) {}

    void press(Point point, double now);
    void move(Point point);
    void release(double now);
    void cancel();
    void cancel(const Node& where); // what lies in it owes nothing to an old touch then
    void takeOver(Node& node);
    // A finger that is down, but touches nothing, begins a touch on what lies there in that object.
    void beginAnew(const Node& where, double now);
    void endTap(double now);
    const Node* target() const { return _target.lock().get(); }
    // Somebody listens to the finger.
    bool isHeard() const;
    // Moves are told here, once a picture.
    void onPicture(double now);

private:
    using Watched = std::vector<std::weak_ptr<Node>>;

    static bool canHear(const Node& node);
    static bool hasHearer(const Node& target);
    Node* aim(Point point);
    std::vector<Ref<Node>> findHearers() const; // the target and its parents
    void drag(double now);
    void deliver(Touch::Phase phase);
    void settleOwed();
    void sendCancel(const Watched& hearers);
    void tell(Node& hearer, const Touch& touch);
    void findSwipe(double now);

    Node& _root;
    float _inch;
    bool _hasFinger = false; // on the screen
    bool _isDown = false;    // and it touches something
    std::weak_ptr<Node> _target;
    Watched _hearers; // who knows of the running touch
    Watched _owed;    // who hasn't heard the end of one
    Point _finger;
    Point _heard;            // where it was at the last phase told
    std::vector<Point> _way; // since then
    Point _start;
    double _startTime = 0;
    bool _maySwipe = false;
    Point _miss;           // from where the finger is to what it means
    double _deafUntil = 0; // to a second tap at the place of the last
};

} // namespace stage
