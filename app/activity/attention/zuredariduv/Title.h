/*
 * Builds the title picture of a school of fish and keeps it moving. initScreenShot() makes the
 * fish once and hands swim() to a per-frame step; swim() derives their positions from one shared
 * distance, so the spacing between neighbours stays fixed.
 */
#pragma once

#include "app/activity/attention/zuredariduv/Flock.h"
#include "app/kit/Actor.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

#include <cmath>

namespace zuredariduv
{

// Fish of all kinds swim along a wave.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        addBackground(0);
        for (int i = 0; i < FISH_COUNT; ++i)
            _fish.push_back(
                _scenery->add<Actor>(content()->assets, Flock::animationOf(i % Flock::KIND_COUNT)));
        swim(0);
        steps().everyFrame([this](double elapsed) { swim(elapsed); });
    }

private:
    static constexpr int FISH_COUNT = 19; // enough to reach beyond both edges of long phones

    void swim(double elapsed)
    {
        constexpr float FISH_DISTANCE = 106, SPEED = 40, LOOP_LENGTH = FISH_DISTANCE * FISH_COUNT,
                        WIDTH = stage::Stage::WIDTH;
        const float quarterHeight = stage::Stage::get().height() / 4;
        _travelledDistance = std::fmod(_travelledDistance + SPEED * static_cast<float>(elapsed), LOOP_LENGTH);
        for (int i = 0; i < FISH_COUNT; ++i)
        {
            // The loop is 19 * 106 = 2014 long and centred on the stage, so a fish leaves on the
            // right and returns on the left equally far beyond the edges.
            const float x = std::fmod(_travelledDistance + FISH_DISTANCE * static_cast<float>(i), LOOP_LENGTH)
                - (LOOP_LENGTH - WIDTH) / 2;
            // One full wave per stage width, with y between 0.25 and 0.75 of quarterHeight.
            _fish[i]->setPosition(x, quarterHeight * (0.5f - 0.25f * std::sin(2 * stage::PI * x / WIDTH)));
        }
    }

    std::vector<stage::Ref<Actor>> _fish;
    float _travelledDistance = 0;
};

} // namespace zuredariduv
