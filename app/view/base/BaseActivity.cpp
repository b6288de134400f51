#include "app/view/base/BaseActivity.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/model/LMS.h"
#include "app/view/base/BaseGameOver.h"
#include "app/view/base/GameoverPopup.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"
#include "stage/display/Canvas.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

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

Ref<Node> makeBackground(const PlayScreen& scene, const Ref<Texture>& picture)
{
    const float height = Stage::get().height();
    if (scene.laid == PlayScreen::Laid::TILED)
        return make<TiledImage>(picture, Stage::WIDTH, height, scene.tint);

    const auto image = make<Image>(picture);
    image->setTint(scene.tint);
    if (scene.laid == PlayScreen::Laid::STRETCHED)
        image->setScale(Stage::WIDTH / picture->width(), height / picture->height());
    else
    {
        image->alignPivot();
        image->setPosition(Stage::WIDTH / 2, height / 2);
        image->setScale(std::max({1.f, Stage::WIDTH / picture->width(), height / picture->height()}));
    }
    return image;
}

Ref<Button> makePauseButton(const Ref<Texture>& icon, Color color)
{
    constexpr float SIZE = BaseDashBoard::BOARD_HEIGHT;
    const auto face = make<Shape>();
    face->rect({0, 0, SIZE, SIZE}, {.color = BLACK, .alpha = 0.3f}, {.bottomRight = 14});
    const auto button = make<Button>(Ref<Node>(face));
    button->setIcon(icon, {.tint = color});
    button->setName("pause");
    return button;
}

} // namespace

BaseActivity::BaseActivity(const GameData& gameData) : _gameData(gameData)
{
    const auto assets = make<Assets>(AppState::get().assets);
    _content = make<GameContent>(assets, ActivityDocument(), steps());
    assets->load(steps(), {valueOf(gameData, "assetPath")}, [this] { onLoaded(); });
}

BaseActivity::~BaseActivity() = default;

Json BaseActivity::progress() const
{
    static constexpr const char* NAMES[] = {"loading",   "title",   "instruction", "play",
                                            "level_out", "closing", "game_over"};
    return {{"state", _isPaused ? "pause" : NAMES[static_cast<int>(_state)]},
            {"level", _currLevel},
            {"trial", _currTrial},
            {"score", _score},
            {"time", _remainedTime}};
}

// --- Building

void BaseActivity::onLoaded()
{
    const Assets& assets = *_content->assets;
    _content->document = ActivityDocument(assets.xml(valueOf(_gameData, "data")));
    if (!document().xml.child("activity") || assets.textures("").empty())
    {
        logLine("The game in \"" + valueOf(_gameData, "assetPath")
                + "\" lacks its data document or pictures.");
        return quit();
    }
    for (const Xml& sound : document().xml.children("sound"))
    {
        const Assets& from = sound.has("exclusive") ? assets : *AppState::get().assets;
        _content->sounds.addSound(sound.attribute("type"), from.sound(sound.attribute("id")));
    }

    _bgContainer = add<Node>();
    _bgContainer->setTouchable(false);
    _gameContainer = add<Node>();
    _screenContainer = add<Node>();
    _uiContainer = add<Node>();
    for (const auto& layer : {_bgContainer, _gameContainer, _uiContainer})
        layer->hide();

    initView();
    _game->deal(1);
    showTitle();
}

void BaseActivity::scene(PlayScreen scene)
{
    const float height = Stage::get().height();
    _content->paper = scene.paper;
    _bgContainer->add(makeBackground(scene, texture(scene.background)));
    const auto veil = _bgContainer->add<Quad>(Stage::WIDTH, height);
    veil->setColors(scene.veil);
    veil->setCornerAlphas(scene.veilAlphas);

    _uiContainer->add<BaseDashBoard>(std::move(scene.boxes));
    _uiContainer->add(makePauseButton(texture("icon_pause"), scene.pauseColor))
        ->onTriggered([this] { pause(); });
}

void BaseActivity::setBoard(Ref<BaseGame> board)
{
    _game = _gameContainer->add(std::move(board));
    _game->on(BaseGame::LEVEL_COMPLETE,
              [this](const Event& event)
              {
                  if (_state == State::PLAY && !_isBetweenDeals)
                      onLevelComplete(event);
              });
    _game->on(BaseGame::STOP_TIMER, [this](const Event&) { stopClock(); });
    // What is under way when a run ends still counts, until it is recorded.
    _game->on(BaseGame::UPDATE_SCORE,
              [this](const Event& event)
              {
                  if ((_state == State::PLAY && !_isBetweenDeals) || _state == State::CLOSING)
                      onUpdateScore(event);
              });
}

