#include "app/activity/thinking/zeridizerera/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace zeridizerera
{

namespace
{

constexpr float RAILROAD_Y = 383, NEAR_RAIL_Y = RAILROAD_Y + 68;
constexpr float TRAIN_X = 280;
constexpr float TUNNEL_X = 104, TUNNEL_Y = NEAR_RAIL_Y + 10; // the middle of its foot

} // namespace

Game::Game(Ref<GameContent> content) : BaseGame(std::move(content)), _problems(Stage::get().random()) {}

void Game::initViews()
{
    const auto scene = add<Node>();
    scene->setY(BaseDashBoard::BOARD_HEIGHT + (Stage::get().height() - 720) / 2);
    // Ground, rails and hill extend beyond the screen's edges, since the how-to-play shows them scaled down.
    const auto addStrip = [&](const char* picture, float y)
    {
        const auto strip =
            scene->add<TiledImage>(texture(picture), 2 * Stage::WIDTH, texture(picture)->height());
        strip->setPosition(-Stage::WIDTH / 2, y);
    };
    const auto addPicture = [&](const char* picture, Point place)
    { scene->add<Image>(texture(picture))->setPosition(place); };

    addStrip("texture_ground", 344);
    _sign = scene->add<Sign>(content());
    _sign->setPosition(300, 10);
    addPicture("cave_back", {TUNNEL_X - 80, TUNNEL_Y - 316});
    addStrip("texture_railroad", RAILROAD_Y);
    _train = scene->add<Train>(content());
    _train->setY(NEAR_RAIL_Y);
    addPicture("cave_front", {TUNNEL_X - 680, TUNNEL_Y - 400});
    _toolbox = add<ToolBox>(content());
    _toolbox->setPosition(Stage::WIDTH / 2, Stage::get().height() - _toolbox->height());

    _train->on(Train::SELECT_LINK, [this](auto&) { useOperation(); });
    _toolbox->on(ToolBox::SELECT_OPERAND, [this](auto&) { useOperation(); });
    _train->on(Train::INVALID_RESULT,
               [this](auto&) { reportAfter(Train::REFUSAL_TIME, UPDATE_SCORE, false); });
}

void Game::prepare(int)
{
    constexpr double ARRIVAL_TIME = 2;
    constexpr double READY_TIME = 1.6; // until all numbers can be read and the train seems to stand
    _problem = isInstruction() ? Problem{{1, 2, 3}, 9} : _problems.next();
    _sign->write(std::to_string(_problem.target) + " only");
    _toolbox->deselect();
    _train->load(_problem.numbers);
    _train->setX(1.25f * Stage::WIDTH);
    _train->tween(ARRIVAL_TIME, {.x = TRAIN_X, .ease = Ease::CUBIC_OUT});
    arriveIn(READY_TIME);
}

// Puts the selected operator on the selected link, once both are selected.
void Game::useOperation()
{
    if (!_train->hasSelectedLink() || !_toolbox->operation())
        return;
    _train->setOperand(*_toolbox->operation());
    _toolbox->deselect();
    Stage::get().ignoreSecondTap(); // a second tap would choose the same tool for the other link
    if (_train->answer())
        judgeAnswer();
}

void Game::judgeAnswer()
{
    constexpr double LOOK_TIME = 1, LEAVE_TIME = 1.5;
    const bool isCorrect = _train->answer() == _problem.target;
    reportAfter(LOOK_TIME, UPDATE_SCORE, isCorrect);
    if (!isCorrect)
    {
        after(LOOK_TIME,
              [this]
              {
                  _train->refuseOperations();
                  _train->load(_problem.numbers);
              });
        return;
    }
    setTouchable(false);
    if (level() == NO_LEVELS) // the seconds left become points
        raise(STOP_TIMER);
    _train->tween(LEAVE_TIME, {.x = -_train->width(), .ease = Ease::QUAD_IN, .delay = LOOK_TIME});
    raiseAfter(LOOK_TIME + LEAVE_TIME, LEVEL_COMPLETE, true);
}

} // namespace zeridizerera
