/*
 * Tests the scrolling grid of all games, built from a small policy without starting the whole app.
 * Tiles are found by names such as "activity_3" and "leaderboard_1", and launches are seen as
 * events that arrive at the stage's root. The tests check the order and places of the tiles, their
 * localized names, and that a finger which scrolls never launches anything.
 */
#include "app/AppState.h"
#include "app/view/allgames/AllGamesContainer.h"
#include "stage/Stage.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// The allgames list names activity 4, which the source lacks, and contains spaces and a line
// break. The grid must skip the one and ignore the others.
constexpr const char* POLICY = R"(<data>
    <source>
        <activity no="1" name="Raroz Uzi"/>
        <activity no="2" name="Jigsaw"><locale language="ko-KR" nickname="직소"/></activity>
        <activity no="3" name="The Rather Long Winded Game"/>
        <activity no="5" name="Treasure Hunt"/>
        <activity no="6" name="Snake"/>
    </source>
    <allgames>3, 1,
        4, 2, 6,5</allgames></data>)";

// The grid as the home menu holds it, in a window that shows its first row.
class AllGamesTest : public testing::Test
{
protected:
    AllGamesTest()
    {
        AppState::get().assets = make<Assets>();
        grid = _stage.root().add<allgames::AllGamesContainer>(*Xml::parse(POLICY), 1240.f, 360.f);
        _stage.root().on("launch_activity",
                         [this](const Event& event) { launchedNumbers += event["no"].text(); });
        _stage.root().on("launch_leaderboard",
                         [this](const Event& event) { leaderboardNumbers += event["no"].text(); });
    }
    // This runs before the members are destroyed, so the assets are released while the stage still
    // exists. AppState is shared and would otherwise carry them into the next test.
    ~AllGamesTest() override { AppState::get().assets = nullptr; }

    // Moves the finger in ten steps with time between them, as a real drag does. A distance of 0
    // is a finger that presses and holds still.
    void drag(Point finger, float distance)
    {
        _stage.press(finger);
        for (int i = 1; i <= 10; ++i)
        {
            _stage.move({finger.x, finger.y + distance * static_cast<float>(i) / 10});
            player.wait(0.03);
        }
        _stage.release();
        player.wait(0.05);
    }
    Rect boundsOf(const char* name) { return grid->find(name)->boundsIn(*grid); }

    // Declared first so that it exists before the player and the grid, and outlives them.
    Stage _stage{Stage::Options{.languages = {"ko-KR"}}};
    Player player;
    Ref<allgames::AllGamesContainer> grid;
    std::string launchedNumbers;
    std::string leaderboardNumbers;
};

} // namespace

TEST_F(AllGamesTest, FollowsThePolicysOrder)
{
    std::string order;
    for (const auto& tile : grid->items())
        for (const char* no : {"1", "2", "3", "4", "5", "6"})
            if (tile->find(std::string("activity_") + no))
                order += no;
    EXPECT_EQ(order, "31265");

    // Tiles are 240 wide with gaps of 56, so columns begin every 296 units and four fill the width
    // of 1240. A leaderboard button of 64 lies right below its 210 high tile. The fifth tile
    // therefore starts the second row at 56 + 210 + 64 + 56 = 386.
    EXPECT_EQ(boundsOf("activity_3"), (Rect{56, 56, 240, 210}));
    EXPECT_EQ(boundsOf("leaderboard_1"), (Rect{352, 266, 240, 64}));
    EXPECT_EQ(boundsOf("activity_5"), (Rect{56, 386, 240, 210}));
}

TEST_F(AllGamesTest, NamesSpeakThePlayersLanguageAndStayInTheirTile)
{
    EXPECT_TRUE(player.sees("직소"));
    for (const Player::VisibleText& visibleText : player.texts())
        EXPECT_LE(visibleText.box.width, 216) << visibleText.text;
}

TEST_F(AllGamesTest, ATapLaunchesAndADragNeverDoes)
{
    player.tap("직소");
    player.tap("leaderboard_1");
    EXPECT_EQ(launchedNumbers, "2");
    EXPECT_EQ(leaderboardNumbers, "1");

    launchedNumbers = leaderboardNumbers = "";
    // The finger lands on a tile, so the press alone could be taken for a tap on activity 1.
    const Point finger = boundsOf("activity_1").center();
    drag(finger, -60);
    EXPECT_GT(grid->scrollY(), 0);
    drag(finger, 0); // stops the scrolling
    EXPECT_EQ(launchedNumbers + leaderboardNumbers, "");

    // Now all rows fit into the window: a drag moves the grid only a little, and it springs back.
    grid->setSize(1240, 800);
    drag(finger, -60);
    player.wait(1);
    EXPECT_EQ(grid->scrollY(), 0);
    EXPECT_EQ(launchedNumbers + leaderboardNumbers, "");
}
