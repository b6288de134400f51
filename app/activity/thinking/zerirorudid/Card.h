#pragma once

#include "app/activity/thinking/zerirorudid/Order.h"
#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

namespace zerirorudid
{

// An egg with a number or a letter, and a sign for the order in which to touch the eggs. Positioned by its
// centre.
class Card : public GameNode
{
public:
    Card(stage::Ref<GameContent> content, stage::Ref<stage::Texture> eggTexture, int value,
         const Order& order);

    int value() const { return _value; }
    void onTouched(std::function<void()> listener) { _egg->onTriggered(std::move(listener)); }
    void hatch();

private:
    int _value;
    stage::Ref<stage::Button> _egg;
};

} // namespace zerirorudid
