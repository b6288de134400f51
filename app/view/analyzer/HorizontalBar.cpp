/*
 * Draws one category's result as a row: its name, a bar and the rounded score. The bar is a single
 * shape painted from back to front: a dark frame, the fill up to the score, and a thin strip that
 * shows all bands as a scale. The constructor does all the work, so a new score needs a new bar.
 */
#include "app/view/analyzer/HorizontalBar.h"

#include "app/model/ActivityKey.h"
#include "app/model/Numbers.h"
#include "app/view/analyzer/LevelCard.h"
#include "stage/data/NumberText.h"
#include "stage/text/Text.h"

#include <algorithm>
#include <cctype>

using namespace stage;

namespace analyzer
{

namespace
{

constexpr float LABEL_WIDTH = 256, SCORE_WIDTH = 64, BAR_WIDTH = 500, BORDER_SIZE = 2, FONT_SIZE = 28;

struct Band
{
    double end;
    Color color;
};
// Must be in rising order and end at 100: the search below takes the first band that ends above
// the score, and the strip starts each band where the one before ended.
constexpr Band BANDS[] = {{30, POOR_COLOR}, {70, NORMAL_COLOR}, {90, GOOD_COLOR}, {100, EXCELLENT_COLOR}};

// Returns "Space Perception" for "spaceperception".
std::string titleOf(const std::string& category)
{
    std::string title = shownCategory(category);
    for (std::size_t i = 0; i < title.size(); ++i)
        if (i == 0 || title[i - 1] == ' ')
            title[i] = static_cast<char>(std::toupper(static_cast<unsigned char>(title[i])));
    return title;
}

} // namespace

HorizontalBar::HorizontalBar(const std::string& category, double score)
{
    // The width left over after name, bar and score is split evenly between the two sides of the
    // bar.
    constexpr float GAP = (GRAPH_WIDTH - LABEL_WIDTH - SCORE_WIDTH - BAR_WIDTH) / 2, STRIP_HEIGHT = 6;
    const double clampedScore = std::clamp(score, 0.0, 100.0);
    const auto addText = [this](const std::string& words, float x, float width, Align align)
    {
        add<Text>(words,
                  TextStyle{.size = FONT_SIZE,
                            .width = width,
                            .height = GRAPH_HEIGHT,
                            .align = align,
                            .alignY = AlignY::MIDDLE})
            ->setX(x);
    };
    addText(titleOf(category), 0, LABEL_WIDTH, Align::RIGHT);

    const auto bar = add<Shape>();
    bar->setX(LABEL_WIDTH + GAP);
    // Wider than the bar by a border on either side, so that a full bar still has a frame around
    // it.
    bar->rect({-BORDER_SIZE, 0, BAR_WIDTH + 2 * BORDER_SIZE, GRAPH_HEIGHT}, {.color = SHADE});
    const auto fill = [bar](double from, double to, float y, float height, Color color)
    {
        // Maps percent to the bar's width: 30 lies at 150 of 500.
        const auto xOf = [](double value) { return static_cast<float>(value) / 100 * BAR_WIDTH; };
        bar->rect({xOf(from), y, xOf(to) - xOf(from), height}, {.color = color});
    };
    // A band's end belongs to the next band: 30 already has the normal colour. A score of 100 is
    // below no end, so it finds no band and gets the last colour by the check that follows.
    const auto ownBand =
        std::ranges::find_if(BANDS, [clampedScore](const Band& band) { return clampedScore < band.end; });
    fill(0, clampedScore, BORDER_SIZE, GRAPH_HEIGHT - 2 * BORDER_SIZE,
         ownBand == std::end(BANDS) ? EXCELLENT_COLOR : ownBand->color);
    double from = 0;
    for (const auto& [end, color] : BANDS)
    {
        fill(from, end, GRAPH_HEIGHT - BORDER_SIZE - STRIP_HEIGHT, STRIP_HEIGHT, color);
        from = end;
    }
    // Rounded for the text alone: 89.6 is shown as 90, but its bar has the colour of the band that
    // ends at 90.
    addText(numberText(roundHalfUp(clampedScore)), GRAPH_WIDTH - SCORE_WIDTH, SCORE_WIDTH, Align::LEFT);
}

} // namespace analyzer
