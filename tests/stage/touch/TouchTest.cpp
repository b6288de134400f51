#include "stage/Stage.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

struct Box : Node
{
    Rect ownBounds() const override { return {0, 0, 100, 100}; }
};

// Two boxes side by side on a board; what they and the board hear is written down.
struct TouchTest : testing::Test
{
    Stage stage{{}};
    std::string log;
    Ref<Node> board = stage.root().add<Node>();
    Ref<Node> left = board->add<Box>(), right = board->add<Box>();

    TouchTest()
    {
        right->setX(100);
        listen(*left, "l");
        listen(*right, "r");
        listen(*board, "b");
    }
    void listen(Node& node, std::string name)
    {
        node.onTouch([this, name](const Touch& touch)
                     { log += name + "BMEC"[static_cast<int>(touch.phase)] + " "; });
    }
    void frame() { stage.advance(1 / 30.); }
    std::string heard() { return std::exchange(log, {}); }
};

TEST_F(TouchTest, StaysWithWhatWasTouched)
{
    stage.press({50, 50});
    EXPECT_EQ(heard(), "lB bB ");
    stage.move({150, 50});
    stage.move({160, 50});
    EXPECT_EQ(heard(), "");
    frame();
    frame();
    EXPECT_EQ(heard(), "lM bM "); // once, and nothing while the finger rests
    const Ref<Node> layer = stage.root().add<Node>();
    layer->add(left);
    stage.move({170, 50});
    stage.release();
    EXPECT_EQ(heard(), "lM lE bC "); // the board it has left must not wait for ever
    stage.release();
    stage.move({10, 10});
    frame();
    EXPECT_EQ(heard(), "");
}

TEST_F(TouchTest, SaysPointsInOwnCoordinates)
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
    frame();
    EXPECT_EQ(from, (Point{10, 5}));
    EXPECT_EQ(to, (Point{20, 5}));
}

TEST_F(TouchTest, KeepsTheWholeWayOfAQuickStroke)
{
    left->setPosition(20, 0);
    left->setScale(2);
    std::vector<Point> corners, steps;
    left->onTouch(
        [&](const Touch& touch)
        {
            for (const Point p : touch.wayIn(*left))
                corners.push_back(p);
            for (const Point p : touch.wayIn(*left, 2))
                steps.push_back(p);
        });
    stage.press({40, 10});
    stage.move({60, 10}); // round a corner and back within one picture
    stage.move({60, 20});
    stage.move({40, 10});
    stage.advance(1 / 60.);
    stage.move({44, 10});
    stage.release();
    EXPECT_EQ(corners, (std::vector<Point>{{10, 5}, {20, 5}, {20, 10}, {10, 5}, {12, 5}}));
    EXPECT_EQ(steps.size(), 1u + 5 + 3 + 6 + 1);
    for (std::size_t i = 1; i < steps.size(); ++i)
        EXPECT_LE((steps[i] - steps[i - 1]).length(), 2.001f);
}

TEST_F(TouchTest, TouchesNothingWithTheSecondTapOfOneThatIsOver)
{
    struct Case
    {
        double after;
        Point place; // the first was at 50, 50
        bool isHeard;
    };
    const Case cases[] = {{0.2, {60, 60}, false}, {0.2, {150, 50}, true}, {0.6, {50, 50}, true}};
    const auto tap = [this](Point place)
    {
        stage.press(place);
        stage.release();
        return !heard().empty();
    };
    for (const auto& [after, place, isHeard] : cases)
    {
        EXPECT_TRUE(tap({50, 50}));
        EXPECT_TRUE(tap({50, 50})); // quick ones are heard as long as nobody says so
        stage.endTap();
        for (double time = 0; time < after; time += 1 / 30.)
            frame();
        EXPECT_EQ(tap(place), isHeard) << place.x << " after " << after;
        EXPECT_EQ(tap({50, 50}), isHeard); // it has gone on, or hasn't
        for (int i = 0; i < 30; ++i)
            frame();
    }
}

