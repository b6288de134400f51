/*
 * Fits the stage into the screen and converts between the two. place() computes the stage's
 * rectangle in pixels, from which density(), toUnits() and toPixels() derive their scale and
 * offset. Both draw() and capture() go through show(), which lets the stage paint, shades the side
 * margins if there are any, and hands the drawing to the graphics.
 */
#include "stage/device/Viewport.h"

#include "stage/Stage.h"

#include <algorithm>
#include <cmath>

namespace stage
{

namespace
{

constexpr int MAX_NEW_SHADOWS = 10; // per rendered frame

// Darkens the side margins like a vignette. Beyond Stage::SIDE_MARGIN, the screen is black.
void darkenSides(Painter& painter, const Graphics::Screen& place)
{
    constexpr int STEP_COUNT = 8;
    TexturePage& page = painter.plainPage();
    // The margin's width in pixels, divided into equal steps.
    const float stepWidth = Stage::SIDE_MARGIN / Stage::WIDTH * place.width / STEP_COUNT,
                height = place.height / 2.f;
    const auto addShade = [&](int startStep, float width, float y, const Painter::VertexColors& colors)
    {
        const Rect whiteArea{page.whiteTexel().x, page.whiteTexel().y, 0, 0};
        // The negative width extends the quad to the left, so that the same colors run from the
        // stage's edge outwards on both sides.
        painter.drawQuad(page, whiteArea, {-startStep * stepWidth, y, -width, height}, {}, colors);
        painter.drawQuad(page, whiteArea, {place.width + startStep * stepWidth, y, width, height}, {},
                         colors);
    };
    // Grows with the square of the distance: at strength 0.6, step 4 of 8 gives 0.6 * 16 / 64 =
    // 0.15.
    const auto shadeColor = [](int i, float strength)
    { return multipliedColor(BLACK, strength * static_cast<float>(i * i) / (STEP_COUNT * STEP_COUNT)); };
    for (const bool isLower : {false, true})
    {
        // From top to bottom the strengths are 0.6, 0.4 and 0.6. Both halves have 0.4 where they
        // meet, so no seam shows.
        const float upperStrength = isLower ? 0.4f : 0.6f, lowerStrength = 1 - upperStrength,
                    y = isLower * height;
        for (int i = 0; i < STEP_COUNT; ++i)
            addShade(i, stepWidth, y,
                     {shadeColor(i, upperStrength), shadeColor(i + 1, upperStrength),
                      shadeColor(i, lowerStrength), shadeColor(i + 1, lowerStrength)});
        addShade(STEP_COUNT, place.width, y, Painter::sameColors(vertexColor(BLACK, 1)));
    }
}

} // namespace

Viewport::Viewport(int screenWidth, int screenHeight)
    : _firstSize{static_cast<float>(std::min(screenWidth, screenHeight * 16 / 9)),
                 static_cast<float>(screenHeight)},
      _painter(MAX_NEW_SHADOWS)
{
    place(screenWidth, screenHeight);
}

void Viewport::place(int screenWidth, int screenHeight)
{
    // The smaller ratio, so that neither side of the stage exceeds the screen.
    const float scale = std::min(screenWidth / _firstSize.width, screenHeight / _firstSize.height);
    // At least one pixel, since toUnits() divides by the density.
    const int width = std::max(1, static_cast<int>(std::lround(_firstSize.width * scale)));
    const int height = std::max(1, static_cast<int>(std::lround(_firstSize.height * scale)));
    // An odd remainder is split unevenly: a stage of 1920 pixels on a screen of 2401 gets 240 on
    // the left and, as the last value, 241 on the right.
    _place = {(screenWidth - width) / 2, (screenHeight - height) / 2, width, height,
              (screenWidth - width + 1) / 2};
    _topMargin = screenHeight - _place.y - height;
    _screenWidth = screenWidth;
}

void Viewport::fit(Stage& stage, int screenWidth, int screenHeight)
{
    place(screenWidth, screenHeight);
    stage.setDensity(density());
}

float Viewport::density() const
{
    return _place.width / Stage::WIDTH;
}

Point Viewport::toUnits(Point screenPoint) const
{
    // Screen points count from the top, so this needs _topMargin; _place.y may differ from it by
    // one pixel.
    return {(screenPoint.x - _place.x) / density(), (screenPoint.y - _topMargin) / density()};
}

Rect Viewport::toPixels(const Rect& stageRect) const
{
    return {_place.x + stageRect.x * density(), _topMargin + stageRect.y * density(),
            stageRect.width * density(), stageRect.height * density()};
}

void Viewport::draw(Stage& stage)
{
    _painter.clear();
    show(stage, _painter);
}

Pixels Viewport::capture(Stage& stage)
{
    Painter painter; // makes all new shadows at once
    show(stage, painter);
    // Takes the whole width of the screen, with the side margins, but just the stage's height.
    return _graphics->read({0, _place.y, _screenWidth, _place.height});
}

void Viewport::show(Stage& stage, Painter& painter)
{
    stage.draw(painter);
    if (_place.x > 0)
        darkenSides(painter, _place);
    _graphics->draw(painter.drawing(), _place);
}

} // namespace stage
