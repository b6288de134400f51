/*
 * Hides words in a grid of letters and reads lines back from it. deal empties the grid and picks
 * words by length; for each, hide tries start cells and directions until fits agrees, and fillGaps
 * covers the cells left over. The vocabulary ring keeps its position from one deal to the next,
 * while the rings of starts and steps are made anew. No GAP may be left after deal, since letters
 * and read hand out the cells as they are.
 */
#include "app/activity/observation/wordsearch/Puzzle.h"

#include <algorithm>
#include <numeric>

using namespace stage;

namespace wordsearch
{

namespace
{

constexpr char GAP = '*'; // a cell that has no letter yet

// Moves the letter by the distance between the two alphabets, as in 'c' - 'a' + 'A' = 'C'. This
// holds for 'a' to 'z' only.
char capitalOf(char letter)
{
    return static_cast<char>(letter - 'a' + 'A');
}

} // namespace

// The size is read in the initializer, before the body moves the vocabulary away. deal needs it to
// stop after one round of the ring.
Puzzle::Puzzle(std::vector<std::string> vocabulary, Random& random)
    : _vocabularySize(static_cast<int>(vocabulary.size()))
{
    _vocabulary = Ring<std::string>::shuffled(std::move(vocabulary), random);
}

void Puzzle::deal(Random& random)
{
    constexpr std::size_t SHORT_LENGTH = 3;
    std::vector<Cell> cells;
    for (int i = 0; i < SIZE.size(); ++i)
        cells.push_back(SIZE.cellOf(i));
    _starts = Ring<Cell>::shuffled(std::move(cells), random);
    _steps = Ring<Cell>({{1, 0}, {0, 1}, {1, 1}});
    _letters.assign(SIZE.size(), GAP);
    _words.clear();

    // Goes through the vocabulary at most once for the short word, and once more for the longer ones.
    const auto choose = [this](std::size_t wordCount, auto isWanted)
    {
        // wordCount is the total to reach, not the number to add: the first call stops at 1, the
        // second goes on to 7. If too few words fit, the deal has fewer. The length is tested
        // before hide, because hide already writes the letters. One round for each call, and
        // different lengths in each, keep an entry from being picked twice.
        for (int i = 0; i < _vocabularySize && _words.size() < wordCount; ++i)
            if (const std::string& word = _vocabulary.next(); isWanted(word.size()) && hide(word))
                _words.push_back(word);
    };
    choose(1, [](std::size_t length) { return length == SHORT_LENGTH; });
    choose(WORD_COUNT, [](std::size_t length) { return length > SHORT_LENGTH; });
    fillGaps(random);
}

// Tries up to 150 starts with 3 directions each, 450 places in all. It writes only after the whole
// word has been found to fit, so false leaves the grid as it was.
bool Puzzle::hide(const std::string& word)
{
    constexpr int DIRECTION_COUNT = 3;
    for (int i = 0; i < SIZE.size(); ++i)
    {
        const Cell start = _starts.next();
        for (int j = 0; j < DIRECTION_COUNT; ++j)
        {
            // The ring isn't reset between words, so the next word starts with another direction:
            // after one to the right comes one downwards.
            const Cell step = _steps.next();
            if (!fits(word, start, step))
                continue;
            Cell cell = start;
            for (const char letter : word)
            {
                _letters[SIZE.indexOf(cell)] = capitalOf(letter);
                cell = cell + step;
            }
            return true;
        }
    }
    return false;
}

bool Puzzle::fits(const std::string& word, Cell start, Cell step) const
{
    Cell cell = start;
    return std::ranges::all_of(word,
                               [&](char letter)
                               {
                                   // Has to come before the look-up; all_of stops at the first
                                   // false, so no cell outside the grid is turned into an index.
                                   if (!SIZE.contains(cell))
                                       return false;
                                   const char letterThere = _letters[SIZE.indexOf(cell)];
                                   cell = cell + step;
                                   // Words may cross where they agree: "cat" can run through the A
                                   // of a hidden BAG, but not through its G.
                                   return letterThere == GAP || letterThere == capitalOf(letter);
                               });
}

// Repeats the alphabet, reshuffled each time: in a regular pattern the words would stand out.
void Puzzle::fillGaps(Random& random)
{
    std::vector<char> alphabet('Z' - 'A' + 1);
    std::iota(alphabet.begin(), alphabet.end(), 'A');
    std::size_t nextIndex = 0;
    for (char& letter : _letters)
    {
        if (letter != GAP)
            continue;
        // True for the first gap and again after each 26 letters: 60 gaps take two whole alphabets
        // and 8 letters of a third.
        if (nextIndex == 0)
            random.shuffle(alphabet);
        letter = alphabet[nextIndex];
        nextIndex = (nextIndex + 1) % alphabet.size();
    }
}

std::string Puzzle::read(const std::vector<Cell>& line) const
{
    std::string word;
    for (const Cell cell : line)
        word += _letters[SIZE.indexOf(cell)];
    return word;
}

std::vector<Cell> Puzzle::lineBetween(Cell from, Cell to)
{
    const Cell offset = to - from;
    const int cols = std::abs(offset.col), rows = std::abs(offset.row);
    // A straight line has one offset of 0 or two of the same size: (3, -3) passes, (3, 2) doesn't.
    if (cols != 0 && rows != 0 && cols != rows)
        return {};
    const auto signOf = [](int number) { return (number > 0) - (number < 0); };
    const Cell step = {signOf(offset.col), signOf(offset.row)};
    std::vector<Cell> line = {from};
    // The check above makes sure that the steps hit `to`; without it this loop might not end. If
    // both ends are the same cell, it doesn't run and the line has that one cell.
    while (line.back() != to)
        line.push_back(line.back() + step);
    return line;
}

} // namespace wordsearch
