#pragma once

#include "app/activity/composition/shared/MatchThree.h"
#include "app/kit/PieceLayer.h"
#include "app/view/base/BaseGame.h"
#include "stage/display/Image.h"

#include <memory>
#include <optional>

namespace treasurehunt
{

// A vault full of gems. Two neighbours that the player taps one after the other change places if that makes a
// line of three or more. The game reports how many gems vanish. A practice ends after a few removals.
class Game : public BaseGame, public composition::MatchThree::Listener
{
public:
    static constexpr float TILE_SIZE = 64;

    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;
    bool isLanding() const override { return !_match->isQuiet(); }

private:
    static constexpr int COLS = 18;

    void onTapped(Cell cell);
    void select(std::optional<Cell> cell);
    stage::Ref<stage::Image> makeGem(Cell cell) const;

    void onVanish(const std::vector<Cell>& cells) override;
    void onFall(Cell from, Cell to) override;
    void onRefill() override { play(SoundManager::SHUFFLE); }
    void onDropIn(Cell cell, int kind, double delay) override;
    void onMoveEnd() override {}

    Grid _grid;
    std::unique_ptr<composition::MatchThree> _match;
    std::optional<Cell> _selected;
    int _removalCount = 0;

    stage::Ref<stage::Node> _field, _selection;
    stage::Ref<PieceLayer<stage::Image>> _gems;
};

} // namespace treasurehunt
