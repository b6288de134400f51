/*
 * Draws a horizontal bar divided into the bands of BANDS, with a line of text above and below it
 * and an indicator that slides along it. The constructor draws the bar once and leaves both texts
 * empty. update() then turns the results into a Standing, from which the indicator's position and
 * both sentences follow. It can be called again after each test.
 */
#include "app/view/fittest/BPIChart.h"

#include "app/AppState.h"
#include "app/model/UpperCase.h"
#include "app/view/fittest/Bands.h"
#include "stage/display/Shape.h"

using namespace stage;

namespace fittest
{

namespace
{

constexpr float BAR_WIDTH = 1000, BAR_HEIGHT = 50, LINE_THICKNESS = 4, TEXT_SIZE = 24;

std::string levelText(int bandIndex)
{
    return "the " + upperCase(BANDS[bandIndex].name) + " level";
}

// The order of the cases matters. A finished test comes first, because Standing doesn't work out
// the next band once all tests are done. The best band follows, as levelText() has no band after
// it to name. An improvement of 0 or above 100 percent is left out, and the sentence then just
// says "With improvement".
std::string guideFor(const Standing& standing, bool isFinished)
{
    const std::string advice = "Exercise with fun training games every day.";
    if (isFinished)
        return "Fit Test is Finished. " + advice;
    const int nextBandIndex = standing.bandIndex + 1;
    if (nextBandIndex == static_cast<int>(BANDS.size()))
        return "Wow! Your brain is top notch. Do well in the next trainings.";
    if (!standing.isNextInReach)
        return advice;
    constexpr int MAX_IMPROVEMENT = 100; // a larger percentage isn't shown
    const bool isPercentageShown =
        standing.improvementPercent > 0 && standing.improvementPercent <= MAX_IMPROVEMENT;
    const std::string percentage =
        isPercentageShown ? std::to_string(standing.improvementPercent) + "% " : "";
    return "With " + percentage + "improvement in the next trainings, you can reach "
        + levelText(nextBandIndex) + ".";
}

} // namespace

BPIChart::BPIChart()
{
    constexpr float CORNER_RADIUS = 8, GAP = 16;
    setTouchable(false);
    const auto bar = add<Shape>();
    bar->setPosition(-BAR_WIDTH / 2, -BAR_HEIGHT / 2);
    // The dark rectangle juts out by the line's thickness to the left and above, the light one
    // after it to the right and below. The bands cover the rest, which leaves a dark edge on two
    // sides and a light one on the others.
    bar->rect({-LINE_THICKNESS, -LINE_THICKNESS, BAR_WIDTH + LINE_THICKNESS, BAR_HEIGHT + 2 * LINE_THICKNESS},
              {.color = 0x0B3D2E}, Radii::all(CORNER_RADIUS + 2));
    bar->rect({0, 0, BAR_WIDTH + LINE_THICKNESS, BAR_HEIGHT + LINE_THICKNESS}, {.color = 0xD5DCDA},
              Radii::all(CORNER_RADIUS));
    for (std::size_t i = 0; i < BANDS.size(); ++i)
    {
        const bool isFirst = i == 0, isLast = i + 1 == BANDS.size();
        // A band ends where the next begins: "good" reaches from 0.4 to 0.7, thus from x = 400 to
        // 700. The last one ends with the bar.
        const float left = static_cast<float>(BANDS[i].lowestMean) * BAR_WIDTH,
                    right = isLast ? BAR_WIDTH : static_cast<float>(BANDS[i + 1].lowestMean) * BAR_WIDTH;
        const Radii corners = {.topLeft = isFirst ? CORNER_RADIUS : 0,
                               .topRight = isLast ? CORNER_RADIUS : 0,
                               .bottomRight = isLast ? CORNER_RADIUS : 0,
                               .bottomLeft = isFirst ? CORNER_RADIUS : 0};
        bar->rect({left, 0, right - left, BAR_HEIGHT}, {.color = BANDS[i].color}, corners);
        if (!isLast)
            bar->rect({right - 2, 0, 2, BAR_HEIGHT}, {.color = SHADE, .alpha = 0.2f});
    }
    const Rect area = {0, 0, BAR_WIDTH, BAR_HEIGHT};
    bar->rect(area, {.color = SHADE, .alpha = 0, .toAlpha = 0.25f}, Radii::all(CORNER_RADIUS));
    bar->rect({0, 0, BAR_WIDTH, BAR_HEIGHT / 2}, {.alpha = 0.45f, .toAlpha = 0.1f},
              Radii::all(CORNER_RADIUS));

    const auto addText = [this](float pivotY, float y)
    {
        const auto text = add<Text>("", TextStyle{.size = TEXT_SIZE, .hasShadow = true});
        text->setY(y);
        text->alignPivot(0.5f, pivotY);
        return text;
    };
    _txtState = addText(1, -BAR_HEIGHT / 2 - GAP);
    _txtGuide = addText(0, BAR_HEIGHT / 2 + GAP);
    _indicator = add<Image>(AppState::get().assets->texture("icon_indicator"));
    _indicator->alignPivot();
    _indicator->setPosition(0, 0);
}

void BPIChart::update(const std::vector<double>& results)
{
    const Standing standing(results);
    // The bar's middle is x = 0, so a mean of 0.5 puts the indicator there and 0.7 puts it at 200.
    _indicator->tween(0.9, {.x = (static_cast<float>(standing.mean) - 0.5f) * BAR_WIDTH});

    const auto write = [](Text& text, const std::string& words, float pivotY)
    {
        text.setText(words);
        // The pivot is set again since the new words have another width; otherwise the text
        // wouldn't stay centered.
        text.alignPivot(0.5f, pivotY);
    };
    write(*_txtState, "Your BPI (Brain Performance Index) is at " + levelText(standing.bandIndex) + ".", 1);
    write(*_txtGuide, guideFor(standing, results.size() >= TEST_COUNT), 0);
}

} // namespace fittest
