#pragma once

#include "app/activity/imagination/colormatch/Card.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace colormatch
{

// Four creatures that are labelled with the wrong colors.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float CARD_DISTANCE = 1.4f * Card::SIZE;
        constexpr float SHELVES_BOTTOM = 560; // in the background picture
        addBackground(stage::Stage::get().height() / 4 - SHELVES_BOTTOM);
        for (int i = 0; i < 4; ++i)
            _screenshot->add<Card>(content(), Label{i + 1, i})
                ->setX(stage::Stage::WIDTH / 2 + CARD_DISTANCE * (static_cast<float>(i) - 1.5f));
        _screenshot->setTouchable(false);
    }
};

} // namespace colormatch
