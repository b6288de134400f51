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
    // With its corner under the finger, in the layer's units.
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

TEST_F(DraggableTest, GoesWhereItsWayAllows)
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
        {{.room =
              [] {
                  return Rect{200, 300, 250, 0};
              }},
         {350, 500},
         {350, 300}},
        {{.room =
              [] {
                  return Rect{200, 300, 250, 0};
              }},
         {900, 100},
         {450, 300}},
        {{.place = toCell}, {460, 320}, {500, 300}},
        {{.hangs = 60}, {410, 520}, {410, 400}},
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
        EXPECT_NEAR(dropped.x, test.piece.x, 4); // it is a little larger in the hand
        EXPECT_NEAR(dropped.y, test.piece.y, 4);
        EXPECT_EQ(thing->bounds(), (Rect{dropped.x, dropped.y, 100, 100}));
        thing->removeFromParent();
    }
}

TEST_F(DraggableTest, LiesWhereItWasWhenTheTouchIsTakenAway)
{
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

TEST_F(DraggableTest, AsksNothingOfAGameThatHasGone)
{
    int noQuestions = 0;
    makeDraggable(*piece,
                  {.dropped = [&] { ++noQuestions; },
                   .place =
                       [&](Point wanted)
                   {
                       ++noQuestions;
                       return wanted;
                   }});
    lift();
    moveTo({500, 300});
    piece->setTouchable(false); // so that it hears of the end later
    stage.release();
    noQuestions = 0;
    layer->removeFromParent();
    stage.advance(0.1);
    EXPECT_EQ(noQuestions, 0);
}

// Two thumbs push a piece each from cell to cell, lie still, and go in any order.
TEST_F(DraggableTest, StaysWhereItWasPushedWhateverTheOtherFingerDoes)
{
    constexpr int NO_EVENTS = 5000;
    constexpr float CELL = 100;
    const std::array pieces{piece, layer->add<Quad>(CELL, CELL)};
    for (const auto& pushed : pieces)
        makeDraggable(*pushed, {.place = [y = pushed->y()](Point wanted) {
            return Point{std::clamp(std::round(wanted.x / CELL), 0.f, 20.f) * CELL, y};
        }});

    Random random(7);
    std::array<bool, 2> isDown{};
    std::array<Point, 2> places, homes; // of the fingers, and of the pieces when they came
    std::string events;                 // since no finger was down
    for (int i = 0; i < NO_EVENTS && !HasFailure(); ++i)
    {
        const int finger = random.below(2);
        const Point before = pieces[finger]->position(), other = pieces[1 - finger]->position();
        Point& place = places[finger];
        const int what = isDown[finger] ? random.below(4) : 4;
        events += std::to_string(finger) + std::array{" to", " to", " up", " gone", " down"}[what];
        if (what < 2)
        {
            place.x += static_cast<float>(random.between(-100, 100));
            stage.move(place, finger);
        }
        else if (what == 2)
            stage.release(0, finger);
        else if (what == 3)
            stage.cancel(finger);
        else
        {
            homes[finger] = before;
            place = layer->toStage(before + Point{CELL, CELL} * 0.5f);
            stage.press(place, 0, finger);
        }
        isDown[finger] = what < 2 || what == 4;
        const double rest = std::array{0.1, 0.7, 6.}[random.below(3)];
        events += " " + std::to_string(static_cast<int>(place.x)) + ", " + std::to_string(rest) + " s, ";
        for (double time = 0; time < rest; time += 0.1)
            stage.advance(0.1);

        EXPECT_EQ(pieces[1 - finger]->position(), other) << events;
        const Point now = pieces[finger]->position();
        EXPECT_TRUE(what < 2 || now == before || (what == 3 && now == homes[finger])) << events;
        if (!isDown[0] && !isDown[1])
            events.clear();
    }
}
