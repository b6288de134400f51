#pragma once

#include "app/controller/SoundManager.h"
#include "app/view/base/ActivityDocument.h"
#include "stage/assets/Assets.h"
#include "stage/base/Color.h"

#include <string>

// What a game is made of, shared by its activity, board, pieces and screens: its pictures, its data document
// and its sounds.
class GameContent : public stage::Shared
{
public:
    // The surface of its title and how-to-play.
    struct Paper
    {
        std::string picture = "paper";
        stage::Color color = 0x4F5F2C;
    };

    GameContent(stage::Ref<stage::Assets> assets, ActivityDocument document, stage::Steps& activity)
        : assets(std::move(assets)), document(std::move(document)), sounds(activity)
    {
    }

    const stage::Ref<stage::Assets> assets;
    ActivityDocument document;
    SoundManager sounds;
    Paper paper;
};
