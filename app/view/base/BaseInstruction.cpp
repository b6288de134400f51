/*
 * Runs the how-to-play as a series of numbered scenes, counted from 1, with 0 meaning that none
 * has been shown. show() closes the current scene, deals the practice board if the new one needs
 * it, and fades in the caption; updateButtons() then decides which keys the player gets. In a
 * practice the board's events lead to solve(), which offers the way on, or to retry(), which deals
 * again. The handle _boardStart marks the time in which the board waits for its start, and board
 * events are ignored until then.
 */
#include "app/view/base/BaseInstruction.h"

#include "app/AppState.h"
#include "app/view/base/Colors.h"
#include "app/view/base/EdgeKey.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

#include <algorithm>

using namespace stage;

namespace
{

constexpr double FADE_IN_TIME = 1;
constexpr double FADE_OUT_TIME = 0.5;

// Makes a text narrower as long as it doesn't need more lines, so that its lines become more even.
void evenOut(Text& text)
{
    // Narrows in steps of 32 until the text needs another line, then takes the last step back: if
    // a text 1024 wide breaks into a third line at 640, it ends at 672. The test comes before the
    // step, so from 1024 the width can end at 384, just below MIN_WIDTH. A single line is left
    // alone.
    constexpr float MIN_WIDTH = 400, STEP = 32;
    const int lineCount = text.lineCount();
    float width = text.style().width;
    while (lineCount > 1 && width > MIN_WIDTH && text.lineCount() == lineCount)
        text.setSize(width -= STEP, 0);
    if (text.lineCount() > lineCount)
        text.setSize(width + STEP, 0);
}

} // namespace

void BaseInstruction::initView()
{
    if (content()->addBackground)
        content()->addBackground(*add<Node>(), Stage::get().height());
    else
        addPaper(content()->paper);
    _gameContainer = add<Node>();
    // Must run before initCaptions(), which reads the caption position and the scenes that a
    // derived class may set here, and checks whether there is a board. Captions also come to lie
    // above the board this way.
    initGameElements();
    initCaptions();
}

void BaseInstruction::initCaptions()
{
    constexpr float MAX_WIDTH = 1024, PADDING_X = 28, PADDING_Y = 10, CORNER_RADIUS = 24, MARGIN = 12;
    const auto layer = add<Node>();
    layer->setTouchable(false);
    const float height = Stage::get().height();
    for (const std::string& words : document().captions())
    {
        const auto caption = layer->add<Node>();
        const auto background = caption->add<Shape>();
        const auto text = caption->add<Text>(
            words, TextStyle{.size = 36, .width = MAX_WIDTH, .align = Align::CENTER, .hasShadow = true});
        evenOut(*text);
        text->alignPivot();
        const Rect textBounds = text->textBounds();
        // Measured from the caption's own origin, which is the middle of the text, so the position
        // set below is that of the box's middle.
        const Rect area = {-textBounds.width / 2 - PADDING_X, -text->height() / 2 - PADDING_Y,
                           textBounds.width + 2 * PADDING_X, text->height() + 2 * PADDING_Y};
        // Opaque, to hide what moves behind the words.
        const Color color = content()->paper.color;
        background->rect(area, {.color = colors::deepened(color, 90), .toColor = colors::deepened(color, 60)},
                         Radii::all(CORNER_RADIUS));
        background->rectLine({area.x + 1, area.y + 1, area.width - 2, area.height - 2},
                             {.thickness = 2, .color = LIGHT, .alpha = 0.25f}, Radii::all(CORNER_RADIUS - 1));
        // The nearest the middle may come to either edge. A box 100 high gives 62: captionY 0
        // becomes 62, and the default, the stage height, becomes 706 on a stage 768 high.
        const float minY = area.height / 2 + MARGIN;
        caption->setPosition(Stage::WIDTH / 2,
                             std::clamp(_howToPlay.captionY.value_or(height), minY, height - minY));
        caption->setAlpha(0);
        _captions.push_back(caption);
    }

    // With four captions, scenes 2 and 3 become practices; with two captions, or without a board,
    // none does.
    if (const int captionCount = static_cast<int>(_captions.size()); _howToPlay.scenes.empty())
        for (int i = 1; i <= captionCount; ++i)
            _howToPlay.scenes.push_back({.isPractice = _board && i > 1 && i < captionCount});
}

