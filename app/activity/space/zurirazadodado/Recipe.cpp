/*
 * Keeps count of what a burger still needs and chooses what falls. take() lowers the quantities of
 * single items, while the total stays as it was read, because isSpoilt() measures the layers
 * against the whole recipe.
 */
#include "app/activity/space/zurirazadodado/Recipe.h"

#include <algorithm>

using namespace stage;

namespace zurirazadodado
{

Recipe::Recipe(const Json& data) : _dummyCount(data["dummies"].integer())
{
    for (int i = 0; i < static_cast<int>(data["items"].items().size()); ++i)
    {
        // Names and quantities are separate lists in the data and belong together by index.
        _items.push_back({data["items"][i].text(), data["quantities"][i].integer()});
        _totalQuantity += _items.back().quantity;
    }
}

bool Recipe::take(const std::string& name)
{
    const auto item = std::ranges::find(_items, name, &Item::name);
    // An unknown ingredient and one that is used up are both unwanted, and a quantity never goes
    // below zero.
    if (item == _items.end() || item->quantity == 0)
        return false;
    --item->quantity;
    return true;
}

bool Recipe::isComplete() const
{
    return std::ranges::all_of(_items, [](const Item& item) { return item.quantity == 0; });
}

std::vector<std::string> Recipe::fallingIngredients(std::vector<std::string> ingredients,
                                                    Random& random) const
{
    // Without this a dummy could be a bun or something the recipe wants. An item is listed once
    // whatever its quantity: two items and two dummies make five names with the top bun.
    std::erase_if(ingredients,
                  [&](const std::string& name) {
                      return name == BOTTOM_BUN || name == TOP_BUN
                          || std::ranges::count(_items, name, &Item::name);
                  });
    std::vector<std::string> fallingNames = random.choose(std::move(ingredients), _dummyCount);
    for (const Item& item : _items)
        fallingNames.push_back(item.name);
    fallingNames.push_back(TOP_BUN);
    random.shuffle(fallingNames);
    return fallingNames;
}

} // namespace zurirazadodado
