/*
 * Collects a scene's things by counting up through numbered names until one is missing. The
 * numbers must therefore start at 1 without gaps: after "base_1" and "base_3", only the first is
 * read. The same goes for variants such as "clip1_2".
 */
#include "app/kit/SceneThing.h"

using namespace stage;

std::vector<SceneThing> thingsOf(const Xml& asset)
{
    const auto partOf = [&](const std::string& name)
    {
        const Xml entry = asset.child("SubTexture", "name", name);
        // The mere presence of a depth counts: even "0" puts the part behind.
        return ScenePart{entry.attribute("name"),
                         {static_cast<float>(entry.number("left")), static_cast<float>(entry.number("top"))},
                         !entry.attribute("depth").empty()};
    };
    std::vector<SceneThing> things;
    for (int number = 1;; ++number)
    {
        SceneThing thing{partOf("base_" + std::to_string(number)), {}};
        if (thing.base.picture.empty())
            return things;
        for (int variant = 1;; ++variant)
        {
            ScenePart part = partOf("clip" + std::to_string(number) + "_" + std::to_string(variant));
            if (part.picture.empty())
                break;
            thing.variants.push_back(std::move(part));
        }
        things.push_back(std::move(thing));
    }
}
