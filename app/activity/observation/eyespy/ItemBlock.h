#pragma once

#include "app/view/base/GameNode.h"
#include "stage/physics/Body.h"

namespace eyespy
{

// A thing on its coloured plate; the node has the thing's name. The plate's shape decides how it rolls.
class ItemBlock : public GameNode
{
public:
    static constexpr float SIZE = 100; // of the widest plate

    enum class Type
    {
        RECT,
        HEXAGON,
        CIRCLE
    };
    struct Item
    {
        std::string name;
        Type type;
        stage::Color color;
    };
    static std::vector<Item> itemsOf(const ActivityDocument& document);

    ItemBlock(stage::Ref<GameContent> content, const Item& item);

    void giveShape(stage::Body& body) const;

private:
    Type _type;
};

} // namespace eyespy
