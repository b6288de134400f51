/*
 * Checks how tweens and timelines change a node over simulated time: start and end values, delays,
 * competing tweens, targets that leave the stage, and sequences with loops. Tests start the motion
 * through the node itself or through the stage's steps, advance the clock in fixed frames and
 * compare properties at chosen moments. Linear eases make the values in between easy to work out,
 * and a shared log shows which completion callbacks ran. The last test checks the easing curves by
 * themselves.
 */
#include "stage/Stage.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

struct TweenTest : testing::Test
{
    Stage stage{{}};
    std::string log;
    Ref<Node> bunny = stage.root().add<Node>();

    Steps::Action logging(std::string word)
    {
        return [this, word] { log += word; };
    }
    void passTime(double seconds, double frameTime = 0.05)
    {
        for (int i = 0; i < std::lround(seconds / frameTime); ++i)
            stage.advance(frameTime);
    }
};

TEST_F(TweenTest, MovesEveryPropertyAndArrivesExactly)
{
    bunny->setRotation(1);
    bunny->setPosition(3, 7);
    // `dx` and `spin` are added to the starting values, so x ends at 3 + 0.1 and the rotation at 1
    // + 1, while the others name the final value. The end values are compared exactly, so the last
    // step must not leave a rounding error.
    bunny->tween(0.3,
                 {.y = 0.7f, .dx = 0.1f, .alpha = 0.3f, .scaleX = -2, .scaleY = 0.1f, .spin = 1, .turn = 2});
    passTime(0.3, 1 / 60.);
    EXPECT_EQ(bunny->position(), (Point{3 + 0.1f, 0.7f}));
    EXPECT_EQ(bunny->alpha(), 0.3f);
    EXPECT_EQ(bunny->scaleX(), -2);
    EXPECT_EQ(bunny->scaleY(), 0.1f);
    EXPECT_EQ(bunny->rotation(), 2);
    EXPECT_EQ(bunny->turn(), 2);
}

TEST_F(TweenTest, StartsFromWhereItStandsAfterItsDelay)
{
    // The starting value is read after onStart, not when the tween is made: at 0.15 s it is
    // halfway from 50 to 100, at 75.
    bunny->tween(0.1, {.x = 100, .ease = Ease::LINEAR, .delay = 0.1, .onStart = [this] { bunny->setX(50); }});
    bunny->setX(-1);
    passTime(0.05);
    EXPECT_EQ(bunny->x(), -1);
    passTime(0.1);
    EXPECT_NEAR(bunny->x(), 75, 1e-3);
}

TEST_F(TweenTest, TakesPropertiesFromOlderTweens)
{
    bunny->tween(1, {.x = 100, .y = 100, .ease = Ease::LINEAR, .then = logging("first ")});
    bunny->tween(1, {.alpha = 0, .then = logging("never")});
    passTime(0.5);
    // Takes over x alone. The first tween goes on with y and still calls `then` at its end.
    stage.steps().tween(*bunny, 0.5, {.x = 0, .then = logging("second ")}); // the stage owns this tween
    // Alpha is taken over only when the delay is over, at 0.7 s. The older tween then has no
    // property left, so its `then` is never called.
    bunny->tween(0.1, {.alpha = 1, .delay = 0.2});
    passTime(0.1);
    EXPECT_LT(bunny->x(), 50);
    EXPECT_NEAR(bunny->y(), 60, 1e-3);
    EXPECT_LT(bunny->alpha(), 0.2f); // the newer tween hasn't started yet
    passTime(0.4);
    EXPECT_EQ(bunny->position(), (Point{0, 100}));
    EXPECT_EQ(bunny->alpha(), 1);
    EXPECT_EQ(log, "first second ");
}

TEST_F(TweenTest, StopsAllTweensOfAnObject)
{
    bunny->tween(1, {.x = 100, .then = logging("x")});
    // Still waiting for its delay and owned by the stage, yet stopTweens() must end it too. The
    // timer below is no tween and stays.
    stage.steps().tween(*bunny, 1, {.y = 100, .delay = 0.1, .then = logging("x")});
    bunny->after(0.1, logging("call"));
    passTime(0.05);
    const Point stopPosition = bunny->position();
    bunny->stopTweens();
    passTime(2);
    EXPECT_EQ(bunny->position(), stopPosition);
    EXPECT_EQ(log, "call");
}

// An object that is removed and later added again must not be moved by its old tweens.
TEST_F(TweenTest, LeavesAloneWhatHasLeftTheStage)
{
    // Owned by the stage, which stays, so only the target's leaving can end it.
    stage.steps().tween(*bunny, 1, {.x = 100, .then = logging("x")});
    passTime(0.1);
    bunny->removeFromParent();
    passTime(0.05);
    bunny->setX(7);
    stage.root().add(bunny);
    passTime(2);
    EXPECT_EQ(bunny->x(), 7);
    EXPECT_EQ(log, "");
}

