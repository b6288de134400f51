#pragma once

#include "app/controller/SoundManager.h"
#include "app/view/base/ActivityDocument.h"
#include "app/view/base/Colors.h"
#include "stage/assets/Assets.h"

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <type_traits>
#include <typeindex>

// What a game is made of, shared by its activity, board, pieces and screens: its pictures, its data document
// and its sounds.
class GameContent : public stage::Shared
{
public:
    // The background of the game's title, and of its how-to-play if the play screen has no background.
    struct Paper
    {
        std::string picture = "paper";
        stage::Color color = colors::RESULT_PAPER;
    };

    GameContent(stage::Ref<stage::Assets> assets, ActivityDocument document, stage::Steps& activitySteps)
        : assets(std::move(assets)), document(std::move(document)), sounds(activitySteps)
    {
    }
    // Takes the data document of that name from the loaded assets, and the sounds that it names. Returns
    // false when there is no such document.
    bool read(const std::string& documentName);

    // What the board, the practice and the title of one game share, such as a deck or a choice of pictures.
    // The first call makes the Thing, which lives as long as the game. Its constructor may take this content.
    template <class Thing> Thing& shared()
    {
        std::shared_ptr<void>& thing = _shared[typeid(Thing)];
        if (!thing)
        {
            if constexpr (std::is_constructible_v<Thing, GameContent&>)
                thing = std::make_shared<Thing>(*this);
            else
                thing = std::make_shared<Thing>();
        }
        return *static_cast<Thing*>(thing.get());
    }

    const stage::Ref<stage::Assets> assets;
    ActivityDocument document;
    SoundManager sounds;
    Paper paper;
    // Adds the play screen's background to `layer`. This function is empty if the PlayScreen names no
    // background; the how-to-play then shows the paper instead.
    std::function<void(stage::Node& layer, float height)> addBackground;

private:
    std::map<std::type_index, std::shared_ptr<void>> _shared;
};
