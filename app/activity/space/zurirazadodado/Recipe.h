#pragma once

#include "stage/base/Random.h"
#include "stage/data/Json.h"

#include <string>
#include <vector>

namespace zurirazadodado
{

inline const std::string BOTTOM_BUN = "bottom_bun", TOP_BUN = "top_bun";

// What a burger needs, and how much of it is still to come.
class Recipe
{
public:
    struct Item
    {
        std::string name;
        int quantity; // still wanted
    };

    Recipe() = default;
    explicit Recipe(const stage::Json& data);

    const std::vector<Item>& items() const { return _items; }
    // Counts a caught ingredient. Returns whether it was still wanted.
    bool take(const std::string& name);
    bool isComplete() const;
    // A burger is spoilt by three or more layers beyond the recipe.
    bool isSpoilt(int layerCount) const { return layerCount >= _totalQuantity + MAX_WRONG_CATCH; }

    // Returns what falls, in random order: the recipe's items, a few other `ingredients` and the top bun.
    std::vector<std::string> fallingIngredients(std::vector<std::string> ingredients,
                                                stage::Random& random) const;

private:
    static constexpr int MAX_WRONG_CATCH = 3;

    std::vector<Item> _items;
    int _totalQuantity = 0;
    int _dummyCount = 0;
};

} // namespace zurirazadodado
