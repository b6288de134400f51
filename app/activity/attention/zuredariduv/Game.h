#pragma once

#include "app/activity/attention/shared/SwipeBoard.h"
#include "app/activity/attention/zuredariduv/Flock.h"
#include "app/kit/Ring.h"

namespace zuredariduv
{

// Each deal brings another flock, somewhere between the left and the right edge. The player swipes the way
// the flock's target faces.
class Game : public attention::SwipeBoard
{
public:
    using SwipeBoard::SwipeBoard;

protected:
    void initVariables() override;
    void prepare(int level) override;
    void onAnswer() override;
    stage::Color arrowColor() const override { return 0x0080C0; }

private:
    Ring<int> _patterns, _kinds;
    stage::Ref<Flock> _flock;
};

} // namespace zuredariduv
