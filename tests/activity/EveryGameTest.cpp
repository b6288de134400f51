#include "app/AppState.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>
#include <malloc.h>

TEST(EveryGame, GivesBackAllItsMemory)
{
    constexpr int FIRST = 1;
    constexpr std::size_t AT_HAND = 20'000; // what the allocator keeps for each thread
    PlayedGame game(FIRST);
    const auto leave = [&]
    {
        stage::Stage::get().pressBack();
        game.player.wait(1);
    };
    const auto used = []
    {
        const auto memory = mallinfo2();
        return memory.uordblks + memory.hblkhd;
    };
    leave();
    for (const stage::Xml& entry : AppState::get().policy.child("source").children())
    {
        std::size_t before = 0;
        for (int i = 0; i < 6; ++i)
        {
            game.launch(entry.integer("no"));
            leave();
            if (i == 1)
                before = used();
        }
        EXPECT_LT(used(), before + AT_HAND) << entry.attribute("name") << " grows by " << used() - before;
    }
}
