/*
 * Leads the player through today's games one after another. update() takes the day's entries from
 * the policy and sets _currTest to the game to begin with. The start key calls launch(), which
 * hands that game to the activity host. When the host is done, onActivityComplete() passes on the
 * result, if there is one, and the next key appears, which moves _currTest on and launches again.
 * Past the last game, launch() raises COMPLETE instead. update() has to run before the first
 * launch, as it fills _games.
 */
#include "app/view/challenge/TodayWorkout.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/model/ChallengeCalendar.h"
#include "app/view/base/BaseActivity.h"
#include "app/view/base/Sheet.h"
#include "app/view/menu/HomeLayout.h"
#include "app/view/menu/HomeWall.h"
#include "app/view/menu/SeriesLayout.h"
#include "app/view/menu/SeriesPause.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace challenge
{

namespace
{

constexpr Color BG_COLOR = 0x2C420C, BACK_COLOR = 0x1D7773, BACK_COLOR2 = 0x005649;
constexpr float CAPTION_SIZE = 36;
constexpr float MARGIN = 20; // left and right of the sheets
constexpr float HEADER_HEIGHT = menu::HomeLayout::HEADER_HEIGHT, HEADER_WIDTH = 480;

} // namespace

TodayWorkout::TodayWorkout(OnScored onScored) : _onScored(std::move(onScored))
{
    const float height = Stage::get().height();
    const menu::SeriesLayout layout(height);
    add<menu::HomeWall>(BG_COLOR, colors::MOSS);

    constexpr float HIDDEN_HEIGHT = 24; // of the header's lower end, which lies behind the sheet
    const auto header = add<Sheet>(HEADER_WIDTH, HEADER_HEIGHT + HIDDEN_HEIGHT, Fill{.color = BACK_COLOR});
    header->setPosition(2 * MARGIN, layout.margin);
    header->add<Text>("Today's Workout",
                      TextStyle{.size = CAPTION_SIZE,
                                .width = HEADER_WIDTH,
                                .height = HEADER_HEIGHT,
                                .align = Align::CENTER,
                                .alignY = AlignY::MIDDLE,
                                .hasShadow = true});
    const float width = Stage::WIDTH - 2 * MARGIN;
    add<Sheet>(width, layout.sheetHeight, Fill{.color = BACK_COLOR})->setPosition(MARGIN, layout.sheetY());
    for (int i = 0; i < ChallengeCalendar::GAMES_PER_DAY; ++i)
    {
        const auto tile = add<GameOfTheDay>(i);
        // The tiles are placed by their centres: 160, 400, 640, 880 and 1120.
        tile->setPosition(160 + 240.f * i, layout.gamesMargin + 215 + layout.margin);
        _tiles.push_back(tile);
    }

    addKeys(layout.sheetY());

    const auto guide = add<Sheet>(width, layout.footerHeight, Fill{.color = BACK_COLOR2});
    guide->setPosition(MARGIN, height - layout.footerHeight - layout.margin);
    _txtDesc = guide->add<Text>("",
                                TextStyle{.size = CAPTION_SIZE,
                                          .width = width,
                                          .height = layout.footerHeight,
                                          .align = Align::CENTER,
                                          .alignY = AlignY::MIDDLE,
                                          .hasShadow = true,
                                          .lineSpacing = 10,
                                          .shrinksToFit = true});

    // Needs _txtDesc, so it comes after the guide's sheet. It gives the sheet a text before any
    // game is launched.
    showGuide(0);

    // An empty run means that the game ended without a result. Nothing is recorded then, but the
    // next key still appears, so the player can go on. The host is added after the tiles and keys
    // so that a game lies above them, and the pause page after the host so that it covers the
    // game.
    _host = add<ActivityHost>(ActivityHost::Callbacks{.onGone = [this](const ActivityHost::BestRun& run)
                                                      { run ? onActivityComplete(*run) : _btnNext->show(); },
                                                      .onPause = [this] { _pausedPage->show(); }});
    // Resuming needs the host's current activity. The page is shown from the host's onPause, while
    // a game is under way.
    _pausedPage = add<menu::SeriesPause>("Today's Workout", [this] { _host->activity()->resume(); });
}

void TodayWorkout::addKeys(float bottom)
{
    // Sets two nodes side by side on one key, each centred on the height of the taller: with
    // heights of 40 and 60, the lower one is moved down by 10. The key stands on the upper edge of
    // the games' sheet, at its right end.
    const auto addKey =
        [this, bottom](const Ref<Node>& left, const Ref<Node>& right, std::function<void()> action)
    {
        constexpr float GAP = 10;
        const float height = std::max(left->height(), right->height());
        const auto face = make<Node>();
        face->add(left)->setY((height - left->height()) / 2);
        face->add(right)->setPosition(left->width() + GAP, (height - right->height()) / 2);
        const auto key = add<Button>(Ref<Node>(face));
        key->setPosition(Stage::WIDTH - MARGIN - key->width(), bottom - height);
        key->onTriggered(std::move(action));
        return key;
    };
    const auto words = [](const char* text)
    { return make<Text>(text, TextStyle{.size = CAPTION_SIZE, .hasShadow = true}); };
    const auto icon = [](const char* name) { return make<Image>(AppState::get().assets->texture(name)); };

    // Moved from the right end to just beside the header, at 40 + 480 + 10 = 530.
    addKey(icon("icon_quit"), words("Close"), [this] { raise(COMPLETE); })
        ->setX(2 * MARGIN + HEADER_WIDTH + 10);
    // This key and the next one share the same place, so only one of them may be shown at a time.
    // launch() hides both.
    _btnStart = addKey(words("Let’s get started"), icon("icon_resume"), [this] { launch(); });
    _btnNext = addKey(words("Play Next Training"), icon("icon_resume"),
                      [this]
                      {
                          // Moves on whether or not the last game gave a result, so a game that
                          // was left early is passed over.
                          ++_currTest;
                          launch();
                      });
    // Each round takes 0.2 + 0.55 + 0.2 = 0.95 seconds: the key fades in, stays and fades out.
    for (const auto& key : {_btnStart, _btnNext})
        key->timeline().move(*key, 0.2, {.alpha = 1}).wait(0.55).move(*key, 0.2, {.alpha = 0}).repeat();
}

void TodayWorkout::update()
{
    const auto days = AppState::get().policy.child("calendar").children("challenge");
    // Days count from 1 and the list from 0, so the 5th is found at 4. If the calendar has no such
    // day, _games is empty and the start key just raises COMPLETE.
    const std::size_t today = Stage::get().date().day - 1;
    _games = today < days.size() ? days[today].children("activity") : std::vector<Xml>();
    _currTest = 0;
    // Each game goes to the tile with the same index, so a day must not have more games than
    // GAMES_PER_DAY.
    for (int i = 0; i < static_cast<int>(_games.size()); ++i)
    {
        _tiles[i]->update(_games[i]);
        // Ends up one past the last completed game, not at the first open one. If games 0 and 2
        // are completed, the series goes on with 3 and leaves out 1. If all five are, it is 5 and
        // there is nothing to launch.
        if (_games[i].attribute("complete") == "true")
            _currTest = i + 1;
    }
    _btnStart->show();
    _btnNext->hide();
}

void TodayWorkout::launch()
{
    _btnStart->hide();
    _btnNext->hide();
    // Reached after the last game, when the next key has raised _currTest from 4 to 5, or at once
    // if the day has no games left.
    if (_currTest >= static_cast<int>(_games.size()))
        return raise(COMPLETE);
    showGuide(_currTest);
    const Xml& game = _games[_currTest];
    // The page view takes its name from the activity's own data, so it is sent only once the
    // launch has succeeded.
    if (_host->launch({.no = game.attribute("no"), .data = game.attribute("data")}))
        ResourceManager::getInstance().sendPageView(_host->activity()->gameData().at("activity"));
}

void TodayWorkout::showGuide(std::size_t index)
{
    const auto texts = AppState::get().policy.child("guide").children("catchphrase");
    // The first phrase belongs to the first game, and so on. If there are fewer phrases than
    // games, the last one shown stays.
    if (index < texts.size())
        _txtDesc->setText(texts[index].text());
}

void TodayWorkout::onActivityComplete(const RunResult& run)
{
    // A run with a score of 0 neither changes the tile's stars nor reaches _onScored().
    if (run.normalScore() != 0)
    {
        _tiles[_currTest]->updateScore(run.normalScore()); // needs the old stars, which _onScored() replaces
        _onScored(_games[_currTest], run);
    }
    // Shown whatever the score, and after the last game too, where a tap on it ends the series
    // through launch().
    _btnNext->show();
}

} // namespace challenge
