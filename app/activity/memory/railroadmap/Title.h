/*
 * Builds the title picture from a real PlayGround with a hand-made map, which takes no touches.
 */
#pragma once

#include "app/activity/memory/railroadmap/PlayGround.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace railroadmap
{

// A short rail from the train to its station.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        // A single row: the rocks at both ends lie outside the rail from column 1 to column 5.
        const Map map{.size = {7, 1}, .ends = {{{1, 0}, {5, 0}}}, .rocks = {{0, 0}, {6, 0}}};
        const auto field = _screenshot->add<PlayGround>(content()->assets, map);
        field->draw({map.ends[0], map.ends[1]});
        field->setTouchable(false);
        field->setX((stage::Stage::WIDTH - field->width()) / 2);
    }
};

} // namespace railroadmap
