#pragma once

#include "app/view/challenge/CalendarDay.h"
#include "app/view/menu/HomeTab.h"

#include <vector>

namespace challenge
{

// The month at a glance: a cell for each day, with how much of its challenge is done. Touching a day up to
// today raises "change_day" {day}, counted from 1; an empty cell gives 0.
class Calendar : public menu::HomeTab
{
public:
    static constexpr const char* CHANGE_DAY = "change_day";

    Calendar(int place, float sheetHeight);

    // Updates a day of the month, counted from 0, after something was played on it.
    void update(int day);
    // Updates all days.
    void update();

private:
    void addDays(float cellHeight);
    void addPencil(float top, float height);
    int today() const;             // in the calendar's month; if that is over, its last day
    int progressOf(int day) const; // games completed; `day` counts from 0

    std::vector<stage::Ref<CalendarDay>> _cells; // row by row, with the empty cells
};

} // namespace challenge
