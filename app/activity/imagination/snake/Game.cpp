/*
 * Moves the snake by a repeating timer: each tick asks `_field` for one step, and the result
 * decides whether the snake glides on, new items appear or the level ends. `_field` holds the
 * rules and the state, and the nodes on `_lawn` follow it. `prepare` puts both back to the start,
 * `init` sets the timer going, and `stop` cancels it. Touches count only while the timer is
 * waiting.
 */
#include "app/activity/imagination/snake/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/display/Filter.h"

using namespace stage;

namespace snake
{

namespace
{

constexpr double STEP_TIME = 0.25;
constexpr int APPLE_SCORE = 30;

} // namespace

void Game::initViews()
{
    constexpr Grid GRID = Field::GRID;
    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT;

    const float height = Stage::get().height();
    _lawn = add<Node>();
    _lawn->setPosition((Stage::WIDTH - GRID.width()) / 2,
                       std::floor(TOP + (height - TOP - GRID.height()) / 2));
    const auto garden = _lawn->add<Image>(texture("garden"));
    garden->alignPivot();
    garden->setPosition(GRID.width() / 2, GRID.height() / 2);
    const auto light = _lawn->add<Image>(texture("sun_spot"));
    light->alignPivot();
    _stones = _lawn->add<Node>();
    _stones->setFilter(Filter::shadow());
    _snake = _lawn->add<Serpent>(content(), light);
    _apple = _lawn->add<Image>(texture("item_fruit"));
    _apple->alignPivot();

    onTouch([this](const Touch& touch) { turn(touch); });
}

void Game::prepare(int)
{
    _field.restart();
    _stones->removeChildren();
    showItems();
    _snake->placeOn(_field);
}

void Game::init(int)
{
    _creeping = every(STEP_TIME, [this] { advance(); });
}

void Game::stop()
{
    _creeping.cancel();
}

// Turns the snake as soon as the finger comes down: the player is in a hurry.
void Game::turn(const Touch& touch)
{
    if (!touch.began() || !_creeping.isWaiting())
        return;
    play(SoundManager::SELECT);
    // Measured in the lawn's own coordinates, like the middles of the cells. If the snake heads
    // right and the finger is at {-50, -10} from its head, only y counts, and it turns up.
    _field.turnTowards(touch.in(*_lawn) - Field::GRID.middleOf(_field.snake().front()));
    _snake->turnHead(_field.direction());
}

void Game::advance()
{
    switch (_field.step())
    {
    case Field::StepResult::DIED:
        // Otherwise the timer would go on stepping a dead snake.
        stop();
        play(SoundManager::WRONG);
        _snake->bump(_field);
        return raise(LEVEL_COMPLETE, false);
    case Field::StepResult::ATE:
        play(SoundManager::CORRECT);
        showItems();
        raise(UPDATE_SCORE, {{"score", APPLE_SCORE}});
        break;
    case Field::StepResult::MOVED:
        break;
    }
    // The glide takes as long as a step, so that one runs into the next without a halt.
    _snake->creep(_field, STEP_TIME);
}

// Shows the apple where it lies now, and the stone that came with it.
void Game::showItems()
{
    const auto showAt = [](Node& item, Cell cell)
    {
        item.setPosition(Field::GRID.middleOf(cell));
        item.setScale(0.1f);
        item.tween(0.3, {.scale = 1});
    };
    showAt(*_apple, _field.apple());
    // Each call adds one picture, for the newest stone, so `showItems` has to run once for each
    // apple that the field lays out.
    const auto stone = _stones->add<Image>(texture("stone"));
    stone->alignPivot();
    showAt(*stone, _field.stones().back());
}

} // namespace snake
