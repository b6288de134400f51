/*
 * Moves a stage's clock by hand and checks which scheduled callbacks run, when and in what order.
 * The tests schedule timers, tweens, timelines or background work through a node, the stage or a
 * separate Steps object, then call stage.advance() frame by frame. Many callbacks append a word to
 * a shared log, so one string comparison shows their order, their number and the absence of calls
 * that must not happen. Delays are simulated time, so nothing here waits for a real clock.
 */
#include "stage/Stage.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

struct StepsTest : testing::Test
{
    Stage stage{{}};
    std::string log;
    // Members are initialized in the order of their declaration, so `stage` must stay above this
    // line.
    Ref<Node> board = stage.root().add<Node>();

    Steps::Action logging(std::string word)
    {
        // The word is captured by value, since the callback runs after this call has returned.
        return [this, word] { log += word; };
    }
    void passTime(double seconds, double frameTime = 1 / 60.)
    {
        // The quotient is rounded because it may come out just below a whole number: 0.7 s at 1/60
        // s per frame must give 42 frames, not 41.
        for (int i = 0; i < std::lround(seconds / frameTime); ++i)
            stage.advance(frameTime);
    }
};

TEST_F(StepsTest, RunsByDueTimeThenInTheOrderMade)
{
    board->after(0.3, logging("c"));
    board->after(0.1, logging("a"));
    stage.steps().after(0.3, logging("d"));
    // The inner call is due at 0.3 s like "c" and "d", but it is made only at 0.2 s, so it comes
    // last of the three.
    board->after(0.2, [this] { board->after(0.1, logging("e")); });
    board->after(0.1, logging("b"));
    passTime(1, 0.1);
    EXPECT_EQ(log, "abcde");
}

// (now + 0.3) + 0.3 and now + 0.6 mostly differ by a rounding error.
TEST_F(StepsTest, TreatsTimesWithTheSameSumAsEqual)
{
    // Each round starts at another value of now(), so the rounding errors vary.
    for (int i = 0; i < 100; ++i)
    {
        log.clear();
        board->after(0.6, logging("a"));
        board->after(0.3, [this] { board->after(0.3, logging("b")); });
        passTime(0.7);
        ASSERT_EQ(log, "ab") << "at " << stage.now();
    }
}

TEST_F(StepsTest, KeepsExactTimesWhateverTheDisplayDoes)
{
    // A frame of 0.1 s holds three ticks of 1/30 s, while most frames of 1/144 s hold none. Both
    // must come to 60 ticks in 2 s.
    for (const double frameTime : {1 / 144., 1 / 60., 1 / 30., 0.1})
    {
        int tickCount = 0, callCount = 0;
        std::vector<double> callTimes;
        const double start = stage.now();
        // Declared after the counters, so it is destroyed before them and no callback outlives
        // what it refers to.
        Steps steps(*board);
        steps.everyTick([&](double elapsed) { tickCount += elapsed == 1 / 30.; });
        steps.every(0.25, [&] { ++callCount; });
        // Inside a callback, now() must be the time the call was due, not the end of the frame.
        // With frames of 0.1 s, counting the inner delay from 0.2 s instead of 0.125 s would give
        // at least 0.325 s.
        steps.after(0.125, [&] { steps.after(0.125, [&] { callTimes.push_back(stage.now() - start); }); });
        passTime(2, frameTime);
        EXPECT_EQ(tickCount, 60) << frameTime;
        EXPECT_EQ(callCount, 8) << frameTime;
        ASSERT_EQ(callTimes.size(), 1u);
        EXPECT_NEAR(callTimes[0], 0.25, 1e-9);
    }
}

TEST_F(StepsTest, CountsALongGapAsATenthOfASecond)
{
    board->after(0.11, logging("x"));
    // The steps gain only 0.1 s from this hour, so the call still has 0.01 s to go.
    stage.advance(3600);
    EXPECT_EQ(log, "");
    EXPECT_EQ(stage.date().hour, 13); // the date has advanced by the whole hour
    stage.deactivate();
    // Time on an inactive stage doesn't count at all: even a capped 0.1 s would make the call due.
    stage.advance(1);
    EXPECT_EQ(log, "");
    stage.activate();
    stage.advance(0.01);
    EXPECT_EQ(log, "x");
}

