#pragma once

#include "stage/assets/Texture.h"
#include "stage/text/Text.h"

// A ball with a letter on it, for a pile in which it may lie upside down: a short line under the letter tells
// M from W. A space leaves the ball empty. Positioned by its centre.
//     const auto ball = make<LetterBall>(texture("ball_texture"), 64.f, 'm', TextStyle{.size = 48});
class LetterBall : public stage::Node
{
public:
    LetterBall(stage::Ref<stage::Texture> picture, float radius, char letter, stage::TextStyle style,
               stage::Color tint = stage::WHITE);

    char letter() const { return _letter; } // as passed to the constructor; shown in upper case

private:
    char _letter;
};
