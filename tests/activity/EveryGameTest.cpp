#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// Number and class.
using Entry = std::pair<int, std::string>;

std::vector<Entry> allGames()
{
    std::vector<Entry> games;
    const auto policy = Xml::parse(readTextFile("assets/main/policy.xml").value_or("")).value_or(Xml{});
    for (const Xml& game : policy.child("source").children())
    {
        const std::string name = game.attribute("className");
        games.emplace_back(game.integer("no"), name.substr(name.rfind('.') + 1));
    }
    return games;
}

class EveryGame : public testing::TestWithParam<Entry>
{
};

} // namespace

// Taps and drags about on the board for two minutes, and leaves in the middle of it.
TEST_P(EveryGame, BearsAPlayerWhoDoesNotThink)
{
    testing::internal::CaptureStderr();
    {
        PlayedGame game(GetParam().first);
        Stage& stage = Stage::get();
        Random finger;
        const auto somewhere = [&] {
            return Point{static_cast<float>(finger.between(0, 1280)),
                         static_cast<float>(finger.between(80, 720))};
        };
        for (int i = 0; i < 400 && !game.isAt("game_over"); ++i)
        {
            stage.press(somewhere());
            if (finger.below(3) == 0)
            {
                stage.move(somewhere());
                game.player.wait(0.1);
            }
            stage.release();
            game.player.wait(finger.between(0, 0.5));
        }
        stage.press(somewhere());
        stage.pressBack();
        game.player.wait(1);
        EXPECT_TRUE(game["class"].isNull());
    }
    EXPECT_EQ(testing::internal::GetCapturedStderr(), "") << "A game has nothing to complain about.";
}

INSTANTIATE_TEST_SUITE_P(All, EveryGame, testing::ValuesIn(allGames()),
                         [](const auto& info) { return info.param.second; });
GTEST_ALLOW_UNINSTANTIATED_PARAMETERIZED_TEST(EveryGame);
