#pragma once

#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace analyzer
{

// Two steps: the player's level and, higher and brighter, the next level, each with its animal and some
// words.
class Suggestion : public stage::Node
{
public:
    static constexpr float WIDTH = 824, HEIGHT = 300;

    // Shows `currentWords` at the player's level and `targetWords` at the next one; the last level stands
    // alone.
    void update(int level, const std::string& currentWords, const std::string& targetWords = {});

private:
    void addStep(int level, stage::Rect panel, stage::Color color, stage::Color textColor,
                 const std::string& words);
};

} // namespace analyzer
