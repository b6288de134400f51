/*
 * Plays through months of the challenge calendar by starting the app's model again and again on
 * chosen dates. Each start loads the policy file, merged with an edition's policy, lets
 * ChallengeCalendar bring it up to date and saves it, so state passes from one start to the next
 * through the file and through the one learningStore. Tests change the document in between with
 * earn(), or damage the file directly, and then look at the calendar, the awards and the ranking
 * key. Months count from 1 in a Date but from 0 in the document.
 */
#include "app/model/ChallengeCalendar.h"

#include "app/model/LMS.h"
#include "app/model/PolicyDocument.h"
#include "tests/support/TemporaryFolder.h"

#include <fstream>
#include <gtest/gtest.h>

using stage::Date;
using stage::Xml;

namespace
{

// The policy document of an edition of the app. Its curriculum gives day d the games numbered d to d + 4.
Xml editionPolicy(const std::string& version)
{
    Xml policy = Xml::make("data");
    policy.set("version", std::string_view(version));
    Xml source = policy.append("source"), curriculum = policy.append("curriculum");
    // The last day, 31, asks for the games 31 to 35, so the source needs 35 of them.
    for (int no = 1; no <= 35; ++no)
    {
        Xml activity = source.append("activity");
        activity.set("no", no);
        activity.set("name", std::string_view(version + " " + std::to_string(no)));
    }
    for (int day = 1; day <= 31; ++day)
    {
        std::string numbers = std::to_string(day);
        for (int no = day + 1; no < day + ChallengeCalendar::GAMES_PER_DAY; ++no)
            numbers += "," + std::to_string(no);
        curriculum.append("day").setText(numbers);
    }
    policy.append("calendar");
    policy.append("badges");
    return policy;
}

class ChallengeCalendarTest : public testing::Test
{
protected:
    // Does what the app does at every start.
    void start(Date today, const std::string& version = "first")
    {
        // The order matters: the calendar can only be brought up to date once the stored month and
        // the edition's games are in one document, and the result has to be saved for the next
        // start to find it.
        policy = PolicyDocument::load(file, editionPolicy(version), today);
        ChallengeCalendar(policy).bringUpToDate(today, learningStore);
        save();
    }
    void save()
    {
        PolicyDocument::save(file, policy);
        // Tests overwrite the file on disk themselves, so no write may still be pending when this
        // returns.
        file.flush();
    }
    // Sets the month's stars to this number by filling the games in order, and clears the games
    // after them. With 20, six games get 3 stars, the seventh gets 2 and the rest 0. A second call
    // therefore replaces the first one's stars and does not add to them. The calendar's total
    // stays as it was until it is recounted, for example by the next start.
    void earn(int stars)
    {
        for (const Xml& day : days())
            for (Xml& activity : day.children("activity"))
            {
                const int activityStars = std::min(stars, ChallengeCalendar::MAX_STARS);
                activity.set("stars", activityStars);
                stars -= activityStars;
            }
        save();
    }
    std::vector<Xml> days() const { return policy.child("calendar").children("challenge"); }
    std::string awards() const
    {
        std::string text;
        // The rank follows the day without a separator, and a medal has no rank: day 1 with rank 4
        // reads "14", a bronze medal of day 9 just "9".
        for (const Xml& award : policy.child("badges").children())
            text += award.attribute("prize") + " " + award.attribute("year") + "/" + award.attribute("month")
                + "/" + award.attribute("day") + award.attribute("rank") + "; ";
        return text;
    }

    // Declared before the file, which needs its path, and so also destroyed after it.
    TemporaryFolder home;
    stage::StoredFile file{stage::Storage(home.path()), PolicyDocument::FILE_NAME};
    LMS learningStore;
    Xml policy;
};

} // namespace

