#pragma once

#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace analyzer
{

// Two steps of a staircase: one for the player's level and a higher, brighter one for the next level. Each
// step bears its level's animal and some words.
class Suggestion : public stage::Node
{
public:
    static constexpr float WIDTH = 824, HEIGHT = 300;

    // Shows `currentWords` on the step of the player's level and `targetWords` on the next one. For the last
    // level there is only one step.
    void update(int level, const std::string& currentWords, const std::string& targetWords = {});

private:
    void addStep(int level, stage::Rect panel, stage::Color color, stage::Color textColor,
                 const std::string& words);
};

} // namespace analyzer
