/*
 * These tests check a solitaire in which pairs of cards, or a king alone, are taken from a pyramid
 * with the help of a stock and a waste pile. The table is tested by card index, with the pyramid's
 * cards first and the stock's after them. The fixture plays on the screen and always takes the
 * last uncovered card, relying on the deal to have its partner on top of the stock at that moment.
 */
#include "app/activity/attention/rido13/Table.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

using namespace stage;
using namespace rido13;

namespace
{

// Seven rows of 1 to 7 cards make 28.
constexpr int ROW_COUNT = 7, PYRAMID_SIZE = 28;

} // namespace

TEST(Rido13, DealsPyramidsThatCanBeCleared)
{
    Random random;
    for (int i = 0; i < 3000; ++i)
    {
        const Deal deal = shuffledDeal(random);
        ASSERT_EQ(std::set(deal.begin(), deal.end()).size(), 52);
        Table table(deal, ROW_COUNT);
        // Going backwards from the lowest row to the tip frees each card in time, as those
        // covering it are already gone.
        for (int card = PYRAMID_SIZE - 1; card >= 0; --card)
        {
            ASSERT_TRUE(table.isFree(card));
            if (!table.isKing(card))
            {
                const int partner = table.stock().back();
                ASSERT_TRUE(table.isFree(partner) && table.isPair(card, partner));
                table.remove(partner);
            }
            table.remove(card);
        }
        EXPECT_TRUE(table.isCleared());
    }
}

TEST(Rido13, TurnsTheStockOverAndBack)
{
    // With one row, card 0 is the pyramid and cards 1 to 3 are the stock, card 1 on top.
    Table table({"card_spade_13", "card_heart_1", "card_heart_2", "card_heart_3"}, 1);
    EXPECT_TRUE(table.isFree(1));
    EXPECT_FALSE(table.isFree(2));
    table.turnStock();
    table.turnStock();
    EXPECT_TRUE(table.isFree(2)); // on the waste
    EXPECT_FALSE(table.isFree(1));
    table.remove(2);
    EXPECT_TRUE(table.isFree(1));
    table.turnStock();
    // The first of these turns moves card 3 to the waste; the second finds the stock empty and
    // turns the waste over, which puts card 1 on top again.
    table.turnStock();
    EXPECT_EQ(table.stock(), (std::vector{3, 1}));
    EXPECT_TRUE(table.waste().empty());
}

namespace
{

class Rido13Test : public testing::Test
{
protected:
    void SetUp() override { game.player.wait(1.5); } // until the pyramid is laid out

    // The last card of the pyramid, which nothing covers.
    const Node& lastCard()
    {
        const auto cards = game.player.findAll("card_*");
        // Cards less than 100 units above the stock's centre, or lower, belong to the stock or
        // waste and are skipped.
        return **std::find_if(cards.rbegin(), cards.rend(),
                              [&](const Node* card) { return placeOf(*card).y < stockPlace.y - 100; });
    }
    Point placeOf(const Node& card) { return game.player.visiblePart(card).center(); }
    // Removes the last card, by itself or with the top card of the stock.
    void removeCard()
    {
        const Node& card = lastCard();
        // This is worked out before the tap, which already removes a king.
        const bool isKing = valueOf(card.pictureName()) == KING;
        game.player.tap(placeOf(card));
        if (!isKing)
            game.player.tap(stockPlace);
        game.player.wait(0.6);
    }

    PlayedGame game{74};
    const Point stockPlace{551, 600};
};

} // namespace

TEST_F(Rido13Test, GivesFivePointsForEachRemovalAndAHundredForThePyramid)
{
    for (int i = 1; i < PYRAMID_SIZE; ++i)
    {
        removeCard();
        EXPECT_EQ(game["score"], 5 * i);
    }
    removeCard();
    EXPECT_EQ(game["score"], 5 * PYRAMID_SIZE + 100);
    game.player.wait(2.5);
    removeCard();
    EXPECT_EQ(game["score"], 5 * PYRAMID_SIZE + 105); // the last 5 are for a card of the next pyramid
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 120));
}

TEST_F(Rido13Test, ForgetsTheChosenCardWhenTheStockIsTurned)
{
    // A king would go with a single tap, so the test needs another card at the end of the pyramid.
    while (valueOf(lastCard().pictureName()) == KING)
        removeCard();
    const int score = game["score"].integer();
    game.player.tap(stockPlace);
    game.player.tap("btn_deal");
    game.player.wait(0.6);
    game.player.tap(placeOf(lastCard())); // would make a pair if the stock's card were still selected
    EXPECT_EQ(game["score"], score);
    // The waste mirrors the stock's place. Its card completes the pair with the pyramid card
    // tapped above.
    game.player.tap({Stage::WIDTH - stockPlace.x, stockPlace.y});
    game.player.wait(0.1);
    EXPECT_EQ(game["score"], score + 5);
}
