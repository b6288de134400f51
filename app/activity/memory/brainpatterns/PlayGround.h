#pragma once

#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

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
    stage::Ref<stage::Button> addTile(float x, float y);
    void onTouched(stage::Button& tile);
    void judge(bool isRight);

    std::vector<stage::Ref<stage::Button>> _hidden; // what is still to be found of the pattern
};

} // namespace brainpatterns
