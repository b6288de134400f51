#pragma once

#include "app/view/menu/GamePicture.h"
#include "stage/data/Xml.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <array>

namespace fittest
{

// A test of the fit test: its category and a picture of its game; once it is done, its fit score. Positioned
// by its centre.
class TestCard : public stage::Node
{
public:
    static constexpr float BG_WIDTH = 260, BG_HEIGHT = 150;
    // Each test has a colour for its card, and a darker one for the card's header and the result's graph.
    static constexpr std::array<stage::Color, 8> BACK_COLORS = {0xCE3E3C, 0xFC8B00, 0xD4A619, 0x73B610,
                                                                0x1EB9E9, 0x6673AB, 0xA55DE7, 0x92450E};
    static constexpr std::array<stage::Color, 8> DIFFICULTY_COLORS = {0x912C2A, 0xB16200, 0xA67714, 0x51800B,
                                                                      0x1582A4, 0x5861A9, 0x7441A2, 0x7F3207};

    // `index`: among the tests, from 0. `entry`: from the `fittest` list of the policy document.
    TestCard(int index, const stage::Xml& entry);

    void finish(double score);
    // Marks the card of the next test with a golden edge. When the edge appears, the card swells once.
    void setNext(bool isNext);

private:
    int _index;
    stage::Ref<stage::Shape> _edge;
    stage::Ref<menu::GamePicture> _screenshot;
    stage::Ref<stage::Image> _glow; // behind the score
    stage::Ref<stage::Text> _txtScore;
};

} // namespace fittest
