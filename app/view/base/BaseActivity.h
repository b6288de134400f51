#pragma once

#include "app/activity/ActivityRegistry.h"
#include "app/model/RunResult.h"
#include "app/view/base/BaseGameOver.h"
#include "app/view/base/BaseInstruction.h"
#include "app/view/base/BaseLevelOut.h"
#include "app/view/base/BaseRun.h"
#include "app/view/base/BaseTitle.h"

class GameoverPopup;
class Notice;

// One game from its title to its result: the frame in which all games run. It loads the game's folder, leads
// from title and how-to-play to the play (BaseRun), and from there to the game-over screen, recording what
// was achieved. A game derives from it and overrides the hooks here and in BaseRun; see docs/game.md.
//
// An ActivityHost launches it, listens to its events and may take it off the stage at any moment.
class BaseActivity : public BaseRun
{
public:
    static constexpr const char* ACTIVITY_COMPLETE = "activity_complete";
    static constexpr const char* HALT_ACTIVITY = "halt_activity";
    static constexpr const char* ACTIVITY_PAUSE = "activity_pause";
    static constexpr const char* RUN_ENDED = "run_ended"; // best() now includes the run

    explicit BaseActivity(const GameData& gameData);
    ~BaseActivity() override;

    // Pauses and hides the whole activity and ends its sounds. Afterwards call resume(), restart(),
    // howToPlay() or quit().
    void pause();
    virtual void resume();
    void restart();   // with a new run
    void howToPlay(); // shows the how-to-play, then goes on with the run
    void quit() { raise(HALT_ACTIVITY); }

    // The best run since the game was opened. A run that has just ended counts already, though points may
    // still be added.
    const std::optional<RunResult>& best() const;
    // Records a run that has ended, even if the player has yet to see its result.
    void record();
    // Keeps the result of a run that has ended, without recording it yet, in case the app is closed in the
    // background.
    void save();
    // Makes all later runs begin at this level. For tests and tools.
    void beginAt(int level) { _firstLevel = level; }
    using BaseRun::levelCount;

    const GameData& gameData() const { return _gameData; }
    // How the run stands: {state, level, trial, score, time}.
    stage::Json progress() const;

protected:
    // Called when the game's folder is loaded. Set up the play screen, the board, and pages of the game's own
    // here.
    virtual void initView() = 0;

    template <class Board> stage::Ref<Board> board()
    {
        const auto board = stage::make<Board>(content());
        setBoard(board);
        _makePractice = [this] { return stage::Ref<BaseGame>(stage::make<Board>(content())); };
        return board;
    }
    // Sets what is special about the how-to-play. Its practice board is of the same class as the game's.
    void howToPlay(HowToPlay settings) { _howToPlay = std::move(settings); }
    // Set the class of a page, where it differs from the usual one.
    template <class Title> void title()
    {
        _makeTitle = [this] { return stage::make<Title>(content()); };
    }
    template <class Instruction> void instruction()
    {
        _makeInstruction = [this] { return stage::make<Instruction>(content()); };
    }
    template <class GameOver> void gameOverPage()
    {
        _makeGameOver = [this](auto mode) { return stage::make<GameOver>(content(), mode, _result); };
    }

    // Call it when a level is won. The board stays for `lookTime` seconds; then comes the page between two
    // levels, on which the player asks for the next level. The clock waits meanwhile.
    void showLevelOut(double lookTime = 0);

private:
    using BaseRun::_bgContainer, BaseRun::_gameContainer, BaseRun::_uiContainer, BaseRun::_pointsContainer;
    using BaseRun::_run;
    using BaseRun::begin, BaseRun::game, BaseRun::leaveDeal, BaseRun::reset, BaseRun::setBoard;
    using BaseRun::certainScore, BaseRun::hasEnded, BaseRun::isClosing, BaseRun::takeScore,
        BaseRun::reportPending;

    enum class Page
    {
        LOADING, // PAGE_NAMES in progress() has this order
        TITLE,
        INSTRUCTION,
        LEVEL_OUT,
        GAME_OVER,
        NONE // the play itself is shown
    };

    void onLoaded();
    void giveUp(); // if the game can't be opened
    void endWaiting();
    void onPauseKey() override { pause(); }
    void endPause();

    stage::Steps::Handle slideIn(const stage::Ref<BaseScreen>& page, std::function<void()> then);
    // Moves the page to `y`, out of sight, removes it and calls `then`.
    void slideOut(const stage::Ref<BaseScreen>& page, float y, std::function<void()> then);
    void showTitle();
    void showInstruction();
    void leaveForPlay(BaseScreen& page);
    void startRun();

    RunResult resultOf(int score) const;
    void onRunEnded() override;
    void onBanner() override;
    void onRunClosed() override;
    void removeBanner();
    void replay(BaseScreen& gameOver);

    GameData _gameData;
    RunResult _result; // of the newest run
    std::optional<RunResult> _bestRun;
    std::optional<RunResult> _unrecordedRun;
    int _firstLevel = 1;
    Page _page = Page::LOADING;
    bool _isPaused = false;
    stage::Steps::Handle _noticeTimer; // shows the notice if loading takes long
    stage::Ref<Notice> _waitingNotice;

    stage::Ref<stage::Node> _screenContainer; // in front of the board, behind the dashboard
    stage::Ref<stage::Quad> _pageShadow;
    stage::Ref<GameoverPopup> _banner;
    stage::Steps::Handle _resultArrival;

    std::function<stage::Ref<BaseTitle>()> _makeTitle = [this] { return stage::make<BaseTitle>(content()); };
    std::function<stage::Ref<BaseInstruction>()> _makeInstruction = [this]
    { return stage::make<BaseInstruction>(content(), _makePractice, _howToPlay); };
    std::function<stage::Ref<BaseGameOver>(BaseGameOver::Mode)> _makeGameOver = [this](auto mode)
    { return stage::make<BaseGameOver>(content(), mode, _result); };
    BaseInstruction::BoardMaker _makePractice;
    HowToPlay _howToPlay;
};
