#pragma once

#include "app/kit/JigsawCut.h"
#include "stage/display/Cutout.h"

namespace composition
{

// A piece of a jigsaw, in light and shade. It keeps the picture's coordinates: at home its position is (0,
// 0).
//     const auto piece = add<JigsawPiece>(picture, cut, cell);
//     if (piece->wayHome() < THRESHOLD)  piece->tween(0.2, {.x = 0, .y = 0});
class JigsawPiece : public stage::Cutout
{
public:
    JigsawPiece(stage::Ref<stage::Texture> picture, const JigsawCut& cut, Cell cell);

    float wayHome() const { return position().length(); }
    // In the picture, when it is at home.
    stage::Point middle() const { return boundsOf(outline()).center(); }
};

} // namespace composition
