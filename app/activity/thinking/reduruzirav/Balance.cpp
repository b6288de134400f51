/*
 * Draws the rack and animates its balls, without any rules of its own. One ball at a time waits in
 * `_currBall`; drop() hands it over to the layer `_balls`, which holds the balls between the
 * posts. show() rebuilds that layer from a Rack, but leaves the waiting ball alone.
 */
#include "app/activity/thinking/reduruzirav/Balance.h"

#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/display/SlicedImage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace reduruzirav
{

Balance::Balance(Ref<GameContent> content) : GameNode(std::move(content))
{
    constexpr float KNOB_HEIGHT = 26, FOOT_HEIGHT = 4; // the ends of a post, which aren't stretched
    constexpr float BAR_END_WIDTH = 14;                // each end of the bar, which isn't stretched either
    constexpr float BOARD_Y = 8;                       // the posts reach higher than the board
    // A default Rack, used for its measures: 5 rows make the posts 400 high.
    const Rack rack;
    const float height = rack.rows * ROW_STEP, boardWidth = WIDTH - THICKNESS;
    add<Shape>()->rect({THICKNESS / 2, BOARD_Y, boardWidth, height - BOARD_Y},
                       {.color = 0x24667A, .toColor = 0x0F3A4E});
    const auto hollows = add<TiledImage>(texture("hollow"), boardWidth, height - BOARD_Y);
    hollows->setPosition(THICKNESS / 2, BOARD_Y);
    hollows->setOffset(0, -BOARD_Y);
    const auto light = add<Quad>(boardWidth, height - BOARD_Y, 0x7FE3E0);
    light->setPosition(THICKNESS / 2, BOARD_Y);
    light->setCornerAlphas({0.45f, 0, 0, 0});
    // One post more than columns, as each column needs one on either side.
    for (int i = 0; i <= rack.cols; ++i)
        add<SlicedImage>(texture("frame_texture"), Insets{.top = KNOB_HEIGHT, .bottom = FOOT_HEIGHT},
                         THICKNESS, height)
            ->setX(i * COLUMN_STEP);
    add<SlicedImage>(texture("frame_texture2"), Insets{.left = BAR_END_WIDTH, .right = BAR_END_WIDTH}, WIDTH,
                     THICKNESS)
        ->setY(height);
    // The first column's gap runs from 16 to 96, so its middle is at 56.
    const Point firstBallPlace = {(COLUMN_STEP + THICKNESS) / 2, ROW_STEP / 2};
    _balls = add<PieceLayer<Image>>(Grid{rack, COLUMN_STEP, ROW_STEP}, firstBallPlace);
    setPivot(WIDTH / 2, height + THICKNESS);
}

void Balance::onSelectColumn(std::function<void(int)> listener)
{
    _balls->onTapped([listener = std::move(listener)](Cell cell) { listener(cell.col); });
}

Ref<Image> Balance::makeBall(int kind) const
{
    const auto ball = make<Image>(textures("ball_")[kind]);
    ball->alignPivot();
    // Taps are taken by the layer, which reports the cell, and the balls mustn't catch them.
    ball->setTouchable(false);
    return ball;
}

void Balance::show(const Rack& rack)
{
    _balls->clear();
    for (int index = 0; index < rack.size(); ++index)
        if (const Cell cell = rack.cellOf(index); rack.at(cell) != Rack::EMPTY)
            _balls->put(cell, makeBall(rack.at(cell)));
}

void Balance::addBall(int kind)
{
    constexpr float WAITING_Y = -ROW_STEP / 2, START_HEIGHT = 60;
    constexpr double ARRIVAL_TIME = 0.25;
    // No other ball may be waiting, or it would stay on view with nothing left to remove it.
    _currBall = add(makeBall(kind));
    _currBall->setPosition(WIDTH / 2, WAITING_Y - START_HEIGHT);
    _currBall->setAlpha(0);
    _currBall->tween(ARRIVAL_TIME, {.y = WAITING_Y, .alpha = 1});
}

void Balance::removeBall()
{
    if (_currBall)
        _currBall->removeFromParent();
    _currBall = nullptr;
}

void Balance::drop(Cell cell)
{
    constexpr double SIDEWAYS_TIME = DROP_TIME / 3;
    const auto ball = std::exchange(_currBall, nullptr);
    const Point from = ball->position();
    // Putting the ball into the layer sets its final place, which is read and then undone, so that
    // the tweens can lead there from where it waited.
    _balls->put(cell, ball);
    const Point to = ball->position();
    ball->setPosition(from);
    // Alpha goes to 1 here too, as a quick player may drop the ball while it still fades in.
    ball->tween(SIDEWAYS_TIME, {.x = to.x, .alpha = 1});
    ball->tween(DROP_TIME - SIDEWAYS_TIME, {.y = to.y, .ease = Ease::QUAD_IN, .delay = SIDEWAYS_TIME});
}

} // namespace reduruzirav
