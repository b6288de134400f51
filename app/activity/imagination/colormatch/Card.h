#pragma once

#include "app/activity/imagination/colormatch/Calls.h"
#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

namespace colormatch
{

// A creature, called by its own color or by another. Positioned by its centre.
class Card : public GameNode
{
public:
    static constexpr float SIZE = 256;

    Card(stage::Ref<GameContent> content, Call call);

    bool isRight() const { return _call.isRight(); }
    std::string text() const override { return COLORS[_call.word]; }
    void onTriggered(std::function<void()> listener) { _key->onTriggered(std::move(listener)); }
    // Shows whether the card is right, and takes no more touches.
    void reveal();

private:
    Call _call;
    stage::Ref<stage::Button> _key;
};

} // namespace colormatch
