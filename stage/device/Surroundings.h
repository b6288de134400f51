#pragma once

#include "stage/draw/Graphics.h"
#include "stage/draw/Painter.h"

#include <vector>

namespace stage
{

// What stands beside the stage on a screen that is wider: its ground goes on there, mirrored, and what moves
// over the edge fades out.
class Surroundings
{
public:
    // Of a picture that fills the stage's part of the screen; in pixels of the whole.
    const Drawing& of(const Drawing& picture, const Graphics::Screen& stage, int screenWidth);

private:
    struct Piece // of the picture, that reaches to an edge of the stage or over it
    {
        const Drawing::Run* run;
        const std::uint16_t* indices;
        int noIndices, firstVertex, noVertices;
        Rect box;
        bool isGround = false, isTile = false;
    };
    void find(const Drawing& picture, float width, float height, float bar);
    void add(const Drawing& picture, const Graphics::Screen& stage, float side, float bar);

    std::vector<Piece> _pieces;
    Painter _painter;
};

} // namespace stage
