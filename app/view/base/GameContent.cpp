/*
 * Loads a game's data document and registers the sounds it lists.
 */
#include "app/view/base/GameContent.h"

#include "app/AppState.h"

using stage::Xml;

bool GameContent::read(const std::string& documentName)
{
    document = ActivityDocument(assets->xml(documentName));
    for (const Xml& binding : document.xml.children("sound"))
    {
        // Exclusive sounds come from the game's own assets, the others from the app's shared ones.
        const stage::Assets& source = binding.has("exclusive") ? *assets : *AppState::get().assets;
        sounds.addSound(binding.attribute("type"), source.sound(binding.attribute("id")));
    }
    return document.xml.child("activity").exists();
}
