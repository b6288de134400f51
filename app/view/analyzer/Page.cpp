/*
 * Stacks a chart and the advice below it in one scrolling node. A page fills the chart first, then
 * calls suggestNextStep, which reads the chart's height to place the advice, and finally
 * setContentHeight.
 */
#include "app/view/analyzer/Page.h"

#include "app/view/analyzer/Analyzer.h"
#include "stage/Stage.h"

#include <algorithm>

using namespace stage;

namespace analyzer
{

Page::Page(float chartY)
    : Scroller(WIDTH, Stage::get().height() - Analyzer::TITLE_HEIGHT), _content(make<Node>()),
      _chart(_content->add<CategoryChart>()), _spacer(_content->add<Quad>(WIDTH, 1.f, WHITE, 0.f)),
      _suggestion(_content->add<Suggestion>())
{
    _chart->setPosition(LEFT, chartY);
    _suggestion->setX(LEFT);
    addItem(_content);
}

void Page::suggestNextStep(double bpi, NamedScores namedScores, const Words& words)
{
    _suggestion->setY(_chart->y() + _chart->height() + GAP);
    // nextStep needs ascending scores. The sort is stable, so among equal scores the caller's
    // first one counts as the weakest. It works on a copy, which leaves the caller's order alone.
    std::ranges::stable_sort(namedScores, {}, &NamedScore::score);
    const int level = levelOf(bpi);
    if (level == LAST_LEVEL && !namedScores.empty())
        return _suggestion->update(level, words.onLastLevel(namedScores.front().name));

    std::vector<double> scores;
    for (const NamedScore& namedScore : namedScores)
        scores.push_back(namedScore.score);
    // Levels count from 0, so on level 3 the player sees LEVEL 4 and the next one is LEVEL 5,
    // which is 3 + 2.
    _suggestion->update(level, adviceFor(nextStep(bpi, scores), static_cast<int>(scores.size()), words),
                        "I can reach LEVEL " + std::to_string(level + 2) + ".");
}

std::string Page::adviceFor(const NextStep& step, int scoreCount, const Words& words)
{
    if (step.weakestCount == 0)
        return words.atStart;
    const std::string advice = "Let's achieve " + std::to_string(step.growthPercent) + "% improvement";
    if (step.weakestCount == scoreCount)
        return advice + ".";
    return advice + "\nin the bottom "
        + (step.weakestCount == 1 ? words.singular : std::to_string(step.weakestCount) + " " + words.plural)
        + ".";
}

void Page::setContentHeight(float height)
{
    // The spacer gives the content its height, so it must be set before the items are arranged.
    _spacer->setHeight(height);
    _content->setClip(Rect{0, 0, WIDTH, height});
    arrange();
    scrollTo(0);
}

} // namespace analyzer
