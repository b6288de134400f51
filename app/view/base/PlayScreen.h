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
        CENTERED, // once, in the middle; on a screen taller than the picture it is enlarged to cover it
        TILED,
        STRETCHED
    };

    std::string background = {}; // also of the how-to-play; where the board covers it, none need be named
    Laid laid = Laid::CENTERED;
    stage::Color tint = stage::WHITE;
    // The alpha of black over a painting from which the pieces would not stand out. Tiled and stretched
    // backgrounds are lit here instead; a painting has its own light.
    stage::Corners shade = {0, 0, 0, 0};

    std::vector<BaseDashBoard::Box> boxes; // see BaseRun::timeBox and its neighbours
    GameContent::Paper paper;              // of the title and the how-to-play
    stage::Color pauseColor = 0x95D0F2;

    // Adds the background and its light.
    void layGround(stage::Node& layer, const stage::Assets& assets, float height) const;
    stage::Ref<stage::Button> makePauseKey(const stage::Ref<stage::Texture>& icon) const;
};
