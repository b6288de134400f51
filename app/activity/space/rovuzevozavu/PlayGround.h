#pragma once

#include "app/activity/space/rovuzevozavu/Wood.h"
#include "app/kit/Actor.h"
#include "app/view/base/GameNode.h"

namespace rovuzevozavu
{

// Shows a wood: clearings, bushes and the fox.
class PlayGround : public GameNode
{
public:
    static constexpr double STEP_TIME = 1;

    explicit PlayGround(stage::Ref<GameContent> content);

    void show(const Wood& wood);
    void growBush(Cell cell);
    // Lets the fox walk to `to`, which must be next to its cell.
    void moveFox(Cell to);

private:
    stage::Ref<stage::Node> addBush(Cell cell);

    stage::Ref<stage::Node> _bushes;
    stage::Ref<Actor> _fox;
};

} // namespace rovuzevozavu
