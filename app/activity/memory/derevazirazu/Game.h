#pragma once

#include "app/activity/memory/derevazirazu/PhotoFrame.h"
#include "app/kit/OneByOne.h"
#include "app/view/base/BaseGame.h"

namespace derevazirazu
{

// Shows two badges, each with a part of an outfit in one colour, and then a wall of bears, who soon hide. The
// player has to find the two bears who match the badges. A second wrong choice loses the level.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;
    void init(int level) override;

private:
    void hangFrames(const std::vector<Outfit>& outfits, int cols);
    void addBadge(const Outfit& outfit, float x);
    void showBears();
    void hideBears();
    void choose(PhotoFrame& frame, bool isRight);

    stage::Ref<stage::Node> _wall, _badges;
    std::vector<stage::Ref<PhotoFrame>> _frames;
    OneByOne _choices;
    int _bearsToFind = 0;
    int _noWrong = 0;
};

} // namespace derevazirazu
