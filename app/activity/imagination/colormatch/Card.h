#pragma once

#include "app/activity/imagination/colormatch/Labels.h"
#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

namespace colormatch
{

// A creature labelled with the name of its own color or of another one. Positioned by its centre.
class Card : public GameNode
{
public:
    static constexpr float SIZE = 256;

    Card(stage::Ref<GameContent> content, Label label);

    bool isRight() const { return _label.isRight(); }
    std::string text() const override { return COLORS[_label.wordIndex]; }
    void onTriggered(std::function<void()> listener) { _key->onTriggered(std::move(listener)); }
    // Shows whether the card is right, and takes no more touches.
    void reveal();

private:
    Label _label;
    stage::Ref<stage::Button> _key;
};

} // namespace colormatch