// The boxes reach to x = 200.
TEST_F(TouchTest, FindsWhatAFingerHasMissedByALittle)
{
    const auto tap = [this](Point place)
    {
        stage.press(place);
        stage.release();
        return heard();
    };
    Point place;
    right->onTouch([&](const Touch& touch) { place = touch.position; });
    stage.press({215, 50});
    EXPECT_EQ(place, (Point{199, 50}));
    stage.move({235, 60});
    stage.release();
    EXPECT_EQ(place, (Point{219, 60})); // the whole touch has moved
    heard();
    EXPECT_EQ(tap({230, 50}), "");

    right->setTouchable(false);
    EXPECT_EQ(tap({110, 50}), ""); // it lies there, and is only closed
    EXPECT_EQ(tap({215, 50}), "");
    right->removeFromParent();
    const Ref<Node> decoration = stage.root().add<Box>();
    decoration->setX(100);
    EXPECT_EQ(tap({110, 50}), "lB bB lE bE ");
    decoration->setTouchable(false);
    EXPECT_EQ(tap({110, 50}), "lB bB lE bE ");
    listen(*decoration->add<Box>(), "d");
    EXPECT_EQ(tap({110, 50}), "");
    decoration->setTouchable(true);
    EXPECT_EQ(tap({110, 50}), "dB dE ");
    decoration->hold();
    EXPECT_EQ(tap({110, 50}), "");
}

TEST_F(TouchTest, HearsTheFingerThatCameLast)
{
    struct Case
    {
        const char* what;
        double after;
        float way; // of the first finger
        Point to;  // where the other comes down
        bool isHeard;
        std::string first;
    };
    const Case cases[] = {
        {"a quick tap", 0.1, 0, {150, 50}, true, "lB bB lE bE "},
        {"a thumb that rests", 0.6, 0, {150, 50}, true, "lB bB lC bC "},
        {"one that has rolled a little", 0.6, 40, {150, 50}, true, "lB bB lM bM lC bC "},
        {"a drag that sets out", 0.1, 40, {150, 50}, false, "lB bB lM bM "},
        {"a drag", 0.6, 60, {150, 50}, false, "lB bB lM bM "},
        {"there is nothing", 0.1, 0, {600, 50}, false, "lB bB "},
    };
    for (const auto& [what, after, way, to, isHeard, first] : cases)
    {
        stage.press({20, 50});
        stage.move({20 + way, 50});
        for (double time = 0; time < after; time += 1 / 30.)
            frame();
        EXPECT_EQ(stage.giveWay(to), isHeard) << what;
        EXPECT_EQ(heard(), first) << what;
        stage.release();
        heard();
    }
    EXPECT_TRUE(stage.giveWay({600, 50})); // nobody hears the first

    // What the other finger meant may have gone.
    left->onTouch([this](const Touch& touch) { touch.ended() ? stage.endTap() : void(); });
    stage.press({50, 50});
    EXPECT_FALSE(stage.giveWay({150, 50}));
    EXPECT_EQ(heard(), "lB bB lE bE ");

    right->onTouch([this](const Touch& touch) { touch.began() ? stage.keepTouch() : void(); });
    stage.press({150, 50});
    EXPECT_FALSE(stage.giveWay({50, 50}));
    stage.release();
    EXPECT_EQ(heard(), "rB bB rE bE ");
}

TEST_F(TouchTest, TouchesNothingBesideTheStage)
{
    left->setX(-90);
    stage.press({-40, 50});
    EXPECT_EQ(heard(), "");
    stage.press({-20, 50}); // a near miss
    EXPECT_EQ(heard(), "lB bB ");
}

