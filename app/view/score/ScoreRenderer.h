#pragma once

#include "app/model/Ranking.h"
#include "stage/display/Node.h"

namespace score
{

// One row of a ranking: rank, score and name.
class ScoreRenderer : public stage::Node
{
public:
    // `order` is the row's place in the list, from 0.
    ScoreRenderer(const RankedPlayer& player, int order);
};

} // namespace score
