#include "app/activity/attention/zeroderide/Game.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"

#include <algorithm>

using namespace stage;

namespace zeroderide
{

namespace
{

constexpr int BOX_COUNT = 5;
constexpr float BOX_WIDTH = 320, BOX_HEIGHT = 64, BOX_DISTANCE = BOX_HEIGHT + 5;

// Returns whether the thing has left the screen at a side or below, also in the scaled-down practice and on
// the longest phones.
bool hasLeft(const Body& thing)
{
    const Rect boundsOnStage = thing.picture()->boundsIn(Stage::get().root());
    return boundsOnStage.right() < -Stage::SIDE_MARGIN
        || boundsOnStage.left() > Stage::WIDTH + Stage::SIDE_MARGIN
        || boundsOnStage.top() > Stage::get().height();
}

} // namespace

void Game::initViews()
{
    add<Quad>(Stage::WIDTH, Stage::get().height(), WHITE, 0.f)
        ->onTouch([this](const Touch& touch) { onTouch(touch); });
    _things = add<Node>();
    _things->setTouchable(false);
}

void Game::prepare(int)
{
    constexpr float BALL_RADIUS = 48, DROP_HEIGHT = 24;
    _world.clear();
    _world.pause(); // until the level begins
    _things->removeChildren();
    _boxes.clear();

    const float width = texture("balloon_yellow")->width(), height = texture("balloon_yellow")->height();
    const Point balloonMiddle = {Stage::WIDTH / 2, Stage::get().height() - height};
    const auto drum = _things->add<Image>(texture("drum")); // on which the balloon lies
    drum->alignPivot(0.5f, 0);
    drum->setPosition(balloonMiddle + Point{0, height / 2});
    addThing("balloon_yellow", balloonMiddle, Body::Kind::STATIC)->addBox(width, height);
    _ball = addThing("ball", balloonMiddle - Point{0, height / 2 + DROP_HEIGHT + BALL_RADIUS},
                     Body::Kind::DYNAMIC);
    _ball->addCircle(BALL_RADIUS);
}

void Game::init(int)
{
    _world.resume();
    dropBoxes();
    everyTick([this](double) { removeFallen(); });
}

Ref<Body> Game::addThing(const char* picture, Point place, Body::Kind kind)
{
    const auto image = _things->add<Image>(texture(picture));
    image->alignPivot();
    image->setPosition(place);
    return _world.add(*image, kind);
}

// The place `boxCount` boxes above the upper edge of the screen, also in the scaled-down practice.
Point Game::placeAbove(int boxCount) const
{
    return {Stage::WIDTH / 2, fromStage({}).y - BOX_DISTANCE * static_cast<float>(boxCount)};
}

void Game::dropBoxes()
{
    for (int i = 0; i < BOX_COUNT; ++i)
    {
        _boxes.push_back(addThing("box", placeAbove(i), Body::Kind::DYNAMIC));
        _boxes.back()->addBox(BOX_WIDTH, BOX_HEIGHT);
    }
}

// Drops the ball again when it has left the screen. Removes boxes that have left the screen, and drops a new
// stack when no box remains.
void Game::removeFallen()
{
    if (hasLeft(*_ball))
    {
        _ball->letGo();
        _ball->setVelocity({});
        _ball->setPosition(placeAbove(BOX_COUNT));
    }
    std::erase_if(_boxes,
                  [](const Ref<Body>& box)
                  {
                      if (!hasLeft(*box))
                          return false;
                      box->picture()->removeFromParent();
                      box->remove();
                      return true;
                  });
    if (!_boxes.empty())
        return;
    dropBoxes();
    raise(LEVEL_COMPLETE, true);
}

void Game::onTouch(const Touch& touch)
{
    const Point finger = touch.in(*this);
    if (touch.began() && _ball->contains(finger))
    {
        _ball->grab(finger);
        Stage::get().keepTouch(); // otherwise a second finger could end the touch
    }
    else if (touch.moved())
        _ball->pull(finger);
    else if (touch.ended() || touch.cancelled())
    {
        _ball->letGo();
        _ball->setVelocity({});
    }
}

} // namespace zeroderide
