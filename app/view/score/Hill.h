#pragma once

#include "app/view/base/Colors.h"
#include "app/view/score/Kestrel.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <array>

namespace score
{

struct HillLook
{
    stage::Color top = 0x5D8731, foot = colors::RESULT_INK; // of the ground
    stage::Color line = stage::WHITE;
    float thickness = 4;
    float sunlight = 0.3f; // alpha on the ground up to the player
};

// All players as a hill: the more of them stand at a place, the higher it is, with LOW at its left foot and
// HIGH at its right one. Places are standard deviations from the mean (see WorldStanding).
class Hill : public stage::Node
{
public:
    static constexpr float PADDING = 10; // beside the curve and below its feet

    Hill(float width, float height, HillLook look = {});

    stage::Point pointAt(double z) const; // on the curve
    // Lights the ground from the left up to the player's place.
    void lightUpTo(double z);
    double litTo() const { return _litTo; }
    // Puts the kestrel at that place, and lights the ground up to there. Where it would cover LOW or HIGH, it
    // sits on that sign.
    void seat(Kestrel& kestrel, double z);
    // The kestrel glides there from where it is, and the light comes along.
    void guide(Kestrel& kestrel, double z, double seconds, std::function<void()> then = {});
    // Draws a pole from the hill's foot up to the curve.
    void mark(double z, stage::Color color, float thickness = 6);
    void clearMarks() { _marks->clear(); }

private:
    stage::Rect addSign(const char* words, float partX);
    stage::Point seatAt(double z, float size) const;

    float _width, _height;
    double _litTo = 0;
    std::array<stage::Rect, 2> _signs; // LOW and HIGH
    stage::Ref<stage::Node> _sun;
    stage::Ref<stage::Shape> _marks;
};

} // namespace score
