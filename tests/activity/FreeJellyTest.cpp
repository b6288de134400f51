/*
 * Checks the levels of a jelly's course, first by stepping a Course directly and then by dragging
 * tubes in the played game. Both ways use the moves in SOLUTIONS, whose steps count from the
 * jelly's start. PlayedLawn keeps a Course of its own beside the game to know where the tubes lie,
 * so the two must agree whenever drag() is called.
 */
#include "app/activity/imagination/freejelly/Course.h"
#include "app/view/base/ActivityDocument.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;
using freejelly::Course;

namespace
{

Course courseOf(int level)
{
    // Read and parsed on the first call only, then shared by all later ones.
    static const ActivityDocument document(
        *Xml::parse(readTextFile("assets/imagination/freejelly/freejelly_data.xml").value()));
    return Course(document.level(level).json, level);
}

// Puts the tube with this index in Course::tubes() at `cell`, just before the given step is made.
struct Move
{
    int step;
    int tubeIndex;
    Cell cell;
};

// For each level, moves that win it with all stars.
const std::vector<Move> SOLUTIONS[] = {
    {{93, 1, {8, 1}}, {201, 3, {8, 5}}, {288, 2, {0, 5}}, {496, 0, {0, 1}}, {539, 1, {7, 1}}},
    {{218, 0, {0, 0}}, {256, 1, {11, 0}}, {330, 3, {11, 6}}},
    {{6, 2, {9, 7}}, {71, 1, {8, 0}}, {154, 0, {2, 0}}},
    {{504, 2, {2, 5}}, {721, 3, {7, 3}}, {822, 1, {13, 3}}},
    {{77, 1, {4, 6}}, {123, 0, {10, 7}}, {239, 0, {6, 3}}, {296, 1, {9, 6}}},
    {{323, 0, {12, 2}}, {408, 0, {2, 0}}, {449, 1, {2, 7}}, {504, 3, {12, 0}}},
    {{47, 4, {12, 7}}, {90, 5, {10, 6}}, {205, 3, {12, 4}}, {319, 2, {2, 7}}},
    {{409, 1, {7, 7}}, {504, 0, {4, 0}}, {603, 4, {1, 0}}, {671, 3, {6, 8}}, {710, 4, {12, 8}}},
};

} // namespace

TEST(FreeJellyCourseTest, LeadsTheJellyRoundForeverUntilATubeIsMoved)
{
    for (int level = 1; level <= 8; ++level)
    {
        Course course = courseOf(level);
        // Covers 300 seconds of the course without a move. A bounce is the only event allowed.
        for (int step = 0; step < 300 * Course::STEPS_PER_SECOND; ++step)
        {
            const auto event = course.step();
            ASSERT_TRUE(event == Course::Event::NONE || event == Course::Event::BOUNCED)
                << level << ": " << step;
        }
    }
}

TEST(FreeJellyCourseTest, HasAWayPastAllStarsInEveryLevel)
{
    for (int level = 1; level <= 8; ++level)
        for (const int delay : {-3, 0, 8})
        {
            Course course = courseOf(level);
            int starCount = 0;
            auto event = Course::Event::NONE;
            for (int step = 0; step < 1200 && event != Course::Event::ESCAPED; ++step)
            {
                for (const auto& [moveStep, tubeIndex, cell] : SOLUTIONS[level - 1])
                    if (step == moveStep + delay)
                    {
                        course.moveTube(tubeIndex, cell);
                        // Shows a move that had no effect at its own step, rather than through a
                        // death later on.
                        EXPECT_EQ(course.tubes()[tubeIndex].cell, cell) << level << ": " << step;
                    }
                event = course.step();
                starCount += event == Course::Event::STAR_TAKEN;
                ASSERT_NE(event, Course::Event::DIED) << level << ": " << step;
            }
            EXPECT_EQ(event, Course::Event::ESCAPED) << level;
            EXPECT_EQ(starCount, 3) << level;
        }
}

namespace
{

// A game that starts at `level` and can have its tubes dragged at given moments.
struct PlayedLawn : PlayedGame
{
    explicit PlayedLawn(int level) : PlayedGame(67, level), course(courseOf(level)) {}

    // Waits until the jelly passes its start in its first direction, then makes each move at its step.
    void drag(const std::vector<Move>& moves)
    {
        constexpr int DRAG_STEPS = 3;
        // Indexed by the number of the direction, so the order must be that of the enum.
        constexpr const char* ANIMATIONS[] = {"hero_right", "hero_down", "hero_left", "hero_up"};
        ASSERT_TRUE(player.waitFor(
            [&]
            {
                const Node& hero = *player.find("hero_*");
                return hero.pictureName().starts_with(ANIMATIONS[static_cast<int>(course.hero().direction)])
                    && (hero.position() - course.hero().position).length() < 15;
            },
            30));
        int currentStep = 0;
        for (const auto& [step, tubeIndex, cell] : moves)
        {
            // Leaves time for the drag itself, so that the tube arrives at its step. For moves at
            // 93 and 201 it waits 90 steps and drags for 3. With the rest that follows, step 96 is
            // reached, so the next wait takes 201 - 3 - 96 = 102 steps.
            player.wait((step - DRAG_STEPS - currentStep) / double(Course::STEPS_PER_SECOND));
            const Node& playground = *player.find("hero_*")->parent();
            // The finger grips the tube's first cell, which need not be the cell that gives its
            // position. The grip is therefore moved by the same offset as the tube.
            const Cell grip = course.tubes()[tubeIndex].cells().front(),
                       offset = cell - course.tubes()[tubeIndex].cell;
            player.drag(playground.toStage(course.grid().middleOf(grip)),
                        playground.toStage(course.grid().middleOf(grip + offset)),
                        DRAG_STEPS / double(Course::STEPS_PER_SECOND));
            // Repeats the move in the course, or a later drag of this tube would reach for its old
            // place.
            course.moveTube(tubeIndex, cell);
            currentStep = step + DRAG_STEPS; // player.drag() rests just as long before it lifts the finger
        }
    }

    // It is never stepped here, so its hero stays at the start, which drag() waits for. Only its
    // tubes change.
    Course course;
};

} // namespace

TEST(FreeJellyTest, RewardsStarsTheExitAndTheEnd)
{
    PlayedLawn game(8);
    game.drag(SOLUTIONS[7]);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 30));
    // Three stars at 5 points, 20 for the exit and 20 for the end make 55.
    EXPECT_EQ(game["score"], 3 * 5 + 20 + 20);
}

TEST(FreeJellyTest, LetsWhoeverLosesTheJellyTryAgain)
{
    PlayedLawn game(1);
    // Drags a tube away from the jelly, which dies without it.
    const auto lose = [&] { game.drag({{10, 1, {10, 3}}}); };
    lose();
    ASSERT_TRUE(game.player.waitFor([&] { return !game.player.sees("hero_*"); }));
    game.player.wait(3);
    EXPECT_EQ(game["score"], 0);
    EXPECT_EQ(game["level"], 1);
    EXPECT_LT(game["time"].integer(), 295);

    // lose() has left tube 1 at {10, 3} in the old course. The new attempt begins with the tubes
    // in their first places, so the course must as well.
    game.course = courseOf(1);
    game.drag(SOLUTIONS[0]);
    EXPECT_TRUE(game.player.waitFor([&] { return game["level"] == 2; }, 30));
    EXPECT_EQ(game["score"], 3 * 5 + 20);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 310));
    // Running out of time earns no bonus for the end, so the 35 points stay as they are.
    EXPECT_EQ(game["score"], 3 * 5 + 20);
}
