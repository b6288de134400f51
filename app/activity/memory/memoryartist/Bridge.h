#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

namespace memoryartist
{

// One of the tower's bridges, with its number on a board. Positioned by the middle of its upper edge.
class Bridge : public GameNode
{
public:
    Bridge(stage::Ref<GameContent> content, int number) : GameNode(std::move(content))
    {
        constexpr float BOARD_Y = 15;
        add<stage::Image>(texture("bridge_1"))->alignPivot(0.5f, 0);
        const auto board = add<stage::Image>(texture("item_board"));
        board->alignPivot(0.5f, 0);
        board->setY(BOARD_Y);
        const auto label =
            add<stage::Text>(std::to_string(number),
                             stage::TextStyle{.size = 36, .align = stage::Align::CENTER, .font = "Playtime"});
        label->alignPivot();
        label->setY(BOARD_Y + board->height() / 2);
    }
};

} // namespace memoryartist