TEST_F(ChallengeCalendarTest, FirstStartLaysOutTheMonth)
{
    start({2024, 2, 14});
    EXPECT_EQ(policy.child("calendar").attribute("year"), "2024");
    EXPECT_EQ(policy.child("calendar").attribute("month"), "1");
    EXPECT_EQ(policy.child("calendar").attribute("stars"), "0");
    ASSERT_EQ(days().size(), 29u);
    // 2024 is a leap year, so February has a 29th day. Its games are 29 to 33, and the fifth of
    // them is number 33.
    const auto activities = days()[28].children();
    ASSERT_EQ(activities.size(), 5u);
    EXPECT_EQ(activities[4].dump(),
              "<activity no=\"33\" name=\"first 33\" complete=\"false\" stars=\"0\" score=\"0\" />\n");
}

TEST_F(ChallengeCalendarTest, NewMonthStartsAfreshAndAwardsLastMonthsRank)
{
    start({2020, 12, 31});
    earn(20);
    learningStore.setRankingKey("December's");
    // The key of a rank counts months from 1, unlike the award made from it, where December is 11.
    learningStore.setRank("challenge_2020_12", 4);

    // The second start in January finds the award already made and must not add another.
    for (const int day : {1, 2})
    {
        start({2021, 1, day});
        EXPECT_EQ(policy.child("calendar").attribute("month"), "0");
        EXPECT_EQ(policy.child("calendar").attribute("stars"), "0");
        EXPECT_FALSE(learningStore.db().has("firebase_key"));
        EXPECT_EQ(awards(), "challenge 2020/11/14; ");
    }
}

TEST_F(ChallengeCalendarTest, AWrongClockCostsNoStars)
{
    start({2021, 3, 20});
    earn(180);
    // earn() writes only the stars of the games. This start counts them into the calendar's total
    // of 180 before the month is set aside.
    start({2021, 3, 20});
    learningStore.setRankingKey("March's");

    // The clock goes wrong: the app starts in 1970 and then, with a new edition, in April and in May.
    start({1970, 1, 1});
    // Any other month begins with no stars and without the ranking key, which belongs to the month
    // that was left.
    EXPECT_EQ(policy.child("calendar").integer("stars"), 0);
    EXPECT_FALSE(learningStore.db().has("firebase_key"));
    for (const int month : {4, 5})
    {
        start({2021, month, 1}, "second");
        learningStore.setRankingKey("another's");
        // April gets 4 stars and May 5, so that each month can be told from the others when it
        // comes back.
        earn(month);
    }
    start({2021, 3, 20}, "second");
    // March returns with its stars and its own ranking key, but its games are named by the present
    // edition. The 180 stars fill 12 days of 5 games with 3 stars each, so day 12 is the last with
    // stars.
    EXPECT_EQ(policy.child("calendar").integer("stars"), 180);
    EXPECT_EQ(days()[11].child("activity").dump(),
              "<activity no=\"12\" name=\"second 12\" complete=\"true\" stars=\"3\" score=\"0\" />\n");
    EXPECT_EQ(learningStore.db()["firebase_key"].text(), "March's");

    start({2021, 4, 1}, "second");
    EXPECT_EQ(policy.child("calendar").integer("stars"), 4);
    // June was never opened before, so nothing is found for it and it starts empty.
    start({2021, 6, 1}, "second");
    EXPECT_EQ(policy.child("calendar").integer("stars"), 0);
    EXPECT_FALSE(learningStore.db().has("firebase_key"));
    // Months set aside must not lie beside the current one, or a search for the calendar could
    // find the wrong month.
    EXPECT_EQ(policy.children("calendar").size(), 1u);
}

