/*
 * Reads a level's puzzle from the activity's document and turns it into pairs of outlets. The run
 * count picks the puzzle and wraps round after the last one.
 */
#include "app/activity/thinking/zizazuvavu/Puzzles.h"

#include <sstream>

using namespace stage;

namespace zizazuvavu
{

// `kind` must be 0 to 7, the range of COLORS.
PipeField::Pair pairOf(int kind, Cell first, Cell second)
{
    constexpr Color COLORS[] = {0xFF1D25, 0x7AC943, 0x3FA9F5, 0xFCEE21,
                                0xB44384, 0x817612, 0xF89C29, 0xC693EC};
    return {{first, second}, COLORS[kind], "sign_" + std::to_string(kind)};
}

std::vector<PipeField::Pair> puzzlePairs(const ActivityDocument& document, int level, int runCount)
{
    const auto puzzles = document.xml.children("difficulty")[level - 1].children("level");

    // "4,3,1,5, 1,1,2,3" is two pairs: the column and row of each end, counted from 1.
    std::istringstream text(puzzles[runCount % puzzles.size()].text());
    std::vector<PipeField::Pair> pairs;
    char comma = 0;
    const auto readEnd = [&]
    {
        Cell end;
        text >> end.col >> comma >> end.row >> comma;
        return end - Cell{1, 1};
    };
    // No comma follows the last row, so reading one fails there and ends the loop, after the final
    // pair has been stored.
    while (text)
    {
        const Cell first = readEnd(), second = readEnd();
        pairs.push_back(pairOf(static_cast<int>(pairs.size()), first, second));
    }
    return pairs;
}

} // namespace zizazuvavu
