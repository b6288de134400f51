/*
 * Draws the title picture as a row of items on the shifted background, all at one height and in
 * one layer, so that a single filter gives each its shadow.
 */
#pragma once

#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"

namespace dovuziviv
{

// The knife, a pizza and a cheese on the laid table.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        // The background moves up by a quarter of the screen's height and the items' centres lie
        // that far down: at 200 on a screen 800 high.
        const float bandTop = stage::Stage::get().height() / 4;
        addBackground(-bandTop);
        const auto itemLayer = _scenery->add<stage::Node>();
        itemLayer->setFilter(stage::Filter::shadow({.distance = 7, .color = stage::SHADE, .blur = 5}));
        const auto put = [&](const char* picture, float x, float scale = 1)
        {
            const auto image = itemLayer->add<stage::Image>(texture(picture));
            image->alignPivot();
            image->setPosition(x, bandTop);
            image->setScale(scale);
        };
        put("knife", 256);
        // The plate goes in first, so that the food lies on top of it.
        for (const auto& [food, x] : {std::pair{"food_pizza2", 640.f}, {"food_cheese2", 1024.f}})
        {
            put("plate", x, 0.82f);
            put(food, x);
        }
    }
};

} // namespace dovuziviv
