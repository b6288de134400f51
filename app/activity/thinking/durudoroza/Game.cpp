/*
 * Lays out a maze beside its arrow keys, starts the race and passes key presses on to the red
 * beetle. The level sets the size and the final rotation of the maze. A press during a step is
 * kept until the beetle can move again.
 */
#include "app/activity/thinking/durudoroza/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

#include <algorithm>

using namespace stage;

namespace durudoroza
{

namespace
{

constexpr int LEVELS_PER_SIZE = 4; // each turns the maze a quarter turn further

} // namespace

void Game::initViews()
{
    _maze = add<Maze>(content());
    _sun = add<Image>(texture("dapple"));
    _sun->alignPivot();
    _sun->setTouchable(false);
    _navigator = add<Navigator>(content(), [this](Direction way) { onMove(way); });
}

void Game::prepare(int level)
{
    constexpr int MIN_TILES = 5, PRACTICE_TILES = 3;
    constexpr float SUN_SIZE = 1.2f; // relative to the maze's size
    // The integer division comes before the doubling: levels 1 to 4 have 5 tiles, levels 5 to 8
    // have 7. The number stays odd, so the goal's column is exactly in the middle.
    const int tilesPerSide = isInstruction() ? PRACTICE_TILES : MIN_TILES + (level - 1) / LEVELS_PER_SIZE * 2;
    _maze->build(::Maze(tilesPerSide, tilesPerSide, Stage::get().random()));

    constexpr float DASHBOARD_HEIGHT = BaseDashBoard::BOARD_HEIGHT;
    const float roomHeight = Stage::get().height() - DASHBOARD_HEIGHT;
    _maze->setRotation(0);
    _maze->setScale(1);
    // Measured only after the new maze is built and the last level's rotation and scale are
    // undone. Small mazes aren't enlarged.
    _maze->setScale(std::min(1.f, roomHeight / _maze->height()));
    const float gap = (Stage::WIDTH - _maze->width() - 2 * Navigator::PAD_RADIUS) / 3;
    _maze->setPosition(gap + _maze->width() / 2, DASHBOARD_HEIGHT + roomHeight / 2);
    _sun->setScale(SUN_SIZE * _maze->height() / texture("dapple")->height());
    _sun->setPosition(_maze->position());
    _navigator->setPosition(Stage::WIDTH - gap - Navigator::PAD_RADIUS, DASHBOARD_HEIGHT + roomHeight / 2);
}

void Game::init(int level)
{
    constexpr double RIVAL_DELAY = 1, TURN_DELAY = 3, TURN_TIME = 2;
    after(RIVAL_DELAY, [this] { _maze->moveRival(); });
    // Level 1 gives 0, level 4 gives 3 quarter turns, and level 5 starts again at 0 with a larger
    // maze.
    const int quarterTurns = (level - 1) % LEVELS_PER_SIZE;
    _maze->tween(TURN_TIME, {.rotation = static_cast<float>(quarterTurns) * PI / 2, .delay = TURN_DELAY});
}

void Game::onMove(Direction way)
{
    if (!_maze->isRacing())
        return;
    play(SoundManager::SELECT);
    // Only the latest key counts: it replaces a move that is still waiting.
    _next.cancel();
    if (_maze->canMove())
        return _maze->move(way);
    _next = steps().when([this] { return _maze->canMove(); }, [this, way] { _maze->move(way); });
}

} // namespace durudoroza
