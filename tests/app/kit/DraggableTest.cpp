#include "app/kit/Draggable.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"

#include <gtest/gtest.h>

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
