#pragma once

#include "app/activity/memory/insectfriends/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace insectfriends
{

// A hand points at one insect, then at a second one, and then at the second one again, which is wrong.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        _game = practice<Game>({.level = 2, .scale = 0.75f, .playKeyY = 48});
        _wrongMark = add<stage::Image>(texture("icon_wrong"));
        _wrongMark->alignPivot();
        _wrongMark->hide();
        hand().hide();

        const auto hideHand = [this]
        {
            hand().hide();
            _wrongMark->hide();
        };
        scenes({{},
                {.open = [this] { pointAt(0); }, .close = hideHand},
                {.open = [this] { pointAt(1); }, .close = hideHand},
                {.open =
                     [this]
                 {
                     pointAt(1);
                     _wrongMark->appear();
                 },
                 .close = hideHand}});
    }

    void onTouchEnd() override {}

private:
    void pointAt(int index)
    {
        constexpr stage::Point FINGERTIP = {-10, -32}; // from the middle of the hand's picture
        const stage::Node& insect = _game->insect(index);
        const stage::Point place = insect.toStage(insect.pivot());
        _wrongMark->setPosition(place + stage::Point{42, -42}); // beside the insect, not over it
        hand().setPosition(place - FINGERTIP);
        hand().appear();
    }

    stage::Ref<Game> _game;
    stage::Ref<stage::Image> _wrongMark;
};

} // namespace insectfriends
