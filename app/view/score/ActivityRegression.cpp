/*
 * Plots a series of results as dots on a percent grid, and lays an arrow behind them that shows
 * where the results are heading. The parts are added from back to front: grid, sample dots if
 * there are no scores, arrow, then the line with its dots. Scores become whole percentages once,
 * and both the dots and the trend are taken from these.
 */
#include "app/view/score/ActivityRegression.h"

#include "app/model/Numbers.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <algorithm>
#include <array>
#include <cmath>

using namespace stage;

namespace score
{

namespace
{

constexpr int SLOT_COUNT = 10;
constexpr float GAP = 10; // before each slot
constexpr Color BAND_COLOR = 0xFAF3E2, GRID_COLOR = 0xDDD3BC, BORDER_COLOR = 0xB1B4B5, NOTE_COLOR = 0x6B6350;
constexpr Color LINE_COLOR = 0x00572C, DOT_COLOR = 0xB5C327, DOT_LIGHT_COLOR = 0xDDE67A;
constexpr Color RISING_COLOR = 0xE72C2A, FALLING_COLOR = 0xC0C999;

} // namespace

// Fits a straight line by least squares, with the run's index as x, and returns its slope. For 10,
// 20, 30, 40, 50 the sums are 10, 150, 400 and 30, which gives (2000 - 1500) / (150 - 100) = 10
// per run. The divisor can't be zero, because there are at least five different x.
std::optional<double> ActivityRegression::trendOf(const std::vector<int>& percentages)
{
    constexpr std::size_t MIN_RUNS = 5;
    if (percentages.size() < MIN_RUNS)
        return {};
    const double n = static_cast<double>(percentages.size());
    double sumX = 0, sumY = 0, sumXY = 0, sumXX = 0;
    for (std::size_t i = 0; i < percentages.size(); ++i)
    {
        const double x = static_cast<double>(i), y = percentages[i];
        sumX += x;
        sumY += y;
        sumXY += x * y;
        sumXX += x * x;
    }
    return (n * sumXY - sumX * sumY) / (n * sumXX - sumX * sumX);
}

ActivityRegression::ActivityRegression(Rect area, const std::vector<double>& scores, double fullScore,
                                       const Ref<Texture>& arrow)
{
    setTouchable(false);
    // Ten slots and eleven gaps fill the area: a width of 610 gives slots of 50 and steps of 60.
    const float slotWidth = (area.width - SLOT_COUNT * GAP - GAP) / SLOT_COUNT;
    const float slotStep = slotWidth + GAP;

    const auto background = add<Shape>();
    background->rect(area, {.alpha = 0.8f});
    for (int i = 1; i < SLOT_COUNT; i += 2)
        background->rect({area.x + GAP + slotStep * i, area.y, slotWidth, area.height},
                         {.color = BAND_COLOR});
    for (int k = 1; k < 10; ++k)
    {
        const float y = area.y + area.height * k / 10;
        background->line({area.x, y}, {area.right(), y}, {.color = GRID_COLOR});
    }
    background->rectLine(area, {.color = BORDER_COLOR});

    // Puts 100 percent at the top edge and 0 at the bottom one, in the middle of the slot.
    const auto pointAt = [&](std::size_t slot, int percentage)
    {
        return Point{area.x + GAP + slotStep * slot + slotWidth / 2,
                     area.y + area.height * (100 - percentage) / 100};
    };
    const float radius = slotWidth / 4;
    if (scores.empty())
    {
        constexpr std::array SAMPLE_PERCENTAGES = {10, 17, 15, 27, 36, 33, 46, 58, 66, 81};
        for (std::size_t i = 0; i < SAMPLE_PERCENTAGES.size(); ++i)
        {
            background->circle(pointAt(i, SAMPLE_PERCENTAGES[i]), radius + 1.5f,
                               {.color = DOT_COLOR, .alpha = 0.5f});
            background->circle(pointAt(i, SAMPLE_PERCENTAGES[i]), radius - 1.5f, {.alpha = 0.55f});
        }
        const auto note = add<Text>("Your scores will grow here", TextStyle{.size = 24, .color = NOTE_COLOR});
        note->alignPivot(0, 0.5f);
        note->setPosition(area.x + 2 * GAP, area.y + area.height * 0.15f); // between two grid lines
    }

    std::vector<int> percentages;
    std::vector<Point> points;
    for (const double score : scores)
    {
        percentages.push_back(static_cast<int>(std::clamp(percentOf(score, fullScore), 0.0, 100.0)));
        // The size before the push is the index of the slot, so the first score goes into slot 0.
        points.push_back(pointAt(points.size(), percentages.back()));
    }

    if (const auto trend = trendOf(percentages))
    {
        const auto arrowImage = add<Image>(arrow);
        arrowImage->alignPivot();
        arrowImage->setPosition(area.center());
        arrowImage->setAlpha(0.75f);
        arrowImage->setTint(*trend >= 0 ? RISING_COLOR : FALLING_COLOR);
        // Turns percent per run into height per slot, with a minus sign because y grows downwards.
        // A trend of 10 in an area 300 high climbs 30 for each slotStep.
        arrowImage->setRotation(std::atan2(static_cast<float>(-*trend) * area.height / 100, slotStep));
    }

    const auto plot = add<Shape>();
    plot->polyline(points, {.thickness = 3, .color = LINE_COLOR});
    for (const Point& point : points)
    {
        plot->circle(point, radius + 1.5f, {.color = LINE_COLOR});
        plot->circle(point, radius - 1.5f, {.color = DOT_COLOR});
        plot->ellipse({point.x - radius * 0.6f, point.y - radius * 0.7f, radius * 0.8f, radius * 0.5f},
                      {.color = DOT_LIGHT_COLOR});
    }
}

} // namespace score