TEST_F(TouchTest, CountsAtItsOwnMomentBetweenTwoPictures)
{
    const auto lid = stage.root().add<Box>();
    listen(*lid, "lid");
    stage.steps().after(0.03, [&] { lid->removeFromParent(); });
    stage.press({50, 50}, 0.02);
    stage.release();
    EXPECT_EQ(heard(), "lidB lidE ");
    stage.press({50, 50}, 0.02);
    EXPECT_EQ(heard(), "lB bB ");

    std::vector<double> moments;
    left->onTouch([&](const Touch&) { moments.push_back(stage.now()); });
    stage.move({60, 50});
    stage.release(0.01);
    EXPECT_EQ(moments, std::vector(2, stage.now())); // moves are told no earlier than they would be
    EXPECT_NEAR(stage.now(), 0.05, 1e-9);

    // All that is touched while the app is stalled takes no more time than the stall itself.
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

TEST_F(TouchTest, PausesWhileUntouchableOrHeld)
{
    for (const bool isHeld : {false, true})
    {
        const auto stop = [&](bool stops)
        { isHeld ? (stops ? left->hold() : left->resume()) : left->setTouchable(!stops); };
        stage.press({50, 50});
        heard();
        stop(true);
        stage.move({60, 50});
        frame();
        EXPECT_EQ(heard(), "bM ");
        stop(false);
        stage.move({70, 50});
        frame();
        EXPECT_EQ(heard(), "lM bM ");
        stop(true);
        stage.release();
        EXPECT_EQ(heard(), "bE ");
        frame();
        EXPECT_EQ(heard(), "");
        stop(false);
        frame();
        EXPECT_EQ(heard(), "lC "); // better late than pressed for ever
    }
    stage.press({50, 50});
    left->setTouchable(false);
    stage.release();
    left->setTouchable(true);
    heard();
    stage.press({50, 50}); // before the next frame: first the end of the last one
    EXPECT_EQ(heard(), "lC lB bB ");
    stage.release();
    heard();

    board->hold();
    stage.press({50, 50});
    board->resume();
    stage.move({60, 50});
    stage.release();
    EXPECT_EQ(heard(), "");
}

TEST_F(TouchTest, EndsWithACancelWhenItIsTakenAway)
{
    stage.press({50, 50});
    stage.cancelTouch();
    stage.release();
    EXPECT_EQ(heard(), "lB bB lC bC ");

    stage.press({50, 50});
    left->removeFromParent();
    frame();
    EXPECT_EQ(heard(), "lB bB lC bC ");

    stage.press({150, 50});
    stage.takeTouch(*board);
    stage.move({160, 50});
    stage.release();
    EXPECT_EQ(heard(), "rB bB rC bM bE ");

    stage.press({150, 50});
    right->removeFromParent();
    right = nullptr;
    stage.release();
    EXPECT_EQ(heard(), "rB bB bC ");

    board->add(left);
    stage.press({50, 50});
    stage.deactivate();
    EXPECT_EQ(heard(), "lB bB lC bC ");
}

TEST_F(TouchTest, BearsListenersThatTakeTheBoardApart)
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
    frame();
    stage.release();
    EXPECT_EQ(heard(), "lB lC bC ");
}

TEST_F(TouchTest, MakesOutSwipes)
{
    struct Case
    {
        Point way;
        int frames;
        std::string swipes;
    };
    // At 160 dots an inch the threshold is 26.7 units, or that way in a quarter of a second.
    const Case cases[] = {
        {{60, 10}, 3, "0"}, {{-60, 0}, 3, "1"}, {{5, -60}, 3, "2"},
        {{0, 60}, 3, "3"},  {{20, 0}, 1, "0"}, // short but fast
        {{10, 0}, 3, ""},                      // too short
        {{50, 48}, 3, ""},                     // slanting
        {{60, 0}, 60, ""},                     // too slow
    };
    std::string swipes;
    board->onSwipe([&](Swipe swipe) { swipes += std::to_string(static_cast<int>(swipe)); });
    for (const auto& [way, frames, expected] : cases)
    {
        swipes.clear();
        stage.press({50, 50});
        for (int i = 1; i <= frames; ++i)
        {
            stage.move(Point{50, 50} + way * (static_cast<float>(i) / frames));
            frame();
        }
        stage.release();
        EXPECT_EQ(swipes, expected) << way.x << ", " << way.y << " in " << frames;
    }
}

} // namespace
