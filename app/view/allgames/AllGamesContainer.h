#pragma once

#include "stage/controls/Scroller.h"
#include "stage/data/Xml.h"

namespace allgames
{

// The grid of all games, in the order that the policy document's `allgames` list gives them.
class AllGamesContainer : public stage::Scroller
{
public:
    AllGamesContainer(const stage::Xml& policy, float width, float height);

    // Returns the greatest height up to `maxHeight` that cuts off the last visible row, so that players see
    // that there are more rows.
    static float heightWithin(float maxHeight);
};

} // namespace allgames
