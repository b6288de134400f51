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
        layer->setScale(0.5f);
    }
    // Touches the piece at its corner. Points are in the layer's units.
    void lift() { stage.press(layer->toStage(piece->position() + Point{1, 1})); }
    void moveTo(Point place)
    {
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
        Point finger, piece;
    };
    const auto toCell = [](Point wanted) {
        return Point{std::round(wanted.x / 100) * 100, std::round(wanted.y / 100) * 100};
    };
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
        const auto thing = layer->add<Quad>(100.f, 100.f);
        thing->setPosition(300, 300);
        Point dropped;
        Drag drag = test.drag;
        drag.dropped = [&] { dropped = thing->position(); };
        makeDraggable(*thing, drag);
        lift();
        moveTo(test.finger);
        stage.release();
        EXPECT_NEAR(dropped.x, test.piece.x, 4); // a piece that is held looks a little larger
        EXPECT_NEAR(dropped.y, test.piece.y, 4);
        EXPECT_EQ(thing->bounds(), (Rect{dropped.x, dropped.y, 100, 100}));
        thing->removeFromParent();
    }
}

TEST_F(DraggableTest, LandsWhereItWasGoingWhenTheTouchIsCancelled)
{
    piece->setX(200);
    piece->tween(0.5, {.x = 300});
    stage.advance(0.1);
    const auto above = stage.root().add<Node>();
    bool isDropped = false;
    makeDraggable(*piece,
                  {.lifted = [&] { piece->changeParent(*above); }, .dropped = [&] { isDropped = true; }});
    lift();
    moveTo({500, 300});
    EXPECT_EQ(piece->parent(), above.get());
    stage.cancelTouch();
    EXPECT_EQ(piece->parent(), layer.get());
    EXPECT_EQ(piece->bounds(), (Rect{300, 300, 100, 100}));
    EXPECT_FALSE(isDropped);
}

TEST_F(DraggableTest, CallsNothingInAGameThatHasGone)
{
    int calls = 0;
    makeDraggable(*piece,
                  {.dropped = [&] { ++calls; },
                   .snap =
                       [&](Point wanted)
                   {
                       ++calls;
                       return wanted;
                   }});
    lift();
    moveTo({500, 300});
    piece->setTouchable(false); // so that the piece learns of the release later
    stage.release();
    calls = 0;
    layer->removeFromParent();
    stage.advance(0.1);
    EXPECT_EQ(calls, 0);
}

// One piece moves freely, the other from cell to cell. Three fingers come, move, rest and go in any order,
// and the board pauses now and then.
TEST_F(DraggableTest, IsDroppedOnlyByTheFingerThatHoldsItButStaysWhereItWasPushed)
{
    constexpr int FINGERS = 3, EVENTS = 20'000;
    constexpr float CELL_SIZE = 100;
    enum Event
    {
        MOVE,
        LIFT,
        CANCEL,
        PRESS,
        PAUSE
    };
    Event event = PAUSE;
    int finger = 0, holdingFinger = 0;
    std::string events; // since the last moment without a finger

    Point place = piece->position(); // where `piece` lies, unless it is held
    makeDraggable(*piece,
                  {.lifted = [&] { holdingFinger = finger; },
                   .dropped =
                       [&]
                   {
                       EXPECT_TRUE(event == LIFT && finger == holdingFinger) << events;
                       place = piece->position();
                   }});
    const auto cellPiece = layer->add<Quad>(CELL_SIZE, CELL_SIZE);
    cellPiece->setPosition(0, 600);
    makeDraggable(*cellPiece, {.snap = [](Point wanted) {
        return Point{std::clamp(std::round(wanted.x / CELL_SIZE), 0.f, 20.f) * CELL_SIZE, 600};
    }});
    const auto isHeld = [](const Node& thing) { return thing.scaleX() != 1; };

    Random random(7);
    std::array<bool, FINGERS> isDown{};
    bool isPaused = false;
    for (int i = 0; i < EVENTS && !HasFailure(); ++i)
    {
        finger = random.below(FINGERS);
        event = random.below(10) == 0 ? PAUSE
            : isDown[finger]          ? std::array{MOVE, MOVE, LIFT, CANCEL}[random.below(4)]
                                      : PRESS;
        const Point offset{static_cast<float>(random.between(-150, 150)),
                           static_cast<float>(random.between(-9, 9))};
        const Point to = layer->toStage((random.below(2) ? *piece : *cellPiece).bounds().center() + offset);
        events += std::to_string(finger) + std::array{" to ", " up ", " gone ", " down ", " pause "}[event]
            + std::to_string(static_cast<int>(to.x)) + " " + std::to_string(static_cast<int>(to.y)) + ", ";
        const Point before = cellPiece->position();
        if (event == MOVE)
            stage.move(to, finger);
        else if (event == LIFT)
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
            isDown[finger] = event == MOVE || event == PRESS;
        const double restSeconds = std::array{0.1, 0.7, 6.}[random.below(3)];
        for (double time = 0; time < restSeconds; time += 0.1)
            stage.advance(0.1);

        EXPECT_TRUE(isHeld(*piece) || piece->position() == place) << events;
        EXPECT_TRUE(event == MOVE || event == PAUSE || cellPiece->position() == before) << events;
        if (std::ranges::count(isDown, true) || isPaused)
            continue;
        EXPECT_FALSE(isHeld(*piece) || isHeld(*cellPiece)) << events;
        events.clear();
    }
}
