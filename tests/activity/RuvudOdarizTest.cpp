/*
 * Tests a game of kicking a ball over a beach into a goal, from its geometry up to whole games.
 * The aim, the outlines of the ground and the shadow are checked with small shapes worked out by
 * hand. A table of winning kicks then serves twice: on a bare pitch with invisible nodes it proves
 * that each beach can be won, and in the played game it wins the five levels. Its entries are
 * found by level and beach index, so they must keep the order of the data document.
 */
#include "app/activity/space/ruvudodariz/Islands.h"
#include "app/activity/space/ruvudodariz/Pitch.h"
#include "app/activity/space/ruvudodariz/Shadow.h"
#include "stage/data/TextFile.h"
#include "stage/data/Xml.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace ruvudodariz;
using namespace stage;

namespace
{

// One kick: the ball flies off according to where the finger is relative to it. The table is valid
// only for the beaches as they are in the data, so a changed beach may need new kicks.
struct Kick
{
    // In the played game, y has to be shifted by the stage's height less the beach's depth.
    Point finger;                   // in the beach's coordinates
    double secondsAfterTakeOff = 0; // of the crab; 0 if the ball can be kicked at any time
};
using Kicks = std::vector<Kick>;

// For each level, the kicks that win each of its beaches, in the data document's order.
const std::vector<std::vector<Kicks>> WINNING_KICKS = {
    {{{{495, -410}}}},
    {{{{488, -263}}}, {{{770, -245}}, {{1050, -285}}}, {{{1085, -245}}}},
    {{{{1085, 145}}}, {{{15, -115}, 1.2}}, {{{330, -45}}, {{1210, 135}}}},
    {{{{1130, 305}}, {{190, 225}}}, {{{315, -255}}}, {{{1250, -105}, 1.4}, {{1010, -165}}}},
    {{{{375, 65}, 0.4}}, {{{510, -45}}, {{865, -206}, 1}}, {{{70, -145}, 0.4}, {{1010, -125}}}},
};

std::vector<std::vector<Beach>> beachesByLevel()
{
    std::vector<std::vector<Beach>> levels;
    const auto document = Xml::parse(readTextFile("assets/space/ruvudodariz/ruvudodariz_data.xml").value());
    // Each level gets its list before its beaches are read, so the index of a level holds even for
    // one without beaches.
    for (const Xml& level : document->children("levels"))
        for (levels.emplace_back(); const Xml& beach : level.children("level"))
            levels.back().emplace_back(Json::parse(beach.text()).value());
    return levels;
}

} // namespace

TEST(RuvudOdariz, AimsWhereTheFingerGoesButNeverUpright)
{
    const Point ball{100, 100};
    // Both aims are refused: the first finger is only about 13 from the ball, the second is 400
    // above it but just 5 to the side.
    EXPECT_FALSE(Shot::aim(ball, {109, 110}));
    EXPECT_FALSE(Shot::aim(ball, {105, -300}));
    const auto shot = Shot::aim(ball, {400, 0});
    ASSERT_TRUE(shot);
    // The finger is 300 to the right of the ball and 100 above it. The sideways part is taken over
    // as it is, while the upward part becomes 200; y grows downwards.
    EXPECT_EQ(shot->velocity, Point(300, -200));
    // In half a second the ball would rise by 100 without gravity, which pulls it back by 75.
    EXPECT_EQ(shot->offsetAfter(0.5f), Point(150, -25));
}

TEST(RuvudOdariz, JoinsBlocksThatTouchToOneIsland)
{
    // The hill stands on the slab's upper edge, the step touches its right side from y = 70 to 90,
    // and the rock touches nothing.
    const Beach::Block hill{{100, 50}, {150, 0}, {150, 50}}, slab{{0, 50}, {300, 50}, {300, 90}, {0, 90}};
    const Beach::Block step{{300, 70}, {340, 70}, {340, 90}, {300, 90}}, rock{{400, 0}, {440, 40}, {400, 40}};
    const auto islands = islandsOf({hill, slab, step, rock});
    ASSERT_EQ(islands.size(), 2);
    // Corners inside a straight edge vanish: {300, 90} lies between {340, 90} and {0, 90}, so it
    // isn't listed. The outline starts with the first corner of the first block.
    const Outline joinedOutline{{100, 50}, {150, 0},  {150, 50}, {300, 50}, {300, 70},
                                {340, 70}, {340, 90}, {0, 90},   {0, 50}};
    EXPECT_EQ(islands[0], joinedOutline);
    EXPECT_EQ(islands[1], rock);
}

