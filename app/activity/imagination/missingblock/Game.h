#pragma once

#include "app/activity/imagination/missingblock/Block.h"
#include "app/kit/PictureRing.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"
#include "stage/display/Clip.h"

#include <array>

namespace missingblock
{

// A photo of which some blocks are covered. The clock stands on one cover after the other, and the player
// touches the block that is missing there. For each cover the board reports the `score`, which is 0 if the
// time ran out, and how many `covers` are left.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    static constexpr int NO_LEVELS = 5;

    // Covers some blocks and offers them, among wrong ones, as soon as the photo has come in. Each level
    // calls this when it begins; the how-to-play calls it earlier.
    void coverBlocks();
    bool isCovered() const { return _isCovered; } // true from coverBlocks() on

protected:
    void initVariables() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    void layCovers();
    void offerBlocks(const std::vector<int>& blockNumbers);
    void askForBlock();
    void tick();
    void answer(Block& block);
    void removeCover(Cover& cover, Block& block, bool isRight);
    void goOn(bool wasRight);
    stage::Json eventData(int score, stage::Point place) const;
    void endLevel(bool isWon);

    PictureRing& _pictures = shared<PictureRing>();
    std::array<Ring<int>, NO_LEVELS> _blockOrders; // in which each level's blocks are covered
    stage::Ref<stage::Texture> _photoTexture;
    stage::Ref<stage::Node> _photo; // its (0, 0) is the upper left corner of GRID
    std::vector<stage::Ref<Cover>> _covers;
    bool _isCovered = false;
    std::size_t _filledCount = 0;
    stage::Ref<stage::Node> _blocks; // to choose from
    stage::Ref<stage::Clip> _clock;
    stage::Steps::Handle _ticking;
};

} // namespace missingblock
