#include "app/view/base/GameContent.h"

#include "app/AppState.h"
#include "stage/base/Log.h"

using stage::Xml;

bool GameContent::read(const std::string& documentName)
{
    document = ActivityDocument(assets->xml(documentName));
    for (const Xml& binding : document.xml.children("sound"))
    {
        const stage::Assets& from = binding.has("exclusive") ? *assets : *AppState::get().assets;
        const std::string id = binding.attribute("id");
        const auto sound = from.sound(id);
        if (!sound)
            stage::logLine("There is no sound \"" + id + "\" for " + document.nickname() + ".");
        sounds.addSound(binding.attribute("type"), sound);
    }
    return document.xml.child("activity").exists();
}
