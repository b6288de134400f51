/*
 * Tests the analyzer from the home screen on: its overall page, the page of a single talent, and
 * the charts on both. The fixture writes a policy with four games, starts the app and waits for
 * the home screen. Tests then put results into LMS and open the analyzer, which must show them
 * each time it opens. Scores are read back from the places of the name cards on a chart.
 */
#include "app/view/analyzer/Analyzer.h"

#include "app/SceneManager.h"
#include "app/model/LMS.h"
#include "app/view/analyzer/HorizontalBar.h"
#include "app/view/base/BaseActivity.h"
#include "tests/support/AppWorld.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

class Leap : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override { board<BaseGame>(); }
};
// Ties the className in the policy to this class, so the app can create the game when it is
// launched.
const Registration<Leap> REGISTRATION{"space.leap.Leap"};

// The games differ in how they are matched to results. "Old Fern" is recorded under its key
// FirstFern, not under its class name. "Spaceman" belongs to reasoning, although "space" is part
// of its className, and so must not appear under space perception.
constexpr const char* POLICY = R"(<data version="1">
    <source>
        <activity no="1" name="Jump and Leap" className="space.leap.Leap" fullscore="200" data="asset=LeapAssets&amp;data=leap_data"/>
        <activity no="2" name="Old Fern" className="space.fern.Fern" key="FirstFern" fullscore="100" data=""/>
        <activity no="3" name="Never Seen" className="space.seen.Seen" fullscore="100" data=""/>
        <activity no="4" name="Spaceman" className="reasoning.space.Spaceman" fullscore="100" data=""/>
    </source>
    <curriculum><day>1</day></curriculum><calendar/><badges/></data>)";

struct AnalyzerTest : testing::Test
{
    AnalyzerTest()
    {
        // The assets must be written before start(), which loads them.
        world.writeAsset("main/policy.xml", POLICY);
        world.writeGameAssets("space/leap");
        world.start();
        world.passTime(4.5);
    }

    void open()
    {
        Player().tap("Brain Analyzer");
        world.passTime(1);
    }
    static void recordRun(const char* activity, int score, int fullScore)
    {
        LMS::getInstance().update({{"spaceperception", activity}, score, fullScore});
    }
    static void setBpi(const char* category, double bpi)
    {
        // Edits a copy of the records and puts it back as a whole, which leaves the other
        // categories as they were.
        Json db = LMS::getInstance().db();
        db[category]["bpi"] = bpi;
        LMS::getInstance().replace(std::move(db));
    }
    // Returns the score at which the chart shows a name, or -1 if the name isn't there.
    static double shownScoreOf(const char* name)
    {
        for (const Node* const node : Player().findAll(name))
            if (const auto* const card = dynamic_cast<const analyzer::NameCard*>(node))
                return std::round(card->x() / 8);
        return -1;
    }

    AppWorld world;
};

} // namespace

TEST_F(AnalyzerTest, ShowsEachTimeWhatThePlayerHasAchieved)
{
    open();
    EXPECT_TRUE(Player().sees("My BPI 0 is in the top 100%."));
    EXPECT_EQ(shownScoreOf("attention"), 0);
    Player().drag({800, 650}, {800, 100}, 0.3); // to the page's end
    EXPECT_TRUE(Player().sees("Let's start brain training\nwith fun games!"));
    EXPECT_TRUE(Player().sees("I can reach LEVEL 2."));
    Player().tap("CLOSE");
    world.passTime(1);
    EXPECT_TRUE(Player().sees("Brain Analyzer"));

    recordRun("Leap", 160, 200);
    setBpi("attention", 37.5);
    LMS::getInstance().setBpi(60);
    open();
    EXPECT_TRUE(Player().sees("My BPI 60 is in the top 20.6%."));
    EXPECT_EQ(shownScoreOf("attention"), 38);
    // Leap's 160 of 200 makes 80 for space perception, and attention's 37.5 counts as 38. With six
    // talents at 0, the mean over eight is 118 / 8 = 14.75. It replaces the 60 set above, though
    // the page still showed that 60.
    EXPECT_DOUBLE_EQ(LMS::getInstance().db()["bpi"].number(), (80 + 38) / 8.0);
    Player().drag({800, 650}, {800, 100}, 0.3);
    // Reaching a mean of 20 takes a sum of 160, which is 42 more than 118. The weakest talent
    // above 0 has 38, and 42 / 38 is 110.5 %, rounded to 111.
    EXPECT_TRUE(Player().sees("Let's achieve 111% improvement."));
    world.start();
    world.passTime(1);
    EXPECT_DOUBLE_EQ(LMS::getInstance().db()["bpi"].number(), (80 + 38) / 8.0);
}

TEST_F(AnalyzerTest, ATalentShowsItsGamesAndLaunchesThem)
{
    recordRun("Leap", 50, 200);
    recordRun("Leap", 250, 200);
    recordRun("FirstFern", 900, 100);
    setBpi("spaceperception", 95);
    open();
    Player().tap("Space Perception");
    // The two runs average 150 of 200, which is 75. The second run counts in full with its 250 and
    // isn't cut to 200 first. Old Fern's 900 of 100, however, is shown as 100.
    EXPECT_EQ(shownScoreOf("Jump and Leap"), 75);
    EXPECT_EQ(shownScoreOf("Old Fern"), 100);
    EXPECT_EQ(shownScoreOf("Never Seen"), 0);
    EXPECT_FALSE(Player().sees("Spaceman"));
    EXPECT_TRUE(
        Player().sees("My space perception ability is top notch.\nI'd better enhance my Never Seen."));

    // Launching a game closes the analyzer, and quitting the game leads to the home screen rather
    // than back to the talent.
    Player().tap("activity_1");
    EXPECT_TRUE(world.app().sceneManager().activity());
    EXPECT_FALSE(Player().sees("CLOSE"));
    world.app().sceneManager().activity()->quit();
    world.passTime(1);
    EXPECT_TRUE(Player().sees("Brain Analyzer"));

    // The analyzer opens where it was left, and the back key leads home.
    open();
    EXPECT_TRUE(Player().sees("Old Fern"));
    Stage::get().pressBack();
    world.passTime(2);
    EXPECT_FALSE(Stage::get().hasExited());
    EXPECT_TRUE(Player().sees("Brain Analyzer"));
}

TEST_F(AnalyzerTest, NamesMoveOnAChartThatStays)
{
    analyzer::CategoryChart chart;
    chart.add("thinking", 20);
    chart.update("thinking", 51);
    EXPECT_EQ(chart.find("thinking")->x(), 408);
    // A score above 100 must not push the name off the page.
    chart.update("thinking", 300);
    EXPECT_LE(chart.x() + chart.find("thinking")->x(), analyzer::Page::WIDTH);

    const analyzer::HorizontalBar bar("spaceperception", 120);
    EXPECT_EQ(bar.children().front()->text(), "Space Perception");
    EXPECT_EQ(bar.children().back()->text(), "100");
}
