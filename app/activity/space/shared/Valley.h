#pragma once

#include "app/activity/space/shared/Course.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

#include <functional>
#include <string>

namespace space
{

// A valley between cliffs. The finger draws lines in it, and a piggy rolls over them to its home.
class Valley : public GameNode
{
public:
    using Listener = std::function<void(bool isHome)>;

    // `onArrived` is called when the piggy has come to its home or has fallen out of the valley.
    Valley(stage::Ref<GameContent> content, const Cliff& cliff, const Obstacles& obstacles,
           const std::string& piggyPicture, Listener onArrived);

    // Draws a line that follows the finger. What the finger does outside the area is left out.
    void draw(const stage::Touch& touch, stage::Rect area);
    void roll(float spin); // radians a second, clockwise
    void stop();
    static constexpr double HOMECOMING_TIME = 0.6;
    // Moves the piggy from where it is to its door, in HOMECOMING_TIME seconds.
    void bringHome(std::function<void()> then = {});

    stage::Node& piggy() { return *_piggy; }

private:
    void addThing(const std::string& picture, stage::Point foot);
    void checkArrival();

    stage::Ref<stage::Shape> _lines;
    stage::Ref<stage::Image> _piggy;
    std::vector<stage::Point> _line; // the one that the finger draws
    Course _course;
    bool _isRolling = false;
    Listener _onArrived;
};

} // namespace space
