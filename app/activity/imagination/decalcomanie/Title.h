/*
 * Fills the title screen with a photo of a random pattern: 20 cells take the five colours by
 * turns, so four cells get each colour, and the rest stay blank.
 */
#pragma once

#include "app/activity/imagination/decalcomanie/Photo.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace decalcomanie
{

// A picture in all colours.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int COLORED_COUNT = 20;
        const auto photo = _screenshot->add<Photo>(content());
        photo->draw(Pattern(COLORED_COUNT, Pattern::COLOR_COUNT, stage::Stage::get().random()));
        photo->setPosition(stage::Stage::WIDTH / 2, 0);
    }
};

} // namespace decalcomanie
