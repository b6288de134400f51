#include "app/view/analyzer/Page.h"

#include "app/view/analyzer/Analyzer.h"
#include "app/view/analyzer/NextStep.h"
#include "stage/Stage.h"

#include <algorithm>

using namespace stage;

namespace analyzer
{

Page::Page(float chartY)
    : Scroller(WIDTH, Stage::get().height() - Analyzer::BAND_HEIGHT), _content(make<Node>()),
      _chart(_content->add<CategoryChart>()), _extent(_content->add<Quad>(WIDTH, 1.f, WHITE, 0.f)),
      _suggestion(_content->add<Suggestion>())
{
    _chart->setPosition(LEFT, chartY);
    _suggestion->setX(LEFT);
    addItem(_content);
}

void Page::suggestNextStep(double bpi, Entries entries, const Words& words)
{
    _suggestion->setY(_chart->y() + _chart->depth() + GAP);
    std::ranges::stable_sort(entries, {}, &Entry::score);
    const int level = levelOf(bpi);
    if (level == LAST_LEVEL && !entries.empty())
        return _suggestion->update(level, words.top(entries.front().name));

    std::vector<double> scores;
    for (const Entry& entry : entries)
        scores.push_back(entry.score);
    const auto [noWeakest, ratio] = nextStep(bpi, scores);
    if (noWeakest == 0)
        return _suggestion->update(level, words.start);
    std::string way = "Let's achieve " + std::to_string(ratio) + "% improvement";
    if (noWeakest == 1 && entries.size() > 1)
        way += "\nin the bottom " + words.one;
    else if (noWeakest < static_cast<int>(entries.size()))
        way += "\nin the bottom " + std::to_string(noWeakest) + " " + words.many;
    _suggestion->update(level, way + ".", "I can reach LEVEL " + std::to_string(level + 2) + ".");
}

void Page::setDepth(float depth)
{
    _extent->setHeight(depth);
    _content->setClip(Rect{0, 0, WIDTH, depth});
    arrange();
    scrollTo(0);
}

} // namespace analyzer
