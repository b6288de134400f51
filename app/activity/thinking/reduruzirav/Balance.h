#pragma once

#include "app/activity/thinking/reduruzirav/Rack.h"
#include "app/kit/PieceLayer.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace reduruzirav
{

// Shows the rack: posts on a bar, the balls between the posts, and the next ball above the middle. Positioned
// by the middle of the bar's lower edge, about which it tilts.
class Balance : public GameNode
{
public:
    static constexpr float THICKNESS = 16; // of posts and bar
    static constexpr float COLUMN_STEP = 96, ROW_STEP = 80;
    static constexpr float WIDTH = 8 * COLUMN_STEP + THICKNESS;
    static constexpr double DROP_TIME = 0.6, VANISH_TIME = 0.2;
    static constexpr double FALL_TIME = 0.2; // per row

    explicit Balance(stage::Ref<GameContent> content);

    void onSelectColumn(std::function<void(int)> listener);

    void show(const Rack& rack);
    void addBall(int kind);
    void removeBall();
    void drop(Cell cell); // the ball that was added
    void fall(PieceGrid::Fall fall, double seconds) { _balls->move(fall.from, fall.to, seconds); }
    void vanish(const std::vector<Cell>& cells) { _balls->vanish(cells, VANISH_TIME); }
    stage::Point placeOnStage(Cell cell) const { return _balls->toStage(_balls->placeOf(cell)); }

private:
    stage::Ref<stage::Image> makeBall(int kind) const;

    stage::Ref<PieceLayer<stage::Image>> _balls;
    stage::Ref<stage::Image> _currBall; // the one that waits above the rack, or null
};

} // namespace reduruzirav
