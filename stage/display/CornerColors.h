/*
 * Joins each corner's tint with its alpha times the object's: a corner at 0.5 in an object at 0.5
 * is drawn at 0.25.
 */
#pragma once

#include "stage/display/Quad.h"
#include "stage/draw/Painter.h"

namespace stage
{

inline Painter::VertexColors cornerColors(const CornerColors& colors, const CornerAlphas& alphas, float alpha)
{
    return {vertexColor(colors.topLeft, alphas.topLeft * alpha),
            vertexColor(colors.topRight, alphas.topRight * alpha),
            vertexColor(colors.bottomLeft, alphas.bottomLeft * alpha),
            vertexColor(colors.bottomRight, alphas.bottomRight * alpha)};
}

} // namespace stage
