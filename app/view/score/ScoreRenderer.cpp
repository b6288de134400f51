#include "app/view/score/ScoreRenderer.h"

#include "stage/data/NumberText.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

using namespace stage;

namespace score
{

namespace
{

constexpr float HEIGHT = 48, GAP = 2, CORNER = 8;
constexpr Color ODD_COLOR = 0xA1B426, EVEN_COLOR = 0x89941D, MY_COLOR = 0xEBED99, LINE_COLOR = 0x4F5F2C;

struct Column
{
    float x, width;
    Align align;
};
constexpr Column RANK = {0, 80, Align::CENTER}, SCORE = {95, 80, Align::RIGHT},
                 NAME = {195, 285, Align::LEFT};
constexpr float WIDTH = 490;

} // namespace

ScoreRenderer::ScoreRenderer(const RankedPlayer& player, int order)
{
    const Color color = player.isMe ? MY_COLOR : order % 2 ? EVEN_COLOR : ODD_COLOR;
    add<Shape>()->rect({0, 0, WIDTH, HEIGHT - GAP}, {.color = color}, Radii::all(CORNER));
    for (const float x : {87, 182})
        add<Quad>(3.f, HEIGHT - 4, LINE_COLOR)->setPosition(x, 2);

    const auto addText = [&](const std::string& words, const Column& column)
    {
        const TextStyle style{.size = 24,
                              .color = player.isMe ? BLACK : WHITE,
                              .width = column.width,
                              .height = HEIGHT,
                              .align = column.align,
                              .alignY = AlignY::MIDDLE,
                              .hasShadow = !player.isMe,
                              .shrinksToFit = true};
        add<Text>(words, style)->setX(column.x);
    };
    addText(std::to_string(player.rank), RANK);
    addText(numberText(player.score), SCORE);
    addText(player.nickname, NAME);
}

} // namespace score