TEST_F(StepsTest, PausesAndResumesAWholeBranchWithItsTimeLeft)
{
    const Ref<Node> piece = board->add<Node>();
    Steps deal(*piece);
    deal.after(0.5, logging("deal"));
    // With a linear ease, x shows how long the piece has been running: 60 after 0.3 s and 80 after
    // 0.4 s.
    piece->tween(0.5, {.x = 100, .ease = Ease::LINEAR});
    passTime(0.3);
    board->pause();
    EXPECT_TRUE(deal.isPaused());
    // Made during the pause, so its whole 0.2 s are left when the board resumes.
    board->after(0.2, logging("late "));
    passTime(2);
    EXPECT_NEAR(piece->x(), 60, 1e-3);
    EXPECT_EQ(log, "");

    piece->pause(); // now both the board and the piece are paused
    // Resuming the board lets its own call run, but the piece keeps the pause it was given itself.
    board->resume();
    passTime(0.3);
    EXPECT_EQ(log, "late ");
    piece->resume();
    passTime(0.1);
    EXPECT_NEAR(piece->x(), 80, 1e-3);
    passTime(0.1);
    EXPECT_EQ(log, "late deal");
}

TEST_F(StepsTest, KeepsOnlyTheTimersOfAnObjectThatStaysOffTheStage)
{
    board->every(0.1, logging("t"));
    board->after(0.15, logging("x"));
    board->tween(0.15, {.x = 10, .then = logging("x")});
    board->timeline().wait(0.15).call(logging("x"));
    passTime(0.05, 0.05);
    board->removeFromParent();
    passTime(1, 0.05);
    // In the next 0.4 s the repeating timer runs four times. The second spent off the stage adds
    // no calls to catch up on.
    stage.root().add(board);
    passTime(0.4, 0.05);
    EXPECT_EQ(log, "tttt"); // only every() goes on when the board is back
}

TEST_F(StepsTest, SurvivesSortingAndReparentingWithinAFrame)
{
    const Ref<Node> piece = board->add<Node>();
    const Ref<Node> otherParent = stage.root().add<Node>();
    piece->tween(0.2, {.x = 10, .then = logging("arrived")});
    // The piece is back on the stage whenever this callback returns, so its tween must not be
    // dropped for the moments without a parent.
    stage.steps().everyTick(
        [&](double)
        {
            board->removeChildren();
            piece->parent() ? void() : void(otherParent->add(piece));
            otherParent->removeChildren();
            board->add(piece);
        });
    passTime(0.2);
    EXPECT_EQ(piece->x(), 10);
    EXPECT_EQ(log, "arrived");
}

TEST_F(StepsTest, BeginsOnTheStageWhatWasStartedBefore)
{
    const Ref<Node> piece = make<Node>();
    piece->after(0.1, logging("a"));
    piece->tween(0.1, {.x = 10});
    // This second counts for neither the timer nor the tween. Both need their full 0.1 s once the
    // piece is on the stage.
    passTime(1);
    EXPECT_EQ(log, "");
    board->add(piece);
    piece->setX(5);
    passTime(0.05, 0.05);
    EXPECT_GT(piece->x(), 5);
    passTime(0.05, 0.05);
    EXPECT_EQ(piece->x(), 10);
    EXPECT_EQ(log, "a");
}

