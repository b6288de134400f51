/*
 * Runs the whole app in an AppWorld and checks what survives when a backup is taken, read and
 * restored. Backup::take gives a record of texts, Backup::read turns such a record into a backup
 * or gives nothing if it is damaged, and restore brings its values into the running app. The tests
 * then look at the state shared through LMS, AppState and ResourceManager, so the world has to be
 * started first, which the fixture does.
 */
#include "app/model/Backup.h"

#include "app/model/LMS.h"
#include "tests/support/AppWorld.h"

#include <gtest/gtest.h>

using stage::Json;
using stage::Xml;

namespace
{

class BackupTest : public testing::Test
{
protected:
    BackupTest()
    {
        // The curriculum gives the first day two games, which game() reaches by index through the
        // first challenge of the calendar.
        world.writeAsset("main/policy.xml", R"(<data version="1">
            <source><activity no="1" className="a.a.A"/><activity no="2" className="b.b.B"/></source>
            <curriculum><day>1,2</day></curriculum><calendar/><badges/></data>)");
        world.start();
        world.passTime(1);
    }
    static Xml calendar() { return AppState::get().policy.child("calendar"); }
    static Xml game(int index) { return calendar().child("challenge").children("activity")[index]; }

    AppWorld world;
};

} // namespace

TEST_F(BackupTest, RestoringAnotherMonthKeepsThisMonthAndItsRanking)
{
    LMS::getInstance().replace({{"firebase_key", "March's"}, {"noRuns", 7}});
    AppState::get().policy.child("badges").append(
        *Xml::parse(R"(<award year="2021" month="2" day="5" prize="gold"/>)"));
    game(0).set("stars", 3);
    const auto backup = Backup::read(Backup::take());

    // The app moves on to April before the restore, so the calendar in the backup is no longer the
    // current one. April's stars and ranking key must win, while the 7 runs and the award must
    // still be there.
    world.start({2021, 4, 1});
    world.passTime(1);
    LMS::getInstance().setRankingKey("April's");
    game(1).set("stars", 1);
    ResourceManager::getInstance().appSO().set("rateDone", true); // the backup has no such value
    backup->restore();
    EXPECT_EQ(LMS::getInstance().db()["firebase_key"].text(), "April's");
    EXPECT_EQ(LMS::getInstance().db()["noRuns"].integer(), 7);
    EXPECT_EQ(AppState::get().policy.child("badges").children("award").size(), 1u);
    // Months in the document count from 0, so April is 3 here and 4 in world.start.
    EXPECT_EQ(calendar().integer("month"), 3);
    EXPECT_EQ(game(0).integer("stars"), 0);
    EXPECT_EQ(game(1).integer("stars"), 1);
    EXPECT_TRUE(ResourceManager::getInstance().appSO()["rateDone"].boolean());
}

TEST_F(BackupTest, TakesOnlyWhatTheAppWouldHaveWritten)
{
    // Each part mixes valid values with wrong types, unknown names and numbers out of range. Of
    // the three awards, for example, the ones with month 99 and with an entity as prize drop out,
    // and the one with rank 4 stays.
    const auto backup = Backup::read({{"appSO", R"({"nickname":5,"fitTestFinished":true,"path":"/etc"})"},
                                      {"lmsDB", R"({"attention":[],"memory":{"A":{"highScores":"x"}}})"},
                                      {"policyXML", R"(<!DOCTYPE data [<!ENTITY e "eeee">]><data>
        <source><activity no="1" className="evil"/></source>
        <calendar year="2021" month="2" stars="9"><challenge day="1">
            <activity className="a.a.A" complete="true" stars="2" score="70" data="evil"/>
            <activity className="c.c.C" complete="true" stars="3" score="90"/></challenge></calendar>
        <badges><award year="2021" month="99" prize="gold"/><award year="2021" month="1" prize="&e;"/>
            <award year="2021" month="1" day="1" prize="challenge" rank="4"/></badges></data>)"}});
    ASSERT_TRUE(backup);
    backup->restore();

    const stage::KeyValueStore& store = ResourceManager::getInstance().appSO();
    EXPECT_TRUE(store["fitTestFinished"].boolean());
    EXPECT_FALSE(store["nickname"].isNumber() || store.has("path"));
    EXPECT_TRUE(LMS::getInstance().db()["attention"]["bpi"].isNumber());
    EXPECT_EQ(LMS::getInstance().load(ActivityKey{"memory", "A"})["highScores"].size(), 5u);

    // The total is counted from the accepted games and not copied: the backup claims 9, but only
    // a.a.A with its 2 stars matches the game in its place.
    EXPECT_EQ(calendar().integer("stars"), 2);
    EXPECT_EQ(game(0).integer("stars"), 2);
    EXPECT_FALSE(game(0).has("data"));
    EXPECT_EQ(game(1).integer("stars"), 0); // the backup has another game in this place
    EXPECT_EQ(AppState::get().policy.child("source").child("activity").attribute("className"), "a.a.A");
    const auto awards = AppState::get().policy.child("badges").children("award");
    ASSERT_EQ(awards.size(), 1u);
    EXPECT_EQ(awards[0].integer("rank"), 4);
}

TEST_F(BackupTest, RefusesADamagedBackup)
{
    const Json intactBackup = Backup::take();
    for (const auto& [name, text] : intactBackup.members())
    {
        // Starts from the intact record each time, so that just one part is damaged and its own
        // check has to refuse the backup.
        Json damagedBackup = intactBackup;
        damagedBackup[name] = text.text().substr(0, text.text().size() / 2);
        EXPECT_FALSE(Backup::read(damagedBackup)) << name;
    }
}
