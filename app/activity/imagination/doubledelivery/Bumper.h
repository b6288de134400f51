/*
 * Draws a bumper as an image with its remaining hits written on it, centred on its cell. The
 * constructor sets the first number through setHitsLeft(), and the game passes the count from
 * Streets to the same method after each step.
 */
#pragma once

#include "app/activity/imagination/doubledelivery/Rider.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

namespace doubledelivery
{

// An obstacle that stops riders until it breaks. Its number says how many more hits break it.
class Bumper : public stage::Image
{
public:
    Bumper(const GameContent& content, const Streets::Bumper& bumper)
        : Image(content.assets->texture("icon_bumper"))
    {
        alignPivot();
        setPosition(Rider::middleOf(bumper.cell));
        _number = add<stage::Text>("",
                                   stage::TextStyle{.size = 48,
                                                    .width = TILE_SIZE,
                                                    .height = TILE_SIZE,
                                                    .align = stage::Align::CENTER,
                                                    .alignY = stage::AlignY::MIDDLE,
                                                    .font = "Playtime"});
        setHitsLeft(bumper.hitsLeft);
    }

    void setHitsLeft(int hitsLeft)
    {
        // The game calls this for broken bumpers too, as they keep their place in the list.
        // Without the return, each later step would start the fade again.
        if (hitsLeft == _hitsLeft)
            return;
        _hitsLeft = hitsLeft;
        _number->setText(std::to_string(hitsLeft));
        if (hitsLeft == 0)
            tween(0.3, {.alpha = 0, .scale = 1.4f});
    }

private:
    int _hitsLeft = 0;
    stage::Ref<stage::Text> _number;
};

} // namespace doubledelivery
