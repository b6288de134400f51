#pragma once

#include "app/activity/space/dovuviriziz/Cake.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace dovuviriziz
{

// A cake of one layer of each kind, each narrower than the one below.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float CROP_TOP = 190; // of the background, to show the cakes on its shelf
        addBackground(-CROP_TOP);
        _scenery->setClip(stage::Rect{0, 0, stage::Stage::WIDTH, stage::Stage::get().height() / 4});
        constexpr int MIDDLE_X = static_cast<int>(stage::Stage::WIDTH) / 2;
        int halfWidth = MIDDLE_X / 2;
        for (int kind = 0; kind < static_cast<int>(textures("cake_").size());
             ++kind, halfWidth = halfWidth * 4 / 5)
            _screenshot
                ->add<Cake>(content(), kind, Span{MIDDLE_X - halfWidth, MIDDLE_X + halfWidth},
                            MIDDLE_X - halfWidth)
                ->setY(-Cake::HEIGHT * static_cast<float>(kind));
    }
};

} // namespace dovuviriziz
