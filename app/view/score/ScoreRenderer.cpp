/*
 * Draws one row of a ranking: a glossy background, two lines between the columns and three texts,
 * added in this order so that the texts lie on top. All positions are fixed numbers within WIDTH
 * and HEIGHT. lightUp() later adds a band of light that crosses the row and removes itself.
 */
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

struct Column
{
    float x, width;
    Align align;
};
// The gaps between the columns, 80 to 95 and 175 to 195, hold the lines drawn at 87 and 182.
constexpr Column RANK_COLUMN = {0, 80, Align::CENTER}, SCORE_COLUMN = {95, 80, Align::RIGHT},
                 NAME_COLUMN = {195, 285, Align::LEFT};

} // namespace

ScoreRenderer::ScoreRenderer(const RankedPlayer& player, int index, const RowColors& colors)
{
    constexpr float CORNER_RADIUS = 10;
    // Only the first row is rounded, and only at the top, since the next row touches it below.
    const Radii corners = index == 0 ? Radii{.topLeft = CORNER_RADIUS, .topRight = CORNER_RADIUS} : Radii{};
    // Index 0 counts as the first, odd row. The player's own colour goes before the alternation.
    const Color color = player.isMe ? colors.mine : index % 2 ? colors.even : colors.odd;
    const auto background = add<Shape>();
    background->rect({0, 0, WIDTH, HEIGHT}, {.color = color}, corners);
    background->rect({0, 0, WIDTH, HEIGHT / 2}, {.color = LIGHT, .alpha = 0.14f, .toAlpha = 0}, corners);
    // The bright edge leaves out the rounded corners: it runs from 10 to 480 in the first row and
    // over the full width in the others.
    background->rect({corners.topLeft, 0, WIDTH - 2 * corners.topLeft, 1.5f},
                     {.color = LIGHT, .alpha = 0.35f});
    for (const float x : {87, 182})
        background->rect({x, 2, 3, HEIGHT - 4}, {.color = colors.line});

    const auto addText = [&](const std::string& words, const Column& column)
    {
        const TextStyle style{.size = 24,
                              .color = player.isMe ? colors.myText : WHITE,
                              .width = column.width,
                              .height = HEIGHT,
                              .align = column.align,
                              .alignY = AlignY::MIDDLE,
                              .hasShadow = !player.isMe || colors.myText == WHITE,
                              .shrinksToFit = true};
        add<Text>(words, style)->setX(column.x);
    };
    addText(std::to_string(player.rank), RANK_COLUMN);
    addText(numberText(player.score), SCORE_COLUMN);
    addText(player.nickname, NAME_COLUMN);
}

void ScoreRenderer::lightUp()
{
    constexpr float LIGHT_WIDTH = 110;
    // The band starts and ends beside the row and must not show there.
    setClip(Rect{0, 0, WIDTH, HEIGHT});
    const auto light = add<Node>();
    const auto addHalf = [&](float x, CornerAlphas alphas)
    {
        const auto half = light->add<Quad>(LIGHT_WIDTH, HEIGHT, LIGHT);
        half->setX(x);
        half->setCornerAlphas(alphas);
    };
    // Two mirrored halves, each fading outwards, meet at their brightest edge.
    addHalf(0, {0, 0.75f, 0, 0.75f});
    addHalf(LIGHT_WIDTH, {0.75f, 0, 0.75f, 0});
    // The band is 220 wide, so it starts just left of the row and ends just right of it.
    light->setX(-2 * LIGHT_WIDTH);
    light->tween(0.9, {.x = WIDTH, .then = [&light = *light] { light.removeFromParent(); }});
}

} // namespace score