void BaseInstruction::initUI()
{
    constexpr float PLAY_KEY_WIDTH = 256, PLAY_KEY_HEIGHT = 96, MARGIN = 40, CLOSE_SIZE = 64;
    _prev = add<EdgeKey>(sharedTexture("icon_prev"));
    _prev->setName("prev");
    _prev->hide();
    _prev->onTriggered([this] { show(_scene - 1); });
    _next = add<EdgeKey>(sharedTexture("icon_next"), EdgeKey::Edge::RIGHT);
    _next->setName("next");
    _next->hide();
    _next->onTriggered([this] { show(_scene + 1); });

    const float playKeyY = _howToPlay.playKeyY.value_or((Stage::get().height() - PLAY_KEY_HEIGHT) / 2);
    _playKey = addButton(uiTexts().attribute("play", "Play"),
                         {Stage::WIDTH - MARGIN - PLAY_KEY_WIDTH, playKeyY, PLAY_KEY_WIDTH, PLAY_KEY_HEIGHT},
                         colors::MAIN_KEY);
    _playKey->hide();
    _playKey->onTriggered([this] { leave(); });

    const auto close = add<Button>(sharedTexture("icon_close"));
    close->setName("close");
    close->face().setSize(CLOSE_SIZE, CLOSE_SIZE);
    close->onTriggered([this] { leave(); });
}

void BaseInstruction::leave()
{
    // Comes first, because it sends the board's held-back results and calls the scene's close
    // hook. The clear() after it also drops steps that these have started on this page.
    closeScene();
    steps().clear();
    content()->sounds.stopAll();
    choose(SUBMIT);
}

void BaseInstruction::initGameElements()
{
    if (_makeBoard)
        setPractice(_makeBoard());
}

void BaseInstruction::setPractice(Ref<BaseGame> board)
{
    // Scales and places a node around the board, since the board may set its own scale and position.
    _frame = _gameContainer->add<Node>();
    _frame->setScale(_howToPlay.scale);
    // Shifts by half of what scaling takes away, so the middle stays in place: at scale 0.75 the
    // shift is an eighth of the stage, and 1/8 + 0.75 / 2 is 1/2.
    _frame->setPosition((1 - _howToPlay.scale) * Stage::WIDTH / 2,
                        (1 - _howToPlay.scale) * Stage::get().height() / 2);
    _board = _frame->add(std::move(board));
    // Set before the deal below, so that the board's prepare() can already ask isInstruction().
    _board->setInstruction(true);
    // Calls the hook when the board raises the event, but only while a practice is under way.
    const auto listenFor = [this](const char* name, void (BaseInstruction::*hook)(const Event&))
    {
        _board->on(name,
                   [this, hook](const Event& event)
                   {
                       // The hooks are virtual, so an override in a derived class is the one that
                       // gets called.
                       if (isPractising())
                           (this->*hook)(event);
                   });
    };
    listenFor(BaseGame::LEVEL_COMPLETE, &BaseInstruction::onLevelComplete);
    listenFor(BaseGame::UPDATE_SCORE, &BaseInstruction::onUpdateScore);
    _board->deal(_howToPlay.level);
}

Clip& BaseInstruction::hand()
{
    // Made at the first call, so a how-to-play that never asks for the hand doesn't load it.
    if (!_hand)
    {
        constexpr float FRAMES_PER_SECOND = 12;
        _hand = add<Clip>(AppState::get().assets->textures("touching_"), FRAMES_PER_SECOND);
        // Otherwise the hand could catch touches meant for the board beneath it.
        _hand->setTouchable(false);
        _hand->alignPivot();
        _hand->setPosition(Stage::WIDTH / 2, Stage::get().height() / 2);
        _hand->onEnd([this] { onTouchEnd(); });
    }
    return *_hand;
}

