#include "app/view/base/BaseActivity.h"

#include "app/AppState.h"
#include "app/activity/RunRecord.h"
#include "app/view/base/GameoverPopup.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace
{

constexpr double SLIDE_TIME = 1;
constexpr double READY_TIME = 1; // between a page that has gone and what begins then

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
    const bool isInStorage = valueOf(gameData, "storage") == "yes";
    assets->load(
        steps(), {valueOf(gameData, "assetPath")}, [this] { onLoaded(); },
        isInStorage ? Stage::get().options().home : std::filesystem::path());
}

BaseActivity::~BaseActivity() = default;

Json BaseActivity::progress() const
{
    static constexpr const char* PAGES[] = {"loading", "title", "instruction", "level_out", "game_over"};
    const char* const state = _isPaused ? "pause"
        : _page != Page::NONE           ? PAGES[static_cast<int>(_page)]
        : _phase == Phase::CLOSING      ? "closing"
                                        : "play";
    return {{"state", state},
            {"level", _currLevel},
            {"trial", _currTrial},
            {"score", _score},
            {"time", _remainedTime}};
}

void BaseActivity::onLoaded()
{
    if (!_content->read(valueOf(_gameData, "data")))
    {
        logLine("The game in \"" + valueOf(_gameData, "assetPath") + "\" lacks its data document.");
        return quit();
    }
    const auto open = [this]
    {
        initView();
        showTitle();
    };
    // Large pictures that a few games show lie in a folder of their own.
    if (const auto pictures = _content->document.xml.child("pictures"); pictures.exists())
        _content->assets->load(steps(), {pictures.attribute("folder")}, open);
    else
        open();
}

// --- Pause

void BaseActivity::pause()
{
    if (_isPaused)
        return;
    _isPaused = true;
    _content->sounds.stopAll();
    hold();
    hide();
    raise(ACTIVITY_PAUSE);
}

void BaseActivity::wake()
{
    _isPaused = false;
    show();
    Node::resume();
}

void BaseActivity::resume()
{
    wake();
}

void BaseActivity::restart()
{
    wake();
    if (_phase == Phase::OVER)
        return; // no run has begun yet
    recordIfClosing();
    _screenContainer->removeChildren();
    removePopup();
    _gameContainer->resume();
    _run.resume();
    reset();
    _page = Page::NONE;
    _run.after(READY_TIME, [this] { begin(); });
}

void BaseActivity::howToPlay()
{
    wake();
    if (_page != Page::NONE || hasEnded())
        return;
    _page = Page::INSTRUCTION;
    _run.hold();
    _gameContainer->hold();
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
                 resume();
             });
}

// --- Pages

void BaseActivity::slideIn(const Ref<BaseScreen>& page, std::function<void()> then)
{
    const float height = Stage::get().height();
    _pageShadow = _screenContainer->add<Quad>(Stage::WIDTH, 24.f, BLACK); // under its lower edge
    _pageShadow->setCornerAlphas({0.3f, 0.3f, 0, 0});
    _pageShadow->setTouchable(false);
    _pageShadow->tween(SLIDE_TIME,
                       {.y = height, .then = [&shadow = *_pageShadow] { shadow.removeFromParent(); }});

    _screenContainer->add(page);
    page->setY(-height);
    steps().tween(*page, SLIDE_TIME, {.y = 0, .then = std::move(then)});
}

void BaseActivity::slideOut(const Ref<BaseScreen>& page, float y, std::function<void()> then)
{
    if (y < 0) // it may turn back while it comes in
        _pageShadow->removeFromParent();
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

void BaseActivity::leaveForPlay(BaseScreen& page)
{
    _bgContainer->show();
    _gameContainer->show();
    reset();
    slideOut(Ref(&page), Stage::get().height(), [this] { startRun(); });
}

void BaseActivity::startRun()
{
    _page = Page::NONE;
    _uiContainer->appear();
    begin();
}

void BaseActivity::showLevelOut()
{
    leaveDeal();
    _page = Page::LEVEL_OUT;
    _run.hold();
    const auto page = make<BaseLevelOut>(content(), _currLevel);
    page->on(BaseScreen::SUBMIT,
             [this, &page = *page](auto&)
             {
                 slideOut(Ref(&page), -Stage::get().height(),
                          [this]
                          {
                              _page = Page::NONE;
                              _run.resume();
                              ++_currLevel;
                              nextLevel(0, READY_TIME);
                          });
             });
    slideIn(page, {});
}

// --- The result of a run

void BaseActivity::onRunEnded(double bannerSeconds)
{
    if (bannerSeconds > 0)
        _popup = add<GameoverPopup>();
    _run.after(bannerSeconds, [this] { showGameOver(); });
}

void BaseActivity::recordIfClosing()
{
    if (_phase != Phase::CLOSING && !_pointsToCome)
        return;
    _phase = Phase::OVER;
    _score += std::exchange(_pointsToCome, {}).value_or(0);
    _result = {.key = document().key(), .score = _score, .fullScore = document().fullScore()};
    recordRun(_result);
}

void BaseActivity::showGameOver()
{
    _page = Page::GAME_OVER;
    recordIfClosing();
    if (_popup)
        _popup->setIndex(_screenContainer->index()); // the page slides over it
    _uiContainer->hide();
    play(SoundManager::SUCCESS);

    using Mode = BaseGameOver::Mode;
    const AppState& state = AppState::get();
    const auto mode = state.isFitTestMode ? Mode::FIT_TEST
        : state.isTodayWorkoutMode        ? Mode::WORKOUT
                                          : Mode::RUN;
    const auto page = _makeGameOver(mode);
    page->on(BaseScreen::SUBMIT, [this](auto&) { raise(ACTIVITY_COMPLETE); });
    page->on(BaseScreen::CANCEL, [this, &page = *page](auto&) { replay(page); });
    slideIn(page,
            [this, &page = *page]
            {
                removePopup();
                _game->clear();
                page.reveal();
            });
    steps().tween(*_gameContainer, SLIDE_TIME - 0.1, {.y = Stage::get().height(), .delay = 0.1});
}

void BaseActivity::removePopup()
{
    if (_popup)
        _popup->removeFromParent();
    _popup = nullptr;
}

void BaseActivity::replay(BaseScreen& gameOver)
{
    removePopup();
    reset();
    steps().tween(*_gameContainer, SLIDE_TIME, {.y = 0});
    slideOut(Ref(&gameOver), -Stage::get().height(),
             [this] { _run.after(READY_TIME, [this] { startRun(); }); });
}
