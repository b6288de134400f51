/*
 * Lays out a month as six weeks of cells under a row of weekday names, with a pencil beside them,
 * and repaints the cells from the calendar in the policy document. The constructor places the
 * labels, the cells and the pencil in that order, then calls update() to fill in the dates. Each
 * repaint reads the policy again, so a run has to be recorded there before update(day) can show
 * it. A tap on a cell is raised as an event with the number that the cell has at that moment.
 */
#include "app/view/challenge/Calendar.h"

#include "app/AppState.h"
#include "app/model/ChallengeCalendar.h"
#include "app/view/menu/TileTouch.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/SlicedImage.h"

#include <algorithm>
#include <array>

using namespace stage;

namespace challenge
{

namespace
{

constexpr int DAYS_PER_WEEK = 7, WEEKS_PER_MONTH = 6;
constexpr std::array DAYS = {"Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"};
constexpr Color DAY_TEXT_COLOR = 0x7FB5F8;
constexpr float DAY_FONT_SIZE = 32;
constexpr float START_X = 92; // the middle of the first column
constexpr float DAY_GAP = 6;

// Made anew for each call from the policy that AppState holds, so the view has no calendar of its
// own to keep in step.
ChallengeCalendar calendar()
{
    return ChallengeCalendar(AppState::get().policy);
}

} // namespace

Calendar::Calendar(int tabIndex, float sheetHeight)
    : HomeTab({.caption = "Calendar",
               .icon = "icon_calendar",
               .color = 0x2B598F,
               .lineColor = 0x489FCE,
               .screenView = "Menu_Calendar"},
              tabIndex, sheetHeight)
{
    constexpr int ROW_COUNT = WEEKS_PER_MONTH + 1; // the first row holds the names of the weekdays
    // Each of the seven rows is followed by a gap: a sheet 742 high leaves (742 - 42) / 7 = 100
    // for a cell.
    const float cellHeight = (sheetHeight - ROW_COUNT * DAY_GAP) / ROW_COUNT;
    for (int column = 0; column < DAYS_PER_WEEK; ++column)
    {
        const auto label =
            content().add<Text>(DAYS[column], TextStyle{.size = DAY_FONT_SIZE, .color = DAY_TEXT_COLOR});
        label->alignPivot();
        label->setPosition(START_X + column * (CalendarDay::WIDTH + DAY_GAP), cellHeight / 2);
    }
    addDays(cellHeight);
    const float top = cellHeight + DAY_GAP;
    // The six weeks without the gap after the last: with cells 100 high, 6 * 106 - 6 = 630.
    addPencil(top, WEEKS_PER_MONTH * (cellHeight + DAY_GAP) - DAY_GAP);
    update();
}

void Calendar::addDays(float cellHeight)
{
    for (int index = 0; index < DAYS_PER_WEEK * WEEKS_PER_MONTH; ++index)
    {
        const auto day = content().add<CalendarDay>(cellHeight);
        // The cell with index 9 goes in column 2 of the second week, at x = 92 + 2 * 166 = 424.
        // The + 1 skips the row of weekday names.
        day->setPosition(START_X + index % DAYS_PER_WEEK * (CalendarDay::WIDTH + DAY_GAP),
                         cellHeight / 2 + (cellHeight + DAY_GAP) * (index / DAYS_PER_WEEK + 1));
        // The number is read on the tap, not here, because the cells get their days only later, in
        // update().
        menu::makeTileTappable(*day, [this, &day = *day] { raise(CHANGE_DAY, {{"day", day.day()}}); });
        _cells.push_back(day);
    }
}

// Adds a pencil in the free strip at the right of the grid.
void Calendar::addPencil(float top, float height)
{
    const Assets& assets = *AppState::get().assets;
    // Needs the cells, so addDays() comes first. A cell's x is its middle, hence the half width:
    // 1088 + 80 = 1168.
    const float gridRight = _cells.back()->x() + CalendarDay::WIDTH / 2;
    const auto groove = content().add<SlicedImage>(assets.texture("pencil_groove"),
                                                   Insets{.top = 24, .bottom = 24}, 48.f, height);
    groove->setPosition((gridRight + WIDTH - groove->width()) / 2, top);
    const auto pencil = content().add<Image>(assets.texture("pencil"));
    pencil->alignPivot();
    pencil->setPosition(groove->bounds().center());
}

void Calendar::update()
{
    const Date firstDay = calendar().month();
    // The weekday of the 1st shifts all days along the grid. If it is 6, day 31 lands in cell 6 +
    // 30 = 36, which five rows of seven could not hold.
    for (int day = 0; day < Date::daysInMonth(firstDay.year, firstDay.month); ++day)
        _cells[firstDay.weekday() + day]->update(day + 1, today(), progressOf(day));
}

int Calendar::today() const
{
    return calendar().daysUpTo(Stage::get().date());
}

void Calendar::update(int day)
{
    // Looks for the number, as the cell's place depends on the month's first weekday. Empty cells
    // have 0 and so can't match a day counted from 0. If no cell matches, nothing changes.
    const auto cell = std::ranges::find(_cells, day + 1, [](const auto& each) { return each->day(); });
    if (cell != _cells.end())
        (*cell)->update(day + 1, today(), progressOf(day));
}

int Calendar::progressOf(int day) const
{
    // The challenges are taken by position: the first belongs to the 1st of the month. A day
    // beyond the end of the list counts as not begun.
    const auto challenges = calendar().element().children("challenge");
    if (day >= static_cast<int>(challenges.size()))
        return 0;
    return static_cast<int>(std::ranges::count_if(challenges[day].children("activity"),
                                                  [](const Xml& activity)
                                                  { return activity.attribute("complete") == "true"; }));
}

} // namespace challenge
