/*
 * Shows ten half-size flowers that keep blooming in a wave. Each flower ages by itself, and a
 * frame handler on its holder reopens it once it has faded.
 */
#pragma once

#include "app/activity/observation/fastclick/Flower.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace fastclick
{

// A row of flowers that open and close, one shortly after the other.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int FLOWER_COUNT = 10;
        constexpr float STEP = stage::Stage::WIDTH / (FLOWER_COUNT + 1);
        constexpr double HEAD_START = 8 / bloom::STEPS_PER_SECOND;
        const float groundY = stage::Stage::get().height() / 4;
        constexpr float CALM_PART_Y = 330; // in the background picture
        addBackground(-CALM_PART_Y);
        const auto pictures = textures("flower_");
        for (int i = 0; i < FLOWER_COUNT; ++i)
        {
            // `Flower::setAge()` overwrites the flower's own scale in each frame, so the half size
            // has to be set on a parent node.
            const auto holder = _screenshot->add<stage::Node>();
            holder->setPosition(STEP * static_cast<float>(i + 1), groundY / 2);
            holder->setScale(0.5f);
            const auto flower = holder->add<Flower>(pictures[i % pictures.size()]);
            // Neighbours are 8 steps apart. The last flower starts at step 72 of 112, so none
            // begins faded.
            flower->setAge(HEAD_START * i);
            holder->steps().everyFrame(
                [&flower = *flower](double)
                {
                    if (flower.hasFaded())
                        flower.open();
                });
        }
    }
};

} // namespace fastclick
