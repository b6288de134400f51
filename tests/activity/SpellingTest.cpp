/*
 * Plays two spelling games by reading single letters off the stage and tapping them. The height of
 * a letter tells its role: those above the word strip belong to the pile, and those below its
 * upper edge form the word on offer. `Speller` holds the reading and tapping that both games
 * share, and each derived fixture adds its own way to find the next word.
 */
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>

using namespace stage;

namespace
{

// Reads the letters of a pile, and taps the letters of a word.
class Speller : public testing::Test
{
protected:
    explicit Speller(int gameNumber) : game(gameNumber) {}

    struct Letter
    {
        char letter;
        Point place;

        // Compares the place as well as the letter, so two readings of the pile differ as soon as
        // a ball has moved.
        bool operator==(const Letter&) const = default;
    };
    // The letters of all balls whose middle can be seen and touched.
    std::vector<Letter> pile() const
    {
        std::vector<Letter> letters;
        for (const auto& [text, box] : game.player.texts())
            if (const Point place = box.center(); text.size() == 1 && place.y > 70 && place.y < WORD_STRIP_Y)
                letters.push_back({static_cast<char>(std::tolower(text[0])), place});
        return letters;
    }
    static bool canSpell(std::string word, std::vector<Letter> letters)
    {
        // `includes` needs both ranges sorted, and it counts repeated letters: "noon" needs two
        // balls with n and two with o. The parameters are copies, so the caller's order is kept.
        std::ranges::sort(word);
        std::ranges::sort(letters, {}, &Letter::letter);
        return std::ranges::includes(letters, word, {}, &Letter::letter);
    }
    void choose(const std::string& word)
    {
        // The pile is read once, before the first tap. Each tapped letter is erased from this
        // copy, so a double letter leads to two different balls.
        std::vector<Letter> letters = pile();
        for (const char wanted : word)
        {
            const auto found = std::ranges::find(letters, wanted, &Letter::letter);
            // A failed assertion here leaves only `choose`; the calling test runs on.
            ASSERT_NE(found, letters.end()) << word;
            game.player.tap(found->place);
            letters.erase(found);
        }
    }
    void expectScore(int score) { EXPECT_EQ(game["score"], score); }
    void expectFinalScore(int score)
    {
        EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 130));
        expectScore(score);
    }

    static constexpr float WORD_STRIP_Y = 720 - 80;
    PlayedGame game;
};

class PopWordsTest : public Speller
{
protected:
    PopWordsTest() : Speller(46) { game.player.wait(14); }

    // The longest word of up to seven letters that the pile can spell.
    std::string findWord() const
    {
        std::ifstream file("assets/composition/popwords/dictionary.txt");
        const auto letters = pile();
        std::string longestWord;
        // The cheap checks of the length come first, so that `canSpell` copies and sorts only for
        // words that could win. Among words of equal length the first in the file stays. The
        // result is empty if nothing fits.
        for (std::string word; file >> word;)
            if (word.size() > longestWord.size() && word.size() <= 7 && canSpell(word, letters))
                longestWord = word;
        return longestWord;
    }
    void submit(const std::string& word)
    {
        choose(word);
        game.player.tap("SUBMIT");
    }
};

class WordBubbleTest : public Speller
{
protected:
    WordBubbleTest() : Speller(51) { game.player.wait(14); }

    // The letters come in the order in which `texts` lists them. That is enough here, because the
    // game accepts them in any order.
    std::string shownWord() const
    {
        std::string word;
        for (const auto& [text, box] : game.player.texts())
            if (text.size() == 1 && box.center().y > WORD_STRIP_Y)
                word += static_cast<char>(std::tolower(text[0]));
        return word;
    }
};

} // namespace

TEST_F(PopWordsTest, PaysFivePointsForEachLetter)
{
    int score = 0;
    for (int i = 0; i < 5; ++i)
    {
        const std::string word = findWord();
        ASSERT_GE(word.size(), 4);
        submit(word);
        // Raises the expected total within the call: a word of 6 letters adds 30.
        expectScore(score += 5 * static_cast<int>(word.size()));
        game.player.wait(5);
    }
    expectFinalScore(score);
}

TEST_F(PopWordsTest, TakesOnlyWords)
{
    submit(findWord());
    const int score = game["score"].integer();
    game.player.wait(5);

    const std::string letters = {pile()[0].letter, pile()[1].letter};
    submit(letters); // too short
    expectScore(score);
    // Empties the choice, so that the two letters don't become part of the nonsense.
    game.player.tap("CLEAR");

    std::string nonsense;
    // Gathers up to five consonants, with y counted as a vowel, to get something that is no word.
    for (const Letter& letter : pile())
        if (nonsense.size() < 5 && std::string("aeiouy").find(letter.letter) == std::string::npos)
            nonsense += letter.letter;
    submit(nonsense);
    expectScore(score - 5);
    game.player.tap("SUBMIT"); // the same nonsense costs points only once
    submit(findWord());        // its first letter replaces the nonsense
    // Compares with the score before the penalty, so the new word must earn more than the 5 points
    // lost.
    EXPECT_GT(game["score"].integer(), score);
}

TEST_F(WordBubbleTest, OffersAWordThatCanBeSpelled)
{
    int score = 0;
    for (int i = 0; i < 12; ++i)
    {
        std::string letters = shownWord();
        ASSERT_TRUE(canSpell(letters, pile())) << letters;
        std::ranges::reverse(letters); // any order will do
        choose(letters);
        expectScore(score += 5 * static_cast<int>(letters.size()));
        game.player.wait(2);
    }
    expectFinalScore(score);
}

TEST_F(WordBubbleTest, LetsTheLastBubblesFallBehindTheBanner)
{
    // Chooses the last word with one second left, so that the round closes while the pile is still
    // in motion.
    game.player.waitFor([&] { return game["time"] == 1; }, 130);
    choose(shownWord());
    game.player.waitFor([&] { return game.isAt("closing"); });
    game.player.wait(1);
    const auto before = pile();
    game.player.wait(0.2);
    EXPECT_NE(pile(), before);
}

TEST_F(WordBubbleTest, DropsAWrongChoice)
{
    const std::string firstWord = shownWord();
    choose(firstWord);
    const int score = game["score"].integer();
    game.player.wait(1);
    const std::string secondWord = shownWord();
    EXPECT_NE(secondWord, firstWord);

    std::string wrongLetters;
    // Takes only letters that don't occur in the word on offer, so that each tap is wrong whatever
    // the order.
    for (const Letter& letter : pile())
        if (wrongLetters.size() < secondWord.size() && !std::ranges::count(secondWord, letter.letter))
            wrongLetters += letter.letter;
    choose(wrongLetters);
    // A wrong choice costs one point for each letter of the word, but the score stops at 0. With
    // 20 points and a word of 4 letters, 16 are left.
    expectScore(std::max(0, score - static_cast<int>(secondWord.size())));
    EXPECT_EQ(shownWord(), secondWord);
    // The word is still on offer after the mistake. Its 5 points per letter outweigh the 1 per
    // letter lost, so the score ends above the old one.
    choose(secondWord);
    EXPECT_GT(game["score"].integer(), score);
}
