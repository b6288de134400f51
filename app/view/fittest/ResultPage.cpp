/*
 * Builds a page with a round graph in the middle and the test cards on both sides, and animates
 * the scores into it. The constructor lays out everything that stays the same and draws the bare
 * spokes. update() waits, then calls draw() for each step of the animation with the number of
 * spokes grown so far, and draw() repaints the graph and sets the scores on the cards. Spokes,
 * cards and results share one index, so all three must be in the same order.
 */
#include "app/view/fittest/ResultPage.h"

#include "app/AppState.h"
#include "app/view/base/Colors.h"
#include "app/view/fittest/Bands.h"
#include "app/view/menu/HomeWall.h"
#include "stage/Stage.h"
#include "stage/controls/Button.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace fittest
{

namespace
{

constexpr float BPI_RADIUS = 200, DOT_RADIUS = 8, GRAPH_LINE_THICKNESS = 4, GAP = 20;

// The spokes are numbered counterclockwise from the upper left, like the cards.
Point endOfSpoke(int index)
{
    // Spoke 0 points to 112.5 degrees and each next one 45 degrees further, so spoke 4 is at the
    // lower right. The sine is negated because y grows downwards.
    const float angle = PI * (0.625f + 0.25f * static_cast<float>(index));
    return Point{std::cos(angle), -std::sin(angle)} * BPI_RADIUS;
}

} // namespace

ResultPage::ResultPage(const std::vector<Xml>& tests)
    : _center{Stage::WIDTH / 2, std::floor(Stage::get().height() / 2)}
{
    setClip(Rect{0, 0, Stage::WIDTH, Stage::get().height()}); // cuts off the rays outside the page
    add<menu::HomeWall>();
    const auto rays = add<Image>(AppState::get().assets->texture("rays"));
    rays->alignPivot();
    rays->setPosition(_center);
    rays->setScale(3);
    rays->setAlpha(0.2f);
    // The rays turn a little for six seconds and then stand still.
    rays->tween(6, {.rotation = 0.2f}); // not endless, or the page would be redrawn all the time
    addRings();
    _graph = add<Shape>();
    _graph->setPosition(_center);
    addCards(tests);
    addLegend();
    addTitle();
    addButton();
    // Shows the spokes without any score until update() lets them grow.
    draw({}, 0);
}

void ResultPage::addRings()
{
    const auto rings = add<Shape>();
    rings->setPosition(_center);
    rings->circle({5, 10}, BPI_RADIUS + 8, {.color = SHADE, .alpha = 0.5f, .toAlpha = 0, .isRadial = true});
    // Goes from the largest disc to the smallest, as each covers the middle of the one before.
    // Each disc reaches up to where the next band begins, which gives radii of 200, 140 and 80.
    // The test comes before the decrement because the index is unsigned and can't fall below 0.
    for (std::size_t i = BANDS.size(); i-- > 0;)
    {
        const float radius =
            BPI_RADIUS * (i + 1 < BANDS.size() ? static_cast<float>(BANDS[i + 1].lowestMean) : 1);
        rings->circle({2, 4}, radius + 1, {.color = SHADE, .alpha = 0.2f});
        rings->circle({}, radius, {.color = BANDS[i].color});
        rings->circle({}, radius, {.alpha = 0.35f, .toAlpha = 0});
        rings->ring({}, radius - 1, {.thickness = 2, .alpha = 0.5f});
    }
}

void ResultPage::addCards(const std::vector<Xml>& tests)
{
    constexpr int ROW_COUNT = TEST_COUNT / 2;
    constexpr float PADDING = 50, LEFT_X = PADDING + TestCard::BG_WIDTH / 2;
    const float height = Stage::get().height();
    // Four cards in a column leave five equal gaps, counting those at the top and bottom. They are
    // cut to whole units.
    const float gap = std::trunc((height - ROW_COUNT * TestCard::BG_HEIGHT) / (ROW_COUNT + 1));
    for (int i = 0; i < static_cast<int>(tests.size()); ++i)
    {
        const bool isLeft = i < ROW_COUNT;
        // The distance is measured from the top on the left and from the bottom on the right.
        // Cards 0 to 3 thus run down the left side and 4 to 7 up the right one, next to their
        // spokes.
        const float edgeDistance = gap + TestCard::BG_HEIGHT / 2
            + (gap + TestCard::BG_HEIGHT) * static_cast<float>(isLeft ? i : i - ROW_COUNT);
        const auto card = add<TestCard>(i, tests[i]);
        card->setPosition(isLeft ? LEFT_X : Stage::WIDTH - LEFT_X,
                          isLeft ? edgeDistance : height - edgeDistance);
        _cards.push_back(card);
    }
}

void ResultPage::addLegend()
{
    constexpr float SQUARE_SIZE = 24;
    const auto legend = add<Node>();
    float x = 0;
    // Runs backwards through the bands, so the best stands first.
    for (auto band = BANDS.rbegin(); band != BANDS.rend(); ++band)
    {
        const auto square = legend->add<Shape>();
        square->rect({x, 0, SQUARE_SIZE, SQUARE_SIZE}, {.color = band->color}, Radii::all(4));
        square->rectLine({x, 0, SQUARE_SIZE, SQUARE_SIZE}, {.thickness = 2}, Radii::all(4));
        const auto label = legend->add<Text>(
            band->name,
            TextStyle{.size = 24, .height = SQUARE_SIZE, .alignY = AlignY::MIDDLE, .hasShadow = true});
        label->setX(x + SQUARE_SIZE + 5);
        // The labels differ in width, so the next square starts from the end of this one.
        x = label->bounds().right() + 10;
    }
    legend->alignPivot(0.5f, 0);
    legend->setPosition(_center.x, _center.y + BPI_RADIUS + GAP);
}

void ResultPage::addTitle()
{
    const auto title = add<Text>("Your Fit Test Result", TextStyle{.size = 48, .hasShadow = true});
    title->alignPivot(0.5f, 1);
    title->setPosition(_center.x, _center.y - BPI_RADIUS - GAP);
}

void ResultPage::addButton()
{
    constexpr float WIDTH = 256, HEIGHT = 64;
    const auto button = add<Button>(WIDTH, HEIGHT, colors::RESULT_KEY);
    button->setCaption("Start Training", {.size = 28, .color = BLACK});
    button->setPosition(_center.x - WIDTH / 2, Stage::get().height() - HEIGHT - GAP);
    button->onTriggered([this] { raise(PLAY_NEXT); });
}

void ResultPage::update(const std::vector<double>& results, double delay)
{
    constexpr double GROW_TIME = 2.4;
    // Both lambdas hold their own copy of the results, because they run after update() has
    // returned.
    after(delay,
          [this, results]
          {
              // The linear progress from 0 to 1 becomes 0 to 8 spokes, so each takes 0.3 seconds.
              steps().animate(
                  GROW_TIME, [this, results](float progress) { draw(results, progress * TEST_COUNT); },
                  Ease::LINEAR);
          });
}

// Clears the graph and draws it whole, so it can be called for every step. There must be a card
// for each result; an empty list draws only the spokes.
void ResultPage::draw(const std::vector<double>& results, float progress)
{
    _graph->clear();
    for (int i = 0; i < TEST_COUNT; ++i)
        _graph->line({}, endOfSpoke(i),
                     {.thickness = GRAPH_LINE_THICKNESS, .color = TestCard::DIFFICULTY_COLORS[i]});

    std::vector<Point> points;
    for (int i = 0; i < static_cast<int>(results.size()); ++i)
    {
        // At a progress of 2.5 the first two scores are full, the third is half and the others are
        // 0, which puts their points in the middle. A third score of 80 counts as 40 then, and its
        // point is 80 units from the middle.
        const double score = fitScore(results[i]) * std::clamp(progress - static_cast<float>(i), 0.f, 1.f);
        points.push_back(endOfSpoke(i) * static_cast<float>(score / 100));
        // A card gets its score only once its spoke has begun to grow, and then counts up with it.
        if (progress > static_cast<float>(i))
            _cards[i]->finish(score);
    }
    _graph->polyline(points, {.thickness = 2, .color = BLACK}, true);
    for (int i = 0; i < static_cast<int>(points.size()); ++i)
    {
        // The larger circle shows as an edge, 2 wide, around the colored one.
        _graph->circle(points[i], DOT_RADIUS + 1, {});
        _graph->circle(points[i], DOT_RADIUS - 1, {.color = TestCard::DIFFICULTY_COLORS[i]});
    }
}

} // namespace fittest
