#pragma once

#include "app/activity/attention/vazidarida/Animal.h"
#include "app/kit/Ring.h"

namespace vazidarida
{

// A sea full of animals of one kind. All face one way; the school may drift another way. The kind says where
// to swipe: where squids face, where goldfish drift, or opposite to where sharks face.
class Game : public attention::SwipeBoard
{
public:
    using SwipeBoard::SwipeBoard;

protected:
    void initVariables() override;
    void initViews() override;
    void prepare(int level) override;
    void onAnswer() override { _drifting.cancel(); }

private:
    struct Deal
    {
        Kind kind;
        Direction facing;
        Direction driftDirection;

        Direction correctSwipe() const;
    };
    void drift(Direction direction, float distance);

    Ring<Deal> _deals;
    std::vector<stage::Ref<Animal>> _animals;
    stage::Steps::Handle _drifting;
};

} // namespace vazidarida
