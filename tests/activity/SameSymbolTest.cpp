#include "app/activity/memory/samesymbol/SymbolOrder.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

class SameSymbolTest : public testing::Test
{
protected:
    std::string symbol() { return game.player.find("symbol_*")->pictureName(); }
    // Until the clock runs out. Returns how many cards were judged.
    int playToTheEnd(bool isRight)
    {
        int noAnswers = 0;
        std::string last = symbol();
        game.player.until("YES");
        while (game.isAt("play"))
        {
            game.player.wait(0.3);
            const bool areSame = symbol() == last;
            last = symbol();
            const int before = game["score"].integer();
            game.player.tap(areSame == isRight ? "YES" : "NO");
            game.player.tap(areSame == isRight ? "NO" : "YES"); // only the first answer counts
            if (isRight && game["score"] == before)
                break; // the time was up
            ++noAnswers;
            game.player.wait(2);
        }
        return noAnswers;
    }

    PlayedGame game{24};
};

} // namespace

TEST_F(SameSymbolTest, AsksForOneCardAfterTheOther)
{
    const int noAnswers = playToTheEnd(true);
    EXPECT_GT(noAnswers, 30);
    EXPECT_EQ(game["score"], 10 * noAnswers);
}

TEST_F(SameSymbolTest, TakesNoPointsThatOneDoesNotHave)
{
    playToTheEnd(false);
    EXPECT_EQ(game["score"], 0);
}

TEST(SameSymbolOrder, RepeatsASymbolAsOftenAsNot)
{
    Random random;
    samesymbol::SymbolOrder order(6, random);
    for (int run = 0; run < 3; ++run)
    {
        int last = order.restart(), noRepeated = 0;
        for (int i = 0; i < 24; ++i)
        {
            const int next = order.next();
            noRepeated += next == last;
            EXPECT_TRUE(next == last || next == (last + 1) % 6);
            last = next;
        }
        EXPECT_EQ(noRepeated, 12);
    }
}