TEST_F(TweenTest, PlaysSequencesInExactTime)
{
    Timeline timeline = stage.steps().timeline();
    // The move runs from 0.1 to 0.3 s. with() starts alongside it, so after its own delay it runs
    // from 0.2 to 0.5 s, and call() waits for the longer of the two. "d" then comes at 0.5, 0.6,
    // 0.7 and 0.8 s.
    timeline.wait(0.1)
        .move(*bunny, 0.2, {.x = 100, .ease = Ease::LINEAR, .then = logging("a")})
        .with(*bunny, 0.3, {.y = 100, .ease = Ease::LINEAR, .delay = 0.1, .then = logging("b")})
        .call(logging("c"))
        .label("loop")
        .call(logging("d"))
        .wait(0.1)
        .repeat("loop");
    passTime(0.2);
    EXPECT_NEAR(bunny->x(), 50, 1e-3);
    EXPECT_EQ(bunny->y(), 0);
    passTime(0.1);
    EXPECT_EQ(log, "a");
    passTime(0.2);
    EXPECT_EQ(log, "abcd");
    EXPECT_EQ(bunny->position(), (Point{100, 100}));
    passTime(0.3);
    EXPECT_EQ(log, "abcdddd");
    timeline.pause();
    passTime(1);
    EXPECT_EQ(log.size(), 7u);
    timeline.resume();
    // Without the jump, the rest of the wait would take 0.1 s and the next 0.05 s would log
    // nothing.
    timeline.jump("loop");
    passTime(0.05);
    EXPECT_EQ(log.size(), 8u);
    timeline.stop();
    passTime(1);
    EXPECT_EQ(log.size(), 8u);
    EXPECT_FALSE(timeline.isRunning());
}

TEST_F(TweenTest, TimelinesSurviveStopsByTheirCallsAndLostObjects)
{
    Timeline timeline = stage.steps().timeline();
    Ref<Node> lostNode = stage.root().add<Node>();
    // When its target is lost, a move is given up without calling `then`, and the timeline goes on
    // to the next step.
    timeline.move(*lostNode, 0.1, {.x = 10, .then = logging("never")})
        .call(
            [&]
            {
                log += "on ";
                // Adds steps while the timeline is running its last one, so it must look for
                // further steps after the call returns. The stop() among them keeps the final call
                // from running.
                timeline.wait(0.05)
                    .call(logging("added "))
                    .call([&] { timeline.stop(); })
                    .call(logging("never"));
            });
    passTime(0.05);
    lostNode->removeFromParent();
    lostNode = nullptr;
    passTime(1);
    EXPECT_EQ(log, "on added ");
}

TEST_F(TweenTest, GoesAlongArcs)
{
    // A half circle of radius 50 around (100, 100), from angle 0 at (150, 100) to PI at (50, 100).
    // Halfway, at PI / 2, y is 100 + 50.
    bunny->tween(1, {.arc = Arc{{100, 100}, 50, 0, PI}, .ease = Ease::LINEAR});
    passTime(0.5);
    EXPECT_NEAR(bunny->x(), 100, 1e-3);
    EXPECT_NEAR(bunny->y(), 150, 1e-3);
    passTime(0.5);
    EXPECT_NEAR(bunny->x(), 50, 1e-3);
}

TEST(EaseTest, BeginsAndEndsInPlace)
{
    struct Case
    {
        Ease ease;
        float halfwayValue;
    };
    // The powers follow from 0.5: QUINT_IN gives 0.5 to the fifth, 1/32, and QUINT_OUT gives 1
    // minus that. The elastic curves leave the range from 0 to 1 on their way.
    const Case cases[] = {
        {Ease::LINEAR, 0.5f},         {Ease::QUAD_IN, 0.25f},         {Ease::QUAD_OUT, 0.75f},
        {Ease::CUBIC_IN, 0.125f},     {Ease::CUBIC_OUT, 0.875f},      {Ease::QUINT_IN, 1 / 32.f},
        {Ease::QUINT_OUT, 31 / 32.f}, {Ease::ELASTIC_IN, -0.015625f}, {Ease::ELASTIC_OUT, 1.015625f}};
    for (const auto& [ease, halfwayValue] : cases)
    {
        // Both ends are compared exactly, unlike the middle, since a tween must start and arrive
        // without an offset.
        EXPECT_EQ(eased(ease, 0), 0);
        EXPECT_NEAR(eased(ease, 0.5f), halfwayValue, 1e-5) << static_cast<int>(ease);
        EXPECT_EQ(eased(ease, 1), 1);
    }
}

} // namespace
