#pragma once

#include "app/activity/space/rovuzevozavu/Game.h"
#include "app/view/base/BaseInstruction.h"

#include <utility>

namespace rovuzevozavu
{

// The practice keeps its bushes and its fox while the player looks at another scene. When he comes
// back after the fox was trapped or has escaped, a new wood is dealt.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>({.scale = 0.88f, .captionY = 60, .playKeyY = 20});
        const auto retryIfEnded = [this]
        {
            if (std::exchange(_hasEnded, false))
                retry();
        };
        scenes({{.keepsBoard = true}, {.isPractice = true, .keepsBoard = true, .open = retryIfEnded}, {}});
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
