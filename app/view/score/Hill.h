#pragma once

#include "app/view/base/Colors.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace score
{

struct HillLook
{
    stage::Color top = 0x5D8731, foot = colors::RESULT_INK; // of the ground
    stage::Color line = stage::WHITE;
    float thickness = 4;
    float sunlight = 0.3f; // on the ground that has been passed
};

// All players as a hill: the more of them stand at a place, the higher it is, with LOW at its left foot and
// HIGH at its right one. Places are told in deviations from the mean (see WorldStanding).
class Hill : public stage::Node
{
public:
    Hill(float width, float height, HillLook look = {});

    stage::Point pointAt(double z) const; // on the curve
    // What stands on it, behind LOW and HIGH.
    template <class T> stage::Ref<T> carry(stage::Ref<T> marker)
    {
        addAt(*marker, _marks->index() + 1);
        return marker;
    }
    // The player has come so far: the ground up to there lies in the sun.
    void lightUpTo(double z);
    // A pole that stands on the foot and reaches the curve.
    void mark(double z, stage::Color color, float thickness = 6);
    void clearMarks() { _marks->clear(); }

private:
    float _width, _height;
    stage::Ref<stage::Node> _sun;
    stage::Ref<stage::Shape> _marks;
};

} // namespace score
