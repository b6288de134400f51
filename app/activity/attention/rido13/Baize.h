#pragma once

#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/Canvas.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"

namespace rido13
{

// The cloth of a card table in lamplight, as large as the screen.
class Baize : public GameNode
{
public:
    explicit Baize(stage::Ref<GameContent> content) : GameNode(std::move(content))
    {
        using namespace stage;
        const float height = Stage::get().height();
        setTouchable(false);
        const auto cloth = make<Node>();
        cloth->add<Shape>()->rect(
            {0, 0, Stage::WIDTH, height},
            {.color = 0x009900, .alpha = 0.75f, .toColor = BLACK, .toAlpha = 0.75f, .isRadial = true});
        cloth->add<Image>(texture("table_light"))->setSize(Stage::WIDTH, height);
        // As one picture, or each point of the screen would be painted once more.
        const auto whole = make<Canvas>(Stage::WIDTH, height);
        whole->draw(*cloth);
        add<Image>(whole);
    }
};

} // namespace rido13
