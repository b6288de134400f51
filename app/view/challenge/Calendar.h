#pragma once

#include "app/view/challenge/CalendarDay.h"
#include "app/view/menu/HomeTab.h"

#include <vector>

namespace challenge
{

// The month at a glance: a cell for each day, with how much of its challenge is done. Touching a day up to
// today raises "change_day" with its `day`, counted from 1. An empty cell raises it with 0.
class Calendar : public menu::HomeTab
{
public:
    static constexpr const char* CHANGE_DAY = "change_day";

    Calendar(int tabIndex, float sheetHeight);

    // Updates a day of the month, counted from 0, after something was played on it.
    void update(int day);
    // Updates all days.
    void update();

private:
    void addDays(float cellHeight);
    void addPencil(float top, float height);
    int today() const;             // day of the month, from 1; the last one if the calendar's month is over
    int progressOf(int day) const; // how many of the day's games are completed; `day` counts from 0

    std::vector<stage::Ref<CalendarDay>> _cells; // row by row, including the empty ones
};

} // namespace challenge
