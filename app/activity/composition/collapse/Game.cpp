/*
 * Turns touches into removals and shows them step by step. onTapped() asks the table for the
 * group, take() removes it from the table at once and reports it, and a timeline then makes the
 * pictures vanish, fall and close up. In between, table and pictures differ, so the layer stays
 * untouchable until the last step. move() repeats on the layer what the table has already moved.
 */
#include "app/activity/composition/collapse/Game.h"

#include "stage/Stage.h"

using namespace stage;

namespace collapse
{

namespace
{

constexpr double DROP_TIME = 0.1;
constexpr double DISAPPEAR_TIME = 0.2;
constexpr double MOVE_TIME = 0.1;
constexpr double INTERVAL_TIME = 0.1;
constexpr int PRACTICE_REMOVALS = 5;

} // namespace

void Game::initViews()
{
    _gifts = add<PieceLayer<Image>>(_grid);
    _gifts->setPosition((Stage::WIDTH - _grid.width()) / 2, Stage::get().height() - _grid.height());
}

void Game::initControllers()
{
    _gifts->onTapped([this](Cell cell) { onTapped(cell); });
}

void Game::prepare(int level)
{
    const auto pictures = textures("item_");
    // Level 1 has two kinds of gift, level 2 three, and so on up to the number of pictures.
    _table.deal(std::min(level + 1, static_cast<int>(pictures.size())), Stage::get().random());
    _removalCount = 0;
    _gifts->setTouchable(true);
    arriveIn(_gifts->deal(DROP_TIME,
                          [&](Cell cell)
                          {
                              const auto gift = make<Image>(pictures[_table.at(cell)]);
                              gift->alignPivot();
                              return gift;
                          }));
}

void Game::onTapped(Cell cell)
{
    play(SoundManager::SELECT);
    const auto group = _table.groupAt(cell);
    if (group.empty())
        return;
    _gifts->setTouchable(false);
    const bool isLone = group.size() == 1;
    if (isLone)
        play(SoundManager::WRONG);
    const double delay = isLone ? INTERVAL_TIME : 0;
    take(group, delay);
    // Lasts until the end of the last possible move: 0.2 + 2 * (0.1 + 0.1) = 0.6 seconds, or 0.7
    // with a lone gift's delay.
    movesFor(delay + DISAPPEAR_TIME + 2 * (INTERVAL_TIME + MOVE_TIME));
    timeline()
        .wait(delay)
        .call(
            [this, group]
            {
                play(SoundManager::CORRECT);
                _gifts->vanish(group, DISAPPEAR_TIME);
            })
        .wait(DISAPPEAR_TIME + INTERVAL_TIME)
        .call([this] { move(_table.letFall()); })
        .wait(MOVE_TIME + INTERVAL_TIME)
        .call(
            [this]
            {
                // The fall has to come before this, as closeColumns() tells an empty column by its
                // bottom cell. If no column moves, touches are back without a further pause.
                after(move(_table.closeColumns()) ? MOVE_TIME + INTERVAL_TIME : 0,
                      [this] { _gifts->setTouchable(true); });
            });
}

void Game::take(const std::vector<Cell>& group, double delay)
{
    for (const Cell cell : group)
        _table.take(cell);
    const Point place = _gifts->toStage(_gifts->placeOf(group.front()));
    raiseAfter(delay, UPDATE_SCORE,
               {{"streak", static_cast<int>(group.size())}, {"x", place.x}, {"y", place.y}});
    if (_table.isEmpty())
    {
        // The timer stops at the touch itself, while the level ends 0.1 seconds after the last
        // gifts have vanished.
        raise(STOP_TIMER);
        raiseAfter(delay + DISAPPEAR_TIME + INTERVAL_TIME, LEVEL_COMPLETE, true);
    }
    else if (++_removalCount == PRACTICE_REMOVALS && isInstruction())
        raiseAfter(delay, LEVEL_COMPLETE, true);
}

bool Game::move(const std::vector<PieceGrid::Fall>& falls)
{
    for (const auto& [from, to] : falls)
        _gifts->move(from, to, MOVE_TIME);
    return !falls.empty();
}

} // namespace collapse
