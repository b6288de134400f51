#pragma once

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/GameContent.h"
#include "stage/controls/Button.h"
#include "stage/display/Quad.h"

// How the play screen of a game looks around its board. The defaults suit most games.
struct PlayScreen
{
    enum class Layout
    {
        CENTERED, // once, in the middle, enlarged if the screen is larger than the picture
        TILED,
        STRETCHED
    };

    std::string background = {}; // the picture's name; may be empty if the board covers it
    Layout layout = Layout::CENTERED;
    stage::Color tint = stage::WHITE;
    // Darkens a CENTERED background, so that the pieces stand out: the alpha of black at each corner. It has
    // no effect on tiled and stretched backgrounds.
    stage::CornerAlphas shade = {0, 0, 0, 0};

    std::vector<BaseDashBoard::Box> boxes; // see BaseRun::levelBox(), trialBox(), timeBox() and scoreBox()
    GameContent::Paper paper;              // of the title, and of the how-to-play if `background` is empty
    stage::Color pauseColor = 0x95D0F2;

    // Adds the background. `shade` lies over a CENTERED one, a faint gradient of light and shade over the
    // others.
    void addBackground(stage::Node& layer, const stage::Assets& assets, float height) const;
    stage::Ref<stage::Button> makePauseKey(const stage::Ref<stage::Texture>& icon) const;
};
