#pragma once

#include "stage/assets/Texture.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <functional>
#include <string>
#include <vector>

// The boxes at the top edge during play, up to three from left to right. Each asks for its value with every
// rendered frame, so nobody has to update it.
class BaseDashBoard : public stage::Node
{
public:
    static constexpr float BOARD_HEIGHT = 64;
    static constexpr stage::Radii CORNER_RADII = {0, 0, 14, 14}; // of whatever hangs from the top edge

    struct Box
    {
        std::string label; // a box without a label is left out
        std::function<std::string()> value;
        stage::Ref<stage::Texture> icon = nullptr; // beside the label
    };

    explicit BaseDashBoard(std::vector<Box> boxes);

    // Centres a field in the space below the boxes, scaled down if it is too large.
    static void fitBelow(stage::Node& field);

    // Shows the current values now, not with the next rendered frame.
    void update();

private:
    struct ShownBox
    {
        Box box;
        stage::Ref<stage::Text> text;
    };
    std::vector<ShownBox> _boxes;
};
