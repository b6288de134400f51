#pragma once

#include "stage/display/Image.h"
#include "stage/display/Shape.h"

#include <array>

namespace analyzer
{

// The analyzer's greens, from dark to light.
constexpr stage::Color EXCELLENT_COLOR = 0x89941D, GOOD_COLOR = 0xA1B426, NORMAL_COLOR = 0xCADB2E,
                       POOR_COLOR = 0xE3E884;

// A column of the level chart, with the level's animal in its head. On the player's level the animal is
// awake: in its own colours, in a brighter and taller column. The other animals sleep, tinted green.
class LevelCard : public stage::Node
{
public:
    static constexpr float SYMBOL_WIDTH = 80, SYMBOL_HEIGHT = 100, HIGHLIGHT_HEIGHT = 20, ROW_HEIGHT = 48;
    static constexpr float FIRST_ROW_Y = SYMBOL_HEIGHT + HIGHLIGHT_HEIGHT;
    static constexpr std::array ANIMALS = {"mouse", "chicken", "penguin", "racoon", "pig",
                                           "fox",   "monkey",  "panda",   "hippo",  "tiger"};

    explicit LevelCard(int level);

    void setHighlighted(bool isHighlighted, int rowCount);

    static stage::Ref<stage::Image> makeAnimal(int level);

private:
    stage::Ref<stage::Node> _shadow;
    stage::Ref<stage::Shape> _column;
    stage::Ref<stage::Image> _animal;
};

} // namespace analyzer
