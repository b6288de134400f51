/*
 * Writes the title with the game's own balls, set on a line at a quarter of the stage's height.
 */
#pragma once

#include "app/activity/composition/popwords/Game.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace popwords
{

// The game's name, written with letter balls.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float BALL_SIZE = 2 * Game::BALL_RADIUS, LEAN = 0.12f, OFFSET_X = 32;
        const float groundY = stage::Stage::get().height() / 4;
        addBackground();
        int number = 0;
        float x = 0;
        for (const char letter : std::string("Pop Words"))
        {
            // Moves on before placing: P lands at 128 + 32 = 160, and W, after the half-width
            // space, at 608.
            x += letter == ' ' ? BALL_SIZE / 2 : BALL_SIZE;
            if (letter == ' ')
                continue;
            const auto ball = _screenshot->add(Game::makeBall(*this, letter, number++));
            ball->setPosition(x + OFFSET_X, groundY - BALL_SIZE / 2);
            // The number has already gone up, so the first ball leans by -LEAN.
            ball->setRotation(number % 2 == 0 ? LEAN : -LEAN);
        }
    }
};

} // namespace popwords
