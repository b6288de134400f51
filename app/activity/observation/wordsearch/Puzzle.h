#pragma once

#include "app/kit/Grid.h"
#include "app/kit/Ring.h"

#include <string>
#include <vector>

namespace wordsearch
{

// Letters in which seven words are hidden: to the right, downwards, or down to the right. The first word
// has three letters, the others have more. Each deal goes on in the vocabulary where the previous deal ended.
class Puzzle
{
public:
    static constexpr int WORD_COUNT = 7;
    static constexpr GridSize SIZE = {15, 10};

    Puzzle() = default;
    Puzzle(std::vector<std::string> vocabulary, stage::Random& random); // words in lower case

    void deal(stage::Random& random);

    const std::vector<std::string>& words() const { return _words; }
    const std::string& letters() const { return _letters; } // row by row, in capitals
    std::string read(const std::vector<Cell>& line) const;

    // Returns all cells from `from` to `to`; none if the two share no row, column or diagonal.
    static std::vector<Cell> lineBetween(Cell from, Cell to);

private:
    bool hide(const std::string& word);
    bool fits(const std::string& word, Cell start, Cell step) const;
    void fillGaps(stage::Random& random);

    Ring<std::string> _vocabulary;
    int _vocabularySize = 0;
    std::vector<std::string> _words;
    std::string _letters;
    Ring<Cell> _starts, _steps; // places and directions to try for the next word
};

} // namespace wordsearch
