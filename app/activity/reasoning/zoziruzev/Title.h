/*
 * Hangs up the same four paintings that a deal would use, made by paintingsOf, but without
 * shuffling them: the unchanged one is on the far left. Which things differ is drawn anew on each
 * call.
 */
#pragma once

#include "app/activity/reasoning/zoziruzev/Forgeries.h"
#include "app/activity/reasoning/zoziruzev/Painting.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace zoziruzev
{

// The painting of the witch and its three forgeries, on the wall.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr const char* WITCH = "witch";
        constexpr float PAINTING_DISTANCE = 360;
        addBackground(0);
        const auto things = thingsOf(document().xml.child("Asset", "name", WITCH));
        // Centres four paintings: they hang at -540, -180, 180 and 540 from the middle.
        float x = stage::Stage::WIDTH / 2 - 1.5f * PAINTING_DISTANCE;
        for (const auto& parts : paintingsOf(things, stage::Stage::get().random()))
        {
            const auto painting = _screenshot->add<Painting>(content(), WITCH, parts);
            painting->setX(x);
            painting->swing();
            x += PAINTING_DISTANCE;
        }
    }
};

} // namespace zoziruzev
