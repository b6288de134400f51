#pragma once

#include "app/activity/ActivityRegistry.h"
#include "app/model/RunResult.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/BaseInstruction.h"
#include "app/view/base/BaseLevelOut.h"
#include "app/view/base/BaseTitle.h"
#include "app/view/base/PlayScreen.h"
#include "stage/data/Json.h"

#include <optional>

class BaseGameOver;
class GameoverPopup;

// One game from its title to its result: the frame in which all games run. It loads the game's folder, leads
// from title and how-to-play through levels or trials to the game-over screen, and records what was achieved.
// A game derives from it and says its rules in the hooks below; see docs/game.md.
//
// An ActivityHost launches it, listens to its events and takes it off the stage, at any moment.
class BaseActivity : public GameNode
{
public:
    static constexpr const char* ACTIVITY_COMPLETE = "activity_complete";
    static constexpr const char* HALT_ACTIVITY = "halt_activity";
    static constexpr const char* ACTIVITY_PAUSE = "activity_pause";

    explicit BaseActivity(const GameData& gameData);
    ~BaseActivity() override;

    // Everything of the activity stands still and is hidden until the host resumes it; its sounds end.
    void pause();
    void resume();
    void quit() { raise(HALT_ACTIVITY); }

    // What the newest finished run achieved.
    const RunResult& result() const { return _result; }
    // A run whose banner still shows counts, even if the activity goes before its result is seen.
    void recordIfClosing();

    const GameData& gameData() const { return _gameData; }
    // How the run stands: {state, level, trial, score, time}.
    stage::Json progress() const;

protected:
    // --- What a game says about itself. Only the first is a must.

    // Once, when the folder is loaded: play screen, board, and the screens that differ from the usual.
    virtual void initView() = 0;
    // A run begins, at level 1, trial 1 and score 0. A clock for the whole run starts here.
    virtual void newRun() {}
    // A level begins that is already laid out. A clock of its own starts here.
    virtual void newLevel() { _game->start(); }
    // What the board reports.
    virtual void onLevelComplete(const stage::Event& event) {}
    virtual void onUpdateScore(const stage::Event& event) {}
    // The clock has come to 0 and stopped.
    virtual void onTimeUp() { endRun(); }

    // --- The parts of the frame, for initView().
    void scene(PlayScreen scene);
    template <class Board> stage::Ref<Board> board()
    {
        const auto board = stage::make<Board>(content());
        setBoard(board);
        return board;
    }
    // The page's own class, where it differs from the usual one.
    template <class Title> void title() { _makeTitle = pageMaker<Title, BaseTitle>(); }
    template <class Instruction> void instruction()
    {
        _makeInstruction = pageMaker<Instruction, BaseInstruction>();
    }

    // Boxes for the dashboard: "TRIAL  1 of 3", or without a total "TRIAL  1".
    BaseDashBoard::Box levelBox(int total = 0) { return countBox("LEVEL", _currLevel, total); }
    BaseDashBoard::Box trialBox(int total = 0) { return countBox("TRIAL", _currTrial, total); }
    BaseDashBoard::Box timeBox() { return countBox("TIME", _remainedTime, 0); }
    BaseDashBoard::Box scoreBox() { return countBox("SCORE", _score, 0); }

    // --- The clock. It counts whole seconds down.
    void startClock(int seconds);
    void stopClock() { _clock.cancel(); }

    // --- The score. Gains and losses rise as a text from a place on the stage, its middle if none is named.
    void addScore(int points, std::optional<stage::Point> from = {}); // never below 0
    void addSecondsLeft(); // a point for each; the clock is at 0 then
    void showBonusScore(const std::string& text, std::optional<stage::Point> from = {});

    // --- The flow of a run.
    // The board is laid out for the current level and then started; seconds from now. Until then it takes no
    // touches, and what it still reports is ignored.
    void nextLevel(double dealAfter, double startAfter);
    // The page between two levels, on which the player asks for the next one. The clock waits meanwhile.
    void showLevelOut(int completedLevel);
    // Closes the run with its banner, records it and shows the result. Once: further calls do nothing.
    void endRun(double bannerSeconds = 2);
    // Steps that end with the run.
    stage::Steps& run() { return _run; }

    stage::Ref<BaseGame> _game;
    int _currLevel = 1;
    int _currTrial = 1;
    int _score = 0;
    int _remainedTime = 0; // seconds left

private:
    enum class State
    {
        LOADING, // the names in progress() follow this order
        TITLE,
        INSTRUCTION,
        PLAY,
        LEVEL_OUT,
        CLOSING, // the banner
        GAME_OVER
    };
    template <class Page> using PageMaker = std::function<stage::Ref<Page>()>;
    template <class Page, class Base> PageMaker<Base> pageMaker()
    {
        return [this] { return stage::Ref<Base>(stage::make<Page>(content())); };
    }

    void onLoaded();
    void setBoard(stage::Ref<BaseGame> board);
    BaseDashBoard::Box countBox(const char* label, const int& value, int total);

    void slideIn(const stage::Ref<BaseScreen>& page, std::function<void()> then);
    // The page is gone when it has arrived.
    void slideOut(const stage::Ref<BaseScreen>& page, float y, std::function<void()> then);
    void showTitle();
    void showInstruction();
    void leaveForPlay(BaseScreen& page);

    void startRun();
    void dealNext();
    void onTimer();
    void recordRun();
    void showGameOver();
    void replay(BaseScreen& gameOver);

    GameData _gameData;
    RunResult _result;
    State _state = State::LOADING;
    bool _isPaused = false;
    bool _isBetweenDeals = false;

    // From bottom to top: the background, the board with the bonus texts, the pages, dashboard and pause key.
    stage::Ref<stage::Node> _bgContainer, _gameContainer, _screenContainer, _uiContainer;
    stage::Ref<GameoverPopup> _popup;

    PageMaker<BaseTitle> _makeTitle = pageMaker<BaseTitle, BaseTitle>();
    PageMaker<BaseInstruction> _makeInstruction = pageMaker<BaseInstruction, BaseInstruction>();

    stage::Steps _run{*this};
    stage::Steps::Handle _clock;
};
