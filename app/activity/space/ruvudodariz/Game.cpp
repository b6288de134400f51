/*
 * Builds a playable beach for a level, turns touches into shots and reports what the ball reaches.
 * The nodes for ball, crab, dots and dust are made once and attached again by prepare, so
 * initViews has to run before it. The aimed shot is kept between touches: moving the finger renews
 * it, lifting the finger fires it. Pitch moves the ball and calls back on a bounce or a result,
 * while a fixed step here looks for starfishes under the ball.
 */
#include "app/activity/space/ruvudodariz/Game.h"

#include "app/activity/space/ruvudodariz/PalmTree.h"
#include "app/activity/space/ruvudodariz/Sand.h"
#include "app/activity/space/ruvudodariz/Shadow.h"
#include "app/activity/space/shared/Sea.h"
#include "app/activity/space/shared/Sky.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace ruvudodariz
{

namespace
{

constexpr float TOUCH_SIZE = 160; // around the ball, so that a thumb doesn't miss it
constexpr float DOT_RADIUS = 10;
constexpr int DOT_COUNT = 11;
constexpr float DOT_INTERVAL = 0.1f; // seconds of flight between two dots
constexpr int GRAIN_COUNT = 12;      // grains thrown up by a bounce
constexpr double REPORT_DELAY = 1;
constexpr double COLLECT_INTERVAL = 1. / 60; // short, so that a fast ball can't pass a starfish unnoticed

} // namespace

void Game::initViews()
{
    add<space::Sky>(Stage::get().height());
    _beach = add<Node>();
    _ball = make<Node>();
    // This quad is fully transparent and only widens the area that takes touches.
    _ball->add<Quad>(TOUCH_SIZE, TOUCH_SIZE, WHITE, 0.f)->alignPivot();
    _ball->add<Image>(texture("ball"))->alignPivot();
    _crab = make<Clip>(textures("crab_idle_"), 24.f);
    _crab->alignPivot(0.5f, 1);
    _crab->setName("crab");
    _crab->setTouchable(false);
    _dots = make<Shape>();
    _dots->setTouchable(false);
    _dust = make<Particles>(content()->assets->particles("sand_dust"), texture("grain"));
}

void Game::initControllers()
{
    _ball->onTouch([this](const Touch& touch) { aim(touch); });
    steps().atFixedRate(COLLECT_INTERVAL, [this] { collectStarfish(); });
}

void Game::prepare(int level)
{
    const Beach beach(document().level(level).json);
    // Shifts the beach so that its depth meets the lower edge of the screen: with a depth of 500
    // and a stage height of 800, screenTop is -300, and y = 500 lands at 800.
    const float screenTop = beach.depth - Stage::get().height();
    _beach->removeChildren();
    _beach->setY(-screenTop);
    addScenery(beach);

    _starfishes.clear();
    for (const Point place : beach.starfishes)
    {
        // The size is read before the new starfish is stored, so the indices count up from 0.
        _starfishes.push_back(_beach->add<StarFish>(content(), static_cast<int>(_starfishes.size())));
        _starfishes.back()->setPosition(place);
    }
    if (beach.crab)
    {
        _beach->add<Shadow>(beach.ground, *_crab, 90.f);
        _beach->add(_crab);
    }
    _dots->clear();
    _beach->add<Shadow>(beach.ground, *_ball, 1.8f * Pitch::BALL_RADIUS, Pitch::BALL_RADIUS);
    _beach->add(_dots);
    _beach->add(_ball);
    _beach->add(_dust);
    _goal = _beach->add<Image>(texture(beach.goal.pictureName));
    _goal->alignPivot();
    // The layout gives the upper left corner, but the picture hangs by its middle so that finish
    // can squash it evenly. Adding the pivot makes up for the difference.
    _goal->setPosition(beach.goal.place + _goal->pivot());
    _goal->setTouchable(false);

    // A shot aimed on the previous beach must not be fired on this one.
    _shot = {};
    // The crab is handed over even when the beach has none; Pitch touches it only if beach.crab is
    // set.
    _pitch = std::make_unique<Pitch>(steps(), beach, screenTop, *_ball, *_crab,
                                     [this](bool isGoal) { finish(isGoal); });
    _pitch->onBounce(
        [this](Point place)
        {
            _dust->setPosition(place);
            _dust->burst(GRAIN_COUNT);
        });
}

void Game::addScenery(const Beach& beach)
{
    for (const Beach::Cloud& cloud : beach.clouds)
    {
        const auto image = _beach->add<Image>(texture("cloud_" + std::to_string(cloud.pictureIndex)));
        image->alignPivot();
        image->setPosition(cloud.place);
        image->setScale(cloud.isMirrored ? -1 : 1, 1);
    }

    _beach->add<space::Sea>(beach.sea);
    const auto tree = _beach->add<PalmTree>(texture("palm_tree"));
    tree->setPosition(beach.tree);
    _beach->add<Sand>(content(), beach);
    _beach->add<Shadow>(beach.ground, *tree, 130.f);
}

// --- The shot

void Game::aim(const Touch& touch)
{
    // This has to come before _shot is set again below, as the end of a touch clears it.
    if (touch.ended() && _shot && _pitch->canShoot())
    {
        play("sound_shoot");
        _pitch->shoot(*_shot);
    }
    const bool isAiming = touch.moved() && _pitch->canShoot();
    // In any phase but a move, or while the ball can't be shot, this drops the shot, and
    // drawFlight then removes the dots.
    _shot = isAiming ? Shot::aim(_ball->position(), touch.in(*_beach)) : std::nullopt;
    drawFlight();
}

void Game::drawFlight()
{
    _dots->clear();
    // Without a shot the loop doesn't run, so _shot is never read when empty. The dots stand for 0
    // to 1.0 seconds of flight and fade from an alpha of 1 to about 0.36.
    for (int i = 0; _shot && i < DOT_COUNT; ++i)
        _dots->circle(_ball->position() + _shot->offsetAfter(i * DOT_INTERVAL), DOT_RADIUS,
                      {.alpha = 1 - 0.7f * static_cast<float>(i) / DOT_COUNT});
}

void Game::collectStarfish()
{
    // The ball's middle has to be within the bounds; touching with its rim isn't enough. One
    // starfish is taken in a step, and an overlapping one has to wait for the next.
    const auto reachedStarfish = std::ranges::find_if(
        _starfishes, [this](const auto& starfish) { return starfish->bounds().contains(_ball->position()); });
    if (reachedStarfish == _starfishes.end())
        return;
    // The place on the stage is read while the starfish still hangs in the beach, whose shift is
    // part of it.
    const Point place = (*reachedStarfish)->toStage({});
    (*reachedStarfish)->removeFromParent();
    _starfishes.erase(reachedStarfish);
    play(SoundManager::SELECT);
    raise(UPDATE_SCORE, {{"result", SUCCESS}, {"x", place.x}, {"y", place.y}});
}

void Game::finish(bool isGoal)
{
    raise(STOP_TIMER);
    play(isGoal ? SoundManager::CORRECT : SoundManager::WRONG);
    if (isGoal)
    {
        _goal->setScale(1.12f, 0.94f);
        _goal->tween(REPORT_DELAY, {.scale = 1, .ease = Ease::ELASTIC_OUT});
    }
    // Until the delay is over, the ball rolls on and can still pick up starfishes. Only a goal
    // then halts the physics.
    after(REPORT_DELAY,
          [this, isGoal]
          {
              if (isGoal)
                  _pitch->standStill();
              _starfishes.clear(); // no starfish is picked up any more
          });
    raiseAfter(REPORT_DELAY, LEVEL_COMPLETE, isGoal);
}

} // namespace ruvudodariz
