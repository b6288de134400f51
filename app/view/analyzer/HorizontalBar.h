#pragma once

#include "stage/display/Node.h"

#include <string>

namespace analyzer
{

// A category's BPI as a bar in the colour of its band. No page shows one yet.
class HorizontalBar : public stage::Node
{
public:
    static constexpr float GRAPH_WIDTH = 824, GRAPH_HEIGHT = 48;

    HorizontalBar(const std::string& category, double score);
};

} // namespace analyzer
