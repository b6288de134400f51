/*
 * Fills the page from the learning store, top to bottom: graph, chart, highlight, advice and
 * finally the height, which depends on where the advice ends. The graph and the highlight use the
 * stored overall BPI. The advice uses the mean of the rounded category scores, which also goes
 * back to the store if it differs.
 */
#include "app/view/analyzer/Overall.h"

#include "app/model/LMS.h"
#include "app/model/Numbers.h"
#include "app/model/UpperCase.h"
#include "app/view/analyzer/NextStep.h"

using namespace stage;

namespace analyzer
{

namespace
{

constexpr float GRAPH_HEIGHT = 256, SPACE_ABOVE_CHART = 28, MARGIN = 24;

} // namespace

Overall::Overall()
    : Page(GRAPH_HEIGHT + GAP + SPACE_ABOVE_CHART + GAP),
      _graph(_content->add<NDGraph>(Suggestion::WIDTH, GRAPH_HEIGHT))
{
    _graph->setX(LEFT);
}

void Overall::update()
{
    const Json& db = LMS::getInstance().db();
    const double bpi = db["bpi"].number();
    _graph->update(bpi);

    _chart->reset();
    NamedScores categoryScores;
    double sum = 0;
    for (const char* category : LMS::CATEGORIES)
    {
        // Rounding comes before summing, so the mean is taken of the same numbers the chart gets:
        // 40.4 counts as 40.
        const double score = roundHalfUp(db[category]["bpi"].number());
        categoryScores.push_back({shownCategory(category), score});
        _chart->add(categoryScores.back().name, score);
        sum += score;
    }
    _chart->highlight(levelOf(bpi));

    const double mean = sum / LMS::CATEGORIES.size();
    if (mean != bpi)
        LMS::getInstance().setBpi(mean);
    suggestNextStep(mean, categoryScores,
                    {.atStart = "Let's start brain training\nwith fun games!",
                     .onLastLevel =
                         [](const std::string& weakest) {
                             return "Wow! My brain is top notch.\nI'd better enhance my " + upperCase(weakest)
                                 + " category.";
                         },
                     .singular = "category",
                     .plural = "categories"});
    setContentHeight(suggestionBottom() + MARGIN);
}

} // namespace analyzer
