/*
 * Leads a game through loading, title, how-to-play, play and result, with _page telling which page
 * is up and Page::NONE standing for the play. Pages slide in and out over the board, and their
 * SUBMIT and CANCEL events choose the next stage. The run's own timers live in _run, which is
 * paused while a page interrupts the play, whereas the slides use steps(). When a run ends, its
 * result is first kept as unrecorded and later recorded, and best() looks at both.
 */
#include "app/view/base/BaseActivity.h"

#include "app/AppState.h"
#include "app/activity/RunRecord.h"
#include "app/model/LMS.h"
#include "app/view/base/GameoverPopup.h"
#include "app/view/base/Notice.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace
{

constexpr double SLIDE_TIME = 1;
constexpr double TOUCHABLE_AFTER = 0.7; // when a page that slides in is nearly in place
constexpr double NOTICE_DELAY = 1;      // seconds of loading before a notice asks the player to wait
constexpr double NOTICE_TIME = 3;
constexpr double READY_TIME = 1; // for the player to get ready before something begins

std::string valueOf(const GameData& gameData, const std::string& key)
{
    const auto found = gameData.find(key);
    return found == gameData.end() ? "" : found->second;
}

} // namespace

BaseActivity::BaseActivity(const GameData& gameData) : _gameData(gameData), _screenContainer(make<Node>())
{
    addAt(*_screenContainer, _gameContainer->index() + 1);
    const auto assets = make<Assets>(AppState::get().assets);
    _content = make<GameContent>(assets, ActivityDocument(), steps());
    // Loading that ends within NOTICE_DELAY never shows the notice, because endWaiting() cancels
    // this timer.
    _noticeTimer = steps().after(NOTICE_DELAY,
                                 [this]
                                 {
                                     _waitingNotice =
                                         add<Notice>("This game is on its way.\nOne moment, please.");
                                     _waitingNotice->appear();
                                 });
    const bool isInStorage = valueOf(gameData, "storage") == "yes";
    // Waits for the shared sounds, too, which are loaded after the home screen.
    const auto areSoundsLoaded = [] { return AppState::get().assets->progress() == 1; };
    // Two waits follow each other: first for the game's own folder, then for the shared assets to
    // reach full progress. Only then does onLoaded() run.
    assets->load(
        steps(), {valueOf(gameData, "assetPath")},
        [this, areSoundsLoaded] { steps().when(areSoundsLoaded, [this] { onLoaded(); }); },
        isInStorage ? Stage::get().options().home : std::filesystem::path());
}

BaseActivity::~BaseActivity() = default;

Json BaseActivity::progress() const
{
    static constexpr const char* PAGE_NAMES[] = {"loading", "title", "instruction", "level_out", "game_over"};
    // The order decides: a paused how-to-play is reported as "pause", not "instruction". NONE is
    // tested before the lookup, as PAGE_NAMES has no entry for it.
    const char* const state = _isPaused ? "pause"
        : _page != Page::NONE           ? PAGE_NAMES[static_cast<int>(_page)]
        : isClosing()                   ? "closing"
                                        : "play";
    return {{"state", state},
            {"level", _currLevel},
            {"trial", _currTrial},
            {"score", _score},
            {"time", _remainedTime}};
}

void BaseActivity::onLoaded()
{
    const auto giveUpWithout = [this](const char* what)
    {
        logLine("The game in \"" + valueOf(_gameData, "assetPath") + "\" lacks its " + what + ".");
        giveUp();
    };
    if (!_content->read(valueOf(_gameData, "data")))
        return giveUpWithout("data document");
    // A game that names no atlas passes this check; one that names an atlas without textures is
    // given up.
    if (const std::string atlas = valueOf(_gameData, "asset");
        !atlas.empty() && _content->assets->atlas(atlas)->textures("").empty())
        return giveUpWithout("atlas");
    if (!_content->assets->isComplete())
        return giveUp();
    endWaiting();
    initView();
    showTitle();
}

