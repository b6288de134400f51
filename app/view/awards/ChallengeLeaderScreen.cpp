#include "app/view/awards/ChallengeLeaderScreen.h"

#include "app/AppState.h"
#include "app/controller/FirebaseController.h"
#include "app/model/ChallengeCalendar.h"
#include "stage/Stage.h"

using namespace stage;

namespace awards
{

ChallengeLeaderScreen::ChallengeLeaderScreen(float height)
    : RankingList(height,
                  {.odd = 0x00548A, .even = 0x0071BB, .mine = 0x00B2B9, .myText = WHITE, .line = 0x00355F})
{
    update();
}

void ChallengeLeaderScreen::update()
{
    AppState::get().whenOnline(
        [this]
        {
            FirebaseController& cloud = FirebaseController::getInstance();
            cloud.readRanking(steps(), ChallengeCalendar::rankingOf(Stage::get().date()),
                              FirebaseController::LEADERBOARD_LIMIT,
                              [this, &cloud](const HttpReply& reply)
                              {
                                  if (reply.isOk() && reply.content)
                                      show(rankPlayers(*reply.content, cloud.userId()));
                              });
        });
}

} // namespace awards