TEST(RuvudOdariz, LetsASlopeEndAtTheEdgeOfTheStageAndTheSandGoOnBeyondIt)
{
    const Beach beach = beachesByLevel()[3][0];
    const auto islands = islandsOf(beach.ground);
    const auto isHill = [](const Outline& island) { return island[0] == Point{1015, 475}; };
    const auto hill = std::ranges::find_if(islands, isHill);
    ASSERT_NE(hill, islands.end());
    // The slope rises up to x = 1280, the edge of the stage. From there the ground goes on level
    // at 205, so it doesn't climb any further out of sight.
    const Outline slope{{1015, 475}, {1280, 205}, {1280 + Stage::OUT_OF_SIGHT, 205}};
    // Only the first three corners are compared; the rest of the outline may be anything.
    EXPECT_TRUE(std::equal(slope.begin(), slope.end(), hill->begin()));
}

TEST(RuvudOdariz, LaysAShadowAlongTheSlopeBelow)
{
    Stage stage({});
    const auto ball = make<Node>();
    ball->setPosition(70, 10);
    const auto shadow =
        make<Shadow>(std::vector<Beach::Block>{{{0, 100}, {100, 0}, {100, 100}}}, *ball, 72.f);
    // The slope runs from {0, 100} up to {100, 0}, so at the ball's x = 70 the ground is at y =
    // 30. The shadow turns by -45 degrees to lie along it.
    EXPECT_EQ(shadow->position(), Point(70, 30));
    EXPECT_FLOAT_EQ(shadow->rotation(), -PI / 4);
}

TEST(RuvudOdariz, HasNoBeachThatCantBeWon)
{
    const auto levels = beachesByLevel();
    ASSERT_EQ(levels.size(), WINNING_KICKS.size());
    for (std::size_t level = 0; level < levels.size(); ++level)
        for (std::size_t index = 0; index < levels[level].size(); ++index)
        {
            const Beach& beach = levels[level][index];
            Stage stage({});
            const auto ball = make<Node>(), crab = make<Node>();
            // Stays empty until the pitch reports a result, so an undecided beach differs from a
            // lost one.
            std::optional<bool> isWon;
            Pitch pitch(stage.steps(), beach, beach.depth - stage.height(), *ball, *crab,
                        [&](bool isGoal) { isWon = isGoal; });
            // Gives up after 10 seconds of stage time, so a beach that can't be won fails the
            // check below instead of stopping the tests.
            const auto waitFor = [&](const std::function<bool()>& condition)
            {
                for (const double endTime = stage.now() + 10; !condition() && stage.now() < endTime;)
                    stage.advance(1. / 60);
            };
            for (const Kick& kick : WINNING_KICKS[level][index])
            {
                waitFor([&] { return pitch.canShoot(); });
                if (kick.secondsAfterTakeOff > 0)
                {
                    // The crab rises and falls for the same time. With a rise of 1 second and the
                    // clock at 3.3, the next take-off is at 4, and a kick 1.2 seconds after it
                    // comes at 5.2. A beach with such a kick must have a crab.
                    const double jumpDuration = 2 * beach.crab->riseTime;
                    const double kickTime =
                        std::ceil(stage.now() / jumpDuration) * jumpDuration + kick.secondsAfterTakeOff;
                    waitFor([&] { return stage.now() >= kickTime; });
                }
                // The aim starts from the ball's present place, since an earlier kick may have
                // moved it.
                pitch.shoot(Shot::aim(ball->position(), kick.finger).value());
                // `isWon` only tells here whether there is a result, be it a goal or a loss.
                // Otherwise the wait ends when the ball is ready for the next kick.
                waitFor([&] { return isWon || pitch.canShoot(); });
            }
            EXPECT_EQ(isWon, true) << "beach " << index + 1 << " of level " << level + 1;
        }
}

// Long phones also show the sand beside the stage, so a lost ball must roll beyond that sand.
TEST(RuvudOdariz, LetsTheSlowestBallThatIsLostRollOffTheScreen)
{
    int lostCount = 0;
    for (const float side : {-1.f, 1.f})
        for (float speed = 150; speed < 400; speed += 5)
        {
            Beach beach = beachesByLevel()[0][0];
            // The ball starts with its rim at the left or right edge of the stage.
            beach.ball.x = Stage::WIDTH / 2 + side * (Stage::WIDTH / 2 - Pitch::BALL_RADIUS);
            // The goal is moved away from the rolling ball, because the callback below takes any
            // result for a loss.
            beach.goal.place = {500, -200};
            Stage stage({});
            const auto ball = make<Node>(), crab = make<Node>();
            double lossTime = 0;
            Pitch pitch(stage.steps(), beach, beach.depth - stage.height(), *ball, *crab,
                        [&](bool) { lossTime = stage.now(); });
            pitch.shoot({{side * speed, 0}});
            // Runs for one more second after the loss, or for 3 seconds in all if the ball isn't
            // lost.
            while (stage.now() < (lossTime > 0 ? lossTime + 1 : 3))
                stage.advance(1. / 60);
            if (lossTime == 0) // the ball came to rest on the stage
                continue;
            ++lostCount;
            // Measured from the middle of the stage, so that one check serves both sides. The
            // added radius demands that the whole ball is out of sight.
            EXPECT_GT(std::abs(ball->x() - Stage::WIDTH / 2),
                      Stage::WIDTH / 2 + Stage::OUT_OF_SIGHT + Pitch::BALL_RADIUS)
                << speed;
        }
    // Without this the test would also pass if no ball ever left the stage.
    EXPECT_GT(lostCount, 0);
}

