#include "app/view/analyzer/NextStep.h"

#include "app/model/Numbers.h"

#include <algorithm>

namespace analyzer
{

namespace
{

constexpr int LEVEL_WIDTH = 10;

} // namespace

int levelOf(double bpi)
{
    return static_cast<int>(std::clamp(bpi / LEVEL_WIDTH, 0.0, static_cast<double>(LAST_LEVEL)));
}

NextStep nextStep(double bpi, const std::vector<double>& scores)
{
    constexpr double MAX_GROWTH = 0.2; // beyond it, more scores share the growth
    const std::size_t scoreCount = scores.size();
    if (scoreCount == 0)
        return {};
    const double lacking = ((levelOf(bpi) + 1) * LEVEL_WIDTH - bpi) * static_cast<double>(scoreCount);
    std::size_t weakestCount = 1;
    double sum = scores[0];
    while (weakestCount < scoreCount && (sum <= 0 || lacking / sum > MAX_GROWTH))
        if (++weakestCount < scoreCount) // the strongest needn't grow
            sum += scores[weakestCount - 1];
    if (sum <= 0)
        return {};
    return {static_cast<int>(weakestCount), std::max(1, static_cast<int>(roundHalfUp(lacking * 100 / sum)))};
}

} // namespace analyzer
