/*
 * Drives single screens of the app by touch and by the passing of simulated time. The fixture
 * starts an AppWorld, each test adds one screen to the stage's root, and Player then taps and
 * reads what is visible. Results are observed through the events that a screen raises or through
 * its texts.
 */
#include "app/AppState.h"
#include "app/view/base/BaseDemo.h"
#include "app/view/base/BaseLevelIn.h"
#include "app/view/base/BasePopup.h"
#include "app/view/menu/NoticeScreen.h"
#include "app/view/menu/UpdatePopup.h"
#include "tests/support/AppWorld.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

class ScreensTest : public testing::Test
{
protected:
    // The world must run before a test calls content(), which takes the assets from AppState and
    // the steps from the current stage.
    ScreensTest() { world.start(); }

    Ref<GameContent> content() const
    {
        return make<GameContent>(AppState::get().assets, ActivityDocument(), Stage::get().steps());
    }

    AppWorld world;
};

} // namespace

TEST_F(ScreensTest, CountsDownToALevel)
{
    const auto screen = Stage::get().root().add<BaseLevelIn>(content());
    bool isOver = false;
    screen->on(BaseLevelIn::COUNTDOWN_FINISH, [&](auto&) { isOver = true; });
    screen->play();
    world.passTime(1.5);
    EXPECT_TRUE(Player().sees("2"));
    screen->play(); // restarts the countdown
    // The first countdown began 5 seconds ago and would be over by now. Only the restarted one,
    // 3.5 seconds old, still shows "0", and it ends shortly after 4 seconds.
    world.passTime(3.5);
    EXPECT_TRUE(Player().sees("0"));
    EXPECT_FALSE(isOver);
    world.passTime(0.6);
    EXPECT_TRUE(isOver);
}

TEST_F(ScreensTest, PopupReportsTheKeyThatIsTapped)
{
    const auto popup = Stage::get().root().add<BasePopup>("Do you like it?");
    std::string answers;
    popup->on(BasePopup::SELECT_BUTTON, [&](const Event& event) { answers += event["type"].text() + " "; });
    Player().tap("OK");
    Player().tap("CANCEL");
    EXPECT_EQ(answers, "submit cancel ");
}

TEST_F(ScreensTest, ADemoTakesTouchesBetweenTheBars)
{
    const auto demo = Stage::get().root().add<BaseDemo>(content());
    int touchCount = 0;
    // Counting only the beginning of a touch makes each tap count once, whatever moves and release
    // follow.
    demo->onTouch([&](const Touch& touch) { touchCount += touch.began(); });
    demo->deal(2);
    // This point lies well between the bars, but a demo ignores touches until start().
    Player().tap(Point{600, 300});
    EXPECT_EQ(touchCount, 0);
    demo->start();
    // Of these four heights only two may count: 30 and 700 fall on the bars at the top and bottom.
    // An x of 5 shows that the area reaches to the screen's edge.
    for (const float y : {30, 100, 640, 700})
        Player().tap(Point{5, y});
    EXPECT_EQ(touchCount, 2);
    EXPECT_EQ(demo->level(), 2);
}

TEST_F(ScreensTest, NewsFitTheirBoardWhateverTheySay)
{
    Json games = Json::list();
    for (int i = 0; i < 50; ++i)
        games.push({{"Fern\n\n", std::string(500, 'x')}});
    Stage::get().root().add<menu::UpdatePopup>(games);
    const std::string news = Player().find("New training programs added.")->text();
    // Four line breaks for 50 games mean that the list is cut, and that the breaks within
    // "Fern\n\n" don't reach the board.
    EXPECT_EQ(std::ranges::count(news, '\n'), 4);
    EXPECT_LT(news.size(), 200u);
}

TEST_F(ScreensTest, MessagesCanBeClosed)
{
    Stage::get().root().add<menu::NoticeScreen>();
    EXPECT_TRUE(Player().sees("New Messages"));
    Player().tap("CLOSE");
    EXPECT_FALSE(Player().sees("New Messages"));
}
