/*
 * Builds a still row of trees and lets four plain bee clips hover above it; hover() takes a bee's
 * current position as the middle of its path, so the bee has to be placed first.
 */
#pragma once

#include "app/activity/memory/feedingbee/Bee.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace feedingbee
{

// Bees above the trees.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float groundY = stage::Stage::get().height() / 4;
        addBackground();
        const auto trees = textures("tree_");
        for (int i = 0; i < static_cast<int>(trees.size()); ++i)
        {
            const auto tree = _scenery->add<stage::Image>(trees[i]);
            tree->alignPivot();
            tree->setPosition(100 + 270 * static_cast<float>(i), i % 2 == 0 ? groundY - 30 : 20);
        }
        for (const stage::Point place : {stage::Point{235, 95}, {500, 110}, {780, 95}, {1040, 110}})
        {
            const auto bee = _scenery->add<stage::Clip>(textures("bee_"), 60.f);
            bee->alignPivot();
            bee->setPosition(place);
            hover(*bee);
        }
    }

private:
    // Lets a bee fly in a horizontal figure of eight, facing ahead.
    static void hover(stage::Node& bee)
    {
        constexpr double ROUND_TIME = 6;
        const stage::Point middle = bee.position();
        // The random start within the 6 s round keeps the bees out of step.
        bee.steps().everyFrame(
            [&bee, middle, time = stage::Stage::get().random().between(0, ROUND_TIME)](double elapsed) mutable
            {
                time += elapsed;
                const auto angle = static_cast<float>(time / ROUND_TIME) * 2 * stage::PI;
                // While x swings once, y swings twice, which gives an eight 120 wide and 56 high.
                bee.setPosition(middle + stage::Point{60 * std::sin(angle), 28 * std::sin(2 * angle)});
                // The heading comes from the derivatives of both terms, 60 * cos(angle) and 2 * 28
                // * cos(2 * angle), so it has to change with them. At angle 0 it is about 43
                // degrees.
                bee.setRotation(std::atan2(56 * std::cos(2 * angle), 60 * std::cos(angle)));
            });
    }
};

} // namespace feedingbee
