#pragma once

#include "app/model/Ranking.h"
#include "app/view/base/Colors.h"
#include "stage/display/Node.h"

namespace score
{

struct RowColors
{
    stage::Color odd = colors::MOSS, even = colors::MOSS_SHADE; // the first row is an odd one
    stage::Color mine = 0xEBED99, myText = stage::BLACK;
    stage::Color line = colors::RESULT_PAPER; // between the columns
    stage::Color note = 0xEBED99;             // of the text shown in place of rows
};

// One row of a ranking: rank, score and name. Rows touch each other.
class ScoreRenderer : public stage::Node
{
public:
    static constexpr float WIDTH = 490, HEIGHT = 48;

    // `index` is the row's place in the list, from 0.
    ScoreRenderer(const RankedPlayer& player, int index, const RowColors& colors = {});

    // Lets a light run over the row once.
    void lightUp();
};

} // namespace score
