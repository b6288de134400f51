#include "app/view/fittest/Bands.h"

#include <algorithm>

namespace fittest
{

Standing::Standing(const std::vector<double>& results)
{
    const auto noResults = static_cast<double>(results.size());
    double sum = 0;
    for (const double result : results)
        sum += fitScore(result);
    mean = sum / noResults / 100;
    band = static_cast<int>(
               std::ranges::count_if(BANDS, [this](const Band& each) { return mean >= each.start; }))
        - 1;

    const std::size_t next = band + 1;
    if (next == BANDS.size() || noResults >= NO_TESTS)
        return;
    const double needed = (BANDS[next].start * NO_TESTS - sum / 100) / (NO_TESTS - noResults);
    isNextInReach = needed <= 1;
    if (mean > 0)
        improvement = static_cast<int>(100 * (needed - mean) / mean);
}

} // namespace fittest
