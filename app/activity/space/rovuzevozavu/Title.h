/*
 * Shows a freshly dealt wood of level 1, so the title has 13 bushes planted at random, scaled to
 * the full width.
 */
#pragma once

#include "app/activity/space/rovuzevozavu/PlayGround.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace rovuzevozavu
{

// The fox and the bushes around it.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        addBackground(-400);
        const auto wood = _scenery->add<PlayGround>(content());
        wood->show(Wood::deal(1, stage::Stage::get().random()));
        wood->setScale(stage::Stage::WIDTH / wood->width());
        // Centres the wood in the top quarter of the stage. If it is taller than that, y becomes
        // negative and it sticks out equally above and below: 300 - 500 gives -100.
        wood->setY((stage::Stage::get().height() / 4 - wood->height()) / 2);
    }
};

} // namespace rovuzevozavu
