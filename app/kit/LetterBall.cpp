/*
 * Stacks a tinted picture, a capital letter and an underline around the node's origin.
 */
#include "app/kit/LetterBall.h"

#include "stage/display/Image.h"
#include "stage/display/Shape.h"

#include <cctype>

using namespace stage;

LetterBall::LetterBall(Ref<Texture> picture, float radius, char letter, TextStyle style, Color tint)
    : _letter(letter)
{
    const auto ball = add<Image>(std::move(picture));
    ball->setTint(tint);
    ball->setSize(2 * radius, 2 * radius);
    ball->setPosition(-radius, -radius);

    if (letter == ' ')
        return;
    // toupper() is undefined for most negative values, which a plain char can have.
    const auto capital = static_cast<char>(std::toupper(static_cast<unsigned char>(letter)));
    const auto text = add<Text>(std::string(1, capital), style);
    const Rect textBounds = text->textBounds();
    text->setPivot(textBounds.center().x, textBounds.center().y);
    // At size 48, the line lies 6.72 below the letter's bounds and is 21.12 long.
    const float underlineY = textBounds.height / 2 + 0.14f * style.size;
    add<Shape>()->line({-0.22f * style.size, underlineY}, {0.22f * style.size, underlineY},
                       {.thickness = 0.09f * style.size, .color = style.color});
}
