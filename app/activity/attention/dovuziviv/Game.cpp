/*
 * Turns the player's strokes into cuts and hands them to Food, which decides whether they make the
 * wanted pieces. prepare() sets up one food per level; drawCut() collects strokes until there are
 * enough, and tryCuts() then either clears them after a second or passes the pieces to separate().
 * Whether _uncutFood holds a value is the state that opens and closes the board to strokes.
 */
#include "app/activity/attention/dovuziviv/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/data/NumberText.h"
#include "stage/display/Cutout.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"

using namespace stage;

namespace dovuziviv
{

void Game::initViews()
{
    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT;
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height - TOP, WHITE, 0.f)->setY(TOP); // lets strokes begin beside the food

    const auto table = add<Node>();
    table->setPosition(Stage::WIDTH / 2, std::floor(TOP + (height - TOP) / 2));
    table->add<Image>(texture("plate"))->setPosition(-250, -250);
    _foodLayer = table->add<Node>();
    _foodLayer->setFilter(Filter::shadow({.distance = 7, .color = SHADE, .alpha = 0.45f, .blur = 5}));
    _shareLayer = table->add<Node>();
    _lines = table->add<Shape>();
    _taskText = add<Text>("", TextStyle{.size = 48, .hasShadow = true});

    onTouch([this](const Touch& touch) { drawCut(touch); });
}

void Game::prepare(int level)
{
    const Xml levelData = document().levelElement(level);
    _foodPicture = texture(levelData.attribute("source"));
    _uncutFood.emplace(_foodPicture->pixels(), _foodPicture->size());
    _pieceCount = levelData.integer("slice");

    // Shifts the layers by half the picture, so that its centre lies on the table's centre and
    // their origin on its top left corner. A picture of 400 by 300 puts them at (-200, -150).
    // Touches taken in _foodLayer are therefore already in the coordinates that Food expects.
    for (Node* const layer : {_foodLayer.get(), _shareLayer.get(), static_cast<Node*>(_lines.get())})
        layer->setPosition(-_foodPicture->width() / 2, -_foodPicture->height() / 2);
    _foodLayer->removeChildren();
    _foodLayer->add<Image>(_foodPicture);
    _shareLayer->removeChildren();
    _cuts.clear();
    _lines->clear();

    _taskText->setText("Slice the target into " + std::to_string(_pieceCount) + " equal pieces");
    // The pivot depends on the text's size, so it is aligned anew after each change of text.
    _taskText->alignPivot();
    _taskText->setPosition(Stage::WIDTH / 2, Stage::get().height() - _taskText->height());
    // separate() has faded the text out in the level before.
    _taskText->setAlpha(1);
    _taskText->setVisible(!isInstruction()); // the how-to-play's caption says the same
}

void Game::drawCut(const Touch& touch)
{
    // After a good cut the food is gone until the next prepare(), so strokes are ignored while the
    // pieces move apart.
    if (!_uncutFood)
        return;
    const Point place = touch.in(*_foodLayer);
    if (touch.began())
    {
        play(SoundManager::SELECT);
        // The bad cuts stay in view for a second. A stroke begun in that time removes them at once
        // and cancels the timer, which would otherwise wipe out the new stroke.
        if (_badCutRemoval.isWaiting())
        {
            _badCutRemoval.cancel();
            _cuts.clear();
        }
        _cuts.push_back({place, place});
    }
    _cuts.back().to = place;
    if (touch.cancelled())
        _cuts.pop_back();
    showCuts(touch.ended());
    // Two pieces take one cut. Three and four both take two, which must cross beside the food for
    // three and on it for four.
    const std::size_t cutsNeeded = _pieceCount == 2 ? 1 : 2;
    if (touch.ended() && _cuts.size() == cutsNeeded)
        tryCuts();
}

void Game::showCuts(bool isLastCutDone)
{
    // The shape is redrawn from nothing at each touch, since the last cut's end follows the
    // finger.
    _lines->clear();
    if (_cuts.empty())
        return;
    for (const Cut& cut : _cuts)
        _lines->line(cut.from, cut.to, {.thickness = 8, .alpha = 0.5f})
            .line(cut.from, cut.to, {.thickness = 4, .color = BLACK});
    const auto markEnd = [this](Point end)
    { _lines->circle(end, 10, {.color = BLACK}).ring(end, 10, {.thickness = 2}); };
    // Only the latest cut gets end marks, and its far end only once the finger has lifted.
    markEnd(_cuts.back().from);
    if (isLastCutDone)
        markEnd(_cuts.back().to);
}

void Game::tryCuts()
{
    // Empty if a cut misses or does not go right through, or if the cuts make another number of
    // pieces than asked for.
    const auto pieces = _uncutFood->pieces(_cuts, _pieceCount);
    if (!pieces.empty())
        return separate(pieces);
    _badCutRemoval = after(1,
                           [this]
                           {
                               _cuts.clear();
                               _lines->clear();
                           });
    report(UPDATE_SCORE, false);
}

void Game::separate(const std::vector<Food::Piece>& pieces)
{
    constexpr double LOOK_TIME = 1, SEPARATION_TIME = 1;
    constexpr float GAP = 3, SEPARATION_DISTANCE = 100;

    // Closes the board to strokes; the pieces are a list of their own and stay usable.
    _uncutFood.reset();
    _lines->clear();
    _foodLayer->removeChildren();
    for (const Food::Piece& piece : pieces)
    {
        const auto slice = _foodLayer->add<Cutout>(_foodPicture, piece.outline);
        // Opens a narrow gap at once to show the cut. The middle one of three pieces has a zero
        // outward vector and stays where it is.
        slice->setPosition(piece.outward * GAP);
        // Smaller text for more than two pieces, which may be narrow.
        const auto label =
            _shareLayer->add<Text>(numberText(piece.share / 10.0),
                                   TextStyle{.size = _pieceCount > 2 ? 36.f : 48.f, .font = "Playtime"});
        label->alignPivot();
        label->setPosition(piece.middle);
        // Slice and label get the same shift, so each share stays on its piece: still for one
        // second, then 100 units outward during the next.
        for (Node* const node : {static_cast<Node*>(slice.get()), static_cast<Node*>(label.get())})
            node->tween(SEPARATION_TIME,
                        {.dx = piece.outward.x * SEPARATION_DISTANCE,
                         .dy = piece.outward.y * SEPARATION_DISTANCE,
                         .delay = LOOK_TIME});
    }
    _taskText->tween(0.5, {.alpha = 0, .delay = LOOK_TIME});
    after(LOOK_TIME, [this] { play(SoundManager::CORRECT); });
    // Raised when the pieces come to rest after two seconds. Shares of 450 and 550 thousandths are
    // off by 100 each, so the level scores 40 of 50.
    raiseAfter(LOOK_TIME + SEPARATION_TIME, LEVEL_COMPLETE,
               {{"result", SUCCESS}, {"score", scoreOf(pieces)}});
}

} // namespace dovuziviv
