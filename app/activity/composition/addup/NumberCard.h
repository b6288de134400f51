#pragma once

#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

namespace addup
{

// A card with fruits to count, positioned by its centre.
class NumberCard : public GameNode
{
public:
    explicit NumberCard(stage::Ref<GameContent> content);

    int value() const { return _value; }
    // Shows `value` fruits; the problem's number decides which fruit it is.
    void update(int value, int problemNo);
    void onSelected(std::function<void()> listener) { _key->onTriggered(std::move(listener)); }

private:
    int _value = 0;
    stage::Ref<stage::Button> _key;
    stage::Ref<stage::Node> _fruits;
};

} // namespace addup
