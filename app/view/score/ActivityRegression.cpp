#include "app/view/score/ActivityRegression.h"

#include "app/model/Numbers.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace score
{

namespace
{

constexpr int NO_SLOTS = 10;
constexpr float GAP = 10; // before each slot
constexpr Color BAND_COLOR = 0xE6F0FB, GRID_COLOR = 0xC9D3DC, BORDER_COLOR = 0xB1B4B5, NOTE_COLOR = 0x5B6B7C;
constexpr Color LINE_COLOR = 0x00572C, DOT_COLOR = 0xB5C327, DOT_LIGHT_COLOR = 0xDDE67A;
constexpr Color RISING_COLOR = 0xE72C2A, FALLING_COLOR = 0xC0C999;

} // namespace

std::optional<double> ActivityRegression::trendOf(const std::vector<int>& percentages)
{
    constexpr std::size_t FEWEST = 5;
    if (percentages.size() < FEWEST)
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
    const float slotWidth = (area.width - NO_SLOTS * GAP - GAP) / NO_SLOTS;
    const float slotStep = slotWidth + GAP;

    const auto ground = add<Shape>();
    ground->rect(area, {.alpha = 0.8f});
    for (int i = 1; i < NO_SLOTS; i += 2)
        ground->rect({area.x + GAP + slotStep * i, area.y, slotWidth, area.height}, {.color = BAND_COLOR});
    for (int k = 1; k < 10; ++k)
    {
        const float y = area.y + area.height * k / 10;
        ground->line({area.x, y}, {area.right(), y}, {.color = GRID_COLOR});
    }
    ground->rectLine(area, {.color = BORDER_COLOR});

    if (scores.empty())
    {
        const auto note = add<Text>("Your scores will grow here", TextStyle{.size = 24, .color = NOTE_COLOR});
        note->alignPivot();
        note->setPosition(area.center().x, area.y + area.height * 0.45f); // between two lines
    }

    std::vector<int> percentages;
    std::vector<Point> points;
    for (const double score : scores)
    {
        const int percentage = static_cast<int>(std::clamp(percentOf(score, fullScore), 0.0, 100.0));
        points.push_back({area.x + GAP + slotStep * percentages.size() + slotWidth / 2,
                          area.y + area.height * (100 - percentage) / 100});
        percentages.push_back(percentage);
    }

    if (const auto trend = trendOf(percentages))
    {
        const auto image = add<Image>(arrow);
        image->alignPivot();
        image->setPosition(area.center());
        image->setAlpha(0.75f);
        image->setTint(*trend >= 0 ? RISING_COLOR : FALLING_COLOR);
        image->setRotation(std::atan2(static_cast<float>(-*trend) * area.height / 100, slotStep));
    }

    const auto plot = add<Shape>();
    plot->polyline(points, {.thickness = 3, .color = LINE_COLOR});
    for (const Point& point : points)
    {
        const float radius = slotWidth / 4;
        plot->circle(point, radius + 1.5f, {.color = LINE_COLOR});
        plot->circle(point, radius - 1.5f, {.color = DOT_COLOR});
        plot->ellipse({point.x - radius * 0.6f, point.y - radius * 0.7f, radius * 0.8f, radius * 0.5f},
                      {.color = DOT_LIGHT_COLOR});
    }
}

} // namespace score
