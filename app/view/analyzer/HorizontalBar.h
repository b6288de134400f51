#pragma once

#include "stage/display/Node.h"

#include <string>

namespace analyzer
{

// A category's BPI as a bar in the colour of its band, for a page that compares them. None does so yet.
class HorizontalBar : public stage::Node
{
public:
    static constexpr float GRAPH_WIDTH = 824, GRAPH_HEIGHT = 48;

    HorizontalBar(const std::string& category, double score);
};

} // namespace analyzer
