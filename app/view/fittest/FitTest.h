#pragma once

#include "app/activity/ActivityHost.h"
#include "app/view/fittest/BPIChart.h"
#include "app/view/fittest/ResultPage.h"
#include "stage/controls/Button.h"

namespace fittest
{

// The fit test for new players: a game of each category, one after another, and then where they stand. The
// results are saved after each game. It raises "complete" when the player leaves it, finished or not.
class FitTest : public stage::Node
{
public:
    FitTest();

    BaseActivity* activity() const { return _host->activity(); }

private:
    void addFrame();
    void restore();
    // Shows where the player stands, in place of the welcome.
    void showStanding();
    // Shows the key for what comes next.
    void offerNext();
    void lightUpNext();
    void launchActivity();
    void onActivityComplete(const RunResult& run);
    // Saves the result of the current test with those before it.
    void saveResult(double result);
    void showTestResult();

    std::vector<stage::Xml> _tests;
    std::vector<double> _results; // of the tests done so far, see fitScore()
    bool _wasPlayed = false;      // whether a test was played since the app started

    stage::Ref<stage::Node> _screen; // everything but the games and pages that cover it
    std::vector<stage::Ref<TestCard>> _cards;
    stage::Ref<stage::Text> _txtDesc;
    stage::Ref<BPIChart> _bpiChart;
    stage::Ref<stage::Button> _btnNext;
    stage::Ref<stage::Node> _nextLabel;
    stage::Timeline _breath; // lets the label pulse
    stage::Point _nextPlace;
    stage::Ref<ActivityHost> _host;
    stage::Ref<stage::Node> _pausedPage;
};

} // namespace fittest
