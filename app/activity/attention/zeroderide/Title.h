#pragma once

#include "app/view/base/BaseTitle.h"
#include "app/view/base/PlayScreen.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace zeroderide
{

// The balloon above the clouds.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        PlayScreen{.background = "ZeroDeride_bg"}.addBackground(*_scenery, *content()->assets);
        const auto balloon = _screenshot->add<stage::Image>(texture("balloon_yellow"));
        balloon->alignPivot(0.5f, 1);
        balloon->setPosition(stage::Stage::WIDTH / 4, stage::Stage::get().height() / 4 - 14);
    }
};

} // namespace zeroderide
