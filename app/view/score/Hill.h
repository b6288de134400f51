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
    float sunlight = 0.3f; // alpha of the light that lightUpTo() shows
};

// The distribution of all players' scores, drawn as a hill with the signs LOW at its left foot and HIGH at
// its right one. A place on the hill is given as `z`: standard deviations from the mean; see WorldStanding.
class Hill : public stage::Node
{
public:
    static constexpr float PADDING = 10; // beside and below the curve

    Hill(float width, float height, HillLook look = {});

    stage::Point pointAt(double z) const; // on the curve
    // Lights the ground from the left edge up to `z`.
    void lightUpTo(double z);
    double litToZ() const { return _litToZ; }
    // Puts the kestrel at `z`, and lights the ground up to there. If the kestrel would cover the sign LOW or
    // HIGH, it sits on the sign.
    void seat(Kestrel& kestrel, double z);
    // Lets the kestrel glide from where it is to `z`, while the light on the ground follows it.
    void guide(Kestrel& kestrel, double z, double seconds, std::function<void()> then = {});
    // Draws a pole at `z`, from the hill's foot up to the curve.
    void mark(double z, stage::Color color, float thickness = 6);
    void clearMarks() { _marks->clear(); }

private:
    stage::Rect addSign(const char* words, float fractionX);
    stage::Point seatAt(double z, float bodySize) const;

    float _width, _height;
    double _litToZ = 0;
    std::array<stage::Rect, 2> _signs; // the bounds of LOW and HIGH
    stage::Ref<stage::Node> _sunlight;
    stage::Ref<stage::Shape> _marks;
};

} // namespace score
