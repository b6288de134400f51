#pragma once

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/GameContent.h"
#include "stage/controls/Button.h"
#include "stage/display/Quad.h"

// How the play screen of a game looks around its board. What is not named is as in most games.
struct PlayScreen
{
    enum class Laid
    {
        CENTERED, // once, in the middle, enlarged where the screen is taller than the picture
        TILED,
        STRETCHED
    };

    std::string background = {}; // also of the how-to-play; where the board covers it, none need be named
    Laid laid = Laid::CENTERED;
    stage::Color tint = stage::WHITE;
    // The alpha of black over a painting from which the pieces would not stand out. It has no effect on tiled
    // and stretched backgrounds, which addBackground() lights; a painting has its own light.
    stage::Corners shade = {0, 0, 0, 0};

    std::vector<BaseDashBoard::Box> boxes; // see BaseRun::levelBox(), trialBox(), timeBox() and scoreBox()
    GameContent::Paper paper;              // of the title and the how-to-play
    stage::Color pauseColor = 0x95D0F2;

    // Adds the background and its light.
    void addBackground(stage::Node& layer, const stage::Assets& assets, float height) const;
    stage::Ref<stage::Button> makePauseKey(const stage::Ref<stage::Texture>& icon) const;
};
