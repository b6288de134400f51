#pragma once

#include "stage/display/Image.h"
#include "stage/text/Text.h"

#include <vector>

namespace fittest
{

// Where the player stands after some of the tests: the kestrel on a bar of three bands, and what it takes to
// reach the next band. (0, 0) is the bar's middle.
class BPIChart : public stage::Node
{
public:
    BPIChart();

    void update(const std::vector<double>& results); // of the tests done so far, see fitScore()

private:
    stage::Ref<stage::Text> _txtState, _txtGuide;
    stage::Ref<stage::Image> _indicator;
};

} // namespace fittest
