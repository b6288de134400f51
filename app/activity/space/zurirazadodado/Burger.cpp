/*
 * Stacks pictures into a burger. The bottom bun's upper edge is at y = 0, and layers grow from
 * there into negative y, each placed relative to the one before it.
 */
#include "app/activity/space/zurirazadodado/Burger.h"

#include "app/activity/space/zurirazadodado/Recipe.h"
#include "stage/display/Image.h"

#include <map>

using namespace stage;

namespace zurirazadodado
{

namespace
{

// Returns how far a layer stands out above the one below it.
float riseOf(const std::string& ingredient)
{
    static const std::map<std::string, float> RISES = {
        {"beef_steak", 40}, {"lettuce", 40},    {"pineapple", 20}, {"pickled_onions", 20},
        {"chorizo", 20},    {"vegetables", 20}, {"bacon", 20},     {TOP_BUN, 70}};
    const auto rise = RISES.find(ingredient);
    return rise == RISES.end() ? 10 : rise->second;
}

} // namespace

Burger::Burger(Ref<GameContent> content) : GameNode(std::move(content))
{
    setTouchable(false);
    const auto plate = add<Image>(texture("plate"));
    _layers = add<Node>();
    const auto bun = _layers->add<Image>(texture(BOTTOM_BUN));
    bun->alignPivot(0.5f, 0);
    // The ingredients are inside _layers together with the bun, so box() grows with the stack. The
    // plate stays outside and catches nothing.
    _ingredients = _layers->add<Node>();
    plate->alignPivot(0.5f, 0);
    plate->setY(bun->height() - 24);
}

Node& Burger::add(const std::string& ingredient)
{
    constexpr float FIRST_LAYER_Y = -10, LONE_TOP_BUN_Y = -60;
    // y is a layer's upper edge. Beef steak, lettuce, an unlisted ingredient and the top bun come
    // to -10, -50, -60 and -130. The first layer ignores its rise, and a top bun straight on the
    // bottom bun has a height of its own.
    const float y = getNumberOfIngredients() ? _ingredients->children().back()->y() - riseOf(ingredient)
        : ingredient == TOP_BUN              ? LONE_TOP_BUN_Y
                                             : FIRST_LAYER_Y;
    const auto layer = _ingredients->add<Image>(texture(ingredient));
    layer->alignPivot(0.5f, 0);
    layer->setPosition(0, y);
    return *layer;
}

void Burger::reset()
{
    _ingredients->removeChildren();
}

} // namespace zurirazadodado
