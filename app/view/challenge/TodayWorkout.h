#pragma once

#include "app/activity/ActivityHost.h"
#include "app/view/challenge/GameOfTheDay.h"
#include "stage/controls/Button.h"

#include <functional>
#include <vector>

namespace challenge
{

// Today's five games one after the other, over the whole screen, with a word of advice between them. It
// raises "complete" when the player has played them all or closes it. The app doesn't show it yet; whoever
// does must set AppState::isTodayWorkoutMode meanwhile.
class TodayWorkout : public stage::Node
{
public:
    static constexpr const char* COMPLETE = "complete";

    // Called after each game that scored, with its best run. Pass both on to MainMenu::updateAchievement().
    using OnScored = std::function<void(const stage::Xml& entry, const RunResult& run)>;
    explicit TodayWorkout(OnScored onScored);

    // Shows today's games. The next to play is the one after the last that was completed.
    void update();

private:
    void addKeys(float bottom);
    void launch();
    void showGuide(std::size_t index);
    void onActivityComplete(const RunResult& run);

    OnScored _onScored;
    std::vector<stage::Xml> _games; // the calendar's entries for today
    int _currTest = 0;              // index of the game being played, or to be started next
    std::vector<stage::Ref<GameOfTheDay>> _tiles;
    stage::Ref<stage::Text> _txtDesc;
    stage::Ref<stage::Button> _btnStart, _btnNext; // at the same place
    stage::Ref<ActivityHost> _host;
    stage::Ref<stage::Node> _pausedPage;
};

} // namespace challenge
