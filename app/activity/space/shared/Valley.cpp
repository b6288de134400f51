/*
 * Joins the pictures of a valley with the physics of its course. A drawn line shows at once but
 * becomes ground only when the stroke ends. roll() sets the physics going, and checkArrival()
 * stops it and reports the outcome. bringHome() moves the picture with tweens and finally puts the
 * piggy in its place through the course.
 */
#include "app/activity/space/shared/Valley.h"

#include "app/activity/space/shared/Rock.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"

#include <cmath>

using namespace stage;

namespace space
{

// The course takes the piggy's node, so _piggy must stay declared before _course in the class.
Valley::Valley(Ref<GameContent> content, const Cliff& cliff, const Obstacles& obstacles,
               const std::string& piggyPicture, Listener onArrived)
    : GameNode(std::move(content)), _piggy(make<Image>(texture(piggyPicture))),
      _course(steps(), cliff, obstacles, *_piggy), _onArrived(std::move(onArrived))
{
    add<Rock>(this->content(), cliff);
    for (const Cliff::Obstacle& obstacle : cliff.obstacles())
        add<Image>(texture(obstacle.name))->setPosition(obstacle.place);
    _lines = add<Shape>();
    _lines->setTouchable(false);
    // The shadow makes the white lines visible on white areas.
    _lines->setFilter(Filter::shadow({.distance = 3, .alpha = 0.9f, .blur = 4}));
    addThing("icon_exit", cliff.footOf(cliff.home + Cell{-1, 0}));
    addThing("icon_home", cliff.footOf(cliff.home));
    _piggy->alignPivot();
    add(_piggy);
    constexpr double CHECK_INTERVAL = 1. / 60; // short, so that a fast piggy can't pass its door unnoticed
    steps().atFixedRate(CHECK_INTERVAL, [this] { checkArrival(); });
}

void Valley::addThing(const std::string& picture, Point foot)
{
    const auto thing = add<Image>(texture(picture));
    thing->alignPivot(0.5f, 1);
    thing->setPosition(foot);
}

void Valley::draw(const Touch& touch, Rect area)
{
    constexpr Stroke CHALK{.thickness = 8};
    if (touch.began())
    {
        _line = {touch.in(*this)};
        _lines->polyline(_line, CHALK);
        return;
    }
    // back() needs a point in the line, which the beginning of the touch has put there.
    for (const Point point : touch.wayIn(*this))
        if (area.contains(point) && point != _line.back())
        {
            _line.push_back(point);
            _lines->addPoint(point);
        }
    if (!touch.moved())
        _course.addLine(_line);
}

void Valley::roll(float spin)
{
    // A homecoming still under way would pull the piggy against the physics.
    _piggy->stopTweens();
    _piggy->show();
    _course.roll(spin);
    _isRolling = true;
}

void Valley::stop()
{
    _course.stop();
    _isRolling = false;
}

void Valley::checkArrival()
{
    if (!_isRolling || (!_course.isHome() && !_course.hasFallen()))
        return;
    // Stops before telling the listener, so that each roll is reported once and a roll() that the
    // listener starts isn't undone.
    stop();
    _onArrived(_course.isHome());
}

void Valley::bringHome(std::function<void()> then)
{
    constexpr double STRAIGHTEN_TIME = 0.1, MOVE_TIME = HOMECOMING_TIME - STRAIGHTEN_TIME;
    // Drops whole turns, so that the piggy straightens by the shorter way: from 7 radians it turns
    // back by about 0.72.
    _piggy->setRotation(std::remainder(_piggy->rotation(), 2 * PI));
    const Point home = _course.homePosition();
    const auto arrive = [this, then = std::move(then)]
    {
        // Also clears the velocity left from the last roll.
        _course.placeAtHome();
        if (then)
            then();
    };
    const auto goHome = [this, home, arrive]
    { _piggy->tween(MOVE_TIME, {.x = home.x, .y = home.y, .spin = 2 * PI, .then = arrive}); };
    _piggy->tween(STRAIGHTEN_TIME, {.rotation = 0, .then = goHome});
}

} // namespace space
