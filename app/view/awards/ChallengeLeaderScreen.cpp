/*
 * Fills a ranking list in its own row colours with the ranking that ChallengeCalendar names;
 * update() makes a new calendar for every reading, so no name is kept between readings.
 */
#include "app/view/awards/ChallengeLeaderScreen.h"

#include "app/AppState.h"
#include "app/model/ChallengeCalendar.h"

namespace awards
{

ChallengeLeaderScreen::ChallengeLeaderScreen(float height)
    : RankingList(height,
                  {.odd = 0x00548A,
                   .even = 0x0071BB,
                   .mine = 0x00B2B9,
                   .myText = stage::WHITE,
                   .line = 0x00355F,
                   .note = 0x9DD9E5})
{
    AppState::get().whenOnline(steps(), [this] { update(); });
}

void ChallengeLeaderScreen::update()
{
    read(ChallengeCalendar(AppState::get().policy).rankingName());
}

} // namespace awards