void BaseActivity::endWaiting()
{
    _noticeTimer.cancel();
    if (_waitingNotice)
        _waitingNotice->removeFromParent();
}

void BaseActivity::giveUp()
{
    endWaiting();
    add<Notice>("This game can't be opened now.\nPlease try again with a network.");
    steps().after(NOTICE_TIME, [this] { quit(); });
}

// --- Pause

void BaseActivity::pause()
{
    // A second call does nothing, so ACTIVITY_PAUSE is raised once for each pause.
    if (_isPaused)
        return;
    _isPaused = true;
    _content->sounds.stopAll();
    Node::pause();
    hide();
    Stage::get().ignoreSecondTap();
    raise(ACTIVITY_PAUSE);
}

// Undoes pause() without going through the virtual resume(). restart() and howToPlay() start with
// it, so a game's override of resume() doesn't run before the board is ready to go on.
void BaseActivity::endPause()
{
    _isPaused = false;
    Stage::get().ignoreSecondTap();
    show();
    Node::resume();
}

void BaseActivity::resume()
{
    endPause();
}

void BaseActivity::restart()
{
    endPause();
    // On the result page only the pause is lifted. A run that is still closing goes on to the next
    // lines, as its score has yet to be recorded.
    if (hasEnded() && !isClosing())
        return; // no run is under way
    // Must come before reset(), while the old run's score can still be taken.
    record();
    _screenContainer->removeChildren();
    removeBanner();
    // The how-to-play pauses both the board and _run, and the page between levels pauses _run.
    // Their SUBMIT handlers won't resume them once the pages are removed, so it is done here.
    _gameContainer->resume();
    _run.resume();
    reset(_firstLevel);
    _page = Page::NONE;
    _run.after(READY_TIME, [this] { begin(); });
}

void BaseActivity::howToPlay()
{
    endPause();
    // Only the play itself can be interrupted by the how-to-play; on another page, or after the
    // run, the call just ends the pause.
    if (_page != Page::NONE || hasEnded())
        return;
    _page = Page::INSTRUCTION;
    _run.pause();
    _gameContainer->pause();
    _uiContainer->hide();
    const auto page = _screenContainer->add(_makeInstruction());
    page->after(READY_TIME, [&page = *page] { page.play(); });
    page->on(BaseScreen::SUBMIT,
             [this, &page = *page](auto&)
             {
                 page.removeFromParent();
                 _page = Page::NONE;
                 _uiContainer->appear();
                 _gameContainer->resume();
                 _run.resume();
                 // Here the virtual resume() is used, so that a game's override learns that the
                 // run goes on.
                 resume();
             });
}

// --- Pages

Steps::Handle BaseActivity::slideIn(const Ref<BaseScreen>& page, std::function<void()> then)
{
    // The page starts one stage height above its place and the shadow at 0, just where the page's
    // lower edge is. With a height of 1000, the page moves from -1000 to 0 and the shadow from 0
    // to 1000 in the same time, so they stay together. The returned handle lets the caller cancel
    // the arrival, and `then` with it.
    Stage::get().ignoreSecondTap();
    const float height = Stage::get().height();
    _pageShadow = _screenContainer->add<Quad>(Stage::WIDTH, 24.f, BLACK); // under the page's lower edge
    _pageShadow->setCornerAlphas({0.3f, 0.3f, 0, 0});
    _pageShadow->setTouchable(false);
    _pageShadow->tween(SLIDE_TIME,
                       {.y = height, .then = [&shadow = *_pageShadow] { shadow.removeFromParent(); }});

    _screenContainer->add(page);
    page->setY(-height);
    return steps().tween(*page, SLIDE_TIME, {.y = 0, .then = std::move(then)});
}

