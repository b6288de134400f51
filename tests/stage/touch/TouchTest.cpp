#include "stage/Stage.h"
#include "stage/controls/Scroller.h"

#include <gtest/gtest.h>

#include <array>
#include <sstream>

using namespace stage;

namespace
{

struct Box : Node
{
    Rect ownBounds() const override { return {0, 0, 100, 100}; }
};

// Two boxes side by side on a board. `log` records who hears which phase: "lB " means that `left` hears
// Begin. The others are Move, End and Cancel; `right` is "r" and `board` is "b".
struct TouchTest : testing::Test
{
    Stage stage{{}};
    std::string log;
    Ref<Node> board = stage.root().add<Node>();
    Ref<Node> left = board->add<Box>(), right = board->add<Box>();

    TouchTest()
    {
        right->setX(100);
        logTouches(*left, "l");
        logTouches(*right, "r");
        logTouches(*board, "b");
    }
    void logTouches(Node& node, std::string name)
    {
        node.onTouch([this, name](const Touch& touch)
                     { log += name + "BMEC"[static_cast<int>(touch.phase)] + " "; });
    }
    void nextFrame() { stage.advance(1 / 30.); }
    std::string takeLog() { return std::exchange(log, {}); }
};

TEST_F(TouchTest, StaysWithWhatWasTouched)
{
    stage.press({50, 50});
    EXPECT_EQ(takeLog(), "lB bB ");
    stage.move({150, 50});
    stage.move({160, 50});
    EXPECT_EQ(takeLog(), "");
    nextFrame();
    nextFrame();
    EXPECT_EQ(takeLog(), "lM bM "); // one Move, and nothing while the finger rests
    const Ref<Node> layer = stage.root().add<Node>();
    layer->add(left);
    stage.move({170, 50});
    stage.release();
    EXPECT_EQ(takeLog(), "lM lE bC "); // the board hears a Cancel, as it no longer holds `left`
    stage.release();
    stage.move({10, 10});
    nextFrame();
    EXPECT_EQ(takeLog(), "");
}

TEST_F(TouchTest, GivesPointsInOwnCoordinates)
{
    Point from, to;
    left->onTouch(
        [&](const Touch& touch)
        {
            from = touch.previousIn(*left);
            to = touch.in(*left);
        });
    left->setPosition(20, 0);
    left->setScale(2);
    stage.press({40, 10});
    EXPECT_EQ(to, (Point{10, 5}));
    stage.move({60, 10});
    nextFrame();
    EXPECT_EQ(from, (Point{10, 5}));
    EXPECT_EQ(to, (Point{20, 5}));
}

TEST_F(TouchTest, KeepsTheWholeWayOfAQuickStroke)
{
    left->setPosition(20, 0);
    left->setScale(2);
    std::vector<Point> corners, densePoints;
    left->onTouch(
        [&](const Touch& touch)
        {
            for (const Point p : touch.wayIn(*left))
                corners.push_back(p);
            for (const Point p : touch.wayIn(*left, 2))
                densePoints.push_back(p);
        });
    stage.press({40, 10});
    stage.move({60, 10}); // round a corner and back within one rendered frame
    stage.move({60, 20});
    stage.move({40, 10});
    stage.advance(1 / 60.);
    stage.move({44, 10});
    stage.release();
    EXPECT_EQ(corners, (std::vector<Point>{{10, 5}, {20, 5}, {20, 10}, {10, 5}, {12, 5}}));
    EXPECT_EQ(densePoints.size(), 1u + 5 + 3 + 6 + 1);
    for (std::size_t i = 1; i < densePoints.size(); ++i)
        EXPECT_LE((densePoints[i] - densePoints[i - 1]).length(), 2.001f);
}

TEST_F(TouchTest, IgnoresASecondTapWhenToldTo)
{
    struct Case
    {
        double delay;
        Point place; // of the tap after the delay; the taps before it are at (50, 50)
        bool isHeard;
    };
    const Case cases[] = {{0.2, {60, 60}, false}, {0.2, {150, 50}, true}, {0.6, {50, 50}, true}};
    const auto tap = [this](Point place)
    {
        stage.press(place);
        stage.release();
        return !takeLog().empty();
    };
    for (const auto& [delay, place, isHeard] : cases)
    {
        EXPECT_TRUE(tap({50, 50}));
        EXPECT_TRUE(tap({50, 50})); // quick taps are heard before ignoreSecondTap() is called
        stage.ignoreSecondTap();
        for (double time = 0; time < delay; time += 1 / 30.)
            nextFrame();
        EXPECT_EQ(tap(place), isHeard) << place.x << " after " << delay;
        EXPECT_EQ(tap({50, 50}), isHeard); // a tap that is heard ends the ignoring; an ignored one doesn't
        for (int i = 0; i < 30; ++i)
            nextFrame();
    }
}

// The boxes end at x = 200, but taps a little beyond count, too.
TEST_F(TouchTest, FindsWhatAFingerHasMissedByALittle)
{
    const auto tap = [this](Point place)
    {
        stage.press(place);
        stage.release();
        return takeLog();
    };
    Point place;
    right->onTouch([&](const Touch& touch) { place = touch.position; });
    stage.press({215, 50});
    EXPECT_EQ(place, (Point{199, 50}));
    stage.move({235, 60});
    stage.release();
    EXPECT_EQ(place, (Point{219, 60})); // shifted by 16, like the touch's first point
    takeLog();
    EXPECT_EQ(tap({230, 50}), "");

    right->setTouchable(false);
    EXPECT_EQ(tap({110, 50}), ""); // not moved to `left`, since `right` lies there, though untouchable
    EXPECT_EQ(tap({215, 50}), "");
    right->removeFromParent();
    const Ref<Node> decoration = stage.root().add<Box>();
    decoration->setX(100);
    EXPECT_EQ(tap({110, 50}), "lB bB lE bE ");
    decoration->setTouchable(false);
    EXPECT_EQ(tap({110, 50}), "lB bB lE bE ");
    logTouches(*decoration->add<Box>(), "d");
    EXPECT_EQ(tap({110, 50}), "");
    decoration->setTouchable(true);
    EXPECT_EQ(tap({110, 50}), "dB dE ");
    decoration->pause();
    EXPECT_EQ(tap({110, 50}), "");
}

// Plays scripts: "1 down 50" presses finger 1 at x = 50, "1 to 90" moves it, "1 up" releases it, "1 gone"
// cancels its touch, and "0.6 s" waits.
TEST_F(TouchTest, HearsOneFingerOfSeveral)
{
    const auto largeBox = stage.root().add<Box>();
    largeBox->setX(400);
    largeBox->setScale(4);
    logTouches(*largeBox, "g");
    struct Case
    {
        const char* description;
        const char* script;
        std::string expectedLog;
    };
    const Case cases[] = {
        {"quick thumbs", "1 down 50, 2 down 150, 1 up, 2 up", "lB lE rB rE "},
        {"a thumb that rests", "1 down 50, 0.6 s, 2 down 150, 1 to 90, 2 up, 1 to 20, 1 up", "lB lC rB rE "},
        {"nothing is there", "1 down 50, 2 down 900, 1 up", "lB lE "},
        {"nobody hears the first", "1 down 900, 2 down 50, 2 up", "lB lE "},
        {"one that slid as it came down", "1 down 20, 1 to 50, 0.6 s, 2 down 150, 2 up, 1 up",
         "lB lM lC rB rE "},
        {"a short drag", "1 down 20, 0.6 s, 1 to 50, 0.1 s, 2 down 150, 1 up, 2 up", "lB lM lE rB rE "},
        {"a drag", "1 down 20, 1 to 80, 0.6 s, 2 down 150, 2 up, 1 to 30, 1 up", "lB lM lM lE "},
        {"a palm beside it that the device takes away", "1 down 20, 1 to 80, 2 down 150, 2 gone, 1 up",
         "lB lM lE "},
        {"a drag left lying", "1 down 20, 1 to 80, 3 s, 1 to 85, 3 s, 2 down 150, 2 up",
         "lB lM lM lC rB rE "},
        {"two on one thing", "1 down 10, 2 down 90, 1 up, 2 to 20, 2 up", "lB lE "},
        {"two on one ground", "1 down 500, 2 down 600, 1 up, 2 up", "gB gE gB gE "},
        {"two at one place of it", "1 down 500, 2 down 540, 1 up, 2 up", "gB gE "},
        {"two that tap it by turns", "1 down 30, 0.3 s, 2 down 70, 1 up, 2 up", "lB lE lB lE "},
        {"taken away", "1 down 20, 1 to 50, 1 gone, 2 down 150, 2 up", "lB lC rB rE "},
    };
    const auto play = [this](const char* script)
    {
        std::istringstream words(script);
        double number = 0, x = 0;
        for (std::string action; words >> number >> action;)
        {
            const int finger = static_cast<int>(number);
            if (action == "down" || action == "to")
                words >> x;
            const Point place{static_cast<float>(x), 50};
            if (action == "down")
                stage.press(place, 0, finger);
            else if (action == "to")
                stage.move(place, finger);
            else if (action.starts_with("up"))
                stage.release(0, finger);
            else if (action.starts_with("gone"))
                stage.cancel(finger);
            else
                for (; number > 0; number -= 0.1)
                    stage.advance(0.1);
            words.ignore(2, ' ');
        }
        std::istringstream phases(takeLog());
        std::string boxLog;
        for (std::string phase; phases >> phase;)
            boxLog += phase.starts_with('b') ? "" : phase + " ";
        return boxLog;
    };
    for (const auto& [description, script, expectedLog] : cases)
        EXPECT_EQ(play(script), expectedLog) << description;

    // After ignoreSecondTap(), a tap by the other finger is ignored, since its target may have gone.
    left->onTouch([this](const Touch& touch) { touch.ended() ? stage.ignoreSecondTap() : void(); });
    EXPECT_EQ(play("1 down 50, 2 down 150, 1 up, 2 up"), "lB lE ");

    bool isKept = true;
    right->onTouch([&](const Touch& touch) { touch.began() ? stage.keepTouch(isKept) : void(); });
    EXPECT_EQ(play("1 down 110, 1 to 190, 6 s, 2 down 50, 2 up, 1 up"), "rB rM rE ");
    isKept = false;
    EXPECT_EQ(play("1 down 110, 1 to 190, 0.6 s, 2 down 50, 2 up, 1 up"), "rB rM rC lB lE ");

    right->pause();
    EXPECT_EQ(play("1 s, 1 down 50, 0.6 s, 2 down 150, 2 up, 1 up"), "lB lE ");
}

// Whatever the fingers do, listeners hear one touch at a time, each from its Begin to its End or Cancel. A
// finger that comes down on a box while no other is down is always heard.
TEST_F(TouchTest, HearsWholeTouchesInAnyOrderOfFingers)
{
    constexpr int FINGER_COUNT = 3, EVENT_COUNT = 20'000;
    const auto largeBox = stage.root().add<Box>();
    largeBox->setX(400);
    largeBox->setScale(4);
    std::string activeListener; // the name of the listener that hears a touch now, if any
    const auto checkTouches = [&](Node& node, char name)
    {
        node.onTouch(
            [&activeListener, name](const Touch& touch)
            {
                EXPECT_EQ(activeListener, touch.began() ? "" : std::string(1, name));
                activeListener = touch.began() || touch.moved() ? std::string(1, name) : "";
            });
    };
    checkTouches(*left, 'l');
    checkTouches(*right, 'r');
    checkTouches(*largeBox, 'g');

    Random random(7);
    std::array<bool, FINGER_COUNT> isFingerDown{};
    std::string eventLog; // what the fingers have done since all were up
    for (int i = 0; i < EVENT_COUNT && !HasFailure(); ++i)
    {
        const int finger = random.below(FINGER_COUNT);
        const Point place{static_cast<float>(random.below(900)), 50};
        const auto record = [&](const char* action)
        { eventLog += std::to_string(finger) + action + std::to_string(static_cast<int>(place.x)) + ", "; };
        if (random.below(3) == 0)
            stage.advance(random.between(0, 0.1));
        else if (!isFingerDown[finger])
        {
            const bool isAlone = std::ranges::count(isFingerDown, true) == 0;
            if (isAlone)
                eventLog.clear();
            record(" down ");
            stage.press(place, random.between(0, 0.05), finger);
            isFingerDown[finger] = true;
            EXPECT_TRUE(!isAlone || !activeListener.empty() || (place.x >= 200 && place.x < 400)
                        || place.x >= 800)
                << eventLog;
        }
        else if (random.below(2) == 0)
        {
            record(" to ");
            stage.move(place, finger);
        }
        else
        {
            const bool isCancelled = random.below(4) == 0;
            record(isCancelled ? " gone " : " up ");
            isCancelled ? stage.cancel(finger) : stage.release(random.between(0, 0.05), finger);
            isFingerDown[finger] = false;
            EXPECT_TRUE(activeListener.empty() || std::ranges::count(isFingerDown, true)) << eventLog;
        }
    }
}

// Each of two thumbs taps a box of its own, at any pace: first on the board, then in a list.
TEST_F(TouchTest, HearsEachTapByTurns)
{
    constexpr int EVENT_COUNT = 2000;
    const auto list = stage.root().add<Scroller>(200.f, 150.f, ScrollerLayout{.columns = 2});
    list->setY(300);
    list->allowTwoThumbs();
    for (int i = 0; i < 4; ++i)
        list->addItem(make<Box>());
    int tapCount = 0, pressCount = 0;
    for (const auto& box : {left, right, list->items()[0], list->items()[1]})
        box->onTouch([&](const Touch& touch) { tapCount += touch.ended(); });

    Random random(7);
    for (const float y : {50.f, 350.f})
    {
        std::array<bool, 2> isFingerDown{};
        std::array<double, 2> nextTimes{stage.now(), stage.now()}; // when each thumb next comes or goes
        for (int i = 0; i < EVENT_COUNT; ++i)
        {
            const int finger = nextTimes[0] < nextTimes[1] ? 0 : 1;
            while (stage.now() < nextTimes[finger])
                nextFrame();
            isFingerDown[finger] = !isFingerDown[finger];
            pressCount += isFingerDown[finger];
            if (isFingerDown[finger])
                stage.press({finger * 100 + 50.f, y}, 0, finger);
            else
                stage.release(0, finger);
            nextTimes[finger] += random.between(0.02, 0.4);
        }
        for (const int finger : {0, 1})
            stage.release(0, finger);
        EXPECT_EQ(tapCount, pressCount) << y;
    }
}

TEST_F(TouchTest, TouchesNothingBesideTheStage)
{
    left->setX(-90);
    stage.press({-40, 50});
    EXPECT_EQ(takeLog(), "");
    stage.press({-20, 50}); // so close to the stage's edge that it counts
    EXPECT_EQ(takeLog(), "lB bB ");
}

TEST_F(TouchTest, CountsAtItsOwnMomentBetweenTwoFrames)
{
    const auto lid = stage.root().add<Box>();
    logTouches(*lid, "lid");
    stage.steps().after(0.03, [&] { lid->removeFromParent(); });
    stage.press({50, 50}, 0.02);
    stage.release();
    EXPECT_EQ(takeLog(), "lidB lidE ");
    stage.press({50, 50}, 0.02);
    EXPECT_EQ(takeLog(), "lB bB ");

    std::vector<double> touchTimes;
    left->onTouch([&](const Touch&) { touchTimes.push_back(stage.now()); });
    stage.move({60, 50});
    stage.release(0.01);
    EXPECT_EQ(touchTimes, std::vector(2, stage.now())); // the move is reported with the release
    EXPECT_NEAR(stage.now(), 0.05, 1e-9);

    // A stalled frame counts as 0.1 s, however many touches fall into it.
    for (int i = 0; i < 5; ++i)
    {
        stage.press({50, 50}, 1);
        stage.release(1);
    }
    stage.advance(1);
    EXPECT_NEAR(stage.now(), 0.1, 1e-9);
    stage.advance(0.05);
    EXPECT_NEAR(stage.now(), 0.15, 1e-9);
}

TEST_F(TouchTest, SkipsListenersWhileUntouchableOrPaused)
{
    for (const bool isPaused : {false, true})
    {
        const auto setStopped = [&](bool isStopped)
        { isPaused ? (isStopped ? left->pause() : left->resume()) : left->setTouchable(!isStopped); };
        stage.press({50, 50});
        takeLog();
        setStopped(true);
        stage.move({60, 50});
        nextFrame();
        EXPECT_EQ(takeLog(), "bM ");
        setStopped(false);
        stage.move({70, 50});
        nextFrame();
        EXPECT_EQ(takeLog(), "lM bM ");
        setStopped(true);
        stage.release();
        EXPECT_EQ(takeLog(), "bE ");
        nextFrame();
        EXPECT_EQ(takeLog(), "");
        setStopped(false);
        nextFrame();
        EXPECT_EQ(takeLog(), "lC "); // the end of the touch, late and as a Cancel
    }
    stage.press({50, 50});
    left->setTouchable(false);
    stage.release();
    left->setTouchable(true);
    takeLog();
    stage.press({50, 50}); // `left` missed the end of the last touch, so it hears a Cancel first
    EXPECT_EQ(takeLog(), "lC lB bB ");
    stage.release();
    takeLog();

    board->pause();
    stage.press({50, 50});
    board->resume();
    stage.move({60, 50});
    stage.release();
    EXPECT_EQ(takeLog(), "");
}

TEST_F(TouchTest, EndsWithACancelWhenItIsTakenAway)
{
    stage.press({50, 50});
    stage.cancelTouch();
    stage.release();
    EXPECT_EQ(takeLog(), "lB bB lC bC ");

    stage.press({50, 50});
    left->removeFromParent();
    nextFrame();
    EXPECT_EQ(takeLog(), "lB bB lC bC ");

    stage.press({150, 50});
    stage.takeTouch(*board);
    stage.move({160, 50});
    stage.release();
    EXPECT_EQ(takeLog(), "rB bB rC bM bE ");

    stage.press({150, 50});
    right->removeFromParent();
    right = nullptr;
    stage.release();
    EXPECT_EQ(takeLog(), "rB bB bC ");

    board->add(left);
    stage.press({50, 50});
    stage.cancelTouch();
    takeLog();
    stage.restartTouch(*board); // the finger is still there
    EXPECT_EQ(takeLog(), "lB bB ");
    stage.cancel();
    takeLog();
    stage.restartTouch(*board);
    EXPECT_EQ(takeLog(), "");

    stage.press({50, 50});
    stage.deactivate();
    EXPECT_EQ(takeLog(), "lB bB lC bC ");
}

TEST_F(TouchTest, SurvivesListenersThatTakeTheBoardApart)
{
    left->onTouch(
        [this](const Touch& touch)
        {
            if (!touch.began())
                return;
            stage.root().removeChildren();
            board = left = right = nullptr;
            stage.cancelTouch();
        });
    stage.press({50, 50});
    stage.move({60, 50});
    nextFrame();
    stage.release();
    EXPECT_EQ(takeLog(), "lB lC bC ");
}

TEST_F(TouchTest, RecognizesSwipes)
{
    struct Case
    {
        Point offset;
        int frameCount;
        std::string expectedSwipes;
    };
    // At 160 dots per inch, a swipe takes at most 0.5 s and is at least 26.7 units long. A shorter one counts
    // if it is faster than 107 units per second and at least 13.3 units long.
    const Case cases[] = {
        {{60, 10}, 3, "0"}, {{-60, 0}, 3, "1"}, {{5, -60}, 3, "2"},
        {{0, 60}, 3, "3"},  {{20, 0}, 1, "0"}, // short but fast
        {{10, 0}, 3, ""},                      // too short
        {{50, 48}, 3, ""},                     // diagonal
        {{60, 0}, 60, ""},                     // too slow
    };
    std::string swipes;
    board->onSwipe([&](Swipe swipe) { swipes += std::to_string(static_cast<int>(swipe)); });
    for (const auto& [offset, frameCount, expected] : cases)
    {
        swipes.clear();
        stage.press({50, 50});
        for (int i = 1; i <= frameCount; ++i)
        {
            stage.move(Point{50, 50} + offset * (static_cast<float>(i) / frameCount));
            nextFrame();
        }
        stage.release();
        EXPECT_EQ(swipes, expected) << offset.x << ", " << offset.y << " in " << frameCount;
    }
}

} // namespace
