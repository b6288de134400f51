#include "app/view/score/ActivityLeaderBoard.h"

#include "app/AppState.h"
#include "app/controller/FirebaseController.h"

using namespace stage;

namespace score
{

ActivityLeaderBoard::ActivityLeaderBoard(ActivityKey key, float height)
    : RankingList(height), _key(std::move(key))
{
    _emptyNote = add<Text>("No leaders yet", TextStyle{.size = 24, .color = RowColors().mine});
    _emptyNote->alignPivot();
    _emptyNote->setPosition(WIDTH / 2, height / 2);
    _emptyNote->setAlpha(0.6f);
    _emptyNote->hide();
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
                          if (!reply.isOk() || !reply.content)
                              return;
                          const auto players = rankPlayers(*reply.content, cloud.userId());
                          _emptyNote->setVisible(players.empty());
                          show(players);
                      });
}

} // namespace score
