/*
 * Lays out the result page and plays its entrance. initView() adds the graph and, except for the
 * fit test, the podium and the leaderboard beside it; initUI() adds the keys that suit the mode.
 * initController() starts the upload of the score, and when that is over refresh() updates the
 * graph and reads the leaderboard again, while the entrance waits until reveal() is called. In the
 * fit test the references to podium and leaderboard stay null, so code that runs in that mode has
 * to check them.
 */
#include "app/view/base/BaseGameOver.h"

#include "app/AppState.h"
#include "app/controller/ScoreService.h"
#include "app/model/LMS.h"
#include "app/view/base/Colors.h"
#include "app/view/score/ActivityScoreGraph.h"
#include "app/view/score/Podium.h"
#include "app/view/score/RankingList.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

using namespace stage;

namespace
{

constexpr Color LEADERS_COLOR = 0xF5821F;
constexpr float BUTTON_WIDTH = 256, BUTTON_HEIGHT = 96;
constexpr float HALF_WIDTH = Stage::WIDTH / 2;

} // namespace

BaseGameOver::BaseGameOver(Ref<GameContent> content, Mode mode, RunResult run)
    : BaseScreen(std::move(content)), _mode(mode), _run(std::move(run))
{
}

// Defined here because the header only declares the graph, the podium and the list, and releasing
// the references to them may need the complete types.
BaseGameOver::~BaseGameOver() = default;

