#pragma once

#include "stage/display/Node.h"

#include <string>
#include <vector>

// Ranks the 45 numbers of a lottery: the number whose next appearance is expected nearest to the coming draw
// is first. The past draws are in DBFile.txt.
class Lotto : public stage::Node
{
public:
    static constexpr int HIGHEST_NUMBER = 45;
    static constexpr int DRAWN_COUNT = 6;

    Lotto();

    // Returns all numbers, ranked by the past draws. `history` has a line for each draw, the newest first:
    // "3,7,12,24,30,41". Anything after the sixth number is ignored.
    static std::vector<int> rank(const std::string& history);
    // Returns six different random numbers.
    static std::vector<int> pick();
};
