#pragma once

#include "app/activity/attention/vivuzured/Piggy.h"
#include "app/kit/PieceLayer.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/EdgeKey.h"

#include <optional>

namespace vivuzured
{

// Piggies on a quilt. The player touches a piggy, sees the patches to which it can go, and touches a patch.
// The key at the screen's edge gives up the attempt.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void layOut(const Grid& grid);
    void touch(Cell cell);
    void choose(Cell piggy);
    void chooseNone();
    void showTargets();
    void move(Cell target);
    void finish(bool isWon);

    std::optional<Sty> _sty;
    stage::Ref<stage::Node> _quilt, _targetMarks;
    stage::Ref<PieceLayer<Piggy>> _piggies;
    std::optional<Cell> _chosenCell;
    stage::Ref<EdgeKey> _giveUpKey;
};

} // namespace vivuzured
