#pragma once

#include "app/view/analyzer/NDGraph.h"
#include "app/view/analyzer/Page.h"

namespace analyzer
{

// The player's overall BPI, its place in the world, and the eight talents that it comes from.
class Overall : public Page
{
public:
    Overall();

    // Draws the learning store as it stands, and corrects the overall BPI there.
    void update();

private:
    stage::Ref<NDGraph> _graph;
};

} // namespace analyzer
