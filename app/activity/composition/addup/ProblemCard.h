/*
 * Draws the basket with its number on a cart, as one node that moves as a whole. The constructor
 * lays out the parts from the basket's size, with the basket's top left corner as origin;
 * setValue() later changes the text alone.
 */
#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

namespace addup
{

// The basket with the number to reach, on a cart. Positioned by the basket's centre.
class ProblemCard : public GameNode
{
public:
    explicit ProblemCard(stage::Ref<GameContent> content) : GameNode(std::move(content))
    {
        constexpr float NUMBER_Y = 65, NUMBER_WIDTH = 255, NUMBER_HEIGHT = 150;
        constexpr float CART_OVERLAP = 16; // how much of the cart the basket covers
        const auto cart = add<stage::Image>(texture("cart"));
        const auto basket = add<stage::Image>(texture("basket"));
        // Centres the cart below the basket; x is negative if the cart is the wider one, and the
        // basket, added later, is drawn over the cart's top.
        cart->setPosition((basket->width() - cart->width()) / 2, basket->height() - CART_OVERLAP);
        _number = add<stage::Text>("",
                                   stage::TextStyle{.size = 128,
                                                    .width = NUMBER_WIDTH,
                                                    .height = NUMBER_HEIGHT,
                                                    .align = stage::Align::CENTER,
                                                    .alignY = stage::AlignY::MIDDLE,
                                                    .font = "Playtime"});
        _number->setPosition((basket->width() - NUMBER_WIDTH) / 2, NUMBER_Y);
        setTouchable(false);
        setPivot(basket->width() / 2, basket->height() / 2);
    }

    void setValue(int value) { _number->setText(std::to_string(value)); }

private:
    stage::Ref<stage::Text> _number;
};

} // namespace addup
