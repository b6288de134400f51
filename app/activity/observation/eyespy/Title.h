#pragma once

#include "app/activity/observation/eyespy/Game.h"
#include "app/view/base/BaseTitle.h"
#include "app/view/base/PlayScreen.h"
#include "stage/Stage.h"

namespace eyespy
{

// Rows of things from the market, as wide as the screen.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float SIZE = ItemBlock::SIZE;
        const float ground = stage::Stage::get().height() / 4;
        PlayScreen{.background = Game::BACKGROUND}.addBackground(*_scenery, *content()->assets);
        _scenery->setClip(stage::Rect{0, 0, stage::Stage::WIDTH, 2 * ground});
        stage::Point place = {SIZE / 2, ground - SIZE / 2};
        for (const auto& item : ItemBlock::itemsOf(document()))
        {
            _scenery->add<ItemBlock>(content(), item)->setPosition(place);
            place.x += SIZE;
            if (place.x - SIZE / 2 < stage::Stage::WIDTH)
                continue;
            place = {SIZE / 2, place.y - SIZE};
            if (place.y < -SIZE / 2)
                return;
        }
    }
};

} // namespace eyespy
