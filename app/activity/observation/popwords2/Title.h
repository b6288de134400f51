/*
 * Spells out the title with the same bubbles as the board, through the static `Game::makeBall()`,
 * which needs no board.
 */
#pragma once

#include "app/activity/observation/popwords2/Game.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace popwords2
{

// The name of the game in bubbles, from edge to edge.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float BALL_SIZE = 2 * Game::BALL_RADIUS, STAGGER = 24;
        const float groundY = stage::Stage::get().height() / 4;
        addBackground();
        const auto pictures = textures("ball_");
        int i = 0;
        // The spaces get bubbles too: 13 characters of 96 each make a row 1248 wide.
        for (const char letter : std::string(" Word Bubble "))
        {
            const auto ball = _screenshot->add(Game::makeBall(pictures[i % pictures.size()], letter));
            // Bubbles with an even index rest on the ground, the others hang 24 higher.
            ball->setPosition(BALL_SIZE * (static_cast<float>(i) + 0.5f),
                              groundY - BALL_SIZE / 2 - (i % 2 == 0 ? 0 : STAGGER));
            ++i;
        }
    }
};

} // namespace popwords2
