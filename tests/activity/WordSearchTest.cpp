/*
 * Checks how Puzzle deals its words and letters, then plays the game on a sheet read from the
 * screen. findWord serves both parts: it looks for a word in the string of letters and returns its
 * end cells, which the fixture turns into a drag between two places. Letters and places share the
 * index of the grid, so the texts of the letters have to come in that order.
 */
#include "app/activity/observation/wordsearch/Puzzle.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <optional>
#include <set>

using namespace stage;
using wordsearch::Puzzle;

namespace
{

struct Ends
{
    Cell first, last;
};

// Finds a word, given in lower case, that runs to the right, down or diagonally.
std::optional<Ends> findWord(const std::string& letters, std::string word)
{
    std::ranges::transform(word, word.begin(), [](unsigned char letter) { return std::toupper(letter); });
    const int length = static_cast<int>(word.size());
    for (int i = 0; i < Puzzle::SIZE.size(); ++i)
        for (const Cell step : {Cell{1, 0}, Cell{0, 1}, Cell{1, 1}})
        {
            const Cell first = Puzzle::SIZE.cellOf(i);
            // A word of 3 letters that starts at {2, 3} and runs diagonally ends at {4, 5}.
            const Cell last = first + Cell{step.col * (length - 1), step.row * (length - 1)};
            // Stays empty if the line would leave the grid, and so doesn't match the word.
            std::string lettersOnLine;
            if (Puzzle::SIZE.contains(last))
                for (const Cell cell : Puzzle::lineBetween(first, last))
                    lettersOnLine += letters[Puzzle::SIZE.indexOf(cell)];
            if (lettersOnLine == word)
                return Ends{first, last};
        }
    return {};
}

} // namespace

TEST(WordSearchPuzzle, HidesSevenNewWordsInEachDeal)
{
    // 26 letters in 5 lengths make 130 words, from "aaa" to fifteen times z.
    std::vector<std::string> vocabulary;
    for (char letter = 'a'; letter <= 'z'; ++letter)
        for (int length = 3; length <= 15; length += 3)
            vocabulary.emplace_back(length, letter);
    Random random(5);
    Puzzle puzzle(vocabulary, random);
    std::set<std::string> dealtWords;
    for (int deal = 1; deal <= 200; ++deal)
    {
        puzzle.deal(random);
        ASSERT_EQ(puzzle.words().size(), 7);
        for (const std::string& word : puzzle.words())
        {
            // The first word, and no other, has three letters. Comparing addresses tells which one
            // is first.
            EXPECT_EQ(word.size() == 3, &word == &puzzle.words().front()) << word;
            EXPECT_TRUE(findWord(puzzle.letters(), word)) << word;
            dealtWords.insert(word);
        }
        // No cell is left without a letter.
        EXPECT_TRUE(std::ranges::all_of(puzzle.letters(), [](char c) { return c >= 'A' && c <= 'Z'; }));
        // 200 deals need 1400 words, so repeats can't be avoided. Only the first three deals are
        // expected to bring 21 different ones.
        if (deal <= 3)
        {
            EXPECT_EQ(dealtWords.size(), 7 * deal);
        }
    }
}

TEST(WordSearchPuzzle, DealsWhateverTheVocabularyAllows)
{
    const std::string tooLongWord(16, 'x');
    // A word of 16 letters is not used. Of "cat" and "dog" only one is dealt, as a deal has a
    // single word of three letters. Without such a word the longer ones are dealt all the same.
    const std::pair<std::vector<std::string>, std::size_t> cases[] = {
        {{}, 0}, {{tooLongWord}, 0}, {{"cat", "dog"}, 1}, {{"horse", tooLongWord, "mouse"}, 2}};
    for (const auto& [vocabulary, wordCount] : cases)
    {
        Random random(1);
        Puzzle puzzle(vocabulary, random);
        puzzle.deal(random);
        EXPECT_EQ(puzzle.words().size(), wordCount);
        // The grid is filled even if there are no words.
        EXPECT_EQ(puzzle.letters().size(), 150);
    }
}

namespace
{

class WordSearchTest : public testing::Test
{
protected:
    struct Sheet
    {
        std::string letters;
        std::vector<Point> places;
        std::vector<std::string> words;
    };
    // Tells the texts apart by their form: a single character is a letter of the grid, a longer
    // one in lower case a word to find. Others, such as "Replay", are left out.
    Sheet read()
    {
        Sheet sheet;
        for (const auto& [text, box] : game.player.texts())
            if (text.size() == 1)
            {
                sheet.letters += text;
                sheet.places.push_back(box.center());
            }
            else if (std::ranges::all_of(text, [](unsigned char letter) { return std::islower(letter); }))
                sheet.words.push_back(text);
        return sheet;
    }
    void draw(Cell from, Cell to)
    {
        // at() throws if fewer letters were read than the grid has cells.
        const auto placeOf = [this](Cell cell) { return sheet.places.at(Puzzle::SIZE.indexOf(cell)); };
        game.player.drag(placeOf(from), placeOf(to), 0.3);
    }

    PlayedGame game{27};
    // Must stay below game, because read() needs the game to be there already.
    Sheet sheet = read();
};

} // namespace

TEST_F(WordSearchTest, PaysForWordsAndForTheSecondsLeft)
{
    ASSERT_EQ(sheet.words.size(), 7);
    int score = 0;
    for (const std::string& word : sheet.words)
    {
        const auto ends = findWord(sheet.letters, word);
        ASSERT_TRUE(ends) << word;
        draw(ends->first, ends->last);
        EXPECT_EQ(game["score"], score += 20) << word;
    }
    // The clock is read after the last word; these seconds are added by the time "Replay" shows.
    const int secondsLeft = game["time"].integer();
    EXPECT_GT(secondsLeft, 100);
    game.player.until("Replay");
    EXPECT_EQ(game["score"], score + secondsLeft);

    const auto previousWords = sheet.words;
    game.player.tap("Replay");
    game.player.waitFor([&] { return game.isAt("play"); });
    // Reads the screen anew, since sheet still holds the first deal.
    for (const std::string& word : read().words)
        EXPECT_EQ(std::ranges::count(previousWords, word), 0) << word;
}

TEST_F(WordSearchTest, JudgesOnlyStraightLines)
{
    const auto [first, last] = findWord(sheet.letters, sheet.words.back()).value();
    draw(first, last);
    EXPECT_EQ(game["score"], 20);
    draw(first, last); // found already
    // A word that was found before costs 5 points, like a wrong line.
    EXPECT_EQ(game["score"], 15);
    // Straight, but two letters are no word.
    draw({4, 4}, {5, 5});
    EXPECT_EQ(game["score"], 10);
    // Neither a crooked line, nor a single cell, nor a drag that ends beside the grid is judged,
    // so the score stays at 10.
    draw({4, 4}, {6, 5});
    draw({4, 4}, {4, 4});
    game.player.drag(sheet.places.front(), sheet.places.front() - Point{200, 0}, 0.3);
    EXPECT_EQ(game["score"], 10);

    const auto [start, end] = findWord(sheet.letters, sheet.words[1]).value();
    // Drawn from its end, a word counts as wrong. Three times 5 would be 15, but the score stops
    // at 0.
    for (int i = 0; i < 3; ++i)
        draw(end, start); // backwards
    EXPECT_EQ(game["score"], 0);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 130));
    // Running out of time adds nothing.
    EXPECT_EQ(game["score"], 0);
}