namespace
{

class RuvudOdarizTest : public testing::Test
{
protected:
    Point placeOf(const char* name) { return game.player.visiblePart(*game.player.find(name)).center(); }
    void waitForBall()
    {
        // The ball rests when two looks 0.2 seconds apart find it in the same place. std::exchange
        // hands out the earlier place while it stores the present one.
        Point previousPlace;
        game.player.waitFor(
            [&]
            {
                game.player.wait(0.2);
                return std::exchange(previousPlace, placeOf("ball")) == placeOf("ball");
            });
    }
    void waitForTakeOff()
    {
        // y grows downwards, so the crab takes off when its y gets smaller. The start value 0
        // keeps the first look from counting, as there is nothing to compare it with yet.
        float currentY = 0;
        game.player.waitFor(
            [&]
            {
                const float previousY = std::exchange(currentY, game.player.find("crab")->y());
                return previousY > currentY && previousY > 0;
            });
    }
    // Takes a place on the stage, not on the beach. The game runs on for a moment between move and
    // release, with the finger at its goal.
    void kick(Point finger)
    {
        Stage::get().press(placeOf("ball"));
        Stage::get().move(finger);
        game.player.wait(0.05);
        Stage::get().release();
    }

    PlayedGame game{64};
};

} // namespace

TEST_F(RuvudOdarizTest, AddsGoalsStarfishAndTheSecondsLeft)
{
    const auto levels = beachesByLevel();
    int expectedScore = 0;
    for (int level = 0; level < 5; ++level)
    {
        // The game deals one of the level's beaches. The picture of the goal and its left edge
        // tell which one, and so which kicks to use.
        const auto isCurrentBeach = [&](const Beach& beach)
        {
            const Node* const goal = game.player.find(beach.goal.pictureName);
            return goal && goal->bounds().x == beach.goal.place.x;
        };
        const auto beach = std::ranges::find_if(levels[level], isCurrentBeach);
        ASSERT_NE(beach, levels[level].end());
        for (const Kick& winningKick : WINNING_KICKS[level][beach - levels[level].begin()])
        {
            waitForBall();
            if (winningKick.secondsAfterTakeOff > 0)
            {
                waitForTakeOff();
                game.player.wait(winningKick.secondsAfterTakeOff);
            }
            kick(winningKick.finger + Point{0, Stage::get().height() - beach->depth});
        }
        EXPECT_TRUE(game.player.waitFor([&] { return game.player.sees("+100"); }));
        // Starfish not yet collected still have their bubble: 3 starfish and 1 bubble left mean 2
        // collected, or 20 points.
        const int collectedCount =
            static_cast<int>(beach->starfishes.size() - game.player.findAll("bubble").size());
        expectedScore += 100 + 10 * collectedCount + game["time"].integer();
        // `level` counts from 0 and the game from 1, so the level after this one is level + 2.
        game.player.waitFor([&] { return game["level"] == level + 2; });
        EXPECT_EQ(game["score"], expectedScore);
        game.player.wait(1.5);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST_F(RuvudOdarizTest, TakesPointsForALostBallAndEndsWithTheClock)
{
    kick({580, 400}); // the ball collects a starfish
    waitForBall();
    EXPECT_EQ(game["score"], 10);
    kick({441, 114}); // the ball leaves the screen at the top, then falls past a starfish
    EXPECT_TRUE(game.player.waitFor([&] { return game.player.sees("-20"); }));
    // The loss takes 20 points, but the score was only 10 and stops at 0.
    EXPECT_EQ(game["score"], 0);
    // The number is taken right after the loss and compared once the ball has fallen on, since a
    // lost ball must not collect anything more.
    const std::size_t bubblesLeft = game.player.findAll("bubble").size();
    const auto ballY = [&] { return game.player.find("ball")->toStage({}).y; };
    const float previousY = ballY();
    game.player.wait(0.1);
    EXPECT_GT(ballY(), previousY); // the ball doesn't hang in the air
    game.player.wait(0.8);
    EXPECT_EQ(game.player.findAll("bubble").size(), bubblesLeft);
    game.player.wait(1.6);
    // A lost ball leads to no new level; from here on only the clock can end the game.
    EXPECT_EQ(game["level"], 1);
    EXPECT_EQ(game["time"], 30);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 40));
    EXPECT_EQ(game["score"], 0);
}
