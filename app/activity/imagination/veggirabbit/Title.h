/*
 * Builds the title picture from a background, a row of veggies and a farmer, whose pictures all
 * stand with their bottom edge on one ground line, a quarter down the screen.
 */
#pragma once

#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace veggirabbit
{

// A row of veggies, and the farmer who grew them.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float VEGGIE_DISTANCE = 128;
        const float groundY = stage::Stage::get().height() / 4;
        constexpr float FENCE_BOTTOM = 345; // in the background picture
        // Brings the bottom of the fence to the ground line. On a stage 800 high that is 200 - 345
        // = -145.
        addBackground(groundY - FENCE_BOTTOM);
        const auto addPicture = [this, groundY](const stage::Ref<stage::Texture>& picture, float x)
        {
            const auto image = _screenshot->add<stage::Image>(picture);
            image->alignPivot(0.5f, 1);
            image->setPosition(x, groundY);
        };
        const auto veggies = textures("veggi_");
        constexpr int VEGGIE_COUNT = 8;
        // The middles run from 96 to 992 in steps of 128. The pictures start over if there are
        // fewer than eight.
        for (int i = 0; i < VEGGIE_COUNT; ++i)
            addPicture(veggies[i % veggies.size()], VEGGIE_DISTANCE * (static_cast<float>(i) + 0.75f));
        addPicture(texture("old_farmer"), stage::Stage::WIDTH - VEGGIE_DISTANCE);
    }
};

} // namespace veggirabbit
