/*
 * Runs the tests in order on one screen of cards, with a single key that leads on. The number of
 * entries in `_results` is the state that everything follows: it is the index of the next test, of
 * its card and of the saved "fitTestNo". The key launches a game in `_host`; each run that ends is
 * saved at once, and when the game is gone its best run is added to `_results` and the next test
 * is offered. After the last test the same key opens the result page, which slides in over the
 * screen.
 */
#include "app/view/fittest/FitTest.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/view/base/BaseActivity.h"
#include "app/view/base/Colors.h"
#include "app/view/base/Sheet.h"
#include "app/view/fittest/Bands.h"
#include "app/view/menu/HomeTab.h"
#include "app/view/menu/HomeWall.h"
#include "app/view/menu/SeriesLayout.h"
#include "app/view/menu/SeriesPause.h"
#include "app/view/score/ActivityScoreGraph.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"

#include <algorithm>
#include <utility>

using namespace stage;

namespace fittest
{

namespace
{

constexpr float MARGIN = 20, HEADER_WIDTH = 480;
constexpr Color FRAME_COLOR = 0x1D7773, LINE_COLOR = 0x4C9E9A,
                FOOTER_COLOR = 0x005C55; // all as on the home screen

constexpr float KEY_RADIUS = 22;

// Makes an icon on a disc around (0, 0). The words stand right of it for Align::LEFT, otherwise left of it.
Ref<Node> makeLabel(const std::string& words, const char* icon, Color discColor, Align align)
{
    constexpr float GAP = 10;
    const bool isIconFirst = align == Align::LEFT;
    const auto label = make<Node>();
    label->add<Shape>()->circle({}, KEY_RADIUS, {.color = discColor});
    const auto image = label->add<Image>(AppState::get().assets->texture(icon));
    image->alignPivot();
    image->setScale(0.65f);
    image->setPosition(0, 0);
    const auto text = label->add<Text>(words, TextStyle{.size = 36, .hasShadow = true});
    text->alignPivot(isIconFirst ? 0 : 1, 0.5f);
    text->setPosition(isIconFirst ? KEY_RADIUS + GAP : -KEY_RADIUS - GAP, 0);
    return label;
}

// Makes a key with `label`, on a dark background that fades out on the side away from the icon.
Ref<Button> makeKey(const Ref<Node>& label, Align align)
{
    constexpr float FADE_WIDTH = 40, TOUCH_HEIGHT = 64;
    // The label's width includes the whole disc, but the background starts at the disc's middle,
    // so one radius is taken off before the fading part is added.
    const float width = label->width() - KEY_RADIUS + FADE_WIDTH;
    const auto face = make<Node>();
    // The transparent quad makes the key 64 high, while the visible background is only 44.
    face->add<Quad>(width, TOUCH_HEIGHT, WHITE, 0.f)
        ->setPosition(align == Align::LEFT ? 0 : -width, -TOUCH_HEIGHT / 2);
    const auto background = face->add<Quad>(width, 2 * KEY_RADIUS, 0x00201D);
    background->setPosition(align == Align::LEFT ? 0 : -width, -KEY_RADIUS);
    // One side gets 0.5 and the other 0, depending on where the icon is.
    const float leftAlpha = align == Align::LEFT ? 0.5f : 0, rightAlpha = 0.5f - leftAlpha;
    background->setCornerAlphas({leftAlpha, rightAlpha, leftAlpha, rightAlpha});
    face->add(label);
    return make<Button>(Ref<Node>(face));
}

} // namespace

FitTest::FitTest() : _tests(AppState::get().policy.child("fittest").children("activity"))
{
    // The order of adding is the order of drawing: the wall, the screen with the cards, the game,
    // and the pause page on top of the game.
    add<menu::HomeWall>();
    _screen = add<Node>();
    addFrame();
    // When the game is gone without a run, `_results` hasn't grown, so offerNext() offers the same
    // test again.
    _host = add<ActivityHost>(ActivityHost::Callbacks{
        .onGone = [this](const ActivityHost::BestRun& run) { run ? onActivityComplete(*run) : offerNext(); },
        .onRunEnded = [this](const RunResult& run)
        { saveResult(score::ActivityScoreGraph::proportion(run)); },
        .onPause = [this] { _pausedPage->show(); }});
    _pausedPage = add<menu::SeriesPause>("Test", [this] { activity()->resume(); });
    // Must come before offerNext(), which picks the next test by the number of restored results,
    // and after addFrame(), which makes the cards and the chart that it fills.
    restoreResults();
    offerNext();
}

void FitTest::addFrame()
{
    constexpr int COLUMN_COUNT = TEST_COUNT / 2;
    constexpr float STEP_X = TestCard::BG_WIDTH + 30, STEP_Y = TestCard::BG_HEIGHT + 20;
    // The middle of the first card. With four columns it lies one and a half steps left of the
    // screen's middle, so that the columns are centered.
    constexpr float FIRST_X = Stage::WIDTH / 2 - STEP_X * (COLUMN_COUNT - 1) / 2;
    constexpr float FOOTER_WIDTH = Stage::WIDTH - 2 * MARGIN;
    const float height = Stage::get().height();
    const menu::SeriesLayout layout(height);
    const auto frame = _screen->add<menu::HomeTab>(menu::HomeTab::Look{.caption = "Kestrel Fit Test",
                                                                       .icon = "icon_bpi",
                                                                       .color = FRAME_COLOR,
                                                                       .lineColor = LINE_COLOR,
                                                                       .headerWidth = HEADER_WIDTH},
                                                   0, layout.sheetHeight);
    frame->setPosition(MARGIN, layout.margin);
    frame->setChosen(true);

    const float frameY = layout.sheetY();
    for (int i = 0; i < static_cast<int>(_tests.size()); ++i)
    {
        const auto card = _screen->add<TestCard>(i, _tests[i]);
        // Fills the rows from left to right: card 5 stands in column 1 of row 1, counted from 0.
        // Half a card's height is added because a card is placed by its middle.
        card->setPosition(FIRST_X + STEP_X * static_cast<float>(i % COLUMN_COUNT),
                          frameY + layout.gamesMargin + TestCard::BG_HEIGHT / 2
                              + STEP_Y * static_cast<float>(i / COLUMN_COUNT));
        card->onTouch(
            [this](const Touch& touch)
            {
                if (touch.began())
                    pulseNextLabel();
            });
        _cards.push_back(card);
    }

    const auto footer = _screen->add<Sheet>(FOOTER_WIDTH, layout.footerHeight, Fill{.color = FOOTER_COLOR});
    footer->setPosition(MARGIN, height - layout.footerHeight - layout.margin);
    const Point middle = {FOOTER_WIDTH / 2, layout.footerHeight / 2};
    _txtDesc = footer->add<Text>(
        "Kestrel will train and improve 8 brain abilities you use every day.\n"
        "We’ll calculate your baseline to learn about your brain.",
        TextStyle{.size = 28, .align = Align::CENTER, .hasShadow = true, .lineSpacing = 10});
    _txtDesc->alignPivot();
    _txtDesc->setPosition(middle);
    _bpiChart = footer->add<BPIChart>();
    _bpiChart->setPosition(middle);
    // The chart shares its place with the welcome text, so only one of them may be visible.
    // showStanding() swaps them.
    _bpiChart->hide();

    constexpr float KEY_OFFSET = 28; // from the frame up to the middle of the keys
    _btnNextPosition = {Stage::WIDTH - MARGIN - KEY_OFFSET, frameY - KEY_OFFSET};
    const auto closeKey =
        _screen->add(makeKey(makeLabel("Close", "icon_quit", FOOTER_COLOR, Align::LEFT), Align::LEFT));
    closeKey->setPosition(2 * MARGIN + HEADER_WIDTH + KEY_OFFSET, frameY - KEY_OFFSET);
    closeKey->onTriggered([this] { raise("complete"); });
}

void FitTest::restoreResults()
{
    const KeyValueStore& store = ResourceManager::getInstance().appSO();
    const auto& results = store["fitTestScores"].items();
    // "fitTestNo" is the index of the last test done, so three saved results go with the number 2.
    // If the two disagree, there are more results than tests, or a result isn't a number from 0 to
    // 100, nothing is restored and the test starts from the beginning.
    const bool isValid = store["fitTestNo"].integer() + 1 == static_cast<int>(results.size())
        && results.size() <= _tests.size()
        && std::ranges::all_of(results,
                               [](const Json& result) {
                                   return result.isNumber() && result.number() >= 0 && result.number() <= 100;
                               });
    if (!isValid)
        return;
    for (const Json& result : results)
    {
        // The size of `_results` is still the index of this result's card here; the next line
        // raises it.
        _cards[_results.size()]->finish(fitScore(result.number()));
        _results.push_back(result.number());
    }
    if (!_results.empty())
        showStanding();
}

void FitTest::showStanding()
{
    _txtDesc->hide();
    _bpiChart->show();
    _bpiChart->update(_results);
}

void FitTest::offerNext()
{
    const std::size_t nextIndex = _results.size();
    const bool isOver = nextIndex >= _tests.size();
    // The key is made anew each time, since its words and its action depend on how many tests are
    // done.
    if (_btnNext)
        _btnNext->removeFromParent();
    const char* const words = isOver ? "Test Result"
        : nextIndex == 0             ? "Let’s get started"
                                     : "Play Next Test";
    _nextLabel = makeLabel(words, "icon_resume", colors::MAIN_KEY, Align::RIGHT);
    _btnNext = _screen->add(makeKey(_nextLabel, Align::RIGHT));
    _btnNext->setPosition(_btnNextPosition);
    _btnNext->onTriggered(
        [this, isOver]
        {
            _nextLabel->pause();
            isOver ? showTestResult() : launchActivity();
        });
    pulseNextLabel();

    // After the last test `nextIndex` is beyond the cards, so none of them is marked.
    for (std::size_t i = 0; i < _cards.size(); ++i)
        _cards[i]->setNext(i == nextIndex);
    _screen->appear();
    Stage::get().ignoreSecondTap();
}

// Lets the key's label pulse until the key is pressed, so that nobody takes the next test's card, which has a
// golden edge, for a key. Touching a card restarts the pulse.
void FitTest::pulseNextLabel()
{
    constexpr double BREATH_TIME = 0.9;
    Node& label = *_nextLabel;
    // The old pulse may stop anywhere between alpha 0.4 and 1, so the label is made opaque before
    // the new one starts.
    _labelPulse.stop();
    label.setAlpha(1);
    _labelPulse = label.timeline();
    // The short swelling happens once. Only the fading after "breath" is repeated.
    _labelPulse.move(label, 0.15, {.scale = 1.08f})
        .move(label, 0.3, {.scale = 1})
        .label("breath")
        .move(label, BREATH_TIME, {.alpha = 0.4f, .ease = Ease::QUAD_IN})
        .move(label, BREATH_TIME, {.alpha = 1})
        .repeat("breath");
}

void FitTest::launchActivity()
{
    // There must be a test left. offerNext() sees to this by linking the key to the result page
    // when all are done.
    const Xml& test = _tests[_results.size()];
    // If the launch fails, the screen with the cards stays visible.
    if (!_host->launch({.no = test.attribute("no"), .data = test.attribute("data")}))
        return;
    // Only possible after the launch, as activity() is then the new game.
    ResourceManager::getInstance().sendPageView(activity()->gameData().at("activity"), true);
    _screen->hide();
}

// Writes a copy of `_results` with the new result at its end but doesn't change `_results` itself,
// which grows only in onActivityComplete(). Another run of the same test therefore replaces the
// last saved entry instead of adding one.
void FitTest::saveResult(double result)
{
    std::vector<Json> results(_results.begin(), _results.end());
    results.push_back(result);
    KeyValueStore& store = ResourceManager::getInstance().appSO();
    // "numberOfRuns" counts app starts without a test, this start included: take it back. After several such
    // starts the fit test is no longer offered.
    if (!std::exchange(_wasPlayed, true))
        store.set("numberOfRuns", store["numberOfRuns"].integer() - 1);
    // The size before the new result, which is the index of the current test. restoreResults()
    // relies on this being one less than the number of saved results.
    store.set("fitTestNo", static_cast<int>(_results.size()));
    store.set("fitTestScores", Json::list(std::move(results)));
    store.flush();
}

// Takes the best run into `_results` and brings the card, the chart and the key up to date. It
// doesn't write to the store; that is done by saveResult() when a run ends. The result must be
// added first, because the steps after it count on the new size.
void FitTest::onActivityComplete(const RunResult& run)
{
    const double result = score::ActivityScoreGraph::proportion(run);
    _results.push_back(result);
    _cards[_results.size() - 1]->finish(fitScore(result));
    showStanding();
    offerNext();
}

void FitTest::showTestResult()
{
    constexpr double SLIDE_TIME = 1;
    KeyValueStore& store = ResourceManager::getInstance().appSO();
    // Set when the page opens, so the test counts as finished even if the player never presses the
    // page's key.
    store.set("fitTestFinished", true);
    store.flush();
    const auto page = add<ResultPage>(_tests);
    page->on(ResultPage::PLAY_NEXT, [this](auto&) { raise("complete"); });
    page->setY(-Stage::get().height());
    Stage::get().ignoreSecondTap();
    // The screen is hidden only when the page has arrived, since it can be seen below the page
    // until then. Its keys are turned off right away, a few lines down.
    page->tween(SLIDE_TIME, {.y = 0, .then = [this] { _screen->hide(); }});
    // The graph waits as long as the page slides, so that it starts to grow when the page is in
    // place.
    page->update(_results, SLIDE_TIME);
    _screen->setTouchable(false);
}

} // namespace fittest
