#include "app/view/challenge/DailyChallenge.h"

#include "app/model/ChallengeCalendar.h"
#include "app/view/menu/TileTouch.h"

#include <algorithm>

using namespace stage;

namespace challenge
{

DailyChallenge::DailyChallenge(int place, float sheetHeight)
    : HomeTab(
        {.icon = "icon_daily", .color = 0x1D7773, .lineColor = 0x4C9E9A, .screenView = "Menu_Challenge"},
        place, sheetHeight)
{
    constexpr float FIRST_X = 140, STEP = 240;
    for (int i = 0; i < ChallengeCalendar::GAMES_PER_DAY; ++i)
    {
        const auto tapestry = content().add<Tapestry>(i);
        tapestry->setPosition(FIRST_X + i * STEP, std::floor(sheetHeight / 2));
        menu::onTileTouch(*tapestry,
                          [this, &tapestry = *tapestry]
                          {
                              if (tapestry.entry())
                                  raise(Event{.name = LAUNCH_CHALLENGE, .detail = tapestry.entry()});
                          });
        _tapestries.push_back(tapestry);
    }
}

void DailyChallenge::update(const Xml& challenge)
{
    setCaption(std::string(MONTHS.at(challenge.parent().integer("month"))) + " "
               + challenge.attribute("day"));
    const auto entries = challenge.children("activity");
    for (std::size_t i = 0; i < _tapestries.size(); ++i)
        _tapestries[i]->update(i < entries.size() ? entries[i] : Xml());
}

void DailyChallenge::updateScore(const Xml& entry, int normalScore)
{
    const auto tapestry = std::ranges::find(_tapestries, entry.attribute("no"),
                                            [](const auto& each) { return each->entry().attribute("no"); });
    if (tapestry != _tapestries.end())
        (*tapestry)->updateScore(normalScore);
}

} // namespace challenge
