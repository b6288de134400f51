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
    // The light and shade that lie over the background, so that the pieces stand out.
    stage::CornerColors veil = {stage::BLACK, stage::WHITE, stage::WHITE, stage::BLACK};
    stage::Corners veilAlphas = {0.1f, 0.2f, 0.1f, 0.2f};

    std::vector<BaseDashBoard::Box> boxes; // see BaseRun::timeBox and its neighbours
    GameContent::Paper paper;              // of the title and the how-to-play
    stage::Color pauseColor = 0x95D0F2;

    // With its light, so high.
    void layGround(stage::Node& layer, const stage::Assets& assets, float height) const;
    stage::Ref<stage::Button> makePauseKey(const stage::Ref<stage::Texture>& icon) const;
};