void BaseGameOver::initView()
{
    const float height = Stage::get().height();
    addPaper({.color = colors::RESULT_PAPER});
    const auto sun = add<Image>(sharedTexture("glow"));
    sun->setSize(1500, 1100);
    sun->setPosition(-560, -420);
    sun->setTint(colors::GOLD_LIGHT);
    sun->setAlpha(0.35f);

    _graphHeight = std::trunc(0.6f * height);
    // Splits what graph and keys leave into three margins: above the graph, between the two, and
    // below the keys. A stage 768 high gives a graph of 460 and margins of 70: the graph spans 70
    // to 530 and the keys 602 to 698, so rounding makes the middle gap 72.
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

// Adds the podium, and below it the leaderboard, each on a darkened field.
void BaseGameOver::initScores()
{
    constexpr float FIELD_X = 695, FIELD_WIDTH = 530, CORNER_RADIUS = 24, PADDING = 12;
    constexpr float PODIUM_BASE = 180, LEADERS_TOP = 212, LIST_TOP = 252; // below the graph's upper edge
    const float bottom = Stage::get().height() - _margin;
    const auto fields = add<Shape>();
    // The upper field ends 192 below _margin and the lower one begins at 200, which leaves a strip
    // of 8 between them.
    fields->rect({FIELD_X, _margin - PADDING, FIELD_WIDTH, PODIUM_BASE + 2 * PADDING},
                 {.color = BLACK, .alpha = 0.2f}, Radii::all(CORNER_RADIUS));
    fields->rect(
        {FIELD_X, _margin + LEADERS_TOP - PADDING, FIELD_WIDTH, bottom - _margin - LEADERS_TOP + 2 * PADDING},
        {.color = BLACK, .alpha = 0.2f}, Radii::all(CORNER_RADIUS));

    const auto addTitle = [this](const std::string& words, float y)
    {
        const auto title = add<Text>(words,
                                     TextStyle{.size = 36,
                                               .color = colors::TITLE,
                                               .width = FIELD_WIDTH,
                                               .align = Align::CENTER,
                                               .hasShadow = true});
        title->setPosition(FIELD_X, y);
        return title;
    };
    addTitle("My Best Scores", _margin);
    initPodium({HALF_WIDTH + HALF_WIDTH / 2, _margin + PODIUM_BASE});

    addTitle(document().nickname() + " ", _margin + LEADERS_TOP - PADDING / 2)
        ->append("Leaders", {.color = LEADERS_COLOR});
    const float listY = _margin + LIST_TOP;
    _leaderboard = add<score::RankingList>(bottom - listY);
    _leaderboard->setPosition(HALF_WIDTH + (HALF_WIDTH - score::RankingList::WIDTH) / 2, listY);
    _leaderboard->read("activity_" + document().key().activity);
}

// Shows the podium as it was before the run; reveal() adds the new score.
void BaseGameOver::initPodium(Point middleOfBase)
{
    std::vector<double> scores;
    for (const Json& score : LMS::getInstance().load(_run.key)["highScores"].items())
        scores.push_back(score.number());
    // The stored scores already contain this run, so scores[1] is the best one before it. This
    // must be worked out before the erase below shifts the list. With 90, 80, 70 stored, a run of
    // 90 at place 0 beats 80 and is a new best; with 90, 90 it only equals the old one and is not.
    _isNewBest = _run.score > 0 && _run.place == 0 && (scores.size() < 2 || _run.score > scores[1]);
    // Takes this run out again: 90, 80, 70 with place 0 leaves 80, 70 for the podium. A run
    // without a place, or with one beyond the list, removes nothing.
    if (_run.place && *_run.place < static_cast<int>(scores.size()))
        scores.erase(scores.begin() + *_run.place);
    _podium = add<score::Podium>(scores);
    _podium->setPosition(middleOfBase);
}

void BaseGameOver::initUI()
{
    const float height = Stage::get().height();
    const float y = height - BUTTON_HEIGHT - _margin;
    if (_mode == Mode::RUN)
    {
        // Two keys and three equal gaps fill the left half. If that half is 640 wide, the gap is
        // about 42.7 and the keys start at about 42.7 and 341.3.
        constexpr float GAP = (HALF_WIDTH - 2 * BUTTON_WIDTH) / 3;
        addKey("Home", "icon_home", {GAP, y}, SUBMIT);
        addKey("Replay", "icon_replay", {2 * GAP + BUTTON_WIDTH, y}, CANCEL);
    }
    else if (_mode == Mode::FIT_TEST)
        addKey("Next", nullptr, {1120 - BUTTON_WIDTH / 2, (height - BUTTON_HEIGHT) / 2}, SUBMIT);
    else
        addKey(_mode == Mode::WORKOUT ? "Next" : "OK", nullptr, {(HALF_WIDTH - BUTTON_WIDTH) / 2, y}, SUBMIT);
}

void BaseGameOver::addKey(const char* label, const char* icon, Point place, const char* event)
{
    const auto key = add<Button>(BUTTON_WIDTH, BUTTON_HEIGHT, colors::RESULT_KEY);
    key->setPosition(place);
    key->setCaption(label, {.size = 36, .color = colors::RESULT_INK});
    if (icon)
        key->setIcon(sharedTexture(icon),
                     {.tint = colors::RESULT_LIGHT, .disc = Fill{.color = colors::RESULT_INK}});
    // The listener keeps just the pointer, so `event` must live as long as the key, as a string
    // constant does.
    key->onTriggered([this, event] { choose(event); });
}

void BaseGameOver::initController()
{
    // Here the graph doesn't wait for reveal(), and no upload is started.
    if (_mode == Mode::VIEW_ONLY)
        return _graph->revealAtOnce();
    ScoreService& service = ScoreService::getInstance();
    const ActivityKey key = document().key();
    service.upload(key);
    if (service.isUploading(key))
        steps().when([&service, key] { return !service.isUploading(key); }, [this] { refresh(); });
}

// Shows the graph, for a high score also its place on the podium, and for a new best score a celebration.
void BaseGameOver::reveal()
{
    _graph->reveal();
    // The fit test has no podium, and a run without a place or without points leaves the podium as
    // it was.
    if (!_podium || !_run.place || _run.score <= 0)
        return;
    // The delays count from this call, not from each other: the celebration comes at 1 s, the
    // award at 1.3 s and the leaderboard's highlight at 1.8 s.
    after(1.3, [this] { _podium->award(_run.score, *_run.place); });
    if (!_isNewBest)
        return;
    after(1, [this] { _graph->celebrate(); });
    after(1.8, [this] { _leaderboard->lightUpMe(); });
}

void BaseGameOver::refresh()
{
    _graph->update();
    if (_leaderboard)
        _leaderboard->read("activity_" + document().key().activity);
}
