#pragma once

#include "app/view/awards/AwardsMonthly.h"
#include "stage/controls/Scroller.h"

namespace awards
{

// The player's medals, month by month, this month first and then the newest. After them come empty moulds for
// the next ones.
class AwardsContainer : public stage::Scroller
{
public:
    AwardsContainer(float width, float height);

    // Brings in what has been won since.
    void update();

private:
    AwardsMonthly& monthOf(const stage::Xml& award);
    AwardsMonthly& addMonth(int year, int month);

    std::vector<stage::Ref<AwardsMonthly>> _awards;
};

} // namespace awards
