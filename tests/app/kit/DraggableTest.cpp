/*
 * Plays scripted and random touches on a stage and checks where draggable pieces end up and which
 * callbacks run. The fixture holds a layer at half scale with one piece on it. lift() and moveTo()
 * convert places in the layer to stage points, and moveTo() also advances the clock. A test calls
 * makeDraggable() before it lifts a piece, then moves it and ends the touch by a release or a
 * cancel.
 */
#include "app/kit/Draggable.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"

#include <gtest/gtest.h>

#include <array>

using namespace stage;

namespace
{

class DraggableTest : public testing::Test
{
protected:
    // A piece of 100 x 100 at (300, 300).
    DraggableTest()
    {
        piece->setPosition(300, 300);
        // At this scale the two kinds of units differ: 100 in the layer are 50 on the stage.
        // Mixing them up would fail the tests.
        layer->setScale(0.5f);
    }
    // Touches the piece at its corner. Points are in the layer's units.
    void lift() { stage.press(layer->toStage(piece->position() + Point{1, 1})); }
    void moveTo(Point place)
    {
        // The offset is the same as in lift(), so an unhindered piece ends at `place` itself: from
        // (301, 301) to (411, 521) it moves by (110, 220), from (300, 300) to (410, 520).
        stage.move(layer->toStage(place + Point{1, 1}));
        stage.advance(0.1);
    }

    Stage stage{{}};
    Ref<Node> layer = stage.root().add<Node>();
    Ref<Quad> piece = layer->add<Quad>(100.f, 100.f);
};

} // namespace

TEST_F(DraggableTest, GoesOnlyWhereItsSettingsAllow)
{
    struct Case
    {
        Drag drag;
        Point fingerPlace, piecePlace;
    };
    const auto toCell = [](Point wanted) {
        return Point{std::round(wanted.x / 100) * 100, std::round(wanted.y / 100) * 100};
    };
    // Bounds limit the piece's position, not its whole area: x may go from 200 to 200 + 250 = 450,
    // and y is fixed at 300 by the height of 0. Snapping (460, 320) rounds 4.6 to 5 and 3.2 to 3,
    // which gives (500, 300). The height above the finger is in stage units, so 60 lifts the piece
    // by 120 here, from 520 to 400.
    const Case cases[] = {
        {{}, {410, 520}, {410, 520}},
        {{}, {-50, 2000}, {0, 1340}}, // the screen is 1440 of the layer's units high
        {{.bounds =
              [] {
                  return Rect{200, 300, 250, 0};
              }},
         {350, 500},
         {350, 300}},
        {{.bounds =
              [] {
                  return Rect{200, 300, 250, 0};
              }},
         {900, 100},
         {450, 300}},
        {{.snap = toCell}, {460, 320}, {500, 300}},
        {{.heightAboveFinger = 60}, {410, 520}, {410, 400}},
    };
    for (const Case& test : cases)
    {
        const auto draggedPiece = layer->add<Quad>(100.f, 100.f);
        draggedPiece->setPosition(300, 300);
        Point droppedPlace;
        Drag drag = test.drag;
        drag.dropped = [&] { droppedPlace = draggedPiece->position(); };
        makeDraggable(*draggedPiece, drag);
        // This touches the place of the fixture's `piece`, where `draggedPiece` lies on top, as it
        // was added later.
        lift();
        moveTo(test.fingerPlace);
        stage.release();
        // At the screen's edge, a piece is shifted by up to 4, since it is enlarged while it is held.
        EXPECT_NEAR(droppedPlace.x, test.piecePlace.x, 4);
        EXPECT_NEAR(droppedPlace.y, test.piecePlace.y, 4);
        // The size must be back to 100 right after the release, without any time passing.
        EXPECT_EQ(draggedPiece->bounds(), (Rect{droppedPlace.x, droppedPlace.y, 100, 100}));
        draggedPiece->removeFromParent();
    }
}

TEST_F(DraggableTest, LandsWhereItWasGoingWhenTheTouchIsCancelled)
{
    // The touch comes while the piece is still on its way from 200 to 300. A cancel must put it at
    // 300, where the tween would have ended, not where it was lifted.
    piece->setX(200);
    piece->tween(0.5, {.x = 300});
    stage.advance(0.1);
    const auto upperLayer = stage.root().add<Node>();
    bool isDropped = false;
    makeDraggable(
        *piece, {.lifted = [&] { piece->changeParent(*upperLayer); }, .dropped = [&] { isDropped = true; }});
    lift();
    moveTo({500, 300});
    EXPECT_EQ(piece->parent(), upperLayer.get());
    stage.cancelTouch();
    // The piece also returns to the parent that it had before `lifted` moved it to another one.
    EXPECT_EQ(piece->parent(), layer.get());
    EXPECT_EQ(piece->bounds(), (Rect{300, 300, 100, 100}));
    EXPECT_FALSE(isDropped);
}

