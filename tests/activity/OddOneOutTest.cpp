/*
 * Tests two games in which the one piece without a twin has to be found. One set of tests runs for
 * both games, with a parameter that supplies the game's number and the name pattern of its pieces.
 * Pieces are grouped by what they look like, and a group of one is the odd piece. The remaining
 * tests cover what is special to each game: how stars are created and when they first appear, and
 * how the lonely faces take turns.
 */
#include "app/activity/observation/twinklestar/Star.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>
#include <set>

using namespace stage;

TEST(TwinkleStar, GivesEveryStarButOneATwin)
{
    using namespace twinklestar;
    Random random;
    for (const Mix mix : {Mix{2, 1, 4}, Mix{1, 2, 4}, Mix{2, 2, 12}, Mix{3, 3, 18}})
        for (int deal = 0; deal < 50; ++deal)
        {
            const auto stars = createStars(mix, 6, 6, random);
            EXPECT_EQ(stars.size(), mix.starCount);
            // The two sides must agree for each star: the first in the list is the only one
            // without an equal, and all others have at least one.
            for (const Star& star : stars)
                EXPECT_EQ(std::ranges::count(stars, star) == 1, star == stars.front());
        }
}

namespace
{

struct OddGame
{
    const char* name;
    int gameNumber;
    const char* pieceNamePattern;
};
// GoogleTest finds this function by its name and uses it to show the parameter in messages.
void PrintTo(const OddGame& game, std::ostream* out)
{
    *out << game.name;
}

class OddOneOutTest : public testing::TestWithParam<OddGame>
{
protected:
    // The place of a piece without a twin if `isOdd`, else of a piece with one.
    Point findPiece(bool isOdd)
    {
        std::map<std::string, std::vector<const Node*>> kinds;
        for (const Node* const piece : game.player.findAll(GetParam().pieceNamePattern))
            kinds[piece->name() + piece->pictureName()].push_back(piece);
        // Takes the first group whose size fits: exactly one piece for the odd one, two or more
        // for a piece with a twin.
        const auto found =
            std::ranges::find_if(kinds, [&](const auto& kind) { return (kind.second.size() == 1) == isOdd; });
        return found == kinds.end() ? Point{} : game.player.visiblePart(*found->second.front()).center();
    }

    // The parameter is already set when GoogleTest constructs the fixture, so it can choose the
    // game here.
    PlayedGame game{GetParam().gameNumber};
};

} // namespace

TEST_P(OddOneOutTest, GrowsHarderWithEveryFindUntilTheTimeIsUp)
{
    constexpr double DEAL_TIME = 4; // seconds until the next pieces are in place
    game.player.wait(1);
    game.player.tap(findPiece(true));
    game.player.tap(findPiece(true)); // ignored: the level is won already
    EXPECT_EQ(game["score"], 10);
    EXPECT_EQ(game["level"], 2);
    // The pieces of the next level must be in place before they are compared, or a group could be
    // incomplete.
    game.player.wait(DEAL_TIME);
    game.player.tap(findPiece(false));
    EXPECT_EQ(game["score"], 10 - 5);
    EXPECT_EQ(game["level"], 2);

    int foundCount = 1;
    // The wait comes before each check of the state, so the time may also run out during a deal
    // without a tap following it.
    for (game.player.wait(DEAL_TIME); game.isAt("play"); game.player.wait(DEAL_TIME))
    {
        game.player.tap(findPiece(true));
        // The level is one ahead of the finds: the second find leads to level 3.
        EXPECT_EQ(game["level"], ++foundCount + 1);
    }
    EXPECT_GT(foundCount, 20);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    // Each find gives 10 points, and the single miss above took 5. With 21 finds the score would
    // be 205.
    EXPECT_EQ(game["score"], 10 * foundCount - 5);
}

TEST(TwinkleStar, LetsStarsAppearWithTheFirstPracticeScene)
{
    PlayedApp app;
    app.driver.open(13);
    app.player.tap("Instructions");
    app.player.wait(1.9);
    EXPECT_FALSE(app.player.sees("star_*"));
    app.player.until("You'll see stars appear on the screen.");
    EXPECT_TRUE(app.player.waitFor([&] { return app.player.findAll("star_*").size() == 4; }, 1));
}

// The last argument names each run after its game instead of by a number.
INSTANTIATE_TEST_SUITE_P(Games, OddOneOutTest,
                         testing::Values(OddGame{"TwinkleStar", 13, "star_*"},
                                         OddGame{"LonelyGhost", 39, "ghost_*"}),
                         [](const auto& test) { return std::string(test.param.name); });

TEST(LonelyGhost, LetsEveryFaceBeTheLonelyOneInTurn)
{
    PlayedGame game{39, 3};
    std::set<std::string> faces, lonelyFaces;
    for (int deal = 0; deal < 9; ++deal)
    {
        game.player.wait(4);
        std::map<std::string, std::vector<const Node*>> kinds;
        for (const Node* const ghost : game.player.findAll("ghost_*"))
            kinds[ghost->pictureName()].push_back(ghost);
        for (const auto& [face, ghosts] : kinds)
        {
            faces.insert(face);
            // A face shown by several ghosts is not the lonely one, but it has been noted above as
            // a face that must have its turn.
            if (ghosts.size() > 1)
                continue;
            lonelyFaces.insert(face);
            game.player.tap(game.player.visiblePart(*ghosts.front()).center());
        }
    }
    EXPECT_EQ(game["score"], 90);
    // Nine finds must be enough for each face seen to have been the lonely one at least once.
    EXPECT_EQ(lonelyFaces, faces);
}
