/*
 * Plays a game that asks whether a card shows the same symbol as the one before, once with right
 * and once with wrong answers, and checks the order of symbols by itself. The player remembers the
 * last symbol, compares it with the new one after each change, and goes on until the time is up.
 */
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
    // Plays until the clock runs out. Returns how many cards were answered.
    int playToTheEnd(bool answersRightly)
    {
        int answerCount = 0;
        // The first card has to be remembered before the keys appear, because the first question
        // refers to it.
        std::string lastSymbol = symbol();
        game.player.until("YES");
        while (game.isAt("play"))
        {
            game.player.wait(0.3);
            const bool areSame = symbol() == lastSymbol;
            lastSymbol = symbol();
            const int scoreBefore = game["score"].integer();
            // YES is tapped for equal symbols when answering rightly, and for different ones when
            // answering wrongly.
            game.player.tap(areSame == answersRightly ? "YES" : "NO");
            game.player.tap(areSame == answersRightly ? "NO" : "YES"); // only the first answer counts
            // A right answer always raises the score while time is left. Wrong answers can leave
            // it at 0, so they can't be checked in this way.
            if (answersRightly && game["score"] == scoreBefore)
                break; // the time was up
            ++answerCount;
            game.player.wait(2);
        }
        return answerCount;
    }

    PlayedGame game{24};
};

} // namespace

TEST_F(SameSymbolTest, AsksForOneCardAfterTheOther)
{
    const int answerCount = playToTheEnd(true);
    EXPECT_GT(answerCount, 30);
    EXPECT_EQ(game["score"], 10 * answerCount);
}

TEST_F(SameSymbolTest, NeverTakesTheScoreBelowZero)
{
    playToTheEnd(false);
    EXPECT_EQ(game["score"], 0);
}

TEST(SameSymbolOrder, RepeatsASymbolAsOftenAsNot)
{
    Random random;
    // One order serves all three runs, so restart() must also start the count of repeats afresh.
    samesymbol::SymbolOrder order(6, random);
    for (int run = 0; run < 3; ++run)
    {
        int lastSymbol = order.restart(), repeatCount = 0;
        for (int i = 0; i < 24; ++i)
        {
            const int next = order.next();
            repeatCount += next == lastSymbol;
            // A symbol that isn't repeated is followed by the next one of the six, and 5 by 0.
            EXPECT_TRUE(next == lastSymbol || next == (lastSymbol + 1) % 6);
            lastSymbol = next;
        }
        // Exactly half of the 24 symbols repeat in each run, not just about half.
        EXPECT_EQ(repeatCount, 12);
    }
}
