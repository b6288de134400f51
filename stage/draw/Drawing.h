#pragma once

#include "stage/assets/TexturePage.h"
#include "stage/base/Geometry.h"
#include "stage/base/Ref.h"

#include <cstdint>
#include <optional>
#include <vector>

namespace stage
{

struct Vertex
{
    float x, y;
    float w; // 1, or less and more in what is turned in perspective
    float u, v;
    std::uint32_t color; // alpha multiplied in, red in the lowest byte
};

// Triangles in their order, ready for the graphics chip: what a Painter makes of a display tree. Points are
// pixels from the upper left corner.
struct Drawing
{
    // What is drawn in one go, since page and clip are the same.
    struct Run
    {
        Ref<TexturePage> page;
        std::optional<Rect> clip;
        std::uint32_t base;  // vertex that the run's indices count from
        std::uint32_t first; // index
        std::uint32_t count;
    };

    std::vector<Vertex> vertices;
    std::vector<std::uint16_t> indices;
    std::vector<Run> runs;

    bool isEmpty() const { return runs.empty(); }
    // The same for drawings that look the same.
    std::uint64_t fingerprint() const;
};

} // namespace stage
