/*
 * Shows a grid of 8 x 2 tiles that plays by itself. Its pattern is drawn once, so the same eight
 * tiles turn up in each round.
 */
#pragma once

#include "app/activity/memory/brainpatterns/PlayGround.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace brainpatterns
{

// Two rows of tiles whose pattern comes and goes.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

    void onTitleScreenReveal() override
    {
        // A round takes 0.5 + 1.5 + 1 = 3 seconds. The tiles must exist by then.
        timeline()
            .wait(0.5)
            .call([this] { _tiles->showPattern(); })
            .wait(1.5)
            .call([this] { _tiles->hidePattern(); })
            .wait(1)
            .repeat();
    }

protected:
    void initScreenShot() override
    {
        addBackground();
        _tiles = _screenshot->add<PlayGround>(content(), 8, 2, 8);
        _tiles->setX((stage::Stage::WIDTH - _tiles->width()) / 2);
        // A touched tile would drop out of the pattern and call a listener that isn't set here.
        _tiles->setTouchable(false);
    }

private:
    stage::Ref<PlayGround> _tiles;
};

} // namespace brainpatterns