void BaseInstruction::onTouchEnd()
{
    logLine("touch end");
}

// --- Scenes

void BaseInstruction::play()
{
    // show() needs at least one scene, since its clamp has no valid range for an empty list.
    if (!_howToPlay.scenes.empty())
        show(1);
}

bool BaseInstruction::skipScene()
{
    if (_scene == static_cast<int>(_howToPlay.scenes.size()))
        return false;
    show(_scene + 1);
    return true;
}

const BaseInstruction::Scene& BaseInstruction::current() const
{
    // Needs a scene that has been shown: with _scene at 0 the index would be -1.
    return _howToPlay.scenes[_scene - 1];
}

bool BaseInstruction::isPractising() const
{
    // The last condition also covers the moment between retry() and the new deal, so a second loss
    // reported in between doesn't start another retry.
    return _scene > 0 && current().isPractice && !_isSolved && !_boardStart.isWaiting();
}

void BaseInstruction::show(int scene)
{
    Stage::get().ignoreSecondTap(); // the Play key may lie where the arrow was
    // Has to come before _scene changes, since it closes the scene that _scene still names.
    closeScene();
    _scene = std::clamp(scene, 1, static_cast<int>(_howToPlay.scenes.size()));
    // A scene without a practice counts as solved from the start. Set before the deal, because
    // isPractising() reads it as soon as the board raises an event.
    _isSolved = !current().isPractice;
    _gainCount = 0;
    if (_board)
        dealFor(current());
    if (current().open)
        current().open();

    _isCaptionShown = false;
    updateButtons();
    // The old caption takes 0.5 s to go; this one waits that long and uses the remaining 0.5 s, so
    // it is complete when the timer below fires at 1 s.
    if (Node* const caption = captionOf(_scene)) // fades in when the previous caption has gone
        caption->tween(FADE_IN_TIME - FADE_OUT_TIME, {.alpha = 1, .delay = FADE_OUT_TIME});
    // If the player moves on quickly, the previous scene's timer would otherwise bring the arrows
    // before this caption is readable.
    _captionFadeIn.cancel();
    _captionFadeIn = after(FADE_IN_TIME,
                           [this]
                           {
                               _isCaptionShown = true;
                               updateButtons();
                           });
}

void BaseInstruction::dealFor(const Scene& scene)
{
    // A deal that hasn't been started is still fresh and is used again: scene 1 normally takes the
    // one from setPractice(), and so does a practice in scene 2 at the same level. Going back to
    // scene 1 after that practice deals anew.
    const bool isDealUsed = _board->hasStarted() && !scene.keepsBoard;
    if ((_scene == 1 || scene.isPractice || scene.level) && (isDealUsed || _board->level() != levelOf(scene)))
        _board->deal(levelOf(scene));
    if (scene.isPractice)
        startBoard();
}

void BaseInstruction::closeScene()
{
    if (_scene == 0)
        return;
    // Sent while the scene still counts as a practice, so that the hooks get the results.
    if (_board)
        _board->reportPending();
    // Must follow reportPending(): a loss reported there calls retry(), whose timer would
    // otherwise deal the board again after the scene has ended.
    _boardStart.cancel();
    if (current().close)
        current().close();
    if (_board)
        _board->close();
    if (Node* const caption = captionOf(_scene))
        caption->tween(FADE_OUT_TIME, {.alpha = 0});
}

Node* BaseInstruction::captionOf(int scene) const
{
    return scene <= static_cast<int>(_captions.size()) ? _captions[scene - 1].get() : nullptr;
}

void BaseInstruction::startBoard()
{
    // The delay is for a fresh deal; a board kept from an earlier scene, with its level already
    // begun, reopens at once.
    if (_howToPlay.startsAfter > 0 && !_board->hasStarted())
        _boardStart = after(_howToPlay.startsAfter, [this] { _board->start(); });
    else
        _board->start();
}

