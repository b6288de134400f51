/*
 * Draws the title picture: a band of earth in the scenery, and on the screenshot the school with a
 * row of tinted cars to its right. All pictures stand on one ground line, a quarter of the stage's
 * height down, because each is raised by its own height.
 */
#pragma once

#include "app/activity/imagination/homewardtrain/Train.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace homewardtrain
{

// Six cars leave the school.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr stage::Color COLORS[] = {0xFFF100, 0xF284AB, 0x52CC00, 0x00FFFF, 0xE6E6E6, 0x8C54A1};
        const float groundY = stage::Stage::get().height() / 4;
        _scenery->add<stage::TiledImage>(texture("isotile_earth"), stage::Stage::WIDTH, 2 * groundY);
        const auto addPicture = [&](const char* pictureName, float x)
        {
            const auto image = _screenshot->add<stage::Image>(texture(pictureName));
            image->setPosition(x, groundY - image->height());
            return image;
        };
        // The row begins 40 beyond the school's right edge, so a school 200 wide puts the first
        // car at 370 and the second at 498.
        float x = addPicture("iso_school", 130)->bounds().right() + 40;
        for (const stage::Color color : COLORS)
        {
            addPicture("iso_car_forward_02", x)->setTint(color);
            x += 128;
        }
    }
};

} // namespace homewardtrain
