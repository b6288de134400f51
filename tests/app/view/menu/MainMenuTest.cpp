/*
 * Checks how the main menu keeps stars, progress and the day shown, on a small policy with two
 * games. The fixture writes the policy, starts the app on March 2, 2021 and lets its opening pass
 * before a test begins. Tests either call the menu's objects directly or tap through a `Player`,
 * then read the texts on screen and the entries in `AppState`. The last test plays a whole app of
 * its own to see whether open pages come to rest.
 */
#include "app/view/menu/MainMenu.h"
#include "app/AppState.h"
#include "app/SceneManager.h"
#include "app/controller/FirebaseController.h"
#include "app/model/LMS.h"
#include "tests/support/AppWorld.h"
#include "tests/support/PlayedGame.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// Both curriculum days have five games, and the calendar is empty, so the entries that `entry`
// reads exist only once the app has filled them in.
constexpr const char* POLICY = R"(<data version="1">
    <source>
        <activity no="1" name="Leap" className="attention.leap.Leap" fullscore="100" data=""/>
        <activity no="2" name="Fern" className="space.fern.Fern" fullscore="100" data=""/>
    </source>
    <curriculum><day>1,2,1,2,1</day><day>2,1,2,1,2</day></curriculum><calendar/><badges/></data>)";

struct MainMenuTest : testing::Test
{
    MainMenuTest()
    {
        // Has to come before `start`, so that the app finds this policy.
        world.writeAsset("main/policy.xml", POLICY);
        world.start({2021, 3, 2});
        world.passTime(4.5);
    }

    menu::MainMenu& home() { return dynamic_cast<menu::MainMenu&>(*world.app().sceneManager().find("home")); }
    // Both indexes count from 0 within the month: `entry(1, 0)` is the first game of March 2, and
    // `entry(0, 1)` the second of March 1.
    Xml entry(int dayIndex, int gameIndex)
    {
        return AppState::get()
            .policy.child("calendar")
            .children("challenge")
            .at(dayIndex)
            .children()
            .at(gameIndex);
    }

    AppWorld world;
    Player player() { return Player(); }
};

} // namespace

TEST_F(MainMenuTest, ANewPlayerGoesOnUnderANewName)
{
    FirebaseController& controller = FirebaseController::getInstance();
    controller.setLoggedUserData({{"user_id", "me"}, {"access_token", "secret"}});
    LMS::getInstance().setRankingKey("mine");
    // A copy, since the name is about to change.
    const std::string oldNickname = controller.nickname();
    challenge::Achievement panel(150);
    panel.onNewUser();
    EXPECT_NE(controller.nickname(), oldNickname);
    EXPECT_EQ(panel.find("nickname")->text(), controller.nickname());
    EXPECT_TRUE(controller.userId().starts_with("user_"));
    EXPECT_FALSE(LMS::getInstance().db().has("firebase_key"));
}

TEST_F(MainMenuTest, PointsAtTheNicknameForAMoment)
{
    const auto panel = Stage::get().root().add<challenge::Achievement>(150.f);
    panel->showGuideMessage();
    world.passTime(1);
    EXPECT_TRUE(player().sees("Change your nickname here."));
    world.passTime(2);
    EXPECT_FALSE(player().sees("Change your nickname here."));
}

TEST_F(MainMenuTest, AGameCanCountAsDone)
{
    const auto tab = Stage::get().root().add<challenge::DailyChallenge>(0, 360.f);
    tab->setChosen(true);
    tab->update(entry(1, 0).parent());
    EXPECT_TRUE(player().findAll("icon_easy").empty());
    tab->complete(3);
    EXPECT_EQ(player().findAll("icon_easy").size(), 1u);
}

TEST_F(MainMenuTest, ARunCountsForTheDayThatIsShown)
{
    EXPECT_TRUE(player().sees("March 2"));
    // 70 of 100 points earn 2 stars. The total is 31 days of 5 games with up to 3 stars each,
    // which is 465.
    home().updateAchievement(entry(1, 0), {.score = 70, .fullScore = 100});
    world.passTime(1);
    EXPECT_TRUE(player().sees("Progress: 2 / 465"));

    // Picks yesterday in the calendar.
    player().tap("Calendar");
    // One of the day's five games is done.
    EXPECT_TRUE(player().sees("1/5"));
    EXPECT_FALSE(player().sees("Progress: 2 / 465"));
    player().tap("1");
    EXPECT_TRUE(player().sees("March 1"));
    // The 3 stars go to March 1 and leave the 2 of March 2 alone, which makes 5 in all.
    home().updateAchievement(entry(0, 1), {.score = 100, .fullScore = 100});
    world.passTime(1);
    EXPECT_TRUE(player().sees("Progress: 5 / 465"));
    EXPECT_EQ(entry(0, 1).integer("stars"), 3);
    EXPECT_EQ(entry(1, 0).integer("stars"), 2);

    // A new start in the same world has to find the 5 stars in what the app has stored.
    world.start({2021, 3, 2});
    world.passTime(4.5);
    EXPECT_TRUE(player().sees("Progress: 5 / 465"));
}

TEST_F(MainMenuTest, WhoeverComesBackOnAnotherDayFindsItsGames)
{
    // Changes the date while the stage is inactive, as when the app lies in the background
    // overnight.
    const auto comeBackOn = [this](Date day)
    {
        Stage::get().deactivate();
        Stage::get().setDate(day);
        Stage::get().activate();
        world.passTime(0.5);
    };
    home().updateAchievement(entry(1, 0), {.score = 100, .fullScore = 100});
    comeBackOn({2021, 3, 3});
    EXPECT_TRUE(player().sees("March 3"));
    EXPECT_TRUE(player().sees("Progress: 3 / 465"));

    // A page over home stays open, while home behind it changes to the new day.
    player().tap("Set Up Account");
    comeBackOn({2021, 3, 4});
    player().tap("close");
    world.passTime(0.5);
    EXPECT_TRUE(player().sees("March 4"));
    player().tap("Brain Analyzer");
    // A new month counts from 0, and April's 30 days give 30 * 5 * 3 = 450 stars.
    comeBackOn({2021, 4, 1});
    player().tap("CLOSE");
    world.passTime(0.5);
    EXPECT_TRUE(player().sees("April 1"));
    EXPECT_TRUE(player().sees("Progress: 0 / 450"));
    player().tap("Brain Analyzer");
    EXPECT_TRUE(player().sees("CLOSE"));
}

// Anything that moves on a page, or behind it, would have the screen redrawn all the time.
TEST(HomeTest, LiesStillWhileItIsRead)
{
    PlayedApp app;
    const auto isStill = [&app]
    {
        app.player.wait(8); // until all opening animations have ended
        // Clears the changes made so far, so that the call below answers for the last two seconds
        // only.
        Stage::get().takeChanged();
        app.player.wait(2);
        return !Stage::get().takeChanged();
    };
    app.player.until("Kestrel Fit Test"); // this page's key pulses, so the page is closed first
    app.player.wait(2);
    app.player.tap("Close");
    for (const char* page : {"Calendar", "All Games", "Awards", "January 1", "Brain Analyzer", "Attention"})
    {
        app.player.until(page);
        app.player.tap(page);
        EXPECT_TRUE(isStill()) << page;
    }
}
