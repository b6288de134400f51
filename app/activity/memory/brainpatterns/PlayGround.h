#pragma once

#include "app/kit/FlipKey.h"
#include "app/view/base/GameNode.h"

namespace brainpatterns
{

// A grid of tiles that all look alike. A few of them, drawn by chance, make the pattern, and the player turns
// tiles to find it. It reports each turned tile, and the end at the last one or the first wrong one, as a
// board does.
class PlayGround : public GameNode
{
public:
    PlayGround(stage::Ref<GameContent> content, int cols, int rows, int noTargets);

    void showPattern();
    void hidePattern();

private:
    stage::Ref<FlipKey> addTile(float x, float y);
    void onTouched(FlipKey& tile);
    void judge(bool isRight);

    std::vector<stage::Ref<FlipKey>> _hidden; // what is still to be found of the pattern
};

} // namespace brainpatterns
