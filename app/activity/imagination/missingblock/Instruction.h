#pragma once

#include "app/activity/imagination/missingblock/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace missingblock
{

// Shows the photo, then what is missing in it, and then lets the player try.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        const auto game = practice<Game>({.scale = 0.75f});
        scenes({{.open = [&game = *game] { uncover(game); }},
                {.level = 1, .open = [&game = *game] { game.coverBlocks(); }},
                {.isPractice = true},
                {}});
    }

private:
    // Deals a whole photo again when the player comes back to the first scene.
    static void uncover(Game& game)
    {
        if (game.isCovered())
            game.deal(game.level());
    }
};

} // namespace missingblock
