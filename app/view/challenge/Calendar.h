#pragma once

#include "app/view/challenge/CalendarDay.h"
#include "app/view/menu/HomeTab.h"

#include <vector>

namespace challenge
{

// The month at a glance: a cell for each day, with how much of its challenge is done. Touching a day up to
// today raises "change_day" {day}, counted from 1, or 0 for a place without a day.
class Calendar : public menu::HomeTab
{
public:
    static constexpr const char* CHANGE_DAY = "change_day";

    Calendar(int place, float sheetHeight);

    // After something was played on that day of the month, counted from 0.
    void update(int day);
    // After all of it has been replaced.
    void update();

private:
    void addDays(float cellHeight);
    void addPencil(float top, float height);
    int today() const;             // of the month shown
    int progressOf(int day) const; // from 0

    std::vector<stage::Ref<CalendarDay>> _days; // row by row
};

} // namespace challenge
