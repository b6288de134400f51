#pragma once

#include "app/view/base/GameNode.h"

#include <string>

namespace zurirazadodado
{

// A burger that grows layer by layer. Positioned by the middle of the bottom bun's upper edge.
class Burger : public GameNode
{
public:
    explicit Burger(stage::Ref<GameContent> content);

    // Puts an ingredient on top.
    stage::Node& add(const std::string& ingredient);
    using GameNode::add;
    void reset(); // leaves only the bottom bun
    int getNumberOfIngredients() const { return _ingredients->childCount(); }
    // The area that catches ingredients: the burger without its plate, in its parent's coordinates.
    stage::Rect box() const { return _layers->boundsIn(*parent()); }

private:
    stage::Ref<stage::Node> _layers, _ingredients;
};

} // namespace zurirazadodado
