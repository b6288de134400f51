#pragma once

#include "stage/display/Node.h"

#include <string>

namespace analyzer
{

// A category's BPI (brain performance index) as a bar. Its colour says how good it is. No page shows one yet.
class HorizontalBar : public stage::Node
{
public:
    static constexpr float GRAPH_WIDTH = 824, GRAPH_HEIGHT = 48;

    HorizontalBar(const std::string& category, double score);
};

} // namespace analyzer
