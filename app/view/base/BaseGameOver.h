#pragma once

#include "app/model/RunResult.h"
#include "app/view/base/BaseScreen.h"

namespace score
{
class RankingList;
class ActivityScoreGraph;
class Podium;
} // namespace score

// The page with the result of a run: its place in the world, the player's best scores and the activity's
// leaders. Replay raises "cancel", the other keys "submit". Make the page after the run has been recorded,
// since it reads the player's scores from the learning store.
class BaseGameOver : public BaseScreen
{
public:
    enum class Mode
    {
        RUN,      // after a run, with Home and Replay
        WORKOUT,  // after a run of today's workout, with Next
        FIT_TEST, // after a run of the fit test, with only the graph and Next
        VIEW_ONLY // opened from the list of all games, with OK
    };
    BaseGameOver(stage::Ref<GameContent> content, Mode mode, RunResult run);
    ~BaseGameOver() override;

    // Shows the run's place in the world and on the podium. The activity calls it when the page has come in.
    void reveal();

protected:
    void initView() override;
    void initUI() override;
    void initController() override;

private:
    void initScores();
    void initPodium(stage::Point middleOfBase);
    void addKey(const char* label, const char* icon, stage::Point place, const char* event);
    void refresh(); // called once the upload of the newest score is over

    Mode _mode;
    RunResult _run;
    bool _isNewBest = false;
    float _graphHeight = 0;
    float _margin = 0; // above the graph and below the keys
    stage::Ref<score::ActivityScoreGraph> _graph;
    stage::Ref<score::Podium> _podium;
    stage::Ref<score::RankingList> _leaderboard;
};
