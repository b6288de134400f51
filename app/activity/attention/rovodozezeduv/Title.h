/*
 * Draws the title picture: four donuts sitting in baskets, and a Swing between them that starts at
 * once and is never cut here. Its layout depends on the stage's height, with the ground a quarter
 * of the way down.
 */
#pragma once

#include "app/activity/attention/rovodozezeduv/Swing.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace rovodozezeduv
{

// A donut that swings between four others, which are already caught.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float groundY = stage::Stage::get().height() / 4;
        addBackground(-400);
        const auto donuts = textures("donut_");
        int donutIndex = 0;
        for (const float x : {80.f, 280.f, 1000.f, 1200.f})
        {
            const auto put = [this, x](const stage::Ref<stage::Texture>& picture, float pivotY, float y)
            {
                // Later images cover earlier ones, so each donut must be put between the inside of
                // its basket and the front.
                const auto image = _scenery->add<stage::Image>(picture);
                image->alignPivot(0.5f, pivotY);
                image->setPosition(x, y);
            };
            put(texture("basket_inside"), 0, groundY - 50);
            // The index is raised before use, which leaves the first donut for the swing; five
            // pictures are needed.
            put(donuts[++donutIndex], 1, groundY);
            put(texture("catching_hand"), 0, groundY - 50);
        }

        constexpr float SCALE = 0.9f, SWING_DEPTH = 270; // how far below the lamp's top the donut swings
        constexpr stage::Point START{108, 91};
        const auto swing = _scenery->add<Swing>(content(), donuts.front(), START, stage::Point{});
        swing->setPivot(stage::Stage::WIDTH / 2, 0);
        // On a low stage the swing moves up to keep its donut near the ground: groundY = 200 gives
        // 200 - 243 = -43, while 300 gives 0.
        swing->setPosition(stage::Stage::WIDTH / 2, std::min(0.f, groundY - SCALE * SWING_DEPTH));
        swing->setScale(SCALE);
        swing->start();
    }
};

} // namespace rovodozezeduv
