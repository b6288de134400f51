#pragma once

#include "app/activity/reasoning/rodiradudud/Clock.h"
#include "app/view/base/BaseGame.h"

namespace rodiradudud
{

// A clock whose signs follow a pattern, and the signs to fill its gaps with. Each deal brings another clock.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    // Ends the level and reveals the answers. Call it when the time is up.
    void submit();

protected:
    void initViews() override;
    void prepare(int level) override;
    void clearGame() override;

private:
    int shapeCount() const;
    void addKeyRow(int color);
    void arrangeRows(int shownRowCount);
    void bringClock();
    void placeSign(Sign sign, const stage::Button& key);

    stage::Ref<Clock> _clock, _previousClock;
    std::vector<stage::Ref<stage::Node>> _rows; // of keys, one for each color
    stage::Ref<stage::Button> _submit;
};

} // namespace rodiradudud
