/*
 * Draws a finished field as the title picture, from a fixed list of pipes. Each pipe's first and
 * last corners become the ends of a pair, and the field then draws the whole line.
 */
#pragma once

#include "app/activity/thinking/zizazuvavu/Puzzles.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace zizazuvavu
{

// Two rows full of pipes.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        // Each entry is a kind and the corners of its pipe. Together they cover all 28 cells of
        // the 14 by 2 field.
        const std::vector<std::pair<int, std::vector<Cell>>> pipes = {
            {0, {{0, 0}, {2, 0}, {2, 1}, {0, 1}}}, {3, {{3, 0}, {6, 0}}},   {2, {{3, 1}, {6, 1}}},
            {1, {{9, 0}, {7, 0}, {7, 1}, {9, 1}}}, {7, {{10, 0}, {13, 0}}}, {6, {{10, 1}, {13, 1}}},
        };
        std::vector<PipeField::Pair> pairs;
        for (const auto& [kind, corners] : pipes)
            pairs.push_back(pairOf(kind, corners.front(), corners.back()));
        const auto field = _screenshot->add<PipeField>(content()->assets, GridSize{14, 2}, pairs);
        for (const auto& [kind, corners] : pipes)
            field->draw(corners);
        field->setTouchable(false);
        field->setX((stage::Stage::WIDTH - field->width()) / 2);
    }
};

} // namespace zizazuvavu
