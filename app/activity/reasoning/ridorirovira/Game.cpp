/*
 * Runs the shooting game: touches turn the cannon and fire, timers move the ball, and a Field
 * decides what bursts and falls. A ball goes from loadCannon() through fire() and repeated
 * moveBall() calls to attachBall(), which loads the next one. Field knows only colours, while
 * _hangingBalls holds the pictures for the same cells, so both must change together. _ball is null
 * whenever there is nothing to fire.
 */
#include "app/activity/reasoning/ridorirovira/Game.h"

#include "stage/Stage.h"
#include "stage/display/Shape.h"
#include "stage/display/TiledImage.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace ridorirovira
{

namespace
{

constexpr float FIELD_TOP = 65; // just below the dashboard
constexpr float CANNON_HEIGHT = 84;
constexpr float ROT_SPEED = PI / 180; // radians per tick
constexpr float BALL_SPEED = 720;     // units a second
constexpr double STEP_TIME = 1.0 / 240;
constexpr double DROP_DELAY = 0.2; // after a burst

int cellIndex(Cell cell)
{
    // Unique because a column is always below COLS: column 3 of row 2 gives 2 * 17 + 3 = 37.
    return cell.row * Field::COLS + cell.col;
}

} // namespace

void Game::initVariables()
{
    const float availableHeight = Stage::get().height() - FIELD_TOP - CANNON_HEIGHT;
    // One row is taken off to make room for the extra row. A height of 600 holds 14 row distances,
    // so the field gets 13 rows.
    _field = std::make_unique<Field>(static_cast<int>(availableHeight / Field::VER_DISTANCE) - 1);

    std::vector<int> colors;
    const int colorCount = static_cast<int>(textures("ball_").size());
    // Puts each colour into the pool three times. The numbers are also indices into the "ball_"
    // textures, which loadCannon() relies on.
    for (int i = 0; i < 3 * colorCount; ++i)
        colors.push_back(i % colorCount);
    _pool = Ring<int>::shuffled(std::move(colors), Stage::get().random());
}

void Game::initViews()
{
    const float height = Stage::get().height();
    _ground = add<Node>();
    _ground->setPosition((Stage::WIDTH - Field::WIDTH) / 2, FIELD_TOP);
    addWalls();
    _ground->add<Quad>(Field::WIDTH, height - Field::RADIUS, WHITE, 0.f); // invisible, but takes the touches
    const auto cells = _ground->add<Shape>();
    cells->setTouchable(false);
    // Both loops stop at the field's own limits: the extra row gets no circles, and odd rows get
    // one less.
    for (int row = 0; !_field->isInExtraRow({0, row}); ++row)
        for (int col = 0; _field->hasCell({col, row}); ++col)
            cells->circle(_field->middleOf({col, row}), Field::RADIUS, {.alpha = 0.1f});
    _balls = _ground->add<Node>();

    constexpr float PIVOT_BELOW_MIDDLE = 14;
    _cannon = _ground->add<Image>(texture("cannon"));
    // The cannon turns about this point, which is also where loadCannon() places the ball.
    _cannon->setPivot(_cannon->width() / 2, _cannon->height() / 2 + PIVOT_BELOW_MIDDLE);
    _cannon->setPosition(Field::WIDTH / 2, height - Field::RADIUS - FIELD_TOP);
    // These layers lie above the invisible quad and would otherwise catch touches meant for it.
    for (const auto& layer : {Ref<Node>(_balls), Ref<Node>(_cannon)})
        layer->setTouchable(false);
}

void Game::addWalls()
{
    const auto wall = texture("tile_wall");
    const float width = wall->width(), height = Stage::get().height() - FIELD_TOP;
    constexpr Color DUSK = 0x140A3C; // the balls stand out from it
    _ground->add<Quad>(Field::WIDTH, height, DUSK, 0.5f)->setTouchable(false);
    // The ceiling's lower edge is at y = 0, where a ball touches it with its middle at RADIUS,
    // just as Field::stops() assumes. One extra tile width on each side covers the corners above
    // the side walls.
    _ground->add<TiledImage>(wall, Field::WIDTH + 2 * width, width)->setPosition(-width, -width);
    for (const float x : {-width, Field::WIDTH})
        _ground->add<TiledImage>(wall, width, height)->setX(x);
}

void Game::initControllers()
{
    _ground->onTouch(
        [this](const Touch& touch)
        {
            _finger = touch.position;
            if (touch.began())
            {
                _lastFinger = _finger;
                Stage::get().keepTouch(); // otherwise another finger could end this touch, and so fire
            }
            if (!touch.ended() && !touch.cancelled())
                return;
            // Without a finger, turnCannon() does nothing, so the cannon keeps its angle. A
            // cancelled touch gets this far too, but doesn't fire.
            _finger.reset();
            if (touch.ended() && _ball)
                fire();
        });
    // Each rendered frame ends the finger's last move. Until then, the move turns the cannon at every tick.
    steps().everyFrame(
        [this](double)
        {
            // _lastFinger catches up only if a tick has already used the move. A move that no tick
            // has seen yet is kept for the next one.
            if (std::exchange(_hasCannonTurned, false))
                _lastFinger = _finger;
        });
}

void Game::init(int)
{
    loadCannon();
    everyTick([this](double) { turnCannon(); });
}

void Game::clearGame()
{
    // The flight has to stop before _ball becomes null, because moveBall() uses _ball unchecked.
    _flight.cancel();
    _finger.reset();
    _field->clear();
    _hangingBalls.clear();
    _balls->removeChildren();
    if (_ball)
        _ball->removeFromParent();
    _ball = nullptr;
}

void Game::loadCannon()
{
    _color = _pool.next();
    _ball = _ground->add<Image>(textures("ball_")[_color]);
    _ball->setTouchable(false);
    _ball->alignPivot();
    _ball->setPosition(_cannon->position());
    _ball->setScale(0.4f);
    _ball->tween(0.15, {.scale = 1});
}

void Game::turnCannon()
{
    // 89 degrees to either side. At 90 the ball would fly level between the walls and never reach
    // the ceiling.
    constexpr float MAX_ROTATION = 89 * ROT_SPEED;
    if (!_finger || *_finger == *_lastFinger)
        return;
    // Only the side to which the finger moves counts, not the distance: each tick turns the cannon
    // by one degree.
    const float turn = _finger->x < _lastFinger->x ? -ROT_SPEED : ROT_SPEED;
    _cannon->setRotation(std::clamp(_cannon->rotation() + turn, -MAX_ROTATION, MAX_ROTATION));
    _hasCannonTurned = true;
}

// Fires the ball from the cannon. A ball that is already in flight starts from the cannon again.
void Game::fire()
{
    // 720 / 240 = 3 units, little compared with a ball's width of 48, so the ball can't jump past
    // another one between two checks.
    constexpr float STEP_LENGTH = BALL_SPEED * static_cast<float>(STEP_TIME);
    const float angle = _cannon->rotation();
    // Angle 0 points straight up, and y grows downwards, hence the minus. 30 degrees to the right
    // give about (1.5, -2.6).
    _ballStep = {STEP_LENGTH * std::sin(angle), -STEP_LENGTH * std::cos(angle)};
    _ball->setPosition(_cannon->position());
    _flight.cancel();
    _flight = every(STEP_TIME, [this] { moveBall(); });
}

void Game::moveBall()
{
    constexpr float MIN_X = Field::RADIUS, MAX_X = Field::WIDTH - Field::RADIUS;
    const Point place = _ball->position() + _ballStep;
    // The bounce turns the direction for the next step, while this step ends at the wall: from x =
    // 25 with a step of -3, the ball stops at 24 and then goes to 27.
    if (place.x < MIN_X || place.x > MAX_X)
        _ballStep.x = -_ballStep.x;
    _ball->setPosition(std::clamp(place.x, MIN_X, MAX_X), place.y);
    if (_field->stops(_ball->position()))
        attachBall();
}

void Game::attachBall()
{
    constexpr double SLIDE_TIME = 0.08, NEXT_TRY_DELAY = 0.5;
    _flight.cancel();
    // With _ball null, lifting the finger can't fire until loadCannon() has run again.
    const Ref<Image> ball = std::exchange(_ball, nullptr);
    const Cell cell = _field->nearestFreeCell(ball->position());
    const Point place = _field->middleOf(cell);
    _balls->add(ball);
    ball->tween(SLIDE_TIME, {.x = place.x, .y = place.y});
    // A ball in the extra row enters neither the field nor _hangingBalls. In the game it ends the
    // level as lost; in the instructions the player gets another ball after half a second.
    if (_field->isInExtraRow(cell))
    {
        if (!isInstruction())
            return raise(LEVEL_COMPLETE, false);
        after(NEXT_TRY_DELAY, [this] { loadCannon(); });
        return;
    }
    // The colour and the picture must both be in place before burst(), which starts from this
    // cell's colour and then fetches the pictures of the whole group.
    _field->put(cell, _color);
    _hangingBalls[cellIndex(cell)] = ball;
    burst(cell);
    loadCannon();
}

void Game::burst(Cell cell)
{
    constexpr double BURST_TIME = 0.1, DELAY_PER_BALL = 0.04;
    const auto group = _field->burst(cell);
    if (group.empty())
        return;
    play(SoundManager::CORRECT);
    reportGoneBalls(group, 0);
    double delay = 0;
    for (const Cell emptiedCell : group)
    {
        const auto ball = takeHangingBall(emptiedCell);
        ball->tween(BURST_TIME, {.alpha = 0, .scale = 1.4f, .delay = delay, .then = [&ball = *ball] {
                                     ball.removeFromParent();
                                 }});
        delay += DELAY_PER_BALL;
    }
    // Comes after the group has left the field, since only then do the balls that hung on it count
    // as loose.
    dropLooseBalls();
}

void Game::dropLooseBalls()
{
    constexpr double FALL_TIME = 0.35, DELAY_PER_BALL = 0.04;
    constexpr float FALL_DISTANCE = 200;
    const auto looseBalls = _field->drop();
    if (looseBalls.empty())
        return;
    // A group of three has faded after 0.08 + 0.1 = 0.18 seconds, just before the first loose ball
    // falls at 0.2. Larger groups are still bursting by then.
    double delay = DROP_DELAY;
    for (const Cell emptiedCell : looseBalls)
    {
        const auto ball = takeHangingBall(emptiedCell);
        ball->tween(
            FALL_TIME,
            {.dy = FALL_DISTANCE, .alpha = 0, .ease = Ease::QUAD_IN, .delay = delay, .then = [&ball = *ball] {
                 ball.removeFromParent();
             }});
        delay += DELAY_PER_BALL;
    }
    reportGoneBalls(looseBalls, DROP_DELAY);
}

// Reports how many balls have gone, and the place where the score for them rises.
void Game::reportGoneBalls(const std::vector<Cell>& cells, double delay)
{
    constexpr float MIN_Y = 200; // a score shown higher up would rise less
    const auto count = static_cast<float>(cells.size());
    Point middle;
    // Adds up the mean of the cells' middles: x values of 24, 72 and 120 give 72. Both callers
    // return early on an empty list, so `count` isn't 0.
    for (const Cell cell : cells)
        middle = middle + _field->middleOf(cell) * (1 / count);
    const Point place = _ground->toStage({middle.x, std::max(middle.y, MIN_Y)});
    raiseAfter(delay, UPDATE_SCORE,
               {{"score", static_cast<int>(cells.size())}, {"x", place.x}, {"y", place.y}});
}

Ref<Image> Game::takeHangingBall(Cell cell)
{
    // Takes the entry out of the map together with its picture. The cell must have an entry,
    // because mapped() needs a node that isn't empty.
    return std::move(_hangingBalls.extract(cellIndex(cell)).mapped());
}

} // namespace ridorirovira
