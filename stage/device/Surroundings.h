#pragma once

#include "stage/draw/Graphics.h"
#include "stage/draw/Painter.h"

#include <limits>
#include <optional>

namespace stage
{

// What stands beside the stage on a screen that is wider. Nobody paints it: it is found in the stage's own
// picture. The ground goes on there, mirrored, and what juts out over the edge is seen whole.
class Surroundings
{
public:
    // Of a picture that fills the stage's part of the screen; in pixels of the whole.
    const Drawing& of(const Drawing& picture, const Graphics::Screen& stage, int screenWidth);

private:
    struct Piece;
    struct Side;
    struct Copy
    {
        std::optional<float> mirror = {};                    // so far beyond the stage's edge, as is
        float fade = std::numeric_limits<float>::infinity(); // over that way
    };
    Rect seenOf(const Drawing::Run& run) const;
    void add(const Piece& piece, const Side& side);
    void copy(const Piece& piece, const Side& side, const Copy& how);
    void darken(const Side& side);

    Size _stage;
    Painter _painter;
};

} // namespace stage
