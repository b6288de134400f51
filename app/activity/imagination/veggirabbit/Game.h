#pragma once

#include "app/activity/imagination/veggirabbit/Garden.h"
#include "app/view/base/BaseGame.h"
#include "stage/display/Image.h"

#include <map>
#include <optional>

namespace veggirabbit
{

// The player moves one veggie at a time. Streaks of equal veggies vanish, and so does the green of their
// beds. Each move that makes no streak brings more veggies. The level is won when no green bed is left, and
// lost when too few beds are free.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    bool isLanding() const override { return _landing.isWaiting(); }

private:
    void touch(const stage::Touch& finger);
    void choose(std::optional<Cell> cell);
    void move(Cell from, Cell to);
    void drop();
    void settle(const std::vector<Cell>& landedCells);
    void clearStreak(const std::vector<Cell>& streak, double delay);
    void fadeOut(const std::vector<Cell>& streak);
    void continueAfter(double delay);

    Grid _grid{{}, 128};
    std::optional<Garden> _garden;
    stage::Ref<stage::Node> _field, _veggieLayer;
    std::vector<stage::Ref<stage::Texture>> _kindPictures;
    std::map<int, stage::Ref<stage::Image>> _greenBeds, _veggies; // by the index of their cell
    std::optional<Cell> _chosen;
    bool _isMoving = false;        // veggies are moving, and touches are ignored
    stage::Steps::Handle _landing; // waits until the moving veggies lie still
};

} // namespace veggirabbit
