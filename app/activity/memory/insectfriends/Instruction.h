#pragma once

#include "app/activity/memory/insectfriends/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace insectfriends
{

// A hand shows the rule: a first choice, then another insect, which is wrong when it is chosen again.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        _game = practice<Game>({.level = 2, .scale = 0.75f, .playKeyY = 48});
        _wrong = add<stage::Image>(texture("icon_wrong"));
        _wrong->alignPivot();
        _wrong->hide();
        hand().hide();

        const auto hideHand = [this]
        {
            hand().hide();
            _wrong->hide();
        };
        scenes({{},
                {.open = [this] { pointAt(0); }, .close = hideHand},
                {.open = [this] { pointAt(1); }, .close = hideHand},
                {.open =
                     [this]
                 {
                     pointAt(1);
                     _wrong->appear();
                 },
                 .close = hideHand}});
    }

    void onTouchEnd() override {}

private:
    void pointAt(int number)
    {
        constexpr stage::Point FINGERTIP = {-10, -32}; // from the middle of the hand's picture
        const stage::Node& insect = _game->insect(number);
        const stage::Point place = insect.toStage(insect.pivot());
        _wrong->setPosition(place + stage::Point{42, -42}); // the insect stays visible
        hand().setPosition(place - FINGERTIP);
        hand().appear();
    }

    stage::Ref<Game> _game;
    stage::Ref<stage::Image> _wrong;
};

} // namespace insectfriends
