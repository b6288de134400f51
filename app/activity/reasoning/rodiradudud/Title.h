/*
 * Composes the title picture from a real clock, scaled to the stage height, and four tinted card
 * suits with shadows. The suits have fixed places in a slightly uneven row, while the place and
 * size of the clock follow the stage.
 */
#pragma once

#include "app/activity/reasoning/rodiradudud/Clock.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"

namespace rodiradudud
{

// The clock, half behind the game's name, and the four symbols beside it.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float groundY = stage::Stage::get().height() / 4;
        const auto clock = _scenery->add<Clock>(content());
        // Makes the clock 1.8 times groundY high, whatever its own height is. On a stage 800 units
        // high, groundY is 200 and the clock 360.
        clock->setScale(groundY / clock->height() * 1.8f);
        clock->setPosition(stage::Stage::WIDTH / 4, groundY);

        addSuit("symbol_heart", 0xE3E884, {620, 100});
        addSuit("symbol_diamond", 0xBFE7F7, {780, 76});
        addSuit("symbol_clover", 0xA6ADA4, {940, 108});
        // Only the spade is tilted, by 45 degrees.
        addSuit("symbol_spade", 0xCEBBB2, {1100, 84}, -stage::PI / 4);
    }

private:
    void addSuit(const char* picture, stage::Color color, stage::Point place, float rotation = 0)
    {
        const auto suit = _screenshot->add<stage::Image>(texture(picture));
        // With the pivot in the middle, `place` means the centre of the suit, and the spade turns
        // about that point.
        suit->alignPivot();
        suit->setTint(color);
        suit->setPosition(place);
        suit->setRotation(rotation);
        suit->setFilter(stage::Filter::shadow());
    }
};

} // namespace rodiradudud
