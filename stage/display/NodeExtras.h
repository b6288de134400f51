#pragma once

#include "stage/display/Filter.h"
#include "stage/display/Node.h"

#include <memory>
#include <optional>
#include <string>
#include <utility>
#include <vector>

namespace stage
{

class FilterPicture;
class Tween;

// What only few display objects have, so that all others stay small. Private to the stage.
struct Node::Extras
{
    struct Mask
    {
        Point center;
        float radius = 0;
    };

    std::string name;
    float skew = 0;

    // With any of these effects, the object is drawn by drawWithEffects().
    float turn = 0;
    std::optional<Filter> filter;
    std::optional<Rect> clip;
    float fadeAbove = 0, fadeBelow = 0; // of the clip
    std::optional<Mask> mask;
    // The sides of a Card, both among its children. Only the one that faces the viewer shows. The back is
    // mirrored about the card's own y axis, so that it reads rightly when turned.
    Node* front = nullptr;
    Node* back = nullptr;

    // The masked or filtered subtree as cached pictures.
    std::shared_ptr<FilterPicture> maskedPicture, filteredPicture;

    // Each listener has its own pointer, so that it may remove others, or itself, while it is called.
    std::vector<std::pair<std::string, std::shared_ptr<Listener>>> listeners;
    std::vector<std::shared_ptr<TouchListener>> touchListeners;
    std::vector<std::shared_ptr<SwipeListener>> swipeListeners;

    // For weak references, which notice when the object has gone. It doesn't keep the object alive.
    std::shared_ptr<Node> self;
    std::unique_ptr<Steps> steps;
    std::vector<Tween*> tweens; // that move this object, whoever owns them
};

inline Matrix Node::matrixUnder(const Matrix& parent) const
{
    // Computes x and y together, with one vector instruction for both.
    using Pair = float __attribute__((vector_size(8)));
    const Pair right{parent.a, parent.b}, down{parent.c, parent.d}, origin{parent.tx, parent.ty};
    const Pair x = (right * _cosine + down * _sine) * _scaleX;
    Pair y = (down * _cosine - right * _sine) * _scaleY;
    if (_isSkewed) // skew rotates only the y axis
    {
        const float angle = _rotation + _extras->skew;
        y = (down * std::cos(angle) - right * std::sin(angle)) * _scaleY;
    }
    const Pair place = origin + right * _x + down * _y - x * _pivotX - y * _pivotY;
    return {x[0], x[1], y[0], y[1], place[0], place[1]};
}

} // namespace stage