TEST_F(ChallengeCalendarTest, MonthsSetAsideAreShortenedButLoseNothing)
{
    start({2021, 3, 20});
    earn(180);
    start({2021, 3, 20});
    const std::string firstDay = days()[0].dump();
    // Earlier editions of the app kept past months in full, with the names of their games.
    policy.append("aside").append(policy.child("calendar")).set("month", 1);
    save();

    // Leaving March sets it aside as well, so the full February from above and March are now kept
    // together, and neither may hold names any more.
    start({2021, 4, 1});
    EXPECT_EQ(policy.child("aside").dump().find("name="), std::string::npos);
    for (const int month : {2, 3})
    {
        start({2021, month, 20});
        EXPECT_EQ(policy.child("calendar").integer("stars"), 180);
        // The names come back from the edition's list of games, so the day reads exactly as before
        // it was shortened.
        EXPECT_EQ(days()[0].dump(), firstDay);
    }
}

TEST_F(ChallengeCalendarTest, StarsEarnEachMedalOnce)
{
    // The cases build on one another, as the awards stay in the document: 44 stars are one too few
    // for bronze, and the jump from 337 to 405 brings gold and diamond at once without repeating
    // the medals before.
    const struct
    {
        int stars;
        const char* awards;
    } cases[] = {
        {44, ""},
        {45, "bronze 2021/3/9; "},
        {337, "bronze 2021/3/9; silver 2021/3/9; "},
        {405, "bronze 2021/3/9; silver 2021/3/9; gold 2021/3/9; diamond 2021/3/9; "},
    };
    start({2021, 4, 9});
    for (const auto& [stars, expected] : cases)
    {
        earn(stars);
        start({2021, 4, 9});
        EXPECT_EQ(policy.child("calendar").integer("stars"), stars);
        EXPECT_EQ(awards(), expected);
    }
}

TEST_F(ChallengeCalendarTest, ABetterRunAddsItsStars)
{
    // A run counts only if it brings more stars than the game has. 59 gives one star, 84 a second
    // and 85 the third. A later 100 can add no star, so even the kept score stays at 85.
    const struct
    {
        int score, gainedStars, keptScore;
    } runs[] = {{59, 1, 59}, {0, 0, 59}, {84, 1, 84}, {60, 0, 84}, {85, 1, 85}, {100, 0, 85}};
    start({2021, 4, 9});
    ChallengeCalendar calendar(policy);
    for (const auto& [score, gainedStars, keptScore] : runs)
    {
        EXPECT_EQ(calendar.record(2, days()[2].child("activity").attribute("no"), score), gainedStars)
            << score;
        EXPECT_EQ(days()[2].child("activity").integer("score"), keptScore);
    }
    // An unknown game and a day past the end of the month earn nothing. Days are passed as indexes
    // from 0, so April ends at 29.
    EXPECT_EQ(calendar.record(2, "99", 100), 0);
    EXPECT_EQ(calendar.record(30, "1", 100), 0);
    EXPECT_EQ(policy.child("calendar").integer("stars"), 3);

    // Replaces the 3 stars from above by 43, which reach only into the third day, so day 21 is
    // still unplayed. The recount is needed because record() works on the calendar's total.
    earn(43);
    calendar.recountStars();
    const std::string unplayedGame = days()[20].child("activity").attribute("no");
    EXPECT_EQ(calendar.record(20, unplayedGame, 90), 3);
    // 43 and 3 stars make 46 and pass the 45 for bronze. The medal bears the day of the game, 21,
    // and not the day of the start, 9.
    EXPECT_EQ(awards(), "bronze 2021/3/21; ");
}

TEST_F(ChallengeCalendarTest, NewEditionKeepsWhatWasPlayed)
{
    start({2021, 3, 1});
    // 150 stars fill exactly the first ten days.
    earn(150);

    start({2021, 3, 10}, "second");
    ASSERT_EQ(days().size(), 31u);
    // Day 10 has stars and keeps the game that was played. Day 11 has none and takes the new
    // edition's games in place of its old ones, so it still holds five.
    EXPECT_EQ(days()[9].child("activity").attribute("name"), "first 10");
    EXPECT_EQ(days()[9].child("activity").integer("stars"), 3);
    EXPECT_EQ(days()[10].children().size(), 5u);
    EXPECT_EQ(days()[10].child("activity").attribute("name"), "second 11");
    EXPECT_EQ(policy.child("calendar").integer("stars"), 150);
    EXPECT_EQ(awards(), "bronze 2021/2/10; ");
    EXPECT_EQ(policy.child("source").child("activity").attribute("name"), "second 1");

    // A further start with the same edition and date has nothing left to do, so it must leave the
    // document as it is.
    const std::string policyBefore = policy.dump();
    start({2021, 3, 10}, "second");
    EXPECT_EQ(policy.dump(), policyBefore);
}

