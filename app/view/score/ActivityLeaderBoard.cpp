/*
 * Shows the best players of one activity, or a note where the rows would be. The constructor
 * builds the note first and then calls update(), which asks the cloud for the ranking; the rows
 * are filled later, when the reply comes. Offline, or if the reply fails or has no content, both
 * the rows and the note stay as they were.
 */
#include "app/view/score/ActivityLeaderBoard.h"

#include "app/AppState.h"
#include "app/controller/FirebaseController.h"

using namespace stage;

namespace score
{

ActivityLeaderBoard::ActivityLeaderBoard(ActivityKey key, float height)
    : RankingList(height), _key(std::move(key))
{
    _note = add<Text>("The leaders show when you are online",
                      TextStyle{.size = 24,
                                .color = RowColors().mine,
                                .width = WIDTH,
                                .height = height,
                                .align = Align::CENTER,
                                .alignY = AlignY::MIDDLE});
    _note->setAlpha(0.6f);
    _note->setVisible(!AppState::get().isNetworkAvailable());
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
                          // Replaces the offline text, so that from here on a visible note means
                          // an empty ranking.
                          _note->setText("No leaders yet");
                          _note->setVisible(players.empty());
                          show(players);
                      });
}

} // namespace score
