/*
 * Opens the instruction page with captions and scenes and plays through it, reporting results from
 * the board as a player's moves would. The page makes its boards through a function that the
 * fixture hands over, which also keeps the latest one for the tests. The caption and the scene at
 * the same position belong together, and a practice holds back "next" until it is solved.
 */
#include "app/view/base/BaseInstruction.h"

#include "app/AppState.h"
#include "app/view/base/BaseDashBoard.h"
#include "tests/support/AppWorld.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// A board that fits itself below the dashboard.
class Board : public BaseGame
{
public:
    using BaseGame::BaseGame;
    using BaseGame::raiseAfter;
    // Looks at hasStarted() right after raising, which shows whether the page dealt the board
    // again within the event or left that for later.
    void report(const char* result)
    {
        raise(LEVEL_COMPLETE, {{"result", result}});
        hasStartedAfterReport = hasStarted();
    }
    bool hasStartedAfterReport = false;

protected:
    void prepare(int) override
    {
        // A board is prepared for every deal, so without this the quads would pile up. The new
        // quad comes before fitBelow(), which needs something to fit.
        removeChildren();
        add<Quad>(1000.f, 400.f);
        BaseDashBoard::fitBelow(*this);
    }
};

class InstructionTest : public testing::Test
{
protected:
    InstructionTest() { world.start(); }

    BaseInstruction& open(const std::string& captions, HowToPlay howToPlay = {})
    {
        const auto document =
            Xml::parse("<data><instruction language=\"en-US\">" + captions + "</instruction></data>");
        const auto content =
            make<GameContent>(AppState::get().assets, ActivityDocument(*document), Stage::get().steps());
        const auto makeBoard = [this, content]
        {
            // The page may replace its board, so this is set at each call and tests see the
            // current one.
            board = make<Board>(content);
            return Ref<BaseGame>(board);
        };
        const auto page = Stage::get().root().add<BaseInstruction>(content, makeBoard, std::move(howToPlay));
        page->play();
        // Gives the page time to settle before a test looks at it or taps, as after each change of
        // scene.
        world.passTime(2);
        return *page;
    }
    void tapNext()
    {
        Player().tap("next");
        world.passTime(2);
    }

    AppWorld world;
    Ref<Board> board;
};

} // namespace

TEST_F(InstructionTest, PractisesTheLevelOfEachScene)
{
    // Level 2 holds for scenes without a level of their own, so the third scene alone plays level
    // 5.
    open("<message>Look.</message><message>Try.</message><message>Try more.</message><message>Go.</message>",
         {.level = 2,
          .scale = 0.9f,
          .scenes = {{}, {.isPractice = true}, {.isPractice = true, .level = 5}, {}}});
    EXPECT_EQ(board->level(), 2);
    EXPECT_FALSE(board->hasStarted());
    // The quad is 1000 wide, and the scale of 0.9 makes that 900.
    EXPECT_NEAR(board->boundsIn(Stage::get().root()).width, 900, 1);

    tapNext();
    EXPECT_TRUE(board->hasStarted());
    // report() returns before the board is dealt again.
    board->report(BaseGame::FAIL);
    EXPECT_TRUE(board->hasStartedAfterReport);
    EXPECT_FALSE(board->isTouchable());
    world.passTime(0.1);
    EXPECT_TRUE(board->hasStarted() && board->isTouchable());
    EXPECT_FALSE(Player().sees("next"));
    board->report(BaseGame::SUCCESS);

    tapNext();
    EXPECT_EQ(board->level(), 5);
    // A failed practice is dealt again at the level of its scene, 5, and not at the general level
    // 2.
    board->report(BaseGame::FAIL);
    world.passTime(0.1);
    EXPECT_EQ(board->level(), 5);
    board->report(BaseGame::SUCCESS);
    tapNext();
    EXPECT_FALSE(board->isTouchable());
    // In the last scene, the board must leave the place of the "Play" button free.
    EXPECT_LE(board->boundsIn(Stage::get().root()).right(),
              Player().find("Play")->boundsIn(Stage::get().root()).x);
}

