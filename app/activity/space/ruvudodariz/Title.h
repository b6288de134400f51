/*
 * Composes the title's still picture: sky, a blue and a sandy strip in the scenery, then ball,
 * goal, crab and three starfish on the sand. Heights derive from the ground line at a quarter of
 * the stage's height, and the places in between from the distance of ball and goal.
 */
#pragma once

#include "app/activity/space/ruvudodariz/StarFish.h"
#include "app/activity/space/shared/Sky.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Clip.h"

namespace ruvudodariz
{

// The ball, the goal, and what lies between them.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float groundY = stage::Stage::get().height() / 4;
        _scenery->add<space::Sky>(groundY);
        const auto addStrip = [&](float from, float to, stage::Color farColor, stage::Color nearColor)
        {
            const auto strip = _scenery->add<stage::Quad>(stage::Stage::WIDTH, groundY * (to - from));
            strip->setY(groundY * from);
            strip->setColors({farColor, farColor, nearColor, nearColor});
        };
        addStrip(0.55f, 0.88f, 0x08ACFF, 0x0073AD);
        addStrip(0.88f, 1, 0xFFEBB8, 0xE9BC74);
        const auto placeOnGround = [&](stage::Ref<stage::Image> image, float x)
        {
            image->alignPivot(0.5f, 1);
            image->setPosition(x, groundY);
            return _screenshot->add(image);
        };
        const auto ball = placeOnGround(stage::make<stage::Image>(texture("ball")), 80);
        const auto goal =
            placeOnGround(stage::make<stage::Image>(texture("goalpost")), stage::Stage::WIDTH - 60);
        // Shrinks a goal that is too high, but never enlarges one. With the ground at 200, a
        // picture 240 high gets 180 / 240 = 0.75.
        goal->setScale(std::min(1.f, 0.9f * groundY / goal->height()));
        // A quarter of the way. The starfish take the three inner quarter marks, and the crab
        // stands halfway between the last of them and the goal.
        const float step = (goal->x() - ball->x()) / 4;
        placeOnGround(stage::make<stage::Clip>(textures("crab_idle_"), 24.f), goal->x() - step / 2);
        for (int i = 1; i <= 3; ++i)
        {
            const auto starfish = _screenshot->add<StarFish>(content(), i);
            starfish->setPosition(ball->x() + i * step,
                                  i == 2 ? groundY / 2 : groundY - starfish->height() / 2);
        }
    }
};

} // namespace ruvudodariz
