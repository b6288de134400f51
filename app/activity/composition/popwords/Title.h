#pragma once

#include "app/activity/composition/popwords/Game.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace popwords
{

// The name of the game in balls from the pit.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float SIZE = 2 * Game::BALL_RADIUS, LEAN = 0.12f, LEFT = 32;
        const float groundY = stage::Stage::get().height() / 4;
        addBackground();
        int number = 0;
        float x = 0;
        for (const char letter : std::string("Pop Words"))
        {
            x += letter == ' ' ? SIZE / 2 : SIZE;
            if (letter == ' ')
                continue;
            const auto ball = _screenshot->add(Game::makeBall(*this, letter, number++));
            ball->setPosition(x + LEFT, groundY - SIZE / 2);
            ball->setRotation(number % 2 == 0 ? LEAN : -LEAN);
        }
    }
};

} // namespace popwords
