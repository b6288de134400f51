#pragma once

#include "stage/display/Node.h"

#include <functional>
#include <string>

namespace menu
{

// Covers a series of games while one of them is paused. A touch anywhere hides it and calls `resumeGame`.
class SeriesPause : public stage::Node
{
public:
    SeriesPause(const std::string& seriesName, std::function<void()> resumeGame);
};

} // namespace menu
