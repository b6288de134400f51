#pragma once

#include "app/view/base/BaseGame.h"
#include "app/view/base/PlayScreen.h"
#include "stage/data/Json.h"

#include <optional>

// The play of a game, one run after another: the board between its background and the dashboard, and the
// levels, trials, clock and score of the run. It knows nothing of the pages around it, nor of where results
// go.
class BaseRun : public GameNode
{
protected:
    BaseRun();

    // --- What a game says about its runs, in the order in which it comes. Nothing is a must.

    // A run begins, at level 1, trial 1 and score 0. A clock for the whole run starts here.
    virtual void newRun() {}
    // A level begins: its pieces lie, and the board opens right after this. A clock of its own starts here.
    virtual void newLevel() {}
    // What the board reports. Points still come in while a run is ending, until it is recorded.
    virtual void onUpdateScore(const stage::Event& event) {}
    virtual void onLevelComplete(const stage::Event& event) {}
    // The clock has come to 0 and stopped.
    virtual void onTimeUp() { endRun(); }

    // --- The play screen, for initView().
    void scene(PlayScreen scene);
    // Boxes for the dashboard: "TRIAL  1 of 3", or without a total "TRIAL  1".
    BaseDashBoard::Box levelBox(int total = 0) { return countBox("LEVEL", _currLevel, total); }
    BaseDashBoard::Box trialBox(int total = 0) { return countBox("TRIAL", _currTrial, total); }
    BaseDashBoard::Box timeBox(); // empty while a level is dealt whose clock has not begun
    BaseDashBoard::Box scoreBox() { return countBox("SCORE", _score, 0); }

    // --- The clock. It counts whole seconds down.
    void startClock(int seconds);
    // It stands until the next level begins, and goes on then if newLevel() doesn't start it afresh.
    void stopClock();

    // --- The score. Gains and losses rise as a text from a place on the stage, its middle if none is named.
    void addScore(int points, std::optional<stage::Point> from = {}); // never below 0
    void addSecondsLeft(); // a point for each; the clock is at 0 then
    void showBonusScore(const std::string& text, std::optional<stage::Point> from = {});
    // As the event's "result" says, from the place it names. Returns whether it was right.
    bool addScore(const stage::Event& event, int rightPoints, int wrongPoints);
    // The place that an event names, {x, y} on the stage.
    static std::optional<stage::Point> placeOf(const stage::Event& event);

    // --- The flow of a run. What the board reports between two deals is ignored.

    // The level that _currLevel says is laid out, and begins then or later; both in seconds from now.
    void nextLevel(double dealAfter = 0, double startAfter = 0);
    // The same for another try at a level: the clock goes on, newLevel() doesn't come.
    void retryLevel(double dealAfter = 0, double startAfter = 0);
    // A level is won: the clock stands, the points rise, a second later one for each second left; then the
    // next level is dealt, after a look at the old one, or the run ends with the last.
    void winLevel(int points, int noLevels, double lookTime = 0);
    // The run is won or lost, but first the board is looked at and so many points are still to rise. Whoever
    // leaves meanwhile has them, too.
    void decideRun(int pointsToCome = 0) { _pointsToCome = pointsToCome; }
    // Closes the run with its banner, records it and shows the result. Once: further calls do nothing.
    void endRun(double bannerSeconds = 2);
    // Steps that end with the run. Once endRun() is called, those that end with its banner.
    stage::Steps& run() { return _run; }
    void after(double seconds, stage::Steps::Action action) = delete; // run().after(...)

    int _currLevel = 1;
    int _currTrial = 1;
    int _score = 0;
    int _remainedTime = 0; // seconds left

private:
    friend class BaseActivity;
    enum class Phase
    {
        OVER, // or not begun
        DEALING,
        PLAY,
        CLOSING // ended, not yet recorded
    };

    virtual void onPauseKey() = 0;
    virtual void onRunEnded(double bannerSeconds) = 0;

    void setBoard(stage::Ref<BaseGame> board);
    BaseDashBoard::Box countBox(const char* label, const int& value, int total);

    bool hasEnded() const { return _phase == Phase::OVER || _phase == Phase::CLOSING; }

    void reset(); // lays out the first level of a new run,
    void begin(); // which begins here
    void changeDeal(double dealAfter, double startAfter, std::function<void()> onStart);
    void leaveDeal();
    void dealNext();
    void startWhenArrived(std::function<void()> onStart);
    void runClock();
    void onTimer();

    // From bottom to top.
    stage::Ref<stage::Node> _bgContainer, _gameContainer, _uiContainer;
    stage::Ref<BaseGame> _game;

    int _firstLevel = 1;
    Phase _phase = Phase::OVER;
    stage::Steps _run{*this};
    stage::Steps _dealing{_run};
    stage::Steps::Handle _clock;
    bool _isClockStanding = false;
    std::optional<int> _pointsToCome; // once the run is decided, until it ends
};