TEST_F(ChallengeCalendarTest, AnInvalidValueCostsNoMoreThanItself)
{
    start({2021, 2, 5});
    earn(60);
    learningStore.setRank("challenge_2021_1", 4);
    start({2021, 2, 5});
    start({2021, 3, 5});
    earn(60);
    start({2021, 3, 5});
    const std::string intactPolicy = policy.dump(), intactAwards = awards();
    // Each case damages one value of a sound document. A lost medal is earned again by the 60
    // stars, a wrong month or day is set right, and an impossible star count costs only that
    // game's 3 stars, which leaves 57.
    const struct
    {
        const char *intactPart, *damagedPart;
        int stars;
    } cases[] = {
        {R"(month="2" day="5" prize="bronze")", R"(month="12" day="5" prize="bronze")", 60},
        {R"(<calendar year="2021" month="2")", R"(<calendar year="2021" month="12")", 60},
        {R"(<calendar year="2021" month="2" stars="60")", R"(<calendar year="2021" month="2" stars="1e99")",
         60},
        {R"(<calendar year="2021" month="1")", R"(<calendar year="" month="1")", 60},
        {R"(<challenge day="3")", R"(<challenge day="-1")", 60},
        {R"(stars="3" score="0")", R"(stars="1000" score="0")", 57},
        {R"(stars="3" score="0")", R"(stars="3" score="much")", 60},
    };
    for (const auto& [intactPart, damagedPart, stars] : cases)
    {
        SCOPED_TRACE(damagedPart);
        std::string text = intactPolicy;
        // If the part were not there, replace() would throw instead of giving a clear failure.
        ASSERT_NE(text.find(intactPart), std::string::npos);
        text.replace(text.find(intactPart), std::string(intactPart).size(), damagedPart);
        std::ofstream(home.path() / "policy.xml") << text;
        start({2021, 3, 5});
        EXPECT_EQ(policy.child("calendar").integer("stars"), stars);
        EXPECT_EQ(policy.child("calendar").integer("month"), 2);
        EXPECT_EQ(days()[2].integer("day"), 3);
        EXPECT_EQ(awards(), intactAwards);
    }
}

TEST_F(ChallengeCalendarTest, ADamagedCopyGivesWayToThePreviousOne)
{
    start({2021, 3, 1});
    // The second save moves the first copy to policy.xml.previous, so that both files hold 50
    // stars before one is damaged.
    earn(50);
    earn(50);
    std::ofstream(home.path() / "policy.xml") << "<data version=\"first\"><calen";
    start({2021, 3, 2});
    EXPECT_EQ(policy.child("calendar").integer("stars"), 50);

    // The list of all games comes from the edition, not from the player's file.
    earn(50);
    policy.child("source").remove();
    save();
    start({2021, 3, 2});
    EXPECT_EQ(policy.child("source").children().size(), 35u);
    EXPECT_EQ(policy.child("calendar").integer("stars"), 50);

    // With both copies unreadable there is nothing to fall back on, and the month is laid out anew
    // with no stars.
    for (const char* name : {"policy.xml", "policy.xml.previous"})
        std::ofstream(home.path() / name) << "no document";
    start({2021, 3, 2});
    EXPECT_EQ(days().size(), 31u);
    EXPECT_EQ(policy.child("calendar").integer("stars"), 0);
}