void BaseInstruction::updateButtons()
{
    const bool isLast = _scene == static_cast<int>(_howToPlay.scenes.size());
    const bool isPractised = current().isPractice && _isSolved;
    const auto offer = [](Button& key, bool isOffered) { isOffered ? key.appear() : key.hide(); };
    offer(*_prev, _isCaptionShown && _scene > 1);
    // A solved practice offers the next scene without waiting for the caption; other scenes wait
    // until it has faded in.
    offer(*_next, _isSolved && !isLast && (_isCaptionShown || isPractised));
    offer(*_playKey, _isSolved && isLast);
    if (_frame)
        makeRoomForPlayKey();
}

// If the board would lie under the Play key, moves it between the left arrow and the key, a little smaller if
// need be.
void BaseInstruction::makeRoomForPlayKey()
{
    constexpr float GAP = 16, MIN_X = 64 + GAP;
    constexpr float MIN_SCALE = 0.85f; // a board that must shrink more stays where it is
    constexpr double MOVE_TIME = 0.4;
    // Measured within the frame, so the result doesn't depend on where the frame is now or on a
    // move under way. The check below uses the place the board would have if it had not moved, so
    // a board that has made room doesn't jump back.
    const Rect board = _board->boundsIn(*_frame);
    const Point homePosition = Point{Stage::WIDTH, Stage::get().height()} * ((1 - _howToPlay.scale) / 2);
    const Rect unmovedBoard = {homePosition.x + _howToPlay.scale * board.x,
                               homePosition.y + _howToPlay.scale * board.y, _howToPlay.scale * board.width,
                               _howToPlay.scale * board.height};
    const float maxX = _playKey->x() - GAP;
    // On a stage 1280 wide the key starts at 984, maxX is 968 and the room is 888. At scale 1 a
    // board 960 wide gets 0.925 and moves; one 1100 wide would need about 0.81 and stays.
    const float fittingScale = std::min(_howToPlay.scale, (maxX - MIN_X) / board.width);
    const bool isInTheWay = _playKey->isVisible() && fittingScale > MIN_SCALE * _howToPlay.scale
        && unmovedBoard.intersects({maxX, _playKey->y(), Stage::WIDTH, _playKey->height()});
    const float scale = isInTheWay ? fittingScale : _howToPlay.scale;
    // Puts the board's right edge at maxX. In the example above, a board from 160 to 1120 gives x
    // = 968 - 0.925 * 1120 = -68, and its left edge lands on 80, which is MIN_X.
    const float x = isInTheWay ? maxX - scale * board.right() : homePosition.x;
    if (x != _frame->x())
        _frame->tween(MOVE_TIME, {.x = x, .y = (1 - scale) * Stage::get().height() / 2, .scale = scale});
}

void BaseInstruction::solve()
{
    if (!isPractising())
        return;
    // Set before close() and stop(), so that whatever the board raises while stopping no longer
    // reaches the hooks.
    _isSolved = true;
    _board->close();
    _board->stop();
    updateButtons();
}

void BaseInstruction::retry()
{
    _board->close();
    // deal() must not run inside a listener of the board's events, and retry() is usually called
    // from one. The board is closed at once, but the new deal waits until the event has been
    // handled.
    _boardStart = after(0,
                        [this]
                        {
                            _board->deal(levelOf(current()));
                            startBoard();
                        });
}

void BaseInstruction::onLevelComplete(const Event& event)
{
    // Any result other than FAIL counts as won here, a draw too. In a scene with gainsToSolve a
    // won level solves nothing; the gains decide.
    if (event["result"].text() == BaseGame::FAIL)
        retry();
    else if (!current().gainsToSolve)
        solve();
}

void BaseInstruction::onUpdateScore(const Event& event)
{
    // The comparison is for equality, so the scene is solved at exactly that gain. With
    // gainsToSolve at 0 it never matches, since the count is at least 1 here. show() resets the
    // count but retry() doesn't, so gains from before a lost level still count.
    if (event["result"].text() != BaseGame::FAIL && ++_gainCount == current().gainsToSolve)
        solve();
}
