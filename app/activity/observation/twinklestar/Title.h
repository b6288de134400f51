/*
 * Sets one star of each pattern in a row across the title picture, their colours taken in turn
 * from COLORS.
 */
#pragma once

#include "app/activity/observation/twinklestar/StarNode.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace twinklestar
{

// One star of each pattern.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float groundY = stage::Stage::get().height() / 4;
        addBackground(-240);
        const int patternCount = static_cast<int>(textures("pattern_").size());
        // One gap more than there are stars leaves the same distance at both ends: 5 stars stand
        // at 1/6, 2/6 and so on up to 5/6 of the width.
        const float starDistance = stage::Stage::WIDTH / static_cast<float>(patternCount + 1);
        for (int i = 0; i < patternCount; ++i)
        {
            const auto star = _screenshot->add<StarNode>(content(), Star{i, i % int(std::size(COLORS))});
            // The stars zigzag about the middle of the strip: even ones 22 higher, odd ones 22
            // lower.
            star->setPosition(starDistance * static_cast<float>(i + 1), groundY / 2 + (i % 2 ? 22.f : -22.f));
        }
    }
};

} // namespace twinklestar
