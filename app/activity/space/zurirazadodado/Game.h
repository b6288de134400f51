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

// Ingredients fall, and the finger leads the burger below those that the recipe wants. The level ends when
// the top bun closes the burger, or when too many wrong ingredients spoil it.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    static constexpr float WORKTOP_HEIGHT = 112; // the part of the counter that the game shows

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
    // Returns whether the burger catches the item. One that only hits its edge starts to turn.
    bool catches(Item& item);
    void take(const std::string& ingredient);
    void finish(bool isSuccess, double delay = 0);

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
