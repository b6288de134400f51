#pragma once

#include "app/activity/composition/collapse/Table.h"
#include "app/kit/PieceLayer.h"
#include "app/view/base/BaseGame.h"
#include "stage/display/Image.h"

namespace collapse
{

// A table of gifts; a touch takes a group of them. The game reports how many gifts each touch has taken and
// where, and when none is left; a practice ends after a few touches.
class Game : public BaseGame
{
public:
    static constexpr float TILE_SIZE = 96;

    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;

private:
    void onTapped(Cell cell);
    void take(const std::vector<Cell>& group, double delay);
    bool move(const std::vector<PieceGrid::Fall>& falls); // returns whether any gift moves

    Table _table;
    Grid _grid{_table, TILE_SIZE};
    int _removalCount = 0;
    stage::Ref<PieceLayer<stage::Image>> _gifts;
};

} // namespace collapse
