#pragma once

#include "app/view/challenge/GameOfTheDay.h"
#include "app/view/menu/HomeTab.h"

#include <vector>

namespace challenge
{

// The five games of a day, with the stars that each has earned. Touching one raises "launch_challenge", with
// the calendar's entry (Xml) as its detail.
class DailyChallenge : public menu::HomeTab
{
public:
    static constexpr const char* LAUNCH_CHALLENGE = "launch_challenge";

    DailyChallenge(int tabIndex, float sheetHeight);

    // Shows a `challenge` element of the calendar.
    void update(const stage::Xml& challenge);
    // Marks a game as done, with one star. The app doesn't call it yet.
    void complete(int index) { _tiles.at(index)->showStars(0); }
    // Shows the new stars after a run of `entry`. Call it before the calendar records the run.
    void updateScore(const stage::Xml& entry, int normalScore);

private:
    std::vector<stage::Ref<GameOfTheDay>> _tiles;
};

} // namespace challenge
