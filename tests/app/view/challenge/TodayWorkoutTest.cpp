/*
 * Plays through a day's workout of five games, two of which are already done. Sample and its board
 * Game form the shortest possible run: touching "Win" raises LEVEL_COMPLETE, which adds 90 points
 * and ends the run. The workout reports each finished run through the callback given to its
 * constructor, and raises COMPLETE once after the last one.
 */
#include "app/view/challenge/TodayWorkout.h"

#include "app/view/base/BaseActivity.h"
#include "stage/controls/Button.h"
#include "tests/support/AppWorld.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// A board whose level is won by touching "Win".
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void init(int level) override
    {
        const auto word = add<Button>(200.f, 100.f, WHITE);
        word->setCaption("Win");
        word->onTriggered([this] { raise(LEVEL_COMPLETE, {{"result", SUCCESS}}); });
    }
};

class Sample : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({});
        board<Game>();
    }
    // Ends the run after a single level, so one touch of "Win" leads to the result.
    void onLevelComplete(const Event&) override
    {
        addScore(90);
        endRun();
    }
};
const Registration<Sample> REGISTRATION{"attention.workout.Sample"};

} // namespace

TEST(TodayWorkoutTest, LeadsThroughTheRestOfTheDay)
{
    AppWorld world;
    world.writeAsset("main/policy.xml", R"(<data version="1">
        <source><activity no="1" className="attention.workout.Sample" data="data=workout_data"/></source>
        <curriculum><day>1,1,1,1,1</day></curriculum><calendar/><badges/>
        <guide><catchphrase>One</catchphrase><catchphrase>Two</catchphrase><catchphrase>Three</catchphrase>
        <catchphrase>Four</catchphrase><catchphrase>Five</catchphrase></guide></data>)");
    world.writeGameAssets("attention/workout");
    world.start({2021, 3, 1});
    world.passTime(4);
    AppState::get().isTodayWorkoutMode = true;
    // The policy above has an empty calendar. Its challenge exists only after the app has started,
    // so the entries can't be marked any earlier.
    const auto games = AppState::get().policy.child("calendar").child("challenge").children("activity");
    // An Xml is a handle to the element, so marking this copy changes the policy that the workout
    // reads.
    Xml(games[0]).set("complete", "true");
    Xml(games[2]).set("complete", "true");

    std::string reports;
    int completeCount = 0;
    const auto workout = Stage::get().root().add<challenge::TodayWorkout>(
        [&](const Xml& entry, const RunResult& run)
        { reports += (entry == games[3] ? "fourth " : "fifth ") + std::to_string(run.normalScore()) + " "; });
    workout->on(challenge::TodayWorkout::COMPLETE, [&](auto&) { ++completeCount; });
    workout->update();
    EXPECT_TRUE(Player().sees("One"));

    Player player;
    const auto tap = [&player](const char* what)
    {
        player.until(what);
        player.wait(0.8); // until the page is nearly in its place
        player.tap(what);
    };
    tap("Let’s get started");
    tap("Play");
    player.until("Win");
    // Pausing must hide the board, so that nobody can study it while the time stands still.
    player.tap("pause");
    EXPECT_FALSE(player.sees("Win"));
    tap("Touch anywhere to continue");
    // The workout goes on behind the last completed entry: the third is done, so the fourth comes
    // next, and the second is passed over although it is open.
    for (const char* catchphrase : {"Four", "Five"})
    {
        tap("Win");
        tap("Next");
        EXPECT_TRUE(player.sees(catchphrase));
        // Finishing the last run isn't enough for COMPLETE, which comes only with the tap on the
        // button below.
        EXPECT_EQ(completeCount, 0);
        tap("Play Next Training");
        // After the fifth game no title page follows, so there is no "Play" to tap.
        if (completeCount == 0)
            tap("Play");
    }
    EXPECT_EQ(reports, "fourth 90 fifth 90 ");
    EXPECT_EQ(completeCount, 1);
}
