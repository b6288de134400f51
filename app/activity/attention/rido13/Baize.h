#pragma once

#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/Canvas.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

namespace rido13
{

// The lamplit cloth of a card table. It is wider than the stage, since long phones show more of it.
class Baize : public GameNode
{
public:
    explicit Baize(stage::Ref<GameContent> content) : GameNode(std::move(content))
    {
        using namespace stage;
        const float width = texture("table_light")->width(), height = Stage::get().height();
        setTouchable(false);
        const auto cloth = make<Node>();
        cloth->add<Shape>()->rect(
            {0, 0, width, height},
            {.color = 0x009900, .alpha = 0.75f, .toColor = BLACK, .toAlpha = 0.75f, .isRadial = true});
        cloth->add<Image>(texture("table_light"))->setSize(width, height);
        // Draws both layers into one picture; otherwise each pixel of the screen would be painted twice.
        const auto canvas = make<Canvas>(width, height);
        canvas->draw(*cloth);
        add<Image>(canvas)->setX((Stage::WIDTH - width) / 2);
    }
};

} // namespace rido13
