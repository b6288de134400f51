#pragma once

#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace ridorirovira
{

// A row of balls in the evening sky.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float DISTANCE = 110, SCALE = 1.6f;
        const float groundY = stage::Stage::get().height() / 4;
        addBackground(-200); // high enough to show the tower's roof
        const auto pictures = textures("ball_");
        float x = (stage::Stage::WIDTH - DISTANCE * static_cast<float>(pictures.size() - 1)) / 2;
        for (const auto& picture : pictures)
        {
            const auto ball = _screenshot->add<stage::Image>(picture);
            ball->alignPivot();
            ball->setScale(SCALE);
            ball->setPosition(x, groundY - 56);
            x += DISTANCE;
        }
    }
};

} // namespace ridorirovira
