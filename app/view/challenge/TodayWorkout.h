#pragma once

#include "app/activity/ActivityHost.h"
#include "app/view/challenge/GameOfTheDay.h"
#include "stage/controls/Button.h"

#include <functional>
#include <vector>

namespace challenge
{

// Today's five games one after the other, over the whole screen, with a word of advice between them. It
// raises "complete" when the player has played them all or has had enough. Nobody shows it yet; whoever does
// sets AppState::isTodayWorkoutMode meanwhile.
class TodayWorkout : public stage::Node
{
public:
    static constexpr const char* COMPLETE = "complete";

    // Called for every run that earned stars, with the calendar's entry: MainMenu::updateAchievement.
    using Report = std::function<void(const stage::Xml& entry, const RunResult& run)>;
    explicit TodayWorkout(Report report);

    // Begins after the last game that was completed today.
    void update();

private:
    void addKeys(float bottom);
    void launch();
    void showGuide(std::size_t number);
    void onActivityComplete(const RunResult& run);

    Report _report;
    std::vector<stage::Xml> _games; // the calendar's entries
    int _currTest = 0;              // the next of them
    std::vector<stage::Ref<GameOfTheDay>> _tiles;
    stage::Ref<stage::Text> _txtDesc;
    stage::Ref<stage::Button> _btnStart, _btnNext; // at the same place
    stage::Ref<ActivityHost> _host;
    stage::Ref<stage::Node> _pausedPage;
};

} // namespace challenge
