/*
 * Checks that letters, kinds and random choices are dealt fairly. The letter test keeps a pile of
 * 12 letters and spells each next word from it, so letters must arrive before their word is due.
 */
#include "app/kit/LetterQueue.h"
#include "app/kit/PieceGrid.h"

#include <gtest/gtest.h>

#include <map>
#include <set>

TEST(LetterQueue, LetsEveryWordBeSpelledFromThePile)
{
    constexpr std::size_t PILE_SIZE = 12;
    Ring<std::string> words({"tree", "cat", "elephant", "bee", "snail"});
    LetterQueue playQueue(words), practiceQueue(words);
    // Both queues draw from the same ring: this takes "tree", so the first word of `playQueue` is
    // "cat".
    EXPECT_EQ(practiceQueue.nextWord(), "tree");
    std::multiset<char> pile;
    for (int round = 0; round < 1000; ++round)
    {
        while (pile.size() < PILE_SIZE)
            pile.insert(playQueue.nextLetter());
        const std::string word = playQueue.nextWord();
        EXPECT_TRUE(round > 0 || word == "cat");
        for (const char letter : word)
        {
            ASSERT_TRUE(pile.contains(letter)) << word;
            pile.erase(pile.find(letter));
        }
    }
}

TEST(ShuffledKinds, DealEachKindEquallyOftenGiveOrTakeOne)
{
    stage::Random random(4);
    std::map<int, int> counts;
    for (const int kind : shuffledKinds(72, 5, random))
        ++counts[kind];
    // 72 = 5 * 14 + 2, so the first two kinds get one more.
    EXPECT_EQ(counts, (std::map<int, int>{{0, 15}, {1, 15}, {2, 14}, {3, 14}, {4, 14}}));
}

TEST(Random, ChoosesEachElementEquallyOften)
{
    stage::Random random(6);
    std::map<int, int> counts;
    for (int i = 0; i < 5000; ++i)
    {
        const auto chosen = random.choose(std::vector{0, 1, 2, 3, 4}, 2);
        ASSERT_NE(chosen[0], chosen[1]);
        for (const int element : chosen)
            ++counts[element];
    }
    // 5000 rounds of 2 choices among 5 elements give 2000 each.
    for (int element = 0; element < 5; ++element)
        EXPECT_NEAR(counts[element], 2000, 150);
}
