#pragma once

#include "app/activity/space/ruvudodariz/Beach.h"

#include <vector>

namespace ruvudodariz
{

// The outline of an island, clockwise.
using Outline = std::vector<stage::Point>;

// Returns the outlines of the islands. Blocks that touch make up one island.
std::vector<Outline> islandsOf(const std::vector<Beach::Block>& blocks);

} // namespace ruvudodariz
