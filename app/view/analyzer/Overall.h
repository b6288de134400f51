#pragma once

#include "app/view/analyzer/NDGraph.h"
#include "app/view/analyzer/Page.h"

namespace analyzer
{

// The page with the player's overall BPI, its place among all players' BPIs, and the BPIs of the eight
// categories. The overall BPI is the mean of the categories' BPIs.
class Overall : public Page
{
public:
    Overall();

    // Shows the current scores from the learning store. If the overall BPI in the store isn't the categories'
    // mean, corrects it.
    void update();

private:
    stage::Ref<NDGraph> _graph;
};

} // namespace analyzer
