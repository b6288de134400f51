/*
 * Shows one card by the name of its picture, with a red frame that setSelected() switches. Both
 * pictures are centred on the card's position.
 */
#pragma once

#include "app/activity/attention/rido13/Deal.h"
#include "app/kit/Chosen.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace rido13
{

// A playing card, always face up.
class Card : public GameNode
{
public:
    static constexpr float WIDTH = 90, HEIGHT = 128;

    Card(stage::Ref<GameContent> content, const std::string& face) : GameNode(std::move(content))
    {
        // Added before the face, so the frame lies behind it and starts out hidden.
        _selectionFrame = add<stage::Image>(texture("placeholder"));
        _selectionFrame->alignPivot();
        _selectionFrame->setTint(0xFF0000);
        setChosen(*_selectionFrame, true);
        _selectionFrame->hide();
        add<stage::Image>(texture(face))->alignPivot();
    }

    void setSelected(bool isSelected) { _selectionFrame->setVisible(isSelected); }

private:
    stage::Ref<stage::Image> _selectionFrame;
};

} // namespace rido13
