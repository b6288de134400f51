#include "app/view/score/ActivityLeaderBoard.h"

#include "app/AppState.h"
#include "app/controller/FirebaseController.h"
#include "app/view/score/ScoreRenderer.h"

#include <algorithm>

using namespace stage;

namespace score
{

ActivityLeaderBoard::ActivityLeaderBoard(ActivityKey key, float height)
    : Scroller(WIDTH, height), _key(std::move(key))
{
    constexpr float MIDDLE = WIDTH / 2;
    _emptyNote = add<Text>("No leaders yet", TextStyle{.size = 24, .color = 0xEBED99});
    _emptyNote->alignPivot();
    _emptyNote->setPosition(MIDDLE, height / 2);
    _emptyNote->setAlpha(0.6f);
    update();
}

void ActivityLeaderBoard::update()
{
    if (!AppState::get().isNetworkAvailable())
        return;
    FirebaseController& cloud = FirebaseController::getInstance();
    cloud.readRanking(steps(), "activity_" + _key.activity, FirebaseController::LEADERBOARD_LIMIT,
                      [this, &cloud](const HttpReply& reply)
                      {
                          if (reply.isOk() && reply.content)
                              show(rankPlayers(*reply.content, cloud.userId()));
                      });
}

void ActivityLeaderBoard::show(std::vector<RankedPlayer> players)
{
    clearItems();
    _emptyNote->setVisible(players.empty());
    _players = std::move(players);
    _filling.cancel();
    _filling = everyFrame([this](double) { addRows(); });
    addRows();
}

// A few with each frame event: all at once would hold up the picture while the page slides in.
void ActivityLeaderBoard::addRows()
{
    constexpr std::size_t NO_ROWS_A_FRAME = 12;
    const std::size_t first = items().size(), end = std::min(_players.size(), first + NO_ROWS_A_FRAME);
    for (std::size_t i = first; i < end; ++i)
        addItem(make<ScoreRenderer>(_players[i], static_cast<int>(i)));
    if (end == _players.size())
        _filling.cancel();
}

} // namespace score
