#include "app/view/analyzer/NextStep.h"

#include "app/model/Numbers.h"

#include <algorithm>

namespace analyzer
{

namespace
{

constexpr int POINTS_PER_LEVEL = 10;

} // namespace

int levelOf(double bpi)
{
    return static_cast<int>(std::clamp(bpi / POINTS_PER_LEVEL, 0.0, static_cast<double>(LAST_LEVEL)));
}

NextStep nextStep(double bpi, const std::vector<double>& scores)
{
    constexpr double MAX_GROWTH = 0.2; // if more is needed, more scores have to grow
    const std::size_t scoreCount = scores.size();
    if (scoreCount == 0)
        return {};
    const double lacking = ((levelOf(bpi) + 1) * POINTS_PER_LEVEL - bpi) * static_cast<double>(scoreCount);
    std::size_t weakestCount = 1;
    double sum = scores[0];
    while (weakestCount < scoreCount && (sum <= 0 || lacking / sum > MAX_GROWTH))
        if (++weakestCount < scoreCount) // doesn't count on the strongest score to grow
            sum += scores[weakestCount - 1];
    if (sum <= 0)
        return {};
    return {static_cast<int>(weakestCount), std::max(1, static_cast<int>(roundHalfUp(lacking * 100 / sum)))};
}

} // namespace analyzer
