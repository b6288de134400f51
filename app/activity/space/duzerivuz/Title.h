#pragma once

#include "app/activity/space/duzerivuz/Saucer.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace duzerivuz
{

// A row of plates: the model, and three to choose from.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float SAUCER_DISTANCE = 250, CROP_TOP = 140; // cropped to show the background's tangerines
        addBackground(-CROP_TOP);
        const Puzzle puzzle = Puzzle::deal({2, 2}, static_cast<int>(textures("shape_").size()), 2,
                                           stage::Stage::get().random());
        float x = 0;
        for (const Pattern& pattern :
             {puzzle.model, puzzle.wrongPatterns[0], puzzle.model, puzzle.wrongPatterns[1]})
        {
            const auto saucer =
                _screenshot->add<Saucer>(content(), x == 0 ? "plate_center" : "plate_satellite");
            saucer->draw(pattern, puzzle.grid);
            saucer->setX(x += SAUCER_DISTANCE);
        }
    }
};

} // namespace duzerivuz
