#pragma once

#include "app/activity/attention/rovodozezeduv/Swing.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace rovodozezeduv
{

// A donut that swings between those that hands have caught.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float LOWEST = 385; // that the donut comes below its rope's top
        const float ground = stage::Stage::get().height() / 4;
        addGround(-400);
        const auto donuts = textures("donut_");
        const auto swing = _scenery->add<Swing>(content(), donuts.front());
        swing->setPivot(stage::Stage::WIDTH / 2, Swing::TOP);
        swing->setX(stage::Stage::WIDTH / 2);
        swing->setScale(ground / LOWEST);
        swing->start();

        int kind = 0;
        for (const float x : {110.f, 330.f, 950.f, 1170.f})
        {
            const auto put = [this, x](const stage::Ref<stage::Texture>& picture, float partY, float y)
            {
                const auto image = _scenery->add<stage::Image>(picture);
                image->alignPivot(0.5f, partY);
                image->setPosition(x, y);
            };
            put(texture("basket_inside"), 0, ground - 50);
            put(donuts[++kind], 1, ground);
            put(texture("catching_hand"), 0, ground - 50);
        }
    }
};

} // namespace rovodozezeduv
