#pragma once

#include "app/view/analyzer/NDGraph.h"
#include "app/view/analyzer/Page.h"

namespace analyzer
{

// The player's overall BPI, its place in the world, and the BPIs of the eight categories of which it is the
// mean.
class Overall : public Page
{
public:
    Overall();

    // Shows the current scores from the learning store, and corrects the overall BPI there.
    void update();

private:
    stage::Ref<NDGraph> _graph;
};

} // namespace analyzer
