#pragma once

#include "stage/data/Xml.h"
#include "stage/display/Node.h"

#include <vector>

namespace awards
{

// What one month has brought: medals that hang from a shelf, a cup with the place in the month's ranking, and
// a ribbon for the diamond medal.
class AwardsMonthly : public stage::Node
{
public:
    static constexpr float WIDTH = 240, HEIGHT = 180;

    AwardsMonthly(int year, int month); // `month` counts from 0

    bool isMonthOf(const stage::Xml& award) const;
    // Adds the medal or cup for an award of this month, unless it is shown already.
    void showAward(const stage::Xml& award);

private:
    void addMedal(const std::string& prize);
    void addCup(int rank);

    int _year, _month;
    std::vector<std::string> _shownPrizes;
    stage::Ref<stage::Node> _medals;
    stage::Ref<stage::Node> _ribbonPlace;
};

} // namespace awards
