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

// Members that only few display objects need, kept apart so that all others stay small. Private to the stage.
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
    float fadeAbove = 0, fadeBelow = 0; // heights over which the content fades out at the clip's edges
    std::optional<Mask> mask;
    // The sides of a Card, both among its children. Only the one that faces the viewer shows. The back is
    // mirrored about the card's own y axis, so that it isn't seen mirrored when the card is turned.
    Node* front = nullptr;
    Node* back = nullptr;

    // Cached pictures of the subtree, for the mask and for the filter.
    std::shared_ptr<FilterPicture> maskedPicture, filteredPicture;

    // Listeners are shared pointers, so that one may remove others, or itself, while it is called.
    std::vector<std::pair<std::string, std::shared_ptr<Listener>>> listeners;
    std::vector<std::shared_ptr<TouchListener>> touchListeners;
    std::vector<std::shared_ptr<SwipeListener>> swipeListeners;

    // Weak pointers to the object are made from `self`, which doesn't keep the object alive.
    std::shared_ptr<Node> self;
    std::unique_ptr<Steps> steps;
    std::vector<Tween*> tweens; // all that move this object, even if another object owns them
};

inline Matrix Node::matrixUnder(const Matrix& parentMatrix) const
{
    // A Pair holds both coordinates of a vector, so that one instruction computes both.
    using Pair = float __attribute__((vector_size(8)));
    const Pair right{parentMatrix.a, parentMatrix.b}, down{parentMatrix.c, parentMatrix.d},
        origin{parentMatrix.tx, parentMatrix.ty};
    const Pair xAxis = (right * _cosine + down * _sine) * _scaleX;
    Pair yAxis = (down * _cosine - right * _sine) * _scaleY;
    if (_isSkewed) // skew rotates only the y axis
    {
        const float angle = _rotation + _extras->skew;
        yAxis = (down * std::cos(angle) - right * std::sin(angle)) * _scaleY;
    }
    const Pair place = origin + right * _x + down * _y - xAxis * _pivotX - yAxis * _pivotY;
    return {xAxis[0], xAxis[1], yAxis[0], yAxis[1], place[0], place[1]};
}

} // namespace stage