BaseDashBoard::Box BaseActivity::countBox(const char* label, const int& value, int total)
{
    return {label,
            [&value, total]
            {
                if (total == 0)
                    return std::to_string(value);
                return std::to_string(std::min(value, total)) + " of " + std::to_string(total);
            }};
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

void BaseActivity::resume()
{
    _isPaused = false;
    show();
    Node::resume();
}

// --- Pages

void BaseActivity::slideIn(const Ref<BaseScreen>& page, std::function<void()> then)
{
    const float height = Stage::get().height();
    const auto shadow = _screenContainer->add<Quad>(Stage::WIDTH, 24.f, BLACK); // under its lower edge
    shadow->setCornerAlphas({0.3f, 0.3f, 0, 0});
    shadow->setTouchable(false);
    shadow->tween(SLIDE_TIME, {.y = height, .then = [&shadow = *shadow] { shadow.removeFromParent(); }});

    _screenContainer->add(page);
    page->setY(-height);
    steps().tween(*page, SLIDE_TIME, {.y = 0, .then = std::move(then)});
}

void BaseActivity::slideOut(const Ref<BaseScreen>& page, float y, std::function<void()> then)
{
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
    _state = State::TITLE;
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
    _state = State::INSTRUCTION;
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
    slideOut(Ref(&page), Stage::get().height(), [this] { startRun(); });
}

// --- A run

void BaseActivity::startRun()
{
    _state = State::PLAY;
    _isBetweenDeals = false;
    _uiContainer->appear();
    newRun();
    newLevel();
}

void BaseActivity::nextLevel(double dealAfter, double startAfter)
{
    _isBetweenDeals = true;
    _game->setTouchable(false);
    _run.after(dealAfter, [this] { dealNext(); });
    _run.after(startAfter,
               [this]
               {
                   _isBetweenDeals = false;
                   newLevel();
               });
}

// What was on the board fades over the new deal.
void BaseActivity::dealNext()
{
    const auto last = make<Canvas>(Stage::WIDTH, Stage::get().height());
    last->draw(*_game);
    const auto picture = _gameContainer->add<Image>(last);
    picture->setIndex(_game->index() + 1);
    picture->setTouchable(false);
    picture->tween(0.3, {.alpha = 0, .then = [&picture = *picture] { picture.removeFromParent(); }});
    _game->deal(_currLevel);
}

void BaseActivity::showLevelOut(int completedLevel)
{
    _state = State::LEVEL_OUT;
    _run.hold();
    const auto page = make<BaseLevelOut>(content(), completedLevel);
    page->on(BaseScreen::SUBMIT,
             [this, &page = *page](auto&)
             {
                 slideOut(Ref(&page), -Stage::get().height(),
                          [this]
                          {
                              _state = State::PLAY;
                              _run.resume();
                              nextLevel(0, READY_TIME);
                          });
             });
    slideIn(page, {});
}

void BaseActivity::startClock(int seconds)
{
    stopClock();
    _remainedTime = seconds;
    _clock = _run.every(1, [this] { onTimer(); });
}

void BaseActivity::onTimer()
{
    if (--_remainedTime > 0)
        return;
    stopClock();
    onTimeUp();
}

void BaseActivity::addScore(int points, std::optional<Point> from)
{
    _score = std::max(0, _score + points);
    showBonusScore((points < 0 ? "" : "+") + std::to_string(points), from);
}

void BaseActivity::addSecondsLeft()
{
    if (_remainedTime > 0)
        addScore(std::exchange(_remainedTime, 0));
}

void BaseActivity::showBonusScore(const std::string& text, std::optional<Point> from)
{
    const auto letters = make<Text>(text, TextStyle{.size = 96, .font = "Playtime"});
    if (text.starts_with('-'))
        letters->setFilter(Filter::grey()); // gold is for what is won
    _gameContainer->add<RisingMark>(letters)->setPosition(
        from.value_or(Point{Stage::WIDTH / 2, Stage::get().height() / 2}));
}

// --- The end of a run

void BaseActivity::endRun(double bannerSeconds)
{
    if (_state != State::PLAY)
        return;
    _state = State::CLOSING;
    _run.clear();
    _game->setTouchable(false);
    if (bannerSeconds > 0)
        _popup = add<GameoverPopup>();
    _run.after(bannerSeconds, [this] { showGameOver(); });
}

void BaseActivity::recordRun()
{
    int& noComplete = AppState::get().noActivityComplete;
    ResourceManager::getInstance().sendEvent("ActivityComplete", std::to_string(++noComplete));
    _result = {.key = document().key(), .score = _score, .fullScore = document().fullScore()};
    _result.place = LMS::getInstance().update(_result);
}

void BaseActivity::recordIfClosing()
{
    if (_state == State::CLOSING)
        recordRun();
}

void BaseActivity::showGameOver()
{
    _state = State::GAME_OVER;
    _run.clear();
    if (_popup) // the page slides over it
    {
        _popup->setIndex(_screenContainer->index());
        _popup->after(SLIDE_TIME, [&popup = *_popup] { popup.removeFromParent(); });
        _popup = nullptr;
    }
    _uiContainer->hide();
    _game->clear();
    recordRun();
    play(SoundManager::SUCCESS);

    const auto mode = AppState::get().isFitTestMode ? BaseGameOver::Mode::FIT_TEST : BaseGameOver::Mode::RUN;
    const auto page = make<BaseGameOver>(content(), mode, _result);
    page->on(BaseScreen::SUBMIT, [this](auto&) { raise(ACTIVITY_COMPLETE); });
    page->on(BaseScreen::CANCEL, [this, &page = *page](auto&) { replay(page); });
    slideIn(page, {});
    steps().tween(*_gameContainer, SLIDE_TIME - 0.1, {.y = Stage::get().height(), .delay = 0.1});
}

void BaseActivity::replay(BaseScreen& gameOver)
{
    _currLevel = _currTrial = 1;
    _score = _remainedTime = 0;
    _game->deal(1);
    steps().tween(*_gameContainer, SLIDE_TIME, {.y = 0});
    slideOut(Ref(&gameOver), -Stage::get().height(),
             [this] { _run.after(READY_TIME, [this] { startRun(); }); });
}
