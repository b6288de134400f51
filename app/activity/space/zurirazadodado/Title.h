/*
 * Shows the recipes of the data document as finished burgers in a row. The stage's width is shared
 * out evenly, so a further level in the document narrows the distance between them.
 */
#pragma once

#include "app/activity/space/zurirazadodado/Burger.h"
#include "app/activity/space/zurirazadodado/Recipe.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace zurirazadodado
{

// A burger for each recipe, with each of its ingredients once.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float SCALE = 0.88f; // keeps the burgers apart
        addBackground(-270);
        const int recipeCount = static_cast<int>(document().xml.children("level").size());
        const float burgerDistance = stage::Stage::WIDTH / static_cast<float>(recipeCount);
        for (int i = 0; i < recipeCount; ++i)
        {
            const auto burger = _screenshot->add<Burger>(content());
            const Recipe recipe(document().level(i + 1).json);
            // Quantities are ignored here. The order matters, as a layer lies on the one added
            // before it, so the top bun comes last.
            for (const Recipe::Item& item : recipe.items())
                burger->add(item.name);
            burger->add(TOP_BUN);
            burger->setScale(SCALE);
            // The half puts a burger in the middle of its share: with five burgers the first is at
            // a tenth of the width.
            burger->setPosition((static_cast<float>(i) + 0.5f) * burgerDistance, 0);
        }
    }
};

} // namespace zurirazadodado
