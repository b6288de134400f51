/*
 * Fills the tab with the grid of games and opens a leaderboard over the whole stage when a tile's
 * event bubbles up to the grid. The leaderboard is a game-over screen in view-only mode, fed with
 * a small document made from the game's catalogue entry. `_cover` doubles as the state: while it
 * is set, a leaderboard is open or still sliding out.
 */
#include "app/view/allgames/AllGames.h"

#include "app/AppState.h"
#include "app/model/LMS.h"
#include "app/model/PolicyDocument.h"
#include "app/view/allgames/AllGamesContainer.h"
#include "app/view/base/BaseGameOver.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace allgames
{

namespace
{

constexpr Color SHEET_COLOR = 0x51800B;
constexpr Color SHEET_TOP_COLOR = 0x688F27;
constexpr double SLIDE_TIME = 0.5;

// Returns what the game-over screen needs to know about a game that isn't loaded.
ActivityDocument documentOf(const Xml& entry)
{
    const ActivityKey key = ActivityKey::ofEntry(entry);
    // Builds just the elements that are filled in below, so the game's own document needn't be
    // loaded.
    Xml document = Xml::make("data");
    Xml activity = document.append("activity");
    activity.set("category", key.category);
    activity.set("gamename", key.activity);
    activity.set("nickname", PolicyDocument::shownName(entry));
    document.append("fullscore").setText(entry.attribute("fullscore"));
    return ActivityDocument(document);
}

} // namespace

AllGames::AllGames(int tabIndex, float sheetHeight)
    : menu::HomeTab({.caption = "All Games",
                     .icon = "icon_allgames",
                     .color = SHEET_COLOR,
                     .lineColor = 0xC3D82D,
                     .screenView = "Menu_AllGames"},
                    tabIndex, AllGamesContainer::heightWithin(sheetHeight))
{
    const auto grid = content().add<AllGamesContainer>(AppState::get().policy, WIDTH, this->sheetHeight());
    grid->on("launch_leaderboard", [this](const Event& event) { showLeaderBoard(event["no"].text()); });

    // Lets tiles fade out at the sheet's upper edge, under its header.
    constexpr float FADE_HEIGHT = 24, MARGIN = 4;
    const auto fade = content().add<Quad>(WIDTH - 2 * MARGIN, FADE_HEIGHT, SHEET_TOP_COLOR);
    // Keeps the strip inside the sheet by the same margin on both sides, as its width is reduced
    // by two margins.
    fade->setX(MARGIN);
    fade->setCornerAlphas({.bottomLeft = 0, .bottomRight = 0});
    // Touches must reach the tiles that scroll beneath the strip.
    fade->setTouchable(false);
}

AllGames::~AllGames() = default;

void AllGames::showLeaderBoard(const std::string& gameNumber)
{
    // A second request would otherwise replace both references while the first leaderboard is
    // still on the stage.
    if (_cover)
        return;
    const AppState& state = AppState::get();
    const Xml entry = state.policy.child("source").child("activity", "no", gameNumber);
    const ActivityDocument document = documentOf(entry);
    const float height = Stage::get().height();
    _cover = add<Quad>(Stage::WIDTH, height, WHITE, 0.f);
    // The cover is a child of this tab but has to fill the stage, so the stage's origin is
    // converted to the tab's coordinates.
    _cover->setPosition(fromStage({0, 0}));
    _leaderBoard = _cover->add<BaseGameOver>(
        make<GameContent>(state.assets, document, steps()), BaseGameOver::Mode::VIEW_ONLY,
        LMS::getInstance().newestRun(document.key(), document.fullScore()));
    _leaderBoard->on(BaseScreen::SUBMIT, [this](auto&) { closeLeaderBoard(); });

    // Starts one stage height above its place, out of sight, and slides down to 0.
    // closeLeaderBoard() takes the same way back.
    _leaderBoard->setY(-height);
    Stage::get().ignoreSecondTap();
    _leaderBoard->tween(SLIDE_TIME, {.y = 0});
}

void AllGames::closeLeaderBoard()
{
    _leaderBoard->tween(SLIDE_TIME,
                        {.y = -Stage::get().height(),
                         .then = [this]
                         {
                             // Waits for the end of the slide, so the cover blocks touches until
                             // then. It takes the leaderboard with it, as that is its child.
                             // Clearing `_cover` lets showLeaderBoard() work again.
                             _cover->removeFromParent();
                             _cover = nullptr;
                             _leaderBoard = nullptr;
                         }});
}

} // namespace allgames
