#pragma once

#include "app/activity/attention/rarozuzi/Bunny.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace rarozuzi
{

// The bunny at the edge of the wood.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float groundY = stage::Stage::get().height() / 4;
        const auto sun = _scenery->add<stage::Image>(texture("glow"));
        sun->setScale(5);
        sun->alignPivot();
        sun->setPosition(460, groundY / 4);

        addStrip("bg_forest1", 0x57B6E7, groundY - texture("bg_forest1")->height());
        addStrip("bg_grass1", 0x009AD9, groundY);
        add<Bunny>(content())->setPosition(stage::Stage::WIDTH / 4, groundY);
    }

private:
    // Repeats the picture across the screen and fills all below it with the tint.
    void addStrip(const char* picture, stage::Color tint, float y)
    {
        const auto strip = texture(picture);
        _scenery->add<stage::TiledImage>(strip, stage::Stage::WIDTH, strip->height(), tint)->setY(y);
        _scenery->add<stage::Quad>(stage::Stage::WIDTH, stage::Stage::get().height(), tint)
            ->setY(y + strip->height());
    }
};

} // namespace rarozuzi
