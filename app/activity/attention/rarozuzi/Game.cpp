/*
 * Runs the hopping: the bunny stays at one x while the row of pillars slides beneath it. A key
 * touch starts hop(), which moves the row, schedules the reports and has land() called when the
 * hop ends. On a gap or a fire, land() plays the loss and bringBunnyBack() follows. _isStanding is
 * false from the touch until the bunny is settled again, which keeps hops from overlapping.
 */
#include "app/activity/attention/rarozuzi/Game.h"

#include "app/activity/attention/rarozuzi/Leaves.h"
#include "stage/Stage.h"

using namespace stage;

namespace rarozuzi
{

namespace
{

constexpr int HOP_TICKS = 8;
constexpr double LOSS_TIME = 0.5; // while the bunny falls or burns
constexpr double SLIDE_TIME = 0.5;
constexpr int HOP_SCORE = 10; // per tile
constexpr int FOOD_SECONDS = 3;

// The middle of the fourth tile from the left.
constexpr float BUNNY_X = 3.5f * Pillar::WIDTH;
constexpr float FEET_Y = 28; // how far the bunny's feet are below the pillars' top

} // namespace

void Game::initViews()
{
    add<Leaves>(content());
    _row = add<Row>(content());
    _bunny = add<Bunny>(content());

    const float bottom = Stage::get().height();
    _shortHopKey = addKey("button_2step", 1);
    _shortHopKey->setPosition(4 * Pillar::WIDTH - _shortHopKey->width(), bottom - _shortHopKey->height());
    _longHopKey = addKey("button_3step", 2);
    _longHopKey->setPosition(6 * Pillar::WIDTH, bottom - _longHopKey->height());
}

Ref<Button> Game::addKey(const char* picture, int tiles)
{
    const auto key = add<Button>(texture(picture));
    // Hops at the touch, not when the finger leaves: the player is in a hurry.
    key->onTouch(
        [this, tiles](const Touch& touch)
        {
            if (touch.began() && _isStanding)
                hop(tiles);
        });
    return key;
}

void Game::offerHop(int tiles)
{
    // Hiding both first means that 0 leaves no key in view.
    for (Button* const key : {_shortHopKey.get(), _longHopKey.get()})
        key->hide();
    if (tiles > 0)
        (tiles == 1 ? _shortHopKey : _longHopKey)->appear();
}

void Game::prepare(int)
{
    _row->restart();
    // Placed by the row's y, a little below the pillars' top so that the feet are in the grass.
    _bunny->setPosition(BUNNY_X, _row->y() + FEET_Y);
    _bunny->stand();
    _isStanding = true;
    // The keys stay hidden until init() brings them in.
    offerHop(0);
}

void Game::init(int)
{
    _shortHopKey->appear();
    _longHopKey->appear();
}

void Game::hop(int tiles)
{
    const double seconds = HOP_TICKS / Stage::get().tickRate();
    _isStanding = false;
    play(SoundManager::SELECT);
    _bunny->hop(seconds);
    _row->advance(tiles, seconds, Ease::LINEAR);

    // Points count for the distance, whatever lies at the end: a hop of two tiles brings 20 even
    // into a gap.
    raiseAfter(seconds, UPDATE_SCORE, {{"type", "score"}, {"score", HOP_SCORE * tiles}});
    // Read after advance(), so this is the pillar the bunny will land on, not the one it leaves.
    const Track::Tile tile = _row->currentPillar().tile();
    if (tile == Track::FOOD)
        raiseAfter(seconds, UPDATE_SCORE, {{"type", "time"}, {"time", FOOD_SECONDS}});
    if (tile == Track::GAP || tile == Track::FIRE)
    {
        raiseAfter(seconds, STOP_TIMER); // the clock stops while the bunny falls or burns
        // Falls due together with bringBunnyBack(), half a second after the landing.
        raiseAfter(seconds + LOSS_TIME, LEVEL_COMPLETE, false);
    }
    // The tile is captured now, so that landing and reports go by the same one.
    after(seconds, [this, tile] { land(tile); });
}

void Game::land(Track::Tile tile)
{
    if (tile == Track::GAP || tile == Track::FIRE)
    {
        tile == Track::GAP ? _bunny->fall(LOSS_TIME) : _bunny->burn(LOSS_TIME);
        play(SoundManager::WRONG);
        after(LOSS_TIME, [this] { bringBunnyBack(); });
        return;
    }
    _isStanding = true;
    _bunny->land();
    if (tile == Track::FOOD)
    {
        play("sound_eat");
        _row->currentPillar().consumeFood();
    }
}

// Brings the bunny back onto the next pillar, which has no fire.
void Game::bringBunnyBack()
{
    _row->advance(1, SLIDE_TIME, Ease::QUAD_OUT);
    _bunny->comeBack(SLIDE_TIME);
    // Keys work again only once the slide is over, a full second after a bad landing.
    after(SLIDE_TIME, [this] { _isStanding = true; });
}

} // namespace rarozuzi
