#pragma once

#include "app/view/analyzer/CategoryChart.h"
#include "app/view/analyzer/NextStep.h"
#include "app/view/analyzer/Suggestion.h"
#include "stage/controls/Scroller.h"
#include "stage/display/Quad.h"

#include <functional>

namespace analyzer
{

// A page of the analyzer: the categories, or the games of one category, on the level chart, and below it the
// player's way to the next level. Pages that are higher than the screen scroll.
class Page : public stage::Scroller
{
public:
    static constexpr float WIDTH = 952, LEFT = 64, GAP = 4; // LEFT is the margin at either side

protected:
    struct Entry
    {
        std::string name;
        double score;
    };
    using Entries = std::vector<Entry>;
    struct Words
    {
        std::string atStart; // while no score can grow
        std::function<std::string(const std::string& weakest)> onLastLevel;
        std::string singular, plural; // "game", "games"
    };

    explicit Page(float chartY);

    // Shows the next step below the chart. Fill the chart first.
    void suggestNextStep(double bpi, Entries entries, const Words& words);
    float suggestionBottom() const { return _suggestion->y() + Suggestion::HEIGHT; }
    // Sets the page's height and scrolls to its top. Call it when all parts are in place.
    void setContentHeight(float height);

    stage::Ref<stage::Node> _content; // what scrolls
    stage::Ref<CategoryChart> _chart;

private:
    static std::string adviceFor(const NextStep& step, int scoreCount, const Words& words);

    stage::Ref<stage::Quad> _extent;
    stage::Ref<Suggestion> _suggestion;
};

} // namespace analyzer
