#pragma once

#include "app/activity/composition/frogbounce/Frog.h"
#include "app/activity/composition/frogbounce/Pond.h"
#include "app/kit/PieceLayer.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/Notice.h"

#include <array>
#include <memory>

namespace frogbounce
{

// A pond of frogs, and a queue beside it. A touched frog dives, and the frog that waits beside its row jumps
// onto its leaf. The game reports how many frogs each removal takes, and after each move whether another move
// is left.
class Game : public BaseGame, public composition::MatchThree::Listener
{
public:
    static constexpr float TILE_SIZE = 96;
    static constexpr stage::Point FOOT_IN_TILE = {TILE_SIZE / 2, TILE_SIZE - 10}; // of a frog on its leaf

    using BaseGame::BaseGame;

    // Call it when the level is won: all frogs rejoice as soon as the pond is quiet.
    void celebrate();

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;
    void init(int level) override;
    bool isLanding() const override { return !_pond->isQuiet(); }

private:
    void addPlants();
    stage::Point queuePlace(int row) const;
    void addToQueue(int row, int fromRow);
    void jump(Cell cell);
    void land(Cell cell);
    void jumpBack(Cell cell);
    void leap(Frog& frog, float x, std::function<void()> then);

    void onVanish(const std::vector<Cell>& cells) override;
    void onFall(Cell from, Cell to) override;
    void onRefill() override { play(SoundManager::SHUFFLE); }
    void onDropIn(Cell cell, int kind, double delay) override;
    void onMoveEnd() override;
    void advanceQueue();

    std::unique_ptr<Pond> _pond;
    int _row = 0;                    // of the last jump
    bool _isRemovalReported = false; // true if jump() raises the score event for the next removal

    stage::Ref<PieceLayer<Frog>> _frogs;
    std::array<stage::Ref<Frog>, Pond::ROWS> _queue; // in the layer _frogs, to the left of the pond
    stage::Ref<Notice> _notice;
};

} // namespace frogbounce
