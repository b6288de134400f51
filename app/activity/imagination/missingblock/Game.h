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
// touches the block that is missing there. For each answer the board reports the `score`, 0 when the time ran
// out, and how many `covers` are left.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    static constexpr int NO_LEVELS = 5;

    // Covers some blocks and offers them, among wrong ones, as soon as the photo has come in. A level does it
    // as it begins; the how-to-play calls it earlier.
    void coverBlocks();
    bool isCovered() const { return _isCovered; } // or about to be

protected:
    void initVariables() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    void layCovers();
    void offer(const std::vector<int>& blockNumbers);
    void ask();
    void tick();
    void answer(Block& block);
    void fill(Cover& cover, Block& block, bool isRight);
    void goOn(bool wasRight);
    stage::Json eventData(int score, stage::Point place) const;
    void endLevel(bool isWon);

    PictureRing& _pictures = shared<PictureRing>();
    std::array<Ring<int>, NO_LEVELS> _orders; // in which each level takes the blocks
    stage::Ref<stage::Texture> _photoTexture;
    stage::Ref<stage::Node> _photo; // GRID begins at its (0, 0)
    std::vector<stage::Ref<Cover>> _covers;
    bool _isCovered = false;
    std::size_t _filledCount = 0;
    stage::Ref<stage::Node> _blocks; // to choose from
    stage::Ref<stage::Clip> _clock;
    stage::Steps::Handle _ticking;
};

} // namespace missingblock
