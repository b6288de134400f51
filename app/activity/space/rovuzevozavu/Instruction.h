#pragma once

#include "app/activity/space/rovuzevozavu/Game.h"
#include "app/view/base/BaseInstruction.h"

#include <utility>

namespace rovuzevozavu
{

// One fox to practise on. Once it is trapped or has escaped, a player who comes back to the practice gets
// another fox; until then, the bushes stay as they were planted.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>({.scale = 0.88f, .captionY = 60, .playKeyY = 20});
        const auto renew = [this]
        {
            if (std::exchange(_hasEnded, false))
                retry();
        };
        scenes({{.goesOn = true}, {.isPractice = true, .goesOn = true, .open = renew}, {}});
    }

    void onLevelComplete(const stage::Event&) override
    {
        _hasEnded = true;
        solve();
    }

private:
    bool _hasEnded = false;
};

} // namespace rovuzevozavu
