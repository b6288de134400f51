#include "Veil.h"

#include <algorithm>

namespace
{
// In units: beside the stage the veil goes on mirrored, as all light does.
constexpr float WIDTH = 1680, STAGE_WIDTH = 1280, BESIDE = (WIDTH - STAGE_WIDTH) / 2;

struct Veil
{
    float white; // that it adds
    float opacity;
};

// From 0,0 to 1,1. It is drawn as two triangles: its upper corners are 0.1 black and 0.2 white, the lower
// ones 0.1 white and 0.2 black.
Veil veilAt(float x, float y)
{
    const bool isUpper = x + y <= 1;
    const float upperRight = isUpper ? x : 1 - y, lowerLeft = isUpper ? y : 1 - x; // how near they are
    return {0.2f * upperRight + 0.1f * lowerLeft, 0.1f + 0.1f * x};
}
} // namespace

void takeVeil(Image& background)
{
    for (int y = 0; y < background.height; ++y)
        for (int x = 0; x < background.width; ++x)
        {
            const float place = (x + 0.5f) / background.width * WIDTH - BESIDE;
            const float onStage = place < 0 ? -place : std::min(place, 2 * STAGE_WIDTH - place);
            const Veil veil = veilAt(onStage / STAGE_WIDTH, (y + 0.5f) / background.height);
            uint8_t* const colours = background.at(x, y);
            float bare[3];
            for (int i = 0; i < 3; ++i)
                bare[i] = (colours[i] / 255.f - veil.white) / (1 - veil.opacity);
            // What would have to be darker than black becomes brighter, or a dark red would look grey.
            const float lift = -std::min({0.f, bare[0], bare[1], bare[2]});
            for (float& colour : bare)
                colour += lift;
            // What would have to be brighter than white becomes darker, and keeps its hue.
            const float brightest = std::max({1.f, bare[0], bare[1], bare[2]});
            for (int i = 0; i < 3; ++i)
                colours[i] = static_cast<uint8_t>(bare[i] / brightest * 255 + 0.5f);
        }
}
