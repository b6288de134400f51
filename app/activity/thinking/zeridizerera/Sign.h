/*
 * Draws a wooden board with a text centred on it, which write() can replace at any time. The
 * constructor makes both, and the text takes its width from the board's texture.
 */
#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

namespace zeridizerera
{

// The sign beside the track. Positioned by the middle of its upper edge.
class Sign : public GameNode
{
public:
    explicit Sign(stage::Ref<GameContent> content) : GameNode(std::move(content))
    {
        constexpr float TEXT_Y = 19, TEXT_HEIGHT = 82;
        setTouchable(false);
        const auto board = add<stage::Image>(texture("wood_sign"));
        // With the pivot at the middle of the upper edge, the board reaches half its width to
        // either side of x = 0. The text box therefore starts at -width / 2; on a board 200 wide
        // it runs from -100 to 100.
        board->alignPivot(0.5f, 0);
        const float width = board->width();
        _text = add<stage::Text>("",
                                 stage::TextStyle{.size = 48,
                                                  .color = stage::BLACK,
                                                  .width = width,
                                                  .height = TEXT_HEIGHT,
                                                  .align = stage::Align::CENTER,
                                                  .alignY = stage::AlignY::MIDDLE});
        _text->setPosition(-width / 2, TEXT_Y);
    }

    void write(std::string words) { _text->setText(std::move(words)); }

private:
    stage::Ref<stage::Text> _text;
};

} // namespace zeridizerera
