/*
 * Draws the title picture: a jelly that runs between two springs in an endless loop. Spring and
 * Hero are the same classes as in the game, but here a timeline moves them and no Course is
 * involved.
 */
#pragma once

#include "app/activity/imagination/freejelly/Hero.h"
#include "app/activity/imagination/freejelly/Spring.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace freejelly
{

// The jelly runs to and fro between two springs.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float WIDTH = stage::Stage::WIDTH, TILE_SIZE = Course::TILE_SIZE;
        constexpr double RUN_TIME = 2;
        _scenery->add<stage::TiledImage>(texture("tile_ground"), WIDTH, stage::Stage::get().height() / 2);
        const auto addSpring = [this](Direction direction, float x)
        {
            const auto spring = _screenshot->add<Spring>(*content(), direction);
            spring->setX(x);
            return spring;
        };
        const auto leftSpring = addSpring(Direction::RIGHT, TILE_SIZE / 2),
                   rightSpring = addSpring(Direction::LEFT, WIDTH - TILE_SIZE / 2);
        const auto hero = _screenshot->add<Hero>(*content(), Direction::RIGHT);
        // The springs are centred half a tile from the sides, so this puts the jelly's edge a
        // whole tile in, and the far end of the run mirrors it.
        const float startX = TILE_SIZE + hero->width() / 2;
        hero->setX(startX);
        // Builds the action for one end of the run. It refers to the nodes themselves, since the
        // local handles are gone by the time the timeline calls it.
        const auto bounceAction = [&hero = *hero](const stage::Ref<Spring>& spring, Direction direction)
        {
            return [&hero, &spring = *spring, direction]
            {
                spring.bounce();
                hero.turnTo(direction);
            };
        };
        hero->timeline()
            .move(*hero, RUN_TIME, {.x = WIDTH - startX, .ease = stage::Ease::LINEAR})
            .call(bounceAction(rightSpring, Direction::LEFT))
            .move(*hero, RUN_TIME, {.x = startX, .ease = stage::Ease::LINEAR})
            .call(bounceAction(leftSpring, Direction::RIGHT))
            .repeat();
    }
};

} // namespace freejelly
