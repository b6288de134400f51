#pragma once

#include "app/kit/JigsawCut.h"
#include "stage/display/Cutout.h"

namespace composition
{

// A piece of a jigsaw, with lit and shaded edges. Its coordinates are those of the picture, so at home its
// position is (0, 0).
//     const auto piece = add<JigsawPiece>(picture, cut, cell);
//     if (piece->distanceHome() < THRESHOLD)  piece->tween(0.2, {.x = 0, .y = 0});
class JigsawPiece : public stage::Cutout
{
public:
    JigsawPiece(stage::Ref<stage::Texture> picture, const JigsawCut& cut, Cell cell);

    float distanceHome() const { return position().length(); }
    // The piece's middle in the picture, when it is at home.
    stage::Point middle() const { return boundsOf(outline()).center(); }
};

} // namespace composition
