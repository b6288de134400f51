#pragma once

#include "stage/display/Node.h"

#include <string>
#include <vector>

// Ranks the numbers of a 6-of-45 draw by how near the coming draw is to each one's next expected appearance,
// judging by the draws in DBFile.txt.
class Lotto : public stage::Node
{
public:
    static constexpr int HIGHEST = 45;
    static constexpr int DRAWN = 6;

    Lotto();

    // One past draw a line, the newest first: "3,7,12,24,30,41". What follows the sixth number is no part of
    // it.
    static std::vector<int> rank(const std::string& history);
    // Six different ones, by chance.
    static std::vector<int> pick();
};
