/*
 * Shows one solved problem as a still picture, built from the game's own basket and cards: 9 and
 * 16 fruits beside a basket that asks for 25.
 */
#pragma once

#include "app/activity/composition/addup/NumberCard.h"
#include "app/activity/composition/addup/ProblemCard.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace addup
{

// A problem and its answer.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float MIDDLE = stage::Stage::WIDTH / 2, DISTANCE = 440;
        addBackground(-120);
        const auto basket = _screenshot->add<ProblemCard>(content());
        basket->setValue(25);
        basket->setX(MIDDLE - DISTANCE);
        for (const int value : {9, 16})
        {
            const auto card = _screenshot->add<NumberCard>(content());
            // The same problem number for both cards gives them the same fruit.
            card->update(value, 1);
            card->setX(value == 9 ? MIDDLE : MIDDLE + DISTANCE);
            card->setTouchable(false);
        }
    }
};

} // namespace addup
