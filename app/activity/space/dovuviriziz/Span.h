#pragma once

#include <algorithm>
#include <optional>

namespace dovuviriziz
{

// The left and right end of a layer of the cake, or of a piece of a layer, in whole units.
struct Span
{
    int left = 0;
    int right = 0;

    constexpr int width() const { return right - left; }
    constexpr float middle() const { return static_cast<float>(left + right) / 2; }
    bool operator==(const Span&) const = default;
};

// What becomes of a layer that falls onto another one of the same width.
struct Cut
{
    Span kept;
    Span leftover; // what hangs over at one side; of width 0 when the layer fits exactly
    int score;     // 0 to 10, depending on how much is kept

    // Returns nothing when the layer misses the one below.
    static std::optional<Cut> of(Span layer, Span layerBelow)
    {
        const Span kept = {std::max(layer.left, layerBelow.left), std::min(layer.right, layerBelow.right)};
        if (kept.width() <= 0)
            return {};
        const Span leftover =
            layer.left < kept.left ? Span{layer.left, kept.left} : Span{kept.right, layer.right};
        return Cut{kept, leftover, 10 * kept.width() / layer.width()};
    }
};

} // namespace dovuviriziz
