/*
 * Draws the title picture: a strip of background with four nests, each holding a real Card that
 * can't be touched. The cards show 1 to 4 with the ascending sign, since Order::of(1) gives
 * numbers from low to high.
 */
#pragma once

#include "app/activity/thinking/zerirorudid/Card.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace zerirorudid
{

// The numbers from 1 to 4, each in its nest.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float SCALE = 0.6f;
        constexpr int CARD_COUNT = 4;
        const float bottom = stage::Stage::get().height() / 4;
        addBackground(bottom - 480);
        _scenery->setClip(stage::Rect{0, 0, stage::Stage::WIDTH, bottom});

        const auto eggTextures = textures("thread_");
        for (int i = 0; i < CARD_COUNT; ++i)
        {
            const auto nestWithEgg = _screenshot->add<stage::Node>();
            nestWithEgg->setScale(SCALE);
            // The centres lie at one to four fifths of the width, which leaves equal gaps at the
            // sides.
            nestWithEgg->setPosition((i + 1) * stage::Stage::WIDTH / (CARD_COUNT + 1), bottom / 2);
            nestWithEgg->setTouchable(false);
            nestWithEgg->add<stage::Image>(texture("nest"))->alignPivot();
            nestWithEgg->add<Card>(content(), eggTextures[i], i + 1, Order::of(1));
        }
    }
};

} // namespace zerirorudid
