/*
 * Builds the title picture from the game's own buttons on a strip of fabric, with no Cloth behind
 * them.
 */
#pragma once

#include "app/activity/observation/buttoncuts/ColorButton.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace buttoncuts
{

// Rows of buttons on jeans.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int COLS = 14, ROWS = 2;
        constexpr float CELL_SIZE = 128;
        _scenery->add<stage::TiledImage>(texture("tex_jeans"), stage::Stage::WIDTH,
                                         stage::Stage::get().height() / 4);
        // The colour follows the running index, so the second row starts with 14 % 6 = 2 and
        // differs from the first.
        for (int i = 0; i < COLS * ROWS; ++i)
            _screenshot->add<ColorButton>(content(), i % ColorButton::COLOR_COUNT)
                ->setPosition((i % COLS + 0.5f) * CELL_SIZE, (i / COLS + 0.5f) * CELL_SIZE);
        _screenshot->setX((stage::Stage::WIDTH - _screenshot->width()) / 2);
    }
};

} // namespace buttoncuts
