/*
 * Shows one day's games as a row of tiles, with the date as the tab's caption. The constructor
 * makes the tiles once; update() then gives each a game of the chosen day, and updateScore()
 * passes a new score to the tile of the game that was played.
 */
#include "app/view/challenge/DailyChallenge.h"

#include "app/model/ChallengeCalendar.h"
#include "app/model/DateText.h"
#include "app/view/menu/TileTouch.h"

#include <algorithm>

using namespace stage;

namespace challenge
{

DailyChallenge::DailyChallenge(int tabIndex, float sheetHeight)
    : HomeTab(
        {.icon = "icon_daily", .color = 0x1D7773, .lineColor = 0x4C9E9A, .screenView = "Menu_Challenge"},
        tabIndex, sheetHeight)
{
    constexpr float FIRST_X = 140, TILE_DISTANCE = 240;
    for (int i = 0; i < ChallengeCalendar::GAMES_PER_DAY; ++i)
    {
        const auto tile = content().add<GameOfTheDay>(i);
        // The x values are tile centres: 140, 380, 620, 860 and 1100, which leaves 40 between
        // tiles 200 wide.
        tile->setPosition(FIRST_X + i * TILE_DISTANCE, std::floor(sheetHeight / 2));
        menu::makeTileTappable(*tile,
                               [this, &tile = *tile]
                               {
                                   // A tile without a game has an empty entry, and there is
                                   // nothing to launch.
                                   if (tile.entry())
                                       raise(Event{.name = LAUNCH_CHALLENGE, .detail = tile.entry()});
                               });
        _tiles.push_back(tile);
    }
}

void DailyChallenge::update(const Xml& challenge)
{
    setCaption(std::string(MONTHS.at(challenge.parent().integer("month"))) + " "
               + challenge.attribute("day"));
    const auto entries = challenge.children("activity");
    // Tiles without an entry get an empty one, or they would still show the game of the day
    // before. With three entries, the last two go blank.
    for (std::size_t i = 0; i < _tiles.size(); ++i)
        _tiles[i]->update(i < entries.size() ? entries[i] : Xml());
}

void DailyChallenge::updateScore(const Xml& entry, int normalScore)
{
    // Matched by the game's number. If the day on show doesn't have that game, nothing changes.
    const auto tile = std::ranges::find(_tiles, entry.attribute("no"),
                                        [](const auto& each) { return each->entry().attribute("no"); });
    if (tile != _tiles.end())
        (*tile)->updateScore(normalScore);
}

} // namespace challenge
