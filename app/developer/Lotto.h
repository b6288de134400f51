#pragma once

#include "stage/display/Node.h"

#include <string>
#include <vector>

// Ranks the numbers of a 6-of-45 draw by how near the coming draw is to each
// one's next expected appearance.
class Lotto : public stage::Node
{
public:
    static constexpr int HIGHEST = 45;
    static constexpr int NO_DRAWN = 6;

    // One past draw a line, the newest first: "3,7,12,24,30,41".
    explicit Lotto(const std::string& history);

    static std::vector<int> rank(const std::string& history);
};
