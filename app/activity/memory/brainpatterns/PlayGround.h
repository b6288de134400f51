#pragma once

#include "app/kit/FlipKey.h"
#include "app/kit/OneByOne.h"
#include "app/view/base/GameNode.h"

namespace brainpatterns
{

// A grid of tiles that all look alike. A few of them, chosen at random, make the pattern, and the player
// turns tiles to find it, one at a time.
class PlayGround : public GameNode
{
public:
    PlayGround(stage::Ref<GameContent> content, int cols, int rows, int patternSize);

    void showPattern();
    void hidePattern();
    bool isPatternFound() const { return _patternTiles.empty(); }
    // Called when a touched tile begins to turn. The next touched tile waits for showNext().
    void onChosen(std::function<void(bool isRight)> listener) { _onChosen = std::move(listener); }
    void showNext() { _choices.showNext(); }

private:
    stage::Ref<FlipKey> addTile(float x, float y);
    void turnUp(FlipKey& tile);
    void choose(FlipKey& tile);

    std::vector<stage::Ref<FlipKey>> _patternTiles; // those still to be found
    OneByOne _choices;
    std::function<void(bool isRight)> _onChosen;
};

} // namespace brainpatterns
