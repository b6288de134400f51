/*
 * Runs the game as a cycle of touch, growth, crossing and scrolling. A touch raises a bridge, the
 * frame handler lengthens it, and lifting the finger asks the street where it ends before anything
 * moves. Timed tweens then lead to land(), which scrolls the row and accepts touches again, or to
 * fall(), after which only a new deal goes on. A touch can start a bridge only while _awaitsFinger
 * is true, and a bridge grows only while _bridge is set.
 */
#include "app/activity/space/rizuzaviridezo/Game.h"

#include "app/activity/space/rizuzaviridezo/Clouds.h"
#include "app/activity/space/rizuzaviridezo/House.h"
#include "stage/Stage.h"

using namespace stage;

namespace rizuzaviridezo
{

namespace
{

constexpr float GROWTH = 120;          // of the ladder, units a second
constexpr double TILE_MOVE_TIME = 0.5; // seconds in which the acrobat runs one column
constexpr double SCROLL_TIME = 1;
constexpr double FALL_TIME = 1;

// Returns the x of _row that brings the roof which begins at `col` to its place under the acrobat.
float scrollXFor(int col)
{
    // For a roof at column 7 the row goes to 64 * (4 - 7) = -192; the roof's own x of 448 then
    // appears at 256, the same place as column 0 at the start.
    constexpr int PUPPY_TILE = 4; // the column of the screen in which the acrobat's roof begins
    return Street::TILE_SIZE * static_cast<float>(PUPPY_TILE - col);
}

} // namespace

Game::Game(Ref<GameContent> content) : BaseGame(std::move(content)), _street(Stage::get().random()) {}

void Game::initViews()
{
    add<Quad>(Stage::WIDTH, Stage::get().height(), WHITE, 0.f); // invisible; takes touches
    add<Clouds>(content());
    _row = add<Node>();
    _row->setTouchable(false);
    _row->setY(Stage::get().height() - 2 * Street::TILE_SIZE);
    // He has no parent yet; addHouses() puts him into the row. The anchor is at his feet, so y = 0
    // stands him on the roofs.
    _hero = make<Actor>(content()->assets, "hero_idle_", Actor::Style{.anchor = {0.5f, 1}});
}

void Game::initControllers()
{
    onTouch(
        [this](const Touch& touch)
        {
            if (touch.began() && _awaitsFinger)
            {
                raiseBridge();
                Stage::get().keepTouch(); // so that a second finger can't lower the bridge
            }
            else if (touch.ended() && _bridge)
                crossBridge();
            else if (touch.cancelled() && _bridge)
                takeBridgeBack();
        });
    // Growth is scaled by the elapsed time, so the ladder's speed doesn't depend on the frame
    // rate.
    steps().everyFrame(
        [this](double elapsed)
        {
            if (_bridge)
                _bridge->setLength(_bridge->length() + GROWTH * static_cast<float>(elapsed));
        });
}

void Game::prepare(int)
{
    // Touches stay without effect until init() sets this again.
    _awaitsFinger = false;
    _street.restart();
    _houseCount = 0;
    // This takes out the acrobat as well; addHouses() brings him back.
    _row->removeChildren();
    _row->setX(scrollXFor(0));
    addHouses();
    _hero->act("hero_idle_");
    _hero->setPosition(Street::TILE_SIZE / 2, 0);
    _hero->setRotation(0);
}

void Game::addHouses()
{
    // Roof indices keep counting when roofs are dropped from the front, so they tell which houses
    // exist. With six houses built, only roofs with index 6 or more get a new one.
    for (const Street::Roof& roof : _street.roofs())
        if (roof.index >= _houseCount)
        {
            _row->add<House>(content(), roof);
            ++_houseCount;
        }
    _row->add(_hero);
}

void Game::raiseBridge()
{
    _awaitsFinger = false;
    content()->sounds.playSound(SoundManager::SHUFFLE, {.times = Playback::FOREVER});
    _bridge = _row->add<Bridge>(content());
    _bridge->setX(Street::TILE_SIZE * static_cast<float>(_street.roofs().front().end()));
    _hero->toTop();
}

void Game::takeBridgeBack()
{
    content()->sounds.stopSound(SoundManager::SHUFFLE);
    // _bridge is cleared first, so the frame handler has nothing left to lengthen.
    std::exchange(_bridge, nullptr)->removeFromParent();
    _awaitsFinger = true;
}

void Game::crossBridge()
{
    content()->sounds.stopSound(SoundManager::SHUFFLE);
    // From here the bridge keeps its length, and further touches do nothing, since _bridge is null
    // and _awaitsFinger is still false.
    const auto bridge = std::exchange(_bridge, nullptr);
    const float length = bridge->length();
    const auto landingIndex = _street.landingIndex(length);
    // A bridge of 192 units is three columns long and takes 0.5 * 192 / 64 = 1.5 seconds.
    const double crossingTime = TILE_MOVE_TIME * length / Street::TILE_SIZE;
    bridge->lower();
    after(Bridge::LOWER_TIME,
          [this]
          {
              play(SoundManager::SELECT);
              _hero->act("hero_run_");
          });
    _hero->tween(crossingTime,
                 {.x = bridge->x() + length,
                  .delay = Bridge::LOWER_TIME,
                  .then = [this, landingIndex]
                  {
                      _hero->act("hero_idle_");
                      landingIndex ? land(*landingIndex) : fall();
                  }});
    // The events are timed to match the tweens: with a crossing of 1.5 seconds the score comes
    // after 2.5 seconds, as he arrives, and a fall completes the level one second later, when he
    // is out of view.
    if (landingIndex)
        raiseAfter(Bridge::LOWER_TIME + crossingTime, UPDATE_SCORE, {{"score", length}});
    else
        raiseAfter(Bridge::LOWER_TIME + crossingTime + FALL_TIME, LEVEL_COMPLETE, false);
}

void Game::land(int roofCount)
{
    play(SoundManager::SUCCESS);
    // Must come before the scroll, because it makes the roof he landed on the front one, which
    // scrollXFor() then aims at. The new houses are also added before the row moves, so they slide
    // in with it.
    _street.advance(roofCount);
    addHouses();
    _row->tween(SCROLL_TIME,
                {.x = scrollXFor(_street.roofs().front().col),
                 .then = [this]
                 {
                     // Loops over a copy, since removing a piece changes the row's list of
                     // children.
                     for (const auto& piece : std::vector(_row->children()))
                         if (_row->x() + piece->bounds().right() < -Stage::OUT_OF_SIGHT)
                             piece->removeFromParent();
                     _awaitsFinger = true;
                 }});
}

void Game::fall()
{
    play(SoundManager::FAIL);
    // He drops while making half a turn; prepare() sets his position and rotation back.
    _hero->tween(FALL_TIME,
                 {.dy = 2 * Street::TILE_SIZE + 2 * _hero->height(), .spin = PI, .ease = Ease::QUAD_IN});
}

} // namespace rizuzaviridezo
