#pragma once

#include "app/view/awards/AwardsMonthly.h"
#include "stage/controls/Scroller.h"

namespace awards
{

// The player's medals, month by month: this month first, then earlier months. Empty places for months to come
// follow.
class AwardsContainer : public stage::Scroller
{
public:
    AwardsContainer(float width, float height);

    // Adds the awards won since the last call.
    void update();

private:
    AwardsMonthly& monthOf(const stage::Xml& award);
    AwardsMonthly& addMonth(int year, int month);

    std::vector<stage::Ref<AwardsMonthly>> _awards;
};

} // namespace awards
