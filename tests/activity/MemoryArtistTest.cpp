/*
 * Plays a game of repeating tunes by watching and tapping, and checks the tune generator on its
 * own. The fixture learns a tune from the beams that light up while the game says to listen, and
 * returns once it asks for a repeat. The tests then tap the same drums, or a wrong one on purpose,
 * and compare level, trial and score. Each tune has to be heard to its end before the first tap.
 */
#include "app/activity/memory/memoryartist/Tune.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

using namespace stage;

namespace
{

class MemoryArtistTest : public testing::Test
{
protected:
    // Listens to the tune. Returns its drums in their order.
    std::vector<std::string> listen()
    {
        std::vector<std::string> drums;
        std::string lastDrum;
        game.player.until("Listen");
        while (!game.player.sees("Repeat"))
        {
            const Node* const beam = game.player.find("beam_*");
            const std::string drum = beam ? beam->name().substr(5) : "";
            // A note counts only when a beam follows a look that found none. A beam seen in
            // several looks, 0.05 seconds apart, is thus one note, and the same drum twice in a
            // row is two if a gap is seen between them.
            if (!drum.empty() && lastDrum.empty())
                drums.push_back(drum);
            lastDrum = drum;
            game.player.wait(0.05);
        }
        return drums;
    }
    // Taps a drum. Waits a little first if it is the same drum as before.
    void tap(const std::string& drum)
    {
        if (drum == lastTappedDrum)
            game.player.wait(0.1);
        game.player.tap(drum);
        game.player.wait(0.15);
        lastTappedDrum = drum;
    }
    static std::string otherThan(const std::string& drum) { return drum == "drum_1" ? "drum_2" : "drum_1"; }

    PlayedGame game{56};
    std::string lastTappedDrum;
};

} // namespace

TEST_F(MemoryArtistTest, PlaysOneNoteMoreOfTheSameTune)
{
    std::vector<std::string> lastTune;
    int score = 0;
    for (int level = 1; level <= 7; ++level)
    {
        const auto tune = listen();
        EXPECT_EQ(game["level"], level);
        ASSERT_EQ(tune.size(), level);
        // All but the last note must be the tune of the level before. In level 1 both sides are
        // empty. The size check above ensures that there is a last note to leave out.
        EXPECT_TRUE(std::ranges::equal(lastTune, std::vector(tune.begin(), tune.end() - 1)));
        for (const std::string& drum : tune)
            tap(drum);
        score += 10 * level;
        EXPECT_EQ(game["score"], score);
        lastTune = tune;
    }
    // Each of the 28 right notes took the goat one bridge higher.
    EXPECT_TRUE(game.player.sees("28"));
    EXPECT_FALSE(game.player.sees("27"));
}

TEST_F(MemoryArtistTest, EndsWithTheThirdMissAndKeepsTheTuneUntilThen)
{
    tap(listen().front());
    const auto tune = listen();
    for (int trial = 1; trial <= 3; ++trial)
    {
        EXPECT_EQ(game["trial"], trial);
        tap(tune[0]);
        tap(otherThan(tune[1]));
        // The first level gave 10 points. Each trial then adds 10 for the right first note and
        // takes 5 for the wrong second one: 15, 20, 25.
        EXPECT_EQ(game["score"], 10 + 5 * trial);
        if (trial < 3)
        {
            EXPECT_EQ(listen(), tune);
        }
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST(MemoryArtistTune, HasEveryDrumOnceInFiveNotes)
{
    Random random;
    memoryartist::Tune tune(random);
    for (int firstNote = 0; firstNote < 100; firstNote += 5)
    {
        std::set<int> drums;
        for (int i = 0; i < 5; ++i)
            drums.insert(tune.drumOf(firstNote + i));
        // Five notes can fill a set of five values only if none repeats. This holds for notes 0 to
        // 4, 5 to 9 and so on, not for any five in a row.
        EXPECT_EQ(drums, (std::set{0, 1, 2, 3, 4}));
    }
}
