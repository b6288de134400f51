#pragma once

#include "app/kit/Cell.h"
#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

namespace durudoroza
{

// Four arrow keys round a needle that always points up. Its place is its middle.
class Navigator : public GameNode
{
public:
    static constexpr float PAD_RADIUS = 160;

    Navigator(stage::Ref<GameContent> content, const std::function<void(Direction)>& onMove)
        : GameNode(std::move(content))
    {
        constexpr float BUTTON_RADIUS = 104;
        constexpr const char* KEYS[] = {"key_right", "key_down", "key_left", "key_up"};
        add<stage::Shape>()->circle({}, PAD_RADIUS, {.color = stage::WHITE, .alpha = 0.9f});
        for (const Direction way : DIRECTIONS)
        {
            const auto key = add<stage::Button>(texture(KEYS[static_cast<int>(way)]));
            const Cell step = stepTo(way);
            key->setPosition(static_cast<float>(step.col) * BUTTON_RADIUS - key->width() / 2,
                             static_cast<float>(step.row) * BUTTON_RADIUS - key->height() / 2);
            key->onTriggered([onMove, way] { onMove(way); });
        }
        add<stage::Image>(texture("needle"))->alignPivot();
    }
};

} // namespace durudoroza
