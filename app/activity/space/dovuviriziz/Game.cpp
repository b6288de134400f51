/*
 * Runs the stacking as a loop: bringLayer adds a layer, slide moves it each frame, a touch drops
 * it, and land puts the kept piece on the cake and, after lowerCake, calls bringLayer again. A
 * miss breaks the loop. _layer is null from the drop until the next layer comes, which keeps
 * touches and slide idle meanwhile. _topSpan and _layerCount describe the top of the cake, and the
 * width, place and cut of the next layer follow from them.
 */
#include "app/activity/space/dovuviriziz/Game.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace dovuviriziz
{

namespace
{

constexpr int CAKE_WIDTH = 512;
constexpr float CAKE_GAP = 32;         // between the cake and the next layer
constexpr float VELOCITY = 450;        // of the sliding layer, units a second
constexpr float MIN_TOP_LAYER_Y = 256; // of the top layer's lower edge, on the stage
constexpr double DROP_TIME = 0.5;
constexpr double TUMBLE_TIME = 0.5;

} // namespace

void Game::initViews()
{
    add<Quad>(Stage::WIDTH, Stage::get().height(), WHITE, 0.f); // invisible; takes touches
    _cake = add<Node>();
    // The cake lies above the quad and has to let touches through to it.
    _cake->setTouchable(false);
}

void Game::initControllers()
{
    onTouch(
        [this](const Touch& touch)
        {
            if (touch.began() && _layer) // without waiting for the release: the moment counts
                drop();
        });
    steps().everyFrame([this](double elapsed) { slide(static_cast<float>(elapsed)); });
}

void Game::prepare(int)
{
    constexpr int CAKE_LEFT = (static_cast<int>(Stage::WIDTH) - CAKE_WIDTH) / 2;
    _topSpan = {CAKE_LEFT, CAKE_LEFT + CAKE_WIDTH};
    _layerCount = 0;
    _layer = nullptr;
    _cake->removeChildren();
    // Takes back what lowerCake did in the game before.
    _cake->setY(0);
    const auto dish = _cake->add<Image>(texture("dish"));
    dish->alignPivot(0.5f, 1);
    dish->setPosition(_topSpan.middle(), Stage::get().height());
}

float Game::topY() const
{
    // The 1 leaves room for the dish at the foot: without layers the top is 64 units above the
    // stage's lower edge, with three layers 256.
    return Stage::get().height() - Cake::HEIGHT * static_cast<float>(_layerCount + 1);
}

void Game::bringLayer()
{
    _velocity = VELOCITY;
    // The layer is as wide as the piece it has to hit. Its picture begins at its own left end;
    // land passes layer.left for the same effect, so the pattern doesn't jump when the layer is
    // cut.
    _layer = _cake->add<Cake>(content(), _layerCount + 1, Span{0, _topSpan.width()}, 0);
    _layer->setName("next_layer");
    _layer->setPosition(Stage::WIDTH / 2, topY() - CAKE_GAP);
    _layer->setAlpha(0);
    _layer->tween(0.15, {.alpha = 1});
}

void Game::slide(float seconds)
{
    // The layer also stands still while the board can't be touched.
    if (!_layer || !isTouchable())
        return;
    const float halfWidth = static_cast<float>(_topSpan.width()) / 2;
    const float x = _layer->x() + _velocity * seconds;
    if (x < halfWidth || x > Stage::WIDTH - halfWidth)
        _velocity = -_velocity;
    // Without the clamp, a long frame could carry the layer so far out that a shorter one wouldn't
    // bring it back, and the velocity would flip again and again.
    _layer->setX(std::clamp(x, halfWidth, Stage::WIDTH - halfWidth));
}

void Game::drop()
{
    // Emptying _layer first means that a second touch can't drop the same layer, and that slide no
    // longer moves it.
    const auto layer = std::exchange(_layer, nullptr);
    // Only the left end is rounded, and the right end follows from the width, so both spans stay
    // equally wide, as Cut::of expects. With width 301 and x = 700.2 the left end is 549.7,
    // rounded to 550, and the right end 851.
    const int left = static_cast<int>(std::lround(layer->x() - static_cast<float>(_topSpan.width()) / 2));
    const Span span = {left, left + _topSpan.width()};
    // With the top at 300 to 812 and the layer at 412 to 924, 412 to 812 is kept, 812 to 924 hangs
    // over, and the score is 4000 / 512, cut to 7.
    const auto cut = Cut::of(span, _topSpan);
    if (!cut)
    {
        play(SoundManager::WRONG);
        tumble(*layer, layer->x() < _topSpan.middle() ? -PI : PI);
        // The failure is raised when the tumble is over, so the layer is seen falling before the
        // run ends.
        return raiseAfter(TUMBLE_TIME, LEVEL_COMPLETE, false);
    }
    play(SoundManager::CORRECT);
    layer->tween(DROP_TIME,
                 {.dy = CAKE_GAP,
                  .then = [this, span, cut = *cut, &layer = *layer]
                  {
                      layer.removeFromParent();
                      land(span, cut);
                  }});
    // Worked out now, while topY still means the edge onto which the layer falls.
    const Point place = placeForScore();
    raiseAfter(DROP_TIME, UPDATE_SCORE, {{"score", cut->score}, {"x", place.x}, {"y", place.y}});
    raiseAfter(DROP_TIME, LEVEL_COMPLETE, true);
}

void Game::land(Span layer, const Cut& cut)
{
    const int kind = _layerCount + 1;
    const auto addPiece = [&](Span span)
    {
        const auto piece = _cake->add<Cake>(content(), kind, span, layer.left);
        piece->setY(topY());
        return piece;
    };
    const auto keptPiece = addPiece(cut.kept);
    keptPiece->setScale(1.02f, 0.88f);
    keptPiece->tween(0.2, {.scale = 1});
    if (cut.leftover.width() > 0)
        tumble(*addPiece(cut.leftover), cut.leftover.left < cut.kept.left ? -PI : PI);

    // The top changes only after both pieces are placed, because addPiece uses topY: counted
    // earlier, the new layer would hang one layer too high.
    _topSpan = cut.kept;
    ++_layerCount;
    // lowerCake runs at once and needs the new layer count; only its result is the delay. Whether
    // the board can be touched is asked when the wait is over.
    after(lowerCake(),
          [this]
          {
              if (isTouchable())
                  bringLayer();
          });
}

// Returns where the score for the falling layer appears and begins to rise: in front of the cake, or at half
// the screen's height while the cake is too low for that.
Point Game::placeForScore() const
{
    constexpr float SCORE_RISE = 250;
    const float height = Stage::get().height(),
                yOnCake = std::max(topY(), MIN_TOP_LAYER_Y) - Cake::HEIGHT + SCORE_RISE;
    // On a tall stage the first two layers give a y beyond the lower edge (height + 122, height +
    // 58) and so use half the height; the third gives height - 6.
    return {Stage::WIDTH / 2, yOnCake < height ? yOnCake : height / 2};
}

void Game::tumble(Cake& piece, float spin)
{
    // The piece is a child of the cake, so the cake's own y is subtracted to reach the stage's
    // lower edge even when the cake has been lowered.
    piece.tween(TUMBLE_TIME,
                {.y = Stage::get().height() - _cake->y(),
                 .alpha = 0,
                 .spin = spin,
                 .ease = Ease::QUAD_IN,
                 .then = [&piece] { piece.removeFromParent(); }});
}

// Lowers a high cake to make room for the next layer. Returns how many seconds that layer has to wait.
double Game::lowerCake()
{
    // Brings the cake's top to 192 on the stage, so that the top layer's lower edge is at 256.
    // With topY = 100 the cake's y becomes 92. As topY ignores the cake's y, this is the full
    // distance from 0, not a further step.
    const float loweredY = MIN_TOP_LAYER_Y - Cake::HEIGHT - topY();
    if (loweredY <= 0)
        return 0;
    _cake->tween(0.5, {.y = loweredY});
    Node& lowestPart = *_cake->children().front();
    // The first child is the oldest part, and its y is its lower edge, so this compares its upper
    // edge. The move has only just been started: a part goes only if it was out of sight before,
    // and at most one goes for each landing.
    if (lowestPart.y() - lowestPart.height() + _cake->y() > Stage::get().height())
        lowestPart.removeFromParent();
    // Longer than the move of 0.5 seconds, so the next layer appears above a cake at rest.
    return 0.75;
}

} // namespace dovuviriziz
