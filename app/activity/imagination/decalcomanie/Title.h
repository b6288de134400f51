#pragma once

#include "app/activity/imagination/decalcomanie/Photo.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace decalcomanie
{

// The upper half of a picture in all colours.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int NO_COLORED = 20;
        const auto photo = _screenshot->add<Photo>(content());
        photo->draw(Pattern(NO_COLORED, Pattern::NO_COLORS, stage::Stage::get().random()));
        const float ground = stage::Stage::get().height() / 4;
        const float half = photo->height() / 2;
        photo->setClip(stage::Rect{-stage::Stage::WIDTH / 2, -half, stage::Stage::WIDTH, half});
        photo->setScale((ground - 16) / half);
        photo->setPosition(stage::Stage::WIDTH / 2, ground);
    }
};

} // namespace decalcomanie
