/*
 * Pours balls into a pile and checks that they stay inside its walls and that a taken ball is
 * replaced. pour() supplies a callback that makes a ball, drops it and gives its body a shape, and
 * passTime() then lets the physics run in steps of a thirtieth of a second.
 */
#include "app/kit/Pile.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

class PileTest : public testing::Test
{
protected:
    void pour(int count)
    {
        pile->pour(0.2, count,
                   [this]
                   {
                       const auto ball = make<Quad>(2 * RADIUS, 2 * RADIUS);
                       const auto body = pile->drop(ball);
                       body->addCircle(RADIUS, Pile::BOUNCY);
                       // A new ball must find free space, so pouring has to wait while the entry
                       // is blocked.
                       for (const auto& other : pile->children())
                           EXPECT_TRUE(other == ball || !other->bounds().intersects(ball->bounds()));
                   });
    }
    void passTime(double seconds)
    {
        for (; seconds > 0; seconds -= 1 / 30.)
            stage.advance(1 / 30.);
    }

    static constexpr float RADIUS = 64;
    static constexpr Rect INNER_AREA{16, 0, 1248, 624};
    Stage stage{{}};
    Ref<Pile> pile = stage.root().add<Pile>(INNER_AREA, 2 * RADIUS);
};

} // namespace

TEST_F(PileTest, HoldsWhatFallsIntoItEvenAboveTheScreen)
{
    // So many balls of 128 don't fit into 1248 x 624, so the heap rises above the area, where the
    // sides must still hold it.
    constexpr int BALL_COUNT = 60;
    pour(BALL_COUNT);
    passTime(20);
    EXPECT_EQ(pile->childCount(), BALL_COUNT);
    for (const auto& ball : pile->children())
    {
        EXPECT_GT(ball->x(), INNER_AREA.left() + RADIUS - 2);
        EXPECT_LT(ball->x(), INNER_AREA.right() - RADIUS + 2);
        EXPECT_LT(ball->y(), INNER_AREA.bottom() - RADIUS + 2);
    }
}

TEST_F(PileTest, FillsUpAgainWhenSomethingIsTaken)
{
    pour(10);
    passTime(6);
    const Ref<Node> lowestBall = pile->children().front();
    const Point place = lowestBall->position();
    pile->take(*lowestBall);
    EXPECT_EQ(pile->childCount(), 9);
    passTime(3);
    // The pile adds the missing ball by itself, without another pour().
    EXPECT_EQ(pile->childCount(), 10);
    EXPECT_EQ(lowestBall->position(), place); // the ball has left the physics world
}