TEST_F(DraggableTest, CallsNothingInAGameThatHasGone)
{
    int callCount = 0;
    makeDraggable(*piece,
                  {.dropped = [&] { ++callCount; },
                   .snap =
                       [&](Point wanted)
                   {
                       ++callCount;
                       return wanted;
                   }});
    lift();
    moveTo({500, 300});
    piece->setTouchable(false); // so that the piece learns of the release only in advance() below
    stage.release();
    // Snapping has already been called during the drag, so the count restarts here and covers just
    // what happens after the layer is removed.
    callCount = 0;
    layer->removeFromParent();
    stage.advance(0.1);
    EXPECT_EQ(callCount, 0);
}

// One piece moves freely, the other from cell to cell. Three fingers come, move, rest and go in any order,
// and the board pauses now and then.
TEST_F(DraggableTest, IsDroppedOnlyByTheFingerThatHoldsItButStaysWhereItWasPushed)
{
    constexpr int FINGER_COUNT = 3, EVENT_COUNT = 20'000;
    constexpr float CELL_SIZE = 100;
    enum Event
    {
        MOVE,
        RELEASE,
        CANCEL,
        PRESS,
        PAUSE
    };
    // The callbacks below read `event` and `finger` by reference, so both must be set before the
    // stage is told of a touch.
    Event event = PAUSE;
    int finger = 0, holdingFinger = 0;
    std::string eventLog; // cleared when no finger is down and the board isn't paused

    Point place = piece->position(); // changes only when `piece` is dropped
    makeDraggable(*piece,
                  {.lifted = [&] { holdingFinger = finger; },
                   .dropped =
                       [&]
                   {
                       EXPECT_TRUE(event == RELEASE && finger == holdingFinger) << eventLog;
                       place = piece->position();
                   }});
    const auto cellPiece = layer->add<Quad>(CELL_SIZE, CELL_SIZE);
    cellPiece->setPosition(0, 600);
    makeDraggable(*cellPiece, {.snap = [](Point wanted) {
        return Point{std::clamp(std::round(wanted.x / CELL_SIZE), 0.f, 20.f) * CELL_SIZE, 600};
    }});
    // A held piece is enlarged, so a scale other than 1 shows that it is held.
    const auto isHeld = [](const Node& thing) { return thing.scaleX() != 1; };

    // The fixed seed repeats the same events in each run, so a failure can be reproduced.
    Random random(7);
    std::array<bool, FINGER_COUNT> isFingerDown{};
    // std::exchange() below flips this and returns the old value, so pauses and resumes alternate.
    bool isPaused = false;
    for (int i = 0; i < EVENT_COUNT && !HasFailure(); ++i)
    {
        finger = random.below(FINGER_COUNT);
        // One event in ten is a pause. Otherwise a finger that is down moves in half of the cases
        // and is released or cancelled in a quarter each, while a finger that is up can just
        // press.
        event = random.below(10) == 0 ? PAUSE
            : isFingerDown[finger]    ? std::array{MOVE, MOVE, RELEASE, CANCEL}[random.below(4)]
                                      : PRESS;
        const Point offset{static_cast<float>(random.between(-150, 150)),
                           static_cast<float>(random.between(-9, 9))};
        // The point lies up to 150 to the side of a piece's middle, but a piece reaches just 50,
        // so some touches miss it.
        const Point to = layer->toStage((random.below(2) ? *piece : *cellPiece).bounds().center() + offset);
        eventLog += std::to_string(finger) + std::array{" to ", " up ", " gone ", " down ", " pause "}[event]
            + std::to_string(static_cast<int>(to.x)) + " " + std::to_string(static_cast<int>(to.y)) + ", ";
        const Point cellPieceBefore = cellPiece->position();
        if (event == MOVE)
            stage.move(to, finger);
        else if (event == RELEASE)
            stage.release(0, finger);
        else if (event == CANCEL)
            stage.cancel(finger);
        else if (event == PRESS)
            stage.press(to, 0, finger);
        else if (std::exchange(isPaused, !isPaused))
            layer->resume();
        else
            layer->pause();
        if (event != PAUSE)
            isFingerDown[finger] = event == MOVE || event == PRESS;
        const double restSeconds = std::array{0.1, 0.7, 6.}[random.below(3)];
        for (double time = 0; time < restSeconds; time += 0.1)
            stage.advance(0.1);

        EXPECT_TRUE(isHeld(*piece) || piece->position() == place) << eventLog;
        // The cell piece keeps the cell it was pushed to, even when its touch is cancelled. So a
        // press, a release or a cancel must not move it.
        EXPECT_TRUE(event == MOVE || event == PAUSE || cellPiece->position() == cellPieceBefore) << eventLog;
        // A piece may rightly be held while a finger is down or the board is paused, so the check
        // below waits for a quiet moment.
        if (std::ranges::count(isFingerDown, true) || isPaused)
            continue;
        EXPECT_FALSE(isHeld(*piece) || isHeld(*cellPiece)) << eventLog;
        eventLog.clear();
    }
}
