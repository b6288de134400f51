/*
 * Rebuilds the whole page on each update: one pass over the catalogue fills the chart, the list of
 * scores and the grid of keys with the games of the category. The suggestion and the grid's
 * position come afterwards, as they depend on what that pass has gathered.
 */
#include "app/view/analyzer/CategoryBPI.h"

#include "app/AppState.h"
#include "app/model/LMS.h"
#include "app/model/PolicyDocument.h"
#include "app/view/analyzer/NextStep.h"
#include "app/view/menu/GameKey.h"

#include <algorithm>

using namespace stage;

namespace analyzer
{

namespace
{

constexpr float GAME_GAP = 40;

// The mean score of all runs, in percent of the full score.
double scoreOf(const Json& record, double fullScore)
{
    // A game that was never played has no runs and scores 0, without a division by zero.
    // Otherwise, 3 runs with 450 points in total and a full score of 200 give a mean of 150, which
    // is 75 percent.
    const double runCount = record["noRuns"].number();
    return runCount > 0
        ? std::clamp(roundHalfUp(percentOf(record["totalScore"].number() / runCount, fullScore)), 0.0, 100.0)
        : 0;
}

} // namespace

CategoryBPI::CategoryBPI() : Page(0), _games(_content->add<Node>()) {}

void CategoryBPI::update(const std::string& category)
{
    const Json& records = LMS::getInstance().db()[category];
    _chart->reset();
    _games->removeChildren();
    NamedScores scores;
    for (const Xml& game : AppState::get().policy.child("source").children("activity"))
    {
        const ActivityKey key = ActivityKey::ofEntry(game);
        if (key.category != category)
            continue;
        const std::string name = PolicyDocument::shownName(game);
        const double score = scoreOf(records[key.activity], game.number("fullscore"));
        _chart->add(name, score);
        scores.push_back({name, score});
        addGame(game);
    }
    const double bpi = records["bpi"].number();
    // Has to follow the loop, since the chart sizes its columns by the number of rows it has by
    // then.
    _chart->highlight(levelOf(bpi));

    const std::string categoryName = shownCategory(category);
    suggestNextStep(
        bpi, scores,
        {.atStart = "Let's start " + categoryName + " training\nwith fun games!",
         .onLastLevel = [categoryName](const std::string& weakest)
         { return "My " + categoryName + " ability is top notch.\nI'd better enhance my " + weakest + "."; },
         .singular = "game",
         .plural = "games"});
    // The suggestion's height isn't known before suggestNextStep(), so the grid is placed below it
    // only now, and the content height is measured last.
    _games->setY(suggestionBottom() + GAP + GAME_GAP);
    setContentHeight(_games->bounds().bottom() + GAME_GAP);
}

void CategoryBPI::addGame(const Xml& game)
{
    constexpr int COLUMNS = 3;
    // Read before the new key is added, so it counts from 0. With three columns, the fourth game
    // has index 3 and starts the second row.
    const int index = _games->childCount();
    _games->add<menu::GameKey>(game, index)
        ->setPosition(LEFT + static_cast<float>(index % COLUMNS) * (menu::GameKey::WIDTH + GAME_GAP),
                      static_cast<float>(index / COLUMNS) * (menu::GameKey::HEIGHT + GAME_GAP));
}

} // namespace analyzer