void BaseActivity::slideOut(const Ref<BaseScreen>& page, float y, std::function<void()> then)
{
    if (y < 0) // a page may leave upwards before it is in place, when its shadow is still there
        _pageShadow->removeFromParent();
    // The delay of 0.1 and the move of 0.9 seconds add up to SLIDE_TIME, so a page that leaves is
    // gone when one that enters at the same moment arrives.
    steps().tween(*page, SLIDE_TIME - 0.1,
                  {.y = y,
                   .delay = 0.1,
                   .then = [page, then = std::move(then)]
                   {
                       page->removeFromParent();
                       then();
                   }});
}

void BaseActivity::showTitle()
{
    _page = Page::TITLE;
    const auto title = _makeTitle();
    // SUBMIT leads to the how-to-play, which follows the title down the stage; CANCEL skips it and
    // goes straight to the play.
    title->on(BaseScreen::SUBMIT,
              [this, &title = *title](auto&)
              {
                  showInstruction();
                  slideOut(Ref(&title), Stage::get().height(), [] {});
              });
    title->on(BaseScreen::CANCEL, [this, &title = *title](auto&) { leaveForPlay(title); });
    slideIn(title, [&title = *title] { title.onTitleScreenReveal(); });
}

void BaseActivity::showInstruction()
{
    _page = Page::INSTRUCTION;
    const auto instruction = _makeInstruction();
    instruction->on(BaseScreen::SUBMIT,
                    [this, &instruction = *instruction](auto&) { leaveForPlay(instruction); });
    slideIn(instruction,
            [&instruction = *instruction]
            { instruction.after(READY_TIME, [&instruction] { instruction.play(); }); });
}

// The board is shown and reset before the page moves, since it comes into view behind the page.
// The run begins only when the page is gone.
void BaseActivity::leaveForPlay(BaseScreen& page)
{
    _bgContainer->show();
    _gameContainer->show();
    reset(_firstLevel);
    slideOut(Ref(&page), Stage::get().height(), [this] { startRun(); });
}

void BaseActivity::startRun()
{
    _page = Page::NONE;
    _uiContainer->appear();
    begin();
}

// Calls itself again after each wait, so hasEnded() is checked anew and a run that ends meanwhile
// gets no page. With a lookTime of 2 and a board that is catching up, it first waits for the
// board, then 2 seconds, and in the third call shows the page.
void BaseActivity::showLevelOut(double lookTime)
{
    if (hasEnded())
        return;
    stopClock();
    leaveDeal();
    if (game().isCatchingUp())
    {
        _run.when([this] { return !game().isCatchingUp(); }, [this, lookTime] { showLevelOut(lookTime); });
        return;
    }
    if (lookTime > 0)
    {
        _run.after(lookTime, [this] { showLevelOut(); });
        return;
    }
    _page = Page::LEVEL_OUT;
    _run.pause();
    const auto page = make<BaseLevelOut>(content(), _currLevel);
    page->on(BaseScreen::SUBMIT,
             [this, &page = *page](auto&)
             {
                 slideOut(Ref(&page), -Stage::get().height(),
                          [this]
                          {
                              _page = Page::NONE;
                              // _run was paused for the page and has to go on before nextLevel()
                              // is called. The level is raised only now, so progress() reports the
                              // level just won while the page is up.
                              _run.resume();
                              ++_currLevel;
                              nextLevel(0, READY_TIME);
                          });
             });
    slideIn(page, {});
}

// --- The result of a run

// Puts the banner behind the rising points, with its words below a notice that the board may show.
void BaseActivity::onBanner()
{
    constexpr float OFFSET_BELOW_NOTICE = 150;
    _banner =
        make<GameoverPopup>(Stage::get().height() / 2 + (game().showsNotice() ? OFFSET_BELOW_NOTICE : 0));
    addAt(*_banner, _pointsContainer->index());
}

