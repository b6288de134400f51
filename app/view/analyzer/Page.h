#pragma once

#include "app/view/analyzer/CategoryChart.h"
#include "app/view/analyzer/NextStep.h"
#include "app/view/analyzer/Suggestion.h"
#include "stage/controls/Scroller.h"
#include "stage/display/Quad.h"

#include <functional>

namespace analyzer
{

// A page of the analyzer: a level chart with the scores of all categories or of one category's games, and
// below the chart how the player can reach the next level. Pages that are higher than the screen scroll.
class Page : public stage::Scroller
{
public:
    static constexpr float WIDTH = 952, LEFT = 64, GAP = 4; // LEFT is the margin at either side

protected:
    struct NamedScore
    {
        std::string name;
        double score;
    };
    using NamedScores = std::vector<NamedScore>;
    struct Words
    {
        std::string atStart; // the advice while nearly all scores are 0
        std::function<std::string(const std::string& weakest)> onLastLevel;
        std::string singular, plural; // "game", "games"
    };

    explicit Page(float chartY);

    // Shows the next step below the chart. Fill the chart first.
    void suggestNextStep(double bpi, NamedScores namedScores, const Words& words);
    float suggestionBottom() const { return _suggestion->y() + Suggestion::HEIGHT; }
    // Sets the page's height and scrolls to its top. Call it when all parts are in place.
    void setContentHeight(float height);

    stage::Ref<stage::Node> _content; // holds everything that scrolls
    stage::Ref<CategoryChart> _chart;

private:
    static std::string adviceFor(const NextStep& step, int scoreCount, const Words& words);

    stage::Ref<stage::Quad> _spacer; // invisible, as high as the whole page
    stage::Ref<Suggestion> _suggestion;
};

} // namespace analyzer
