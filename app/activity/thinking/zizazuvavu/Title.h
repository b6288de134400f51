#pragma once

#include "app/kit/PipeField.h"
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
        const std::vector<std::pair<stage::Color, std::vector<Cell>>> pipes = {
            {0xFF1D25, {{0, 0}, {2, 0}, {2, 1}, {0, 1}}},
            {0xFCEE21, {{3, 0}, {6, 0}}},
            {0x3FA9F5, {{3, 1}, {6, 1}}},
            {0x7AC943, {{9, 0}, {7, 0}, {7, 1}, {9, 1}}},
            {0xC693EC, {{10, 0}, {13, 0}}},
            {0xF89C29, {{10, 1}, {13, 1}}},
        };
        std::vector<PipeField::Pair> pairs;
        for (const auto& [color, corners] : pipes)
            pairs.push_back({{corners.front(), corners.back()}, color});
        const auto field = _screenshot->add<PipeField>(content()->assets, GridSize{14, 2}, pairs);
        for (const auto& [color, corners] : pipes)
            field->draw(corners);
        field->setTouchable(false);
        field->setX((stage::Stage::WIDTH - field->width()) / 2);
    }
};

} // namespace zizazuvavu
