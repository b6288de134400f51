/*
 * Draws the title picture: five tubes stand in a row on the scenery, which is clipped to the top
 * quarter of the stage.
 */
#pragma once

#include "app/activity/reasoning/dorazuzidozori/TestTube.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace dorazuzidozori
{

// Three tubes to sort, and two empty ones. Only their upper halves can be seen.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float GAP = 106;
        const float groundY = stage::Stage::get().height() / 4;
        _scenery->setClip(stage::Rect{0, 0, stage::Stage::WIDTH, groundY});
        addBackground(groundY - 576);
        const auto row = _scenery->add<stage::Node>();
        // The row starts 195 above the clip's lower edge, so whatever reaches further down is cut
        // off.
        row->setPosition(GAP, groundY - 195);
        for (const Rack::Tube& spheres :
             {Rack::Tube{1, 0, 1, 0}, Rack::Tube{0, 1, 2, 2}, Rack::Tube{2, 1, 2, 0}, {}, {}})
        {
            // childCount() is read before the tube is added, so the third tube gets 2 * (128 +
            // 106) = 468.
            const float x = (TestTube::TUBE_WIDTH + GAP) * static_cast<float>(row->childCount());
            row->add<TestTube>(content(), spheres)->setX(x);
        }
    }
};

} // namespace dorazuzidozori
