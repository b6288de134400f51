#pragma once

#include "app/kit/Cell.h"
#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"
#include "stage/display/Image.h"

namespace durudoroza
{

// Four arrow keys round a needle that always points up. Positioned by its centre.
class Navigator : public GameNode
{
public:
    static constexpr float PAD_RADIUS = 160; // reaches a little beyond the keys

    Navigator(stage::Ref<GameContent> content, const std::function<void(Direction)>& onMove)
        : GameNode(std::move(content))
    {
        constexpr float BUTTON_RADIUS = 104; // from the needle to the middle of a key
        constexpr const char* KEYS[] = {"key_right", "key_down", "key_left", "key_up"};
        add<stage::Image>(texture("plate"))->alignPivot();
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
