/*
 * Runs the flower bed on two rings, one of shuffled cells and one of reusable flowers. A timer
 * calls `growNext()`, which puts the next flower on the next cell and restarts its age. A touch
 * leads to `pick()`, which shows and reports the points and hides the flower. No flower is created
 * or destroyed during a run.
 */
#include "app/activity/observation/fastclick/Game.h"

#include "app/kit/Grid.h"
#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"
#include "stage/text/Text.h"

using namespace stage;

namespace fastclick
{

namespace
{

constexpr double CREATION_TIME = 0.5;
constexpr int FLOWER_COUNT = 6; // at the same time; a new flower replaces the oldest

constexpr float CELL_SIZE = 256, TOP = BaseDashBoard::BOARD_HEIGHT + 1;
Grid bedGrid()
{
    // A cell of 256 is slightly wider than a flower at its widest (32 + 4 * 55 = 252), so
    // neighbours don't overlap.
    return {5, static_cast<int>((Stage::get().height() - TOP) / CELL_SIZE), CELL_SIZE};
}

} // namespace

void Game::initVariables()
{
    std::vector<Cell> cells;
    for (int i = 0; i < bedGrid().size(); ++i)
        cells.push_back(bedGrid().cellOf(i));
    Stage::get().random().shuffle(cells);
    _cells = Ring(std::move(cells));
}

void Game::initViews()
{
    const auto pictures = textures("flower_");
    std::vector<Ref<Flower>> flowers;
    for (int i = 0; i < FLOWER_COUNT; ++i)
    {
        const auto flower = add<Flower>(pictures[i % pictures.size()]);
        flower->onTouch(
            [this, &flower = *flower](const Touch& touch)
            {
                if (touch.ended() && !flower.hasFaded())
                    pick(flower);
            });
        flowers.push_back(flower);
    }
    _flowers = Ring(std::move(flowers));
}

void Game::prepare(int)
{
    clearGame();
    arriveIn(0); // lets the flowers wait until the run begins
    _growthTimer = every(CREATION_TIME, [this] { growNext(); });
}

void Game::clearGame()
{
    for (int i = 0; i < FLOWER_COUNT; ++i)
        _flowers.next()->vanish();
}

void Game::growNext()
{
    // With six flowers and one every 0.5 s, a flower comes round again after 3 s, before its life
    // of about 3.7 s is over.
    Flower& flower = *_flowers.next();
    flower.setPosition(Point{0, TOP} + bedGrid().middleOf(_cells.next()));
    flower.toTop();
    flower.open();
}

void Game::pick(Flower& flower)
{
    constexpr float RISE = 100;
    play(SoundManager::SELECT);
    const auto points =
        make<Text>(std::to_string(flower.points()), TextStyle{.size = 96, .font = "Playtime"});
    add<RisingMark>(points, RISE)->setPosition(flower.position());
    raise(UPDATE_SCORE, {{"score", flower.points()}});
    // Must come last: a faded flower is worth just 1 point.
    flower.vanish();
}

} // namespace fastclick
