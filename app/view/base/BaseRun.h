#pragma once

#include "app/view/base/BaseGame.h"
#include "app/view/base/PlayScreen.h"
#include "stage/data/Json.h"

#include <algorithm>
#include <deque>
#include <functional>
#include <optional>
#include <vector>

// How a run ends. The defaults suit most games.
struct Ending
{
    std::vector<int> bonuses = {}; // added one after the other, a second apart
    bool withSecondsLeft = false;  // whether a point for each second left is added after the bonuses
    double lookTime = 0;           // seconds to look at the board before the banner comes
    double bannerTime = 2;         // seconds; with 0 there is no banner
};

// The play of a game, one run after another: the board between its background and the dashboard, and the
// levels, trials, clock and score of the run. It knows nothing of the pages around it, nor of where results
// go.
class BaseRun : public GameNode
{
protected:
    BaseRun();

    // --- Hooks for a game's rules, in the order in which they are called. All are optional.

    // Called when a run begins, with trial 1 and score 0. Start a clock for the whole run here.
    virtual void newRun() {}
    // Called when the pieces of a level are in place, right before the board opens. Start a clock for each
    // level here.
    virtual void newLevel() {}
    // Called with what the board reports. After the end of a run, onUpdateScore() is still called until the
    // score is recorded.
    virtual void onUpdateScore(const stage::Event& event) {}
    virtual void onLevelComplete(const stage::Event& event) {}
    // Called when the clock has come to 0 and stopped.
    virtual void onTimeUp() { endRun(); }

    // --- The play screen, for initView().
    void scene(PlayScreen scene);
    // Boxes for the dashboard: "TRIAL  1 of 3"; the separator " / " makes it "TRIAL  1 / 3". Without a total,
    // or with an empty separator, "TRIAL  1".
    BaseDashBoard::Box levelBox(int total = 0, const char* separator = " of "); // the board's level
    BaseDashBoard::Box trialBox(int total = 0, const char* separator = " of ")
    {
        return countBox(
            "TRIAL", [this] { return _currTrial; }, total, separator);
    }
    BaseDashBoard::Box timeBox(); // stays blank instead of showing 0 until a level begins
    BaseDashBoard::Box scoreBox()
    {
        return countBox(
            "SCORE", [this] { return _score; }, 0);
    }

    // --- The clock. It counts down in whole seconds.
    void startClock(int seconds);
    // The time for the current level: `secondsForLevel(30, 10, 60)` is 30 at level 1, 40 at level 2, and
    // never more than 60.
    int secondsForLevel(int first, int step, int max) const
    {
        return std::min(first + step * (_currLevel - 1), max);
    }
    // Stops the clock until the next deal begins. The clock then goes on, unless newLevel() restarts it.
    void stopClock();

    // --- The score. Gains and losses rise as a text from the point `from` on the stage: by default from its
    // middle, or from further down once the run has ended.
    void addScore(int points, std::optional<stage::Point> from = {}); // the score never falls below 0
    void addSecondsLeft(); // adds a point for each second left; sets the clock to 0
    void showBonusScore(const std::string& text, std::optional<stage::Point> from = {});
    // Returns whether the event's "result" is right. Adds the points for it and shows them at placeOf(event).
    bool addScore(const stage::Event& event, int rightPoints, int wrongPoints);
    // The point on the stage that an event carries as its x and y, if any.
    static std::optional<stage::Point> placeOf(const stage::Event& event);

    // --- The flow of a run. What the board reports between two deals is ignored. Never delay these calls
    // yourself, pass them the delay: a call that you delay is lost when the player leaves.

    // Lays out the level _currLevel after `dealAfter` seconds. Begins it right after that, but not before
    // `startAfter` seconds from now.
    void nextLevel(double dealAfter = 0, double startAfter = 0);
    // The same for another try at a level: the clock goes on, newLevel() isn't called.
    void retryLevel(double dealAfter = 0, double startAfter = 0);
    // Call it when a level is won. Stops the clock and adds the points, and a second later a point for each
    // second left. `lookTime` seconds after that comes the next level; after level `levelCount`, the run
    // ends.
    void winLevel(int points, int levelCount, double lookTime = 0);
    // Ends the run now. All its points count, even if the player leaves before they are shown. Further calls
    // do nothing.
    void endRun(Ending ending = {});
    void after(double seconds, stage::Steps::Action action) = delete; // use the board's after(), or an Ending

    int _currLevel = 1;
    int _currTrial = 1;
    int _score = 0;
    int _remainedTime = 0; // seconds left

    // --- For the pages around the play. BaseActivity hides all this from the games.

    virtual void onPauseKey() = 0;
    virtual void onRunEnded() = 0;  // saves the run's score; called again when points come late
    virtual void onBanner() = 0;    // shows the banner that closes the run
    virtual void onRunClosed() = 0; // shows the page with the result

    void setBoard(stage::Ref<BaseGame> board);
    BaseGame& game() { return *_game; }
    void reset(int firstLevel);                    // lays out the first level of a new run
    void begin();                                  // begins the run that reset() has laid out
    void leaveDeal();                              // closes the board; what it still reports is ignored
    int levelCount() const { return _levelCount; } // the total given to levelBox(); 0 without one
    bool hasEnded() const { return _phase == Phase::OVER || _phase == Phase::CLOSING; }
    bool isClosing() const { return _phase == Phase::CLOSING; } // from the end of the run until takeScore()
    // Has the board send its pending reports now, which may end the run.
    void reportPending();
    int certainScore() const; // includes the bonuses that are still to be added
    // Returns the certainScore() of a run that has ended; nothing the second time.
    std::optional<int> takeScore();

    // The layers, from bottom to top.
    stage::Ref<stage::Node> _bgContainer, _gameContainer, _uiContainer, _pointsContainer;
    stage::Steps _run{*this}; // the delayed calls of the current run

private:
    enum class Phase
    {
        OVER, // or not begun
        DEALING,
        PLAY,
        CLOSING
    };

    BaseDashBoard::Box countBox(const char* label, std::function<int()> value, int total,
                                const char* separator = " of ");
    int shownLevel() const { return _nextDeal.isWaiting() ? _game->level() : _currLevel; }
    void addNextBonus();
    void changeDeal(double dealAfter, double startAfter, std::function<void()> onStart);
    void dealNext();
    void startWhenArrived(std::function<void()> onStart);
    void beginLevel();
    void runClock();
    void onTimer();

    stage::Ref<BaseGame> _game;

    int _levelCount = 0;
    Phase _phase = Phase::OVER;
    std::deque<int> _bonusesToAdd; // to the score of the ended run
    bool _areSecondsToAdd = false; // whether the seconds left are still to be added as points
    stage::Steps _dealSteps{_run}; // the delayed calls between two deals
    stage::Steps::Handle _nextDeal;
    stage::Steps::Handle _clock;
    bool _isClockStopped = false;
    bool _isLevelClock = false; // whether the clock began with the level, and ends with it
};