TEST_F(StepsTest, GoesWithItsOwner)
{
    const Ref<Node> piece = stage.root().add<Node>();
    {
        // Leaving this scope destroys `deal` and with it the tween, although the tween's target
        // stays on the stage.
        Steps deal(*board);
        deal.after(0.1, logging("x"));
        deal.tween(*piece, 0.1, {.x = 10, .then = logging("x")});
    }
    // The reverse case: the owner lives on, but the target goes.
    stage.steps().tween(*board, 0.2, {.x = 10, .then = logging("x")});
    const Steps::Handle timer = board->after(0.1, logging("x"));
    Steps orphan(*board);
    orphan.after(0.1, logging("x"));
    board->removeFromParent();
    board = nullptr;
    EXPECT_FALSE(timer.isWaiting());
    orphan.after(0.1, logging("x")); // never runs, as `board` is gone
    passTime(1);
    EXPECT_EQ(log, "");
    EXPECT_EQ(piece->x(), 0);
}

TEST_F(StepsTest, ClearsNestedOwnersButLeavesObjectsAlive)
{
    const Ref<Node> piece = board->add<Node>();
    Steps deal(*piece);
    int frameCount = 0;
    deal.every(0.1, logging("x"));
    piece->everyTick([this](double) { log += "x"; });
    piece->steps().everyFrame([&](double) { ++frameCount; });
    stage.steps().after(0.1, logging("other"));
    // Reaches down to the steps of `piece` and to `deal`, which is attached to it. The stage's own
    // call and the everyFrame() callback go on.
    board->steps().clear();
    passTime(0.2, 0.1);
    EXPECT_EQ(log, "other");
    EXPECT_EQ(frameCount, 2);
}

// A callback may remove anything, itself and its owner included.
TEST_F(StepsTest, LetsCallbacksTakeTheWorldApart)
{
    // Declared before it is assigned, so that the callback can refer to its own handle.
    Steps::Handle timer;
    timer = board->every(0.1,
                         [&]
                         {
                             timer.cancel();
                             log += "once ";
                         });
    board->everyTick(
        [this, isFirst = true](double) mutable
        {
            if (std::exchange(isFirst, false))
                board->after(0.1, logging("made "));
        });
    const auto destroyBoard = [this](float progress)
    {
        if (progress < 0.8f)
            return;
        stage.root().removeChildren();
        // Drops the last reference to the board while an animation owned by the board is running.
        // The callback still uses its captures afterwards, so it must outlive its owner.
        board = nullptr;
        log += "gone";
    };
    // Progress passes 0.8 after 0.24 s, so neither the end of the animation nor the call at 0.3 s
    // is reached.
    board->steps().animate(0.3, destroyBoard, Ease::LINEAR, logging("never"));
    board->after(0.3, logging("never"));
    board->everyTick([this](double) { ASSERT_TRUE(board); });
    passTime(1, 0.05);
    EXPECT_EQ(log, "once made gone");
}

TEST(BackgroundTest, IsOverBeforeTheNextStepOfTheClock)
{
    Stage stage({.waitsForBackground = true});
    const Ref<Node> board = stage.root().add<Node>();
    std::vector<int> results(20);
    int doneCount = 0;
    // Each task writes only its own element, so the tasks need no lock among themselves.
    for (int i = 0; i < 20; ++i)
        board->steps().background([&results, i] { results[i] = i; },
                                  [&, i] { doneCount += results[i] == i; });
    // If this ran in spite of the cancelling, the count could reach at most -80, not 20.
    Steps::Handle cancelledTask = stage.steps().background([] {}, [&] { doneCount = -100; });
    cancelledTask.cancel();
    stage.advance(0.01);
    EXPECT_EQ(doneCount, 20);
}

TEST_F(StepsTest, NeverHangsOnCallsThatRepeatWithoutDelay)
{
    int callCount = 0;
    // A std::function rather than `auto`, because the lambda has to name itself to schedule the
    // next call.
    std::function<void()> callAgain = [&]
    {
        ++callCount;
        board->after(0, callAgain);
    };
    callAgain();
    board->every(0, [&] { ++callCount; });
    board->timeline().call([&] { ++callCount; }).repeat();
    // The main check is that this returns at all, with three endless chains due at once.
    stage.advance(0.01);
    EXPECT_GT(callCount, 3);
}

} // namespace
