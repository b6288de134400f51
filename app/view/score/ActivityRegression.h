#pragma once

#include "stage/assets/Texture.h"
#include "stage/display/Node.h"

#include <optional>
#include <vector>

namespace score
{

// "My Progress": the newest results in percent of the full score, and an arrow for their trend.
class ActivityRegression : public stage::Node
{
public:
    // `scores`: up to ten, the oldest first.
    ActivityRegression(stage::Rect area, const std::vector<double>& scores, double fullScore,
                       const stage::Ref<stage::Texture>& arrow);

    // Returns by how much the percentages grow per run, on average; nothing for fewer than five runs.
    static std::optional<double> trendOf(const std::vector<int>& percentages);
};

} // namespace score
