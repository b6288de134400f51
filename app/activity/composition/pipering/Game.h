#pragma once

#include "app/activity/composition/pipering/Block.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/Notice.h"
#include "stage/controls/Button.h"

namespace pipering
{

// A field on which blocks of pipe are set down one by one, each against a clock. A closed ring vanishes; all
// other pipes stay, from level to level. The game reports the seconds left and how many pipes each ring has.
// Level N ends after N rings, or when a block can't be set down in time.
class Game : public BaseGame
{
public:
    static constexpr int EXAMPLE_LEVEL = 0; // shows a closed ring in the how-to-play

    using BaseGame::BaseGame;

    int ringCount() const { return _ringCount; } // closed in this level

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    void layExample();
    void showPipe(Cell cell);
    Kind nextKind();
    void dealBlock();
    void runClock();
    bool placeBlock(); // returns whether the block could be set down
    void clearRing(const std::vector<Cell>& ring);

    Pipes _pipes;
    Grid _grid{_pipes, TILE_SIZE};
    std::vector<int> _nextKinds; // kinds of the blocks to come, the next one first
    int _ringCount = 0;
    int _secondsLeft = 0;
    stage::Steps::Handle _clock;

    stage::Ref<stage::Node> _field, _pipeLayer;
    stage::Ref<Block> _block; // in the player's hand
    stage::Ref<stage::Button> _rotateKey, _placeKey;
    stage::Ref<Notice> _notice;
};

} // namespace pipering
