/*
 * Plays in turns: a touch shoots the white stone, the physics world moves the stones, and
 * updateStones() brakes them, drops those beyond the edge and offers the next shot once the white
 * one rests. prepare() has to run before init(), which needs the white stone. _canShoot is true
 * only while a shot is on offer, and _hasEnded keeps a decided level from offering another or
 * ending twice.
 */
#include "app/activity/reasoning/didezidez/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"

#include <cmath>

using namespace stage;

namespace didezidez
{

namespace
{

constexpr float DOL_SIZE = 48;             // diameter of a stone
constexpr float SPEED_PER_DISTANCE = 1.5f; // a shot is faster the farther the finger is from the stone

// Stones below SLOW_SPEED are braked harder; below STOP_SPEED, they stop.
constexpr float SLOW_SPEED = 30, STOP_SPEED = 1; // units a second
constexpr float SLOW_DRAG = 4.1f;                // added to the world's drag

} // namespace

void Game::initVariables()
{
    constexpr float MARGIN = 2 * Board::TILE_SIZE;
    const float availableHeight = Stage::get().height() - BaseDashBoard::BOARD_HEIGHT;
    // The casts round down to whole tiles, and initViews() centres the board in the space that is
    // left.
    _cols = static_cast<int>((Stage::WIDTH - 2 * MARGIN) / Board::TILE_SIZE);
    _rows = static_cast<int>((availableHeight - MARGIN) / Board::TILE_SIZE);
}

void Game::initViews()
{
    _board = add<Board>(content(), _cols, _rows);
    const Point boardSize = Board::crossing({_cols, _rows});
    const float top = BaseDashBoard::BOARD_HEIGHT;
    _board->setPosition((Stage::WIDTH - boardSize.x) / 2,
                        top + (Stage::get().height() - top - boardSize.y) / 2);
    _stones = _board->add<Node>();
}

void Game::initControllers()
{
    onTouch(
        [this](const Touch& touch)
        {
            // The target is taken in the coordinates of _stones, the same that the bodies use.
            if (touch.ended() && _canShoot)
                shoot(touch.in(*_stones));
        });
    _world.onContact([this](Body&, Body&) { play("sound_hit"); });
}

void Game::prepare(int level)
{
    play(SoundManager::SHUFFLE);
    clearGame();
    Random& random = Stage::get().random();
    // Keeps the white stone left of the others and two lines or more off the edge. With 20
    // columns, it gets a column from 2 to 7, and the others get 10 to 17. At least nine columns
    // are needed for a count above 0.
    const int whiteColCount = (_cols + 1) / 2 - 4;
    _whiteStone = addStone("dol_white", {2 + random.below(whiteColCount), 2 + random.below(_rows - 4)});

    std::vector<Cell> cells;
    for (int col = _cols / 2; col <= _cols - 3; ++col)
        for (int row = 2; row <= _rows - 3; ++row)
            cells.push_back({col, row});
    _blackStoneCount = level + 1;
    // Level 3 takes seven cells: the first four for stones to push off, the other three for fixed
    // ones.
    cells = random.choose(std::move(cells), _blackStoneCount + level);
    for (int i = 0; i < static_cast<int>(cells.size()); ++i)
        if (i < _blackStoneCount)
            addStone("dol_black", cells[i]);
        else
            addStone("dol_fixed", cells[i], Body::Kind::STATIC)
                ->picture()
                ->setFilter(Filter::glow({.color = 0xFF0000, .blur = 4}));
}

Ref<Body> Game::addStone(const char* pictureName, Cell cell, Body::Kind kind)
{
    const auto stone = _stones->add<Image>(texture(pictureName));
    stone->alignPivot();
    stone->setPosition(Board::crossing(cell));
    const auto body = _world.add(*stone, kind);
    // Stones lose no speed when they hit each other, so it is drag that brings them to rest.
    body->addCircle(DOL_SIZE / 2, {.elasticity = 1, .friction = 0});
    return body;
}

void Game::init(int)
{
    _hasEnded = false;
    offerShot();
    everyTick([this](double elapsed) { updateStones(elapsed); });
}

void Game::clearGame()
{
    _canShoot = false;
    _world.clear();
    _stones->removeChildren();
}

void Game::offerShot()
{
    _canShoot = true;
    _whiteStone->picture()->setFilter(Filter::glow({.color = 0xFFFF00, .blur = 6, .strength = 2}));
}

void Game::shoot(Point target)
{
    _canShoot = false;
    _whiteStone->picture()->clearFilter();
    // A finger 200 units away gives a speed of 300 units a second.
    _whiteStone->setVelocity((target - _whiteStone->position()) * SPEED_PER_DISTANCE);
    raise(UPDATE_SCORE, false);
}

void Game::updateStones(double elapsed)
{
    const Point boardSize = Board::crossing({_cols, _rows});
    for (const auto& stone : _world.bodies())
    {
        // Braking by a factor never reaches 0, so very slow stones are stopped outright. Otherwise
        // the comparison with Point{} below would not hold, and no new shot would be offered.
        if (const float speed = stone->velocity().length(); speed > 0 && speed < STOP_SPEED)
            stone->setVelocity({});
        else if (speed < SLOW_SPEED)
            stone->setVelocity(stone->velocity() * std::exp(-SLOW_DRAG * static_cast<float>(elapsed)));
        if (!Rect{0, 0, boardSize.x, boardSize.y}.contains(stone->position()))
            dropStone(*stone);
    }
    // Only the white stone has to rest; black ones may still be moving when the next shot is
    // offered.
    if (!_canShoot && !_hasEnded && _whiteStone->velocity() == Point{})
        offerShot();
}

// Takes a stone off the board. Its picture slides on over the edge.
void Game::dropStone(Body& stone)
{
    constexpr double FALL_TIME = 0.3;
    Node& picture = *stone.picture();
    // Half the speed times the time is the way of a stone that slows down evenly to a stop: 30
    // units at 200 units a second.
    const Point slide = stone.velocity() * (static_cast<float>(FALL_TIME) / 2);
    // The place and the slide are read while the body is still in the world.
    const Point place = _stones->toStage(stone.position());
    stone.remove();
    picture.tween(FALL_TIME, {.dx = slide.x, .dy = slide.y, .alpha = 0, .scale = 0.7f, .then = [&picture] {
                                  picture.removeFromParent();
                              }});
    if (&stone == _whiteStone.get())
        return endLevel(false);
    report(UPDATE_SCORE, true, place);
    // Fixed stones don't move and the white one has returned above, so what falls here is a stone
    // that counts.
    if (--_blackStoneCount == 0)
        endLevel(true);
}

// Ends the level; only the first call counts. Stones that still move slide on for a moment.
void Game::endLevel(bool isWon)
{
    constexpr double LOOK_TIME = 1;
    // The white stone may still fall after the last black one, within LOOK_TIME; the first result
    // stands.
    if (std::exchange(_hasEnded, true))
        return;
    _canShoot = false;
    if (!isWon)
        play(SoundManager::WRONG);
    raiseAfter(LOOK_TIME, LEVEL_COMPLETE, isWon);
}

} // namespace didezidez
