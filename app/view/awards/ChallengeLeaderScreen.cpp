#include "app/view/awards/ChallengeLeaderScreen.h"

#include "app/AppState.h"
#include "app/model/ChallengeCalendar.h"
#include "stage/Stage.h"

namespace awards
{

ChallengeLeaderScreen::ChallengeLeaderScreen(float height)
    : RankingList(
        height,
        {.odd = 0x00548A, .even = 0x0071BB, .mine = 0x00B2B9, .myText = stage::WHITE, .line = 0x00355F})
{
    AppState::get().urlFunctions.push_back([this] { update(); });
    update();
}

void ChallengeLeaderScreen::update()
{
    read(ChallengeCalendar::rankingOf(stage::Stage::get().date()));
}

} // namespace awards
