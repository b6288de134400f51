/*
 * Checks how the store of results counts runs, keeps scores and works out its indexes, and how it
 * repairs or recovers what it reads. All stores in a test share one storage folder, so results
 * pass from one to the next only through the files there: a store has to be started before it is
 * updated and flushed before a later one starts. The last tests check the keys under which games
 * are filed and the rounding and number texts.
 */
#include "app/model/LMS.h"

#include "app/model/Numbers.h"
#include "stage/data/KeyValueStore.h"
#include "tests/support/TemporaryFolder.h"

#include <fstream>
#include <gtest/gtest.h>

namespace fs = std::filesystem;
using stage::Json;
using stage::Xml;

namespace
{

const ActivityKey GAME_KEY{"attention", "RarozUzi"};

class LMSTest : public testing::Test
{
protected:
    LMSTest()
    {
        start(store);
        store.flush();
    }

    void start(LMS& lms)
    {
        // A store started here reads the same files, so whatever `store` still has to write must
        // be written first.
        store.flush();
        lms.init(storage, "org.test", policy, {.year = 2021, .month = 3, .day = 5});
    }
    std::string highScores() { return store.load(GAME_KEY)["highScores"].dump(); }

    TemporaryFolder home;
    stage::Storage storage{home.path()};
    // The full scores are needed where a stored record has only points: they turn the points into
    // percent.
    Xml policy = *Xml::parse(R"(<data><source>
        <activity no="1" className="attention.rarozuzi.RarozUzi" fullscore="200"/>
        <activity no="5" className="observation.differences.Differences" fullscore="100"/></source></data>)");
    LMS store;
};

} // namespace

TEST_F(LMSTest, StartsWithZerosAndFindsThemAgain)
{
    EXPECT_EQ(store.db()["today"].text(), "2021-3-5");
    for (const char* category : LMS::CATEGORIES)
        EXPECT_EQ(store.db()[category].dump(), R"({"bpi":0,"oldBpi":0,"noRuns":0,"totalScore":0})");

    store.update({GAME_KEY, 100, 300});
    // The second store knows the first one's run only from the file, so equality shows that
    // everything was written.
    LMS laterStore;
    start(laterStore);
    EXPECT_EQ(laterStore.db(), store.db());
}

TEST_F(LMSTest, UpdatesTheIndexWithEachRun)
{
    store.update({GAME_KEY, 100, 300});
    store.update({GAME_KEY, 150, 300});
    const Json& category = store.db()["attention"];
    // The category adds up percentages, not points: 100 of 300 is 33.3 and 150 of 300 is 50,
    // together 83.3. The index is their mean over two runs, 41.7, and oldBpi is the index before
    // the last run.
    EXPECT_NEAR(category["totalScore"].number(), 83.333, 0.001);
    EXPECT_EQ(category["bpi"].number(), 41.7);
    EXPECT_EQ(category["oldBpi"].number(), 33.3);
    EXPECT_EQ(store.db()["bpi"].number(), 5.2);
    EXPECT_EQ(store.db()["noRuns"].integer(), 2);

    // With a full score of 0, any run counts as 0 percent.
    store.update({{"memory", "Odd"}, 50, 0});
    // The -1 stands in for a missing number, so a result of 0 shows that a number was stored.
    EXPECT_EQ(store.db()["memory"]["bpi"].number(-1), 0);
}

TEST_F(LMSTest, KeepsTheBestAndTheLatestScores)
{
    store.update({GAME_KEY, 0, 100});
    EXPECT_EQ(store.load(GAME_KEY)["highlight"].integer(), 0);
    for (const int score : {50, 40, 30, 20, 10})
        store.update({GAME_KEY, score, 100});
    // Five scores fit, so the 0 of the first run has dropped out.
    EXPECT_EQ(highScores(), "[50,40,30,20,10]");

    store.update({GAME_KEY, 30, 100});
    // An equal score goes in ahead of the older one: the new 30 takes place 2, the old one moves
    // to 3 and the 10 drops out.
    EXPECT_EQ(highScores(), "[50,40,30,30,20]");
    EXPECT_EQ(store.load(GAME_KEY)["highlight"].integer(), 2);
    store.update({GAME_KEY, -5, 100});
    EXPECT_EQ(highScores(), "[50,40,30,30,20]");
    // A highlight equal to the number of places means that the last score did not reach the table.
    EXPECT_EQ(store.load(GAME_KEY)["highlight"].integer(), LMS::MAX_HISCORES);

    // The latest scores are the last ten runs, oldest first. After these nine runs only the -5 is
    // left of the earlier ones, although it never was a high score.
    for (int score = 1; score <= 9; ++score)
        store.update({GAME_KEY, score, 100});
    EXPECT_EQ(store.load(GAME_KEY)["recentScores"].dump(), "[-5,1,2,3,4,5,6,7,8,9]");
}

