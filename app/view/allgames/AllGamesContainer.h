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

    // The greatest height within `room` that cuts through a row, so that players see that there are more.
    static float heightWithin(float room);
};

} // namespace allgames
