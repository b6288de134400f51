#include "app/view/base/BaseGameOver.h"

#include "app/AppState.h"
#include "app/controller/ScoreService.h"
#include "app/model/LMS.h"
#include "app/model/Numbers.h"
#include "app/view/score/ActivityLeaderBoard.h"
#include "app/view/score/ActivityScoreGraph.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

using namespace stage;

namespace
{

constexpr Color BG_COLOR = 0x4F5F2C, BUTTON_BG_COLOR = 0xC6CC22, BUTTON_TEXT_COLOR = 0x2E4016,
                BUTTON_ICON_COLOR = 0xFEF385, TITLE_COLOR = 0xFFFF00, LEADERS_COLOR = 0xF5821F;
constexpr float BUTTON_WIDTH = 256, BUTTON_HEIGHT = 96;
constexpr float HALF = Stage::WIDTH / 2;

} // namespace

BaseGameOver::BaseGameOver(Ref<GameContent> content, Mode mode, RunResult run)
    : BaseScreen(std::move(content)), _mode(mode), _run(std::move(run))
{
}

BaseGameOver::~BaseGameOver() = default;

void BaseGameOver::initView()
{
    const float height = Stage::get().height();
    addPaper({.color = BG_COLOR});

    _graphHeight = std::trunc(0.6f * height);
    _margin = std::floor((0.4f * height - BUTTON_HEIGHT) / 3);
    if (_mode == Mode::FIT_TEST)
    {
        _graph = add<score::ActivityScoreGraph>(_run, 768.f, _graphHeight);
        _graph->setPosition(96, (height - _graphHeight) / 2);
        return;
    }
    _graph = add<score::ActivityScoreGraph>(_run, 512.f, _graphHeight);
    _graph->setPosition(64, _margin);
    initScores();
}

// The podium above the leaders, each in a darkened field.
void BaseGameOver::initScores()
{
    constexpr float FIELD_X = 695, FIELD_WIDTH = 530, CORNER = 24, ROOM = 12;
    constexpr float PODIUM_BASE = 180, LEADERS_TOP = 212, LIST_TOP = 252; // below the graph's top
    const float bottom = Stage::get().height() - _margin;
    const auto fields = add<Shape>();
    fields->rect({FIELD_X, _margin - ROOM, FIELD_WIDTH, PODIUM_BASE + 2 * ROOM},
                 {.color = BLACK, .alpha = 0.2f}, Radii::all(CORNER));
    fields->rect(
        {FIELD_X, _margin + LEADERS_TOP - ROOM, FIELD_WIDTH, bottom - _margin - LEADERS_TOP + 2 * ROOM},
        {.color = BLACK, .alpha = 0.2f}, Radii::all(CORNER));

    const auto addTitle = [this](const std::string& words, float y)
    {
        const auto title = add<Text>(words,
                                     TextStyle{.size = 36,
                                               .color = TITLE_COLOR,
                                               .width = FIELD_WIDTH,
                                               .align = Align::CENTER,
                                               .hasShadow = true});
        title->setPosition(FIELD_X, y);
        return title;
    };
    addTitle("My Best Scores", _margin);
    initPodium({HALF + HALF / 2, _margin + PODIUM_BASE});

    addTitle(document().nickname() + " ", _margin + LEADERS_TOP - ROOM / 2)
        ->append("Leaders", {.color = LEADERS_COLOR});
    const float listY = _margin + LIST_TOP;
    _leaderboard = add<score::ActivityLeaderBoard>(document().key(), bottom - listY);
    _leaderboard->setPosition(HALF + (HALF - score::ActivityLeaderBoard::WIDTH) / 2, listY);
}

void BaseGameOver::initPodium(Point middleOfBase)
{
    struct Place
    {
        int rank;
        const char* medal;
        float height;
        Color color, footColor;
    };
    static constexpr Place PLACES[] = {{2, "icon_bronze_small", 60, 0xD07F4C, 0x9A5226},
                                       {0, "icon_gold_small", 80, 0xF0B429, 0xA86A08},
                                       {1, "icon_silver_small", 70, 0xA7B3BD, 0x66737F}};
    constexpr float WIDTH = 150, SCORE_HEIGHT = 60, CORNER = 10;

    const Json& highScores = std::as_const(LMS::getInstance().load(document().key()))["highScores"];
    const auto blocks = add<Shape>();
    float x = middleOfBase.x - 1.5f * WIDTH;
    for (const Place& place : PLACES)
    {
        const float top = middleOfBase.y - place.height;
        const Radii corners = {.topLeft = CORNER, .topRight = CORNER};
        blocks->rect({x + 1, top, WIDTH - 2, place.height},
                     {.color = place.color, .toColor = place.footColor}, corners);
        blocks->rectLine({x + 2, top + 1, WIDTH - 4, place.height}, {.thickness = 2, .alpha = 0.35f},
                         corners);
        blocks->ellipse({x + WIDTH / 2 - 20, top - 4, 40, 8}, {.color = BLACK, .alpha = 0.3f});

        const auto medal = add<Image>(texture(place.medal));
        medal->alignPivot(0.5f, 1);
        medal->setPosition(x + WIDTH / 2, top + 3);
        const auto score = add<Text>(groupedText(highScores[place.rank].number(), Stage::get().language()),
                                     TextStyle{.size = 36,
                                               .width = WIDTH,
                                               .height = SCORE_HEIGHT,
                                               .align = Align::CENTER,
                                               .alignY = AlignY::MIDDLE,
                                               .hasShadow = true,
                                               .shrinksToFit = true});
        score->setPosition(x, middleOfBase.y - SCORE_HEIGHT);
        x += WIDTH;
    }
}

void BaseGameOver::initUI()
{
    const float height = Stage::get().height();
    const float y = height - BUTTON_HEIGHT - _margin;
    if (_mode == Mode::RUN)
    {
        constexpr float GAP = (HALF - 2 * BUTTON_WIDTH) / 3;
        addKey("Home", "icon_home", {GAP, y}, SUBMIT);
        addKey("Replay", "icon_replay", {2 * GAP + BUTTON_WIDTH, y}, CANCEL);
    }
    else if (_mode == Mode::FIT_TEST)
        addKey("Next", nullptr, {1120 - BUTTON_WIDTH / 2, (height - BUTTON_HEIGHT) / 2}, SUBMIT);
    else
        addKey("OK", nullptr, {(HALF - BUTTON_WIDTH) / 2, y}, SUBMIT);
}

void BaseGameOver::addKey(const char* label, const char* icon, Point place, const char* event)
{
    const auto key = add<Button>(BUTTON_WIDTH, BUTTON_HEIGHT, BUTTON_BG_COLOR);
    key->setPosition(place);
    key->setCaption(label, {.size = 36, .color = BUTTON_TEXT_COLOR});
    if (icon)
        key->setIcon(texture(icon), {.tint = BUTTON_ICON_COLOR, .disc = Fill{.color = BUTTON_TEXT_COLOR}});
    key->onTriggered([this, event] { choose(event); });
}

void BaseGameOver::initController()
{
    if (_mode == Mode::VIEW_ONLY)
        return;
    ScoreService& scores = ScoreService::getInstance();
    const ActivityKey key = document().key();
    scores.upload(key);
    if (scores.isUploading(key))
        steps().when([&scores, key] { return !scores.isUploading(key); }, [this] { refresh(); });
}

void BaseGameOver::refresh()
{
    _graph->update();
    if (_leaderboard)
        _leaderboard->update();
}