TEST_F(LMSTest, CompletesDamagedRecords)
{
    // The run count of 3 is sound and goes on to 4, while the null leaves the high scores. The 7
    // in place of a category makes way for an empty one, and the missing total count starts from
    // 0.
    store.replace(*Json::parse(
        R"({"attention":{"bpi":"x","RarozUzi":{"noRuns":3,"totalScore":9,"highScores":[1,null]}},"memory":7})"));
    store.update({GAME_KEY, 10, 100});
    EXPECT_EQ(store.load(GAME_KEY)["noRuns"].integer(), 4);
    EXPECT_EQ(highScores(), "[10,1]");
    EXPECT_EQ(store.db()["memory"]["bpi"].number(-1), 0);
    EXPECT_EQ(store.db()["noRuns"].integer(), 1);
}

TEST_F(LMSTest, ForgetsInvalidValuesAndKeepsTheRest)
{
    // Each value is judged alone, with one exception: the category's total of 800 goes with its
    // invalid run count, since a mean needs both. The invalid activity_score is replaced by the
    // best high score, 90, and the highlight 5 stays as it means no place. Names the store does
    // not know are left as they are.
    store.replace(*Json::parse(R"({"bpi":1e99,"noRuns":7,"challenge_2021_1":-1,"challenge_2021_2":4,
        "attention":{"bpi":50,"oldBpi":40,"noRuns":-1,"totalScore":800,"RarozUzi":{"noRuns":2,"totalScore":300,
            "recentScores":[1e99,-5],"highScores":["x",90,-5],"highlight":5,"activity_score":1e99,
            "firebase_key":"mine","ofALaterEdition":1e99}}})"));
    EXPECT_EQ(store.db()["attention"].dump(),
              R"({"bpi":50,"oldBpi":40,"noRuns":0,"totalScore":0,"RarozUzi":{"noRuns":2,"totalScore":300,)"
              R"("recentScores":[-5],"highScores":[90,-5],"highlight":5,"activity_score":90,)"
              R"("firebase_key":"mine","ofALaterEdition":1e+99}})");
    EXPECT_EQ(store.db()["bpi"].number(), 0);
    EXPECT_EQ(store.db()["noRuns"].integer(), 7);
    EXPECT_FALSE(store.db().has("challenge_2021_1"));
    EXPECT_EQ(store.db()["challenge_2021_2"].integer(), 4);

    store.update({GAME_KEY, 0, 200});
    EXPECT_EQ(store.db()["attention"]["bpi"].number(-1), 0);
}

TEST_F(LMSTest, RecoversFromADamagedFile)
{
    store.update({GAME_KEY, 10, 100});
    store.flush();
    const Json storeBefore = store.db();
    // The second save moves the first state to LMS.data.previous, and that state is what a later
    // store must find.
    store.update({GAME_KEY, 20, 100});
    store.flush();
    // The second damage is a valid but empty record, which must be refused as well and not taken
    // for a store without results.
    for (const char* damage : {"{\"bpi\":", "{}"})
    {
        // Starting a store may write its files and so replace the previous one. The copy lets the
        // next round begin with the same sound file.
        fs::copy_file(home.path() / "LMS.data.previous", home.path() / "sound");
        std::ofstream(home.path() / "LMS.data") << damage;
        LMS laterStore;
        start(laterStore);
        EXPECT_EQ(laterStore.db(), storeBefore) << damage;
        fs::rename(home.path() / "sound", home.path() / "LMS.data.previous");
    }
}

