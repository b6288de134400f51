#pragma once

#include "app/activity/space/zurirazadodado/Burger.h"
#include "app/activity/space/zurirazadodado/RecipeBoard.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"
#include "stage/display/Image.h"

#include <optional>
#include <vector>

namespace zurirazadodado
{

// Ingredients fall, and the finger leads a bun below those that the recipe wants. Reports each catch, and the
// burger when the top bun closes it or when it is spoilt.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    static constexpr float WORKTOP_HEIGHT = 112; // of the part that is seen

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;
    void init(int level) override;
    bool followsFinger() const override { return true; }

private:
    struct Item
    {
        std::string ingredient;
        stage::Ref<stage::Image> picture; // positioned by the middle of its lower edge
        int turnDirection = 0;            // 1 clockwise, -1 the other way; an item that turns can't be caught
    };

    void dropNext();
    void move(float elapsed);
    bool hits(Item& item); // whether the item lands on the burger; at the burger's edge, it glances off
    void take(const std::string& ingredient);
    void finish(bool isRight, double delay = 0);

    stage::Ref<stage::Node> _counter, _itemLayer;
    stage::Ref<Burger> _burger;
    stage::Ref<RecipeBoard> _recipeBoard;

    Recipe _recipe;
    Ring<std::string> _ingredients;
    Ring<int> _columns;
    std::vector<Item> _items; // the ones that fall
    std::optional<float> _fingerX;
    bool _isPlaying = false;
};

} // namespace zurirazadodado
