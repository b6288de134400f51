#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

namespace dizivudevirazod
{

// A bag of seeds with a picture of what grows from them. Its position is the middle of its lower edge.
class SeedBag : public GameNode
{
public:
    SeedBag(stage::Ref<GameContent> content, int seed) : GameNode(std::move(content)), seed(seed)
    {
        constexpr stage::Color COLORS[] = {0xFDC788, 0xABD7AA, 0xF8A78B, 0xFFDEAC,
                                           0xEBED99, 0xB4EAE8, 0xFFF68C, 0xEBB9D6};
        constexpr stage::Rect LABEL = {10, 26, 100, 122};
        add<stage::Image>(texture("seed_bag"));
        add<stage::Shape>()->rect(LABEL, {.color = COLORS[seed]}, stage::Radii::all(8));
        const auto plant = add<stage::Image>(textures("item_")[seed]);
        plant->alignPivot();
        plant->setPosition(LABEL.center());
        alignPivot(0.5f, 1);
    }

    const int seed;
};

} // namespace dizivudevirazod