TEST_F(InstructionTest, GoesOnWithABoardOfTheSameLevelOnly)
{
    open("<message>Look.</message><message>Try.</message><message>Try more.</message>",
         {.scenes = {{}, {.isPractice = true, .keepsBoard = true}, {.isPractice = true, .level = 5}}});
    tapNext();
    board->report(BaseGame::SUCCESS);
    tapNext();
    EXPECT_EQ(board->level(), 5);
    board->report(BaseGame::SUCCESS);
    // Back to a scene that would keep its board. The one at hand has level 5, though, so a board
    // of level 1 has to be dealt.
    Player().tap("prev");
    world.passTime(2);
    EXPECT_EQ(board->level(), 1);
    EXPECT_TRUE(board->hasStarted() && board->isTouchable());
}

TEST_F(InstructionTest, CountsDecidedEventsBeforeItLeavesAScene)
{
    int solvedCount = 0;
    // Adds 1 if "next" is on the screen when the scene closes, that is, if the practice counted as
    // solved by then.
    const auto countSolved = [&solvedCount] { solvedCount += Player().sees("next"); };
    open("<message>Look.</message><message>Try.</message><message>Go.</message>",
         {.scenes = {{}, {.isPractice = true, .close = countSolved}, {}}});
    tapNext();
    // Due in a second, but "prev" is tapped at once. The event must be handled before the scene
    // closes, or the count would stay 0.
    board->raiseAfter(1, BaseGame::LEVEL_COMPLETE, true);
    Player().tap("prev");
    EXPECT_EQ(solvedCount, 1);
}

TEST_F(InstructionTest, OpensTheNextSceneAfterEnoughGainsWhereABoardHasNoEnd)
{
    open("<message>Try.</message><message>Go.</message>",
         {.scenes = {{.isPractice = true, .gainsToSolve = 2}, {}}});
    const auto reportScore = [this](const char* result) {
        board->raise(BaseGame::UPDATE_SCORE, {{"result", result}});
    };
    // One gain of two. Neither the FAIL nor the completed level that follow count as a gain, so
    // "next" stays away until the second SUCCESS.
    reportScore(BaseGame::SUCCESS);
    reportScore(BaseGame::FAIL);
    board->report(BaseGame::SUCCESS);
    EXPECT_FALSE(Player().sees("next"));
    reportScore(BaseGame::SUCCESS);
    EXPECT_TRUE(Player().sees("next"));
    tapNext();
    Player().tap("prev"); // the practice begins again
    world.passTime(2);
    // The gains start from 0 again, so a single one no longer suffices.
    reportScore(BaseGame::SUCCESS);
    EXPECT_FALSE(Player().sees("next"));
}

TEST_F(InstructionTest, ShowsWhereToPress)
{
    class PointingInstruction : public BaseInstruction
    {
    public:
        using BaseInstruction::BaseInstruction;
        int touchCount = 0;

    protected:
        // Sets the place where the hand presses. It goes on pressing by itself, at least three
        // times in 5 seconds.
        void initGameElements() override { hand().setPosition(200, 300); }
        void onTouchEnd() override { ++touchCount; }
    };
    const auto content = make<GameContent>(AppState::get().assets, ActivityDocument(), Stage::get().steps());
    const auto page = Stage::get().root().add<PointingInstruction>(content);
    world.passTime(5);
    EXPECT_GT(page->touchCount, 2);
}

TEST_F(InstructionTest, WithoutCaptionsOnlyCloses)
{
    // Holds the page, so that it still exists after "close", even if the stage lets go of it.
    const Ref page(&open(""));
    bool hasClosed = false;
    page->on(BaseScreen::SUBMIT, [&](auto&) { hasClosed = true; });
    for (const char* key : {"prev", "next", "Play"})
        EXPECT_FALSE(Player().sees(key));
    Player().tap("close");
    EXPECT_TRUE(hasClosed);
}