// Does nothing more than save() when takeScore() has no score to give. Otherwise the recorded
// result replaces the unrecorded one, and becomes the best only if its score is higher: on a tie
// the earlier run stays.
void BaseActivity::record()
{
    save();
    const auto score = takeScore();
    if (!score)
        return;
    _result = resultOf(*score);
    recordRun(_result);
    _unrecordedRun = {};
    if (!_bestRun || _result.score > _bestRun->score)
        _bestRun = _result;
}

void BaseActivity::save()
{
    reportPending();
    if (isClosing())
        onRunEnded();
}

void BaseActivity::onRunEnded()
{
    const RunResult run = resultOf(certainScore());
    // The same run may be saved several times. After 120 has been kept, another 120 is ignored,
    // but 130 is kept and raises RUN_ENDED again.
    if (_unrecordedRun && _unrecordedRun->score == run.score)
        return;
    _unrecordedRun = run;
    LMS::getInstance().keepUnrecordedRun(run);
    raise(RUN_ENDED);
}

const std::optional<RunResult>& BaseActivity::best() const
{
    // With a recorded best of 300, an unrecorded 250 gives 300 and an unrecorded 320 gives 320.
    // Empty if no run has ended.
    return _unrecordedRun && (!_bestRun || _unrecordedRun->score > _bestRun->score) ? _unrecordedRun
                                                                                    : _bestRun;
}

RunResult BaseActivity::resultOf(int score) const
{
    return {.key = document().key(), .score = score, .fullScore = document().fullScore()};
}

void BaseActivity::onRunClosed()
{
    _page = Page::GAME_OVER;
    // Sets _result, which the page made by _makeGameOver() is given, so it must come first.
    record();
    _pointsContainer->removeChildren();
    if (_banner)
        _banner->setIndex(_screenContainer->index()); // the page slides over it
    _uiContainer->hide();
    play(SoundManager::SUCCESS);

    using Mode = BaseGameOver::Mode;
    const AppState& state = AppState::get();
    // The fit test goes before the workout if both modes are set.
    const auto mode = state.isFitTestMode ? Mode::FIT_TEST
        : state.isTodayWorkoutMode        ? Mode::WORKOUT
                                          : Mode::RUN;
    const auto page = _makeGameOver(mode);
    page->on(BaseScreen::SUBMIT, [this](auto&) { raise(ACTIVITY_COMPLETE); });
    page->on(BaseScreen::CANCEL, [this, &page = *page](auto&) { replay(page); });
    // Takes no touches at first: its keys slide past under fingers that still play.
    page->setTouchable(false);
    page->after(TOUCHABLE_AFTER, [&page = *page] { page.setTouchable(true); });
    // The board is cleared only when the page covers it, and the page reveals its content after
    // that. replay() uses the handle to find out whether this has happened.
    _resultArrival = slideIn(page,
                             [this, &page = *page]
                             {
                                 removeBanner();
                                 game().clear();
                                 page.reveal();
                             });
    steps().tween(*_gameContainer, SLIDE_TIME - 0.1, {.y = Stage::get().height(), .delay = 0.1});
}

void BaseActivity::removeBanner()
{
    if (_banner)
        _banner->removeFromParent();
    // Lets a second call, or a later run without a banner, pass the check above.
    _banner = nullptr;
}

void BaseActivity::replay(BaseScreen& gameOver)
{
    // The page takes touches after 0.7 seconds but arrives after 1, so a quick player can get here
    // first. The banner and the board are then cleared here instead.
    if (_resultArrival.isWaiting()) // the arrival would clear the new run's board
    {
        _resultArrival.cancel();
        removeBanner();
        game().clear();
    }
    reset(_firstLevel);
    steps().tween(*_gameContainer, SLIDE_TIME, {.y = 0});
    slideOut(Ref(&gameOver), -Stage::get().height(),
             [this]
             {
                 _uiContainer->appear(); // has the pause key, which may be wanted before the run begins
                 _run.after(READY_TIME, [this] { startRun(); });
             });
}
