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
    void restoreResults();
    // Shows where the player stands, instead of the welcome text.
    void showStanding();
    // Shows the key that starts the next test or, after the last one, opens the result page.
    void offerNext();
    void pulseNextLabel();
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
    stage::Timeline _labelPulse;
    stage::Point _btnNextPosition;
    stage::Ref<ActivityHost> _host;
    stage::Ref<stage::Node> _pausedPage;
};

} // namespace fittest
