#pragma once

#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace analyzer
{

// The player's level with its animal and, a step up and in the light, the next one, each with words.
class Suggestion : public stage::Node
{
public:
    static constexpr float WIDTH = 824, HEIGHT = 300;

    // Shows `current` at the player's level and `target` at the next one; the last level stands alone.
    void update(int level, const std::string& current, const std::string& target = {});

private:
    void addStep(int level, stage::Rect panel, stage::Color color, stage::Color textColor,
                 const std::string& words);
};

} // namespace analyzer
