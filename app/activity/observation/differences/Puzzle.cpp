#include "app/activity/observation/differences/Puzzle.h"

#include <numeric>

using namespace stage;

namespace differences
{

std::vector<Thing> thingsOf(const Xml& asset)
{
    const auto partOf = [&](const std::string& name)
    {
        const Xml entry = asset.child("SubTexture", "name", name);
        return Part{entry.attribute("name"),
                    {static_cast<float>(entry.number("left")), static_cast<float>(entry.number("top"))}};
    };
    std::vector<Thing> things;
    for (int no = 1;; ++no)
    {
        Thing thing{partOf("base_" + std::to_string(no)), {}};
        if (thing.base.picture.empty())
            return things;
        for (int variant = 1;; ++variant)
        {
            Part part = partOf("clip" + std::to_string(no) + "_" + std::to_string(variant));
            if (part.picture.empty())
                break;
            thing.variants.push_back(std::move(part));
        }
        things.push_back(std::move(thing));
    }
}

Puzzle::Puzzle(const std::vector<Thing>& things, int noDifferences, Random& random)
{
    for (const Thing& thing : things)
        source.push_back(thing.base);
    target = source;

    std::vector<int> all(things.size());
    std::iota(all.begin(), all.end(), 0);
    differences = random.choose(all, noDifferences);
    for (const int i : differences)
        target[i] = random.pick(things[i].variants);
}

} // namespace differences
