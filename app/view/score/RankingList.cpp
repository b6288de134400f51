/*
 * Fills a scrolling list with the rows of a leaderboard. read() hands a good answer to show(),
 * which swaps the players and lets addRows() append their rows tick by tick. Row and player share
 * an index, so the number of items tells how far the filling has come. lightUpMe() can be called
 * before its row exists, as the end of the filling calls it again.
 */
#include "app/view/score/RankingList.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/controller/FirebaseController.h"

#include <algorithm>

using namespace stage;

namespace score
{

std::string noteBeforeReading()
{
    if (!ResourceManager::getInstance().settings().hasLeaderboards())
        return NO_LEADERS;
    return AppState::get().isNetworkAvailable() ? "" : "The leaders show when you are online";
}

RankingList::RankingList(float height, RowColors colors)
    : Scroller(WIDTH, height, {.cellSize = Size{WIDTH, ScoreRenderer::HEIGHT}}), _colors(colors)
{
    _note = add<Text>(noteBeforeReading(),
                      TextStyle{.size = 24,
                                .color = colors.note,
                                .width = WIDTH,
                                .height = height,
                                .align = Align::CENTER,
                                .alignY = AlignY::MIDDLE});
}

void RankingList::read(const std::string& node)
{
    // Offline, nothing is read: rows already on show stay without a note, and an empty list
    // explains itself.
    if (!AppState::get().isNetworkAvailable())
        return _note->setText(_players.empty() ? noteBeforeReading() : "");
    FirebaseController& cloud = FirebaseController::getInstance();
    cloud.readRanking(steps(), node, FirebaseController::LEADERBOARD_LIMIT,
                      [this, &cloud](const HttpReply& reply)
                      {
                          if (!reply.isOk() || !reply.content)
                              return;
                          // show() goes first, as the note depends on the new players.
                          show(rankPlayers(*reply.content, cloud.userId()));
                          _note->setText(_players.empty() ? NO_LEADERS : "");
                      });
}

void RankingList::show(std::vector<RankedPlayer> players)
{
    // addRows() takes the number of items as the index of the next player, so the old rows must go
    // first.
    clearItems();
    _players = std::move(players);
    _rowTimer.cancel();
    // The timer starts before the direct call of addRows(), which cancels it again if the first
    // rows are already all.
    _rowTimer = everyTick([this](double) { addRows(); });
    addRows();
}

// Adds a few rows at a time: all at once would make the page stutter while it slides in.
void RankingList::addRows()
{
    constexpr std::size_t ROWS_PER_TICK = 12;
    // With 30 players the calls add rows 0 to 11, 12 to 23 and 24 to 29; the third ends the timer.
    const std::size_t first = items().size(), end = std::min(_players.size(), first + ROWS_PER_TICK);
    for (std::size_t i = first; i < end; ++i)
        addItem(make<ScoreRenderer>(_players[i], static_cast<int>(i), _colors));
    if (end < _players.size())
        return;
    _rowTimer.cancel();
    if (_shallLightUpMe)
        lightUpMe();
}

void RankingList::lightUpMe()
{
    _shallLightUpMe = true;
    const auto me = std::ranges::find_if(_players, &RankedPlayer::isMe);
    const auto row = static_cast<std::size_t>(me - _players.begin());
    // Without a row of the player's own, `me` is the end and `row` the number of players, so this
    // returns too.
    if (row >= items().size())
        return;
    constexpr double SCROLL_TIME = 0.5;
    // In a list 400 high, row 10 has its middle at 48 * 10.5 = 504, which gives 304. The clamp
    // keeps rows near either end from scrolling past it.
    const float centeredScrollY =
        ScoreRenderer::HEIGHT * (static_cast<float>(row) + 0.5f) - size().height / 2;
    scrollTo(std::clamp(centeredScrollY, 0.f, maxScrollY()), SCROLL_TIME);
    // Holds the row itself, not its index, since show() may fill the list anew during the scroll.
    after(SCROLL_TIME, [row = Ref(static_cast<ScoreRenderer*>(items()[row].get()))] { row->lightUp(); });
}

} // namespace score
