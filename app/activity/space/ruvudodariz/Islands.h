#pragma once

#include "app/activity/space/ruvudodariz/Beach.h"

#include <vector>

namespace ruvudodariz
{

// The outline of an island, clockwise.
using Outline = std::vector<stage::Point>;

// Joins blocks that touch into islands, without the edges that they share.
std::vector<Outline> islandsOf(const std::vector<Beach::Block>& blocks);

} // namespace ruvudodariz
