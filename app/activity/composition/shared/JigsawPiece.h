#pragma once

#include "app/kit/JigsawCut.h"
#include "stage/display/Cutout.h"

namespace composition
{

// A piece of a jigsaw, with lit and shaded edges. Its coordinates are those of the picture, so its position
// is (0, 0) when it is at home, in its right place.
//     const auto piece = add<JigsawPiece>(picture, cut, cell);
//     if (piece->distanceHome() < THRESHOLD)  piece->tween(0.2, {.x = 0, .y = 0});
class JigsawPiece : public stage::Cutout
{
public:
    JigsawPiece(stage::Ref<stage::Texture> picture, const JigsawCut& cut, Cell cell);

    float distanceHome() const { return position().length(); }
    // The middle of the piece's right place, in the picture's coordinates.
    stage::Point middle() const { return boundsOf(outline()).center(); }
};

} // namespace composition