TEST_F(LMSTest, CountsARunThatWasEndingUnlessItMakesNoSense)
{
    // Leaves a run behind in one store, as when the app ends, and counts the runs in the next. The
    // file keeps growing over the calls.
    const auto runCountAfter = [this](const RunResult& run)
    {
        LMS endingStore, laterStore;
        start(endingStore);
        endingStore.keepUnrecordedRun(run);
        endingStore.flush();
        start(laterStore);
        EXPECT_FALSE(laterStore.db().has("closingRun"));
        return laterStore.db()["noRuns"].integer();
    };
    // The first run counts although it exceeds the full score. The other three have an unknown
    // category, a negative score and a senseless size, so the count stays at 1.
    EXPECT_EQ(runCountAfter({GAME_KEY, 350, 200}), 1);
    EXPECT_EQ(runCountAfter({{"juggling", "RarozUzi"}, 100, 200}), 1);
    EXPECT_EQ(runCountAfter({GAME_KEY, -1, 200}), 1);
    EXPECT_EQ(runCountAfter({GAME_KEY, 2'000'000'000, 2'000'000'000}), 1);
}

TEST_F(LMSTest, TakesOverTheFormerStore)
{
    // The constructor has already written this file, and the former store is taken over only if it
    // is gone.
    storage.remove("LMS.data");
    stage::KeyValueStore formerStore(storage, "org.test.LMS", "db");
    formerStore.set("db", *Json::parse(R"({"noRuns":9,
        "attention":{"RarozUzi":{"noRuns":2,"totalScore":900},"Gone":{"noRuns":1,"totalScore":5}},
        "observation":{"Differences":{"noRuns":2,"totalScore":50}}})"));
    formerStore.flush();

    LMS laterStore;
    start(laterStore);
    // The former records hold points. 900 in 2 runs is 450 of 200, which stops at 100 percent, and
    // 50 in 2 runs is 25 of 100. The overall index is the mean of both, 62.5, and the stored run
    // count of 9 stays although the records hold fewer.
    EXPECT_EQ(laterStore.db()["attention"]["bpi"].number(), 100);
    EXPECT_EQ(laterStore.db()["observation"]["bpi"].number(), 25);
    EXPECT_EQ(laterStore.db()["bpi"].number(), 62.5);
    EXPECT_EQ(laterStore.db()["noRuns"].integer(), 9);
}

TEST(ActivityKey, IsTheSameFromDocumentAndEntry)
{
    const auto keyOfDocument = [](const char* name, const char* category)
    {
        Xml document = Xml::make("data");
        Xml activity = document.append("activity");
        activity.set("gamename", name);
        activity.set("category", category);
        return ActivityKey::ofDocument(document);
    };
    const auto keyOfEntry = [](const char* attributes)
    { return ActivityKey::ofEntry(*Xml::parse("<activity " + std::string(attributes) + "/>")); };
    // A document names the game with blanks and tabs, which the key drops, while an entry takes
    // the name from the end of its class. The package "space" stands for "space perception", and a
    // key attribute goes before the class name.
    EXPECT_EQ(keyOfDocument("Raroz Uzi", "attention"), keyOfEntry("className='attention.rarozuzi.RarozUzi'"));
    EXPECT_EQ(keyOfDocument("Do Zaderi\tDura", "space perception"),
              keyOfEntry("className='space.dozaderidura.DoZaderiDura'"));
    EXPECT_EQ(keyOfDocument("Zadu Diradodaded", "observation"),
              keyOfEntry("className='observation.differences.Differences' key='ZaduDiradodaded'"));
}

TEST(Numbers, RoundAndRankAsTheTablesSay)
{
    // Halves go up towards positive infinity even below zero, so -2.5 becomes -2, where std::round
    // would give -3.
    EXPECT_EQ(roundHalfUp(12.25, 1), 12.3);
    EXPECT_EQ(roundHalfUp(-12.25, 1), -12.2);
    EXPECT_EQ(roundHalfUp(-2.5), -2);
    // Shares of the normal distribution with five digits, as in a printed table. Values beyond its
    // end get the last entry, and a negative one is 1 minus the share of its opposite: 1 - 0.84134
    // is 0.15866, near rather than equal because of the subtraction.
    EXPECT_EQ(normalShareBelow(0), 0.5);
    EXPECT_EQ(normalShareBelow(0.07), 0.52790);
    EXPECT_EQ(normalShareBelow(1), 0.84134);
    EXPECT_EQ(normalShareBelow(1.96), 0.975);
    EXPECT_EQ(normalShareBelow(9), 0.99998);
    EXPECT_NEAR(normalShareBelow(-1), 0.15866, 1e-9);
    EXPECT_EQ(groupedText(1234567), "1,234,567");
    EXPECT_EQ(groupedText(-120), "-120");
    EXPECT_EQ(groupedText(1390, "de-DE"), "1.390");
    EXPECT_EQ(groupedText(1390, "fr-FR"), "1\u00A0390");
}
