#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

namespace dizarezuzerivava
{

// A bomb with its number. Its position is the middle of its lower edge.
class Bomb : public GameNode
{
public:
    Bomb(stage::Ref<GameContent> content, int number) : GameNode(std::move(content)), _number(number)
    {
        constexpr float SCALE = 0.75f, BELLY_Y = 94; // the middle of the round part
        constexpr float MAX_WIDTH = 88;
        const auto picture = add<stage::Image>(texture("item_bomb"));
        const auto numberText = add<stage::Text>(
            std::to_string(number), stage::TextStyle{.size = 60, .color = colors::TITLE, .font = "Playtime"});
        numberText->setScale(std::min(1.f, MAX_WIDTH / numberText->width()));
        numberText->alignPivot();
        numberText->setPosition(picture->width() / 2, BELLY_Y);
        alignPivot(0.5f, 1);
        setScale(SCALE);
    }

    int number() const { return _number; }
    stage::Point middle() const { return {x(), y() - height() / 2}; }

private:
    int _number;
};

} // namespace dizarezuzerivava
