#pragma once

#include "stage/time/Step.h"

#include <functional>
#include <utility>

namespace stage
{

// Runs its action once, when it is due.
class Call : public Step
{
public:
    explicit Call(std::function<void()> action) : Step(Beat::NONE, Life::ONCE), _action(std::move(action)) {}

    void onDue() override
    {
        const auto action = std::move(_action);
        drop();
        action();
    }

private:
    std::function<void()> _action;
};

} // namespace stage
