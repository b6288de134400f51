#pragma once

#include "app/activity/observation/wordsearch/Puzzle.h"
#include "app/view/base/GameNode.h"
#include "app/view/base/RisingMark.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace wordsearch
{

// The letters on their ivory tiles. The player draws straight lines over them, and each line is reported.
class Board : public GameNode
{
public:
    static constexpr const char* CHECK_ANSWER = "check_answer"; // an event with the "word" in capitals
    static constexpr float TILE_SIZE = 56;

    explicit Board(stage::Ref<GameContent> content);

    void init(const Puzzle& puzzle); // keeps a pointer to `puzzle`
    void markReportedLine(bool isCorrect);

private:
    void onTouched(const stage::Touch& touch);
    void highlight(const std::vector<Cell>& line);

    const Puzzle* _puzzle = nullptr;
    stage::Ref<stage::Shape> _founded, _highlight; // colour the found words, and the line being drawn
    std::vector<stage::Ref<stage::Text>> _letters;
    Cell _start;
    std::vector<Cell> _reportedLine;
    stage::Ref<RisingMark> _mark;
};

} // namespace wordsearch
