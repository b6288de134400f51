/*
 * Answers two swiping games by looking at the animals on the stage. The helpers turn what is seen
 * into a `Direction`: the way an animal faces comes from its mirroring and rotation, and the way a
 * school drifts from its change of place. The tests apply the rule of the game to these
 * directions, swipe, and wait for the next question before they look again.
 */
#include "app/kit/Cell.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

using namespace stage;

namespace
{

Direction facingOf(const Node& animal)
{
    // Rounds the angle in radians to whole quarter turns, so PI / 2 gives 1. A mirrored animal
    // counts as facing left, whatever its rotation.
    const int quarterTurns = static_cast<int>(std::lround(animal.rotation() * 2 / PI));
    return animal.scaleX() < 0 ? Direction::LEFT : turned(Direction::RIGHT, quarterTurns);
}

void swipe(Player& player, Direction direction)
{
    const Cell step = stepTo(direction);
    const Point from = {640, 400};
    player.drag(from, from + Point{100.f * step.col, 100.f * step.row}, 0.1);
}

Direction driftOf(Player& player, const Node& school)
{
    Point movement;
    do
    {
        const Point before = school.position();
        player.wait(0.1);
        movement = school.position() - before;
    } while (movement.length() > 100); // again if the school has jumped back to its start
    // The casts drop fractions, so a slight sideways shift vanishes: {7.8, 0.3} becomes {7, 0}.
    return *directionOf({static_cast<int>(movement.x), static_cast<int>(movement.y)});
}

} // namespace

TEST(ZuredarIduvTest, AsksWhichWayTheOddFishFaces)
{
    constexpr int SWIPE_COUNT = 20;
    PlayedGame game(9);
    const auto soughtDirection = [&game]
    {
        std::vector<Direction> facings;
        for (const Node* const fish : game.player.findAll("fish_*"))
            facings.push_back(facingOf(*fish));
        EXPECT_EQ(facings.size(), 5);
        const auto isOdd = [&facings](Direction direction)
        { return std::ranges::count(facings, direction) == 1; };
        const auto oddFacing = std::ranges::find_if(facings, isOdd);
        // If no direction occurs exactly once, the fish are taken to face the same way, and any of
        // them gives the answer.
        return oddFacing == facings.end() ? facings.front() : *oddFacing;
    };
    const auto answer = [&game](Direction direction)
    {
        swipe(game.player, direction);
        game.player.wait(1.1);
    };

    // A wrong answer at the start can't push the score below 0, and it doesn't raise the level
    // either.
    answer(opposite(soughtDirection()));
    EXPECT_EQ(game["score"], 0);
    for (int i = 0; i < SWIPE_COUNT; ++i)
        answer(soughtDirection());
    EXPECT_EQ(game["score"], 10 * SWIPE_COUNT);
    EXPECT_EQ(game["level"], 1 + SWIPE_COUNT);

    const Direction wrongDirection = opposite(soughtDirection());
    swipe(game.player, wrongDirection);
    swipe(game.player, wrongDirection); // only the first answer counts
    game.player.waitFor([&game] { return game.isAt("game_over"); }, 60);
    // Two wrong swipes in a row cost 5 points, not 10: 200 becomes 195.
    EXPECT_EQ(game["score"], 10 * SWIPE_COUNT - 5);
}

TEST(VazidAridaTest, HasARuleForEachKind)
{
    constexpr int ANSWER_COUNT = 24;
    PlayedGame game(28);
    std::set<std::string> kinds;
    for (int i = 1; i <= ANSWER_COUNT; ++i)
        for (const std::string kind : {"fish", "hero", "shark"}) // pictures of squids, goldfish, sharks
            if (const Node* const animal = game.player.find(kind + "_*"))
            {
                kinds.insert(kind);
                const Direction drift = driftOf(game.player, *animal->parent()), facing = facingOf(*animal);
                // Squids are answered by the way they face, goldfish by the way they drift, and
                // sharks by the opposite of the way they face.
                swipe(game.player, kind == "fish" ? facing : kind == "hero" ? drift : opposite(facing));
                // Grows by 10 in each round, so a round in which no animal was found would make
                // the next comparison fail.
                EXPECT_EQ(game["score"], 10 * i) << kind;
                game.player.wait(1.6);
                break;
            }
    EXPECT_EQ(kinds.size(), 3);
}
