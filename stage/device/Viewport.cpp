#include "stage/device/Viewport.h"

#include "stage/Stage.h"

#include <algorithm>
#include <cmath>

namespace stage
{

namespace
{

constexpr int NEW_SHADOWS = 10; // of one picture

} // namespace

Viewport::Viewport(int screenWidth, int screenHeight)
    : _shape{static_cast<float>(std::min(screenWidth, screenHeight * 16 / 9)),
             static_cast<float>(screenHeight)},
      _painter(NEW_SHADOWS)
{
    place(screenWidth, screenHeight);
}

void Viewport::place(int screenWidth, int screenHeight)
{
    const float scale = std::min(screenWidth / _shape.width, screenHeight / _shape.height);
    const int width = std::max(1, static_cast<int>(std::lround(_shape.width * scale)));
    const int height = std::max(1, static_cast<int>(std::lround(_shape.height * scale)));
    _place = {(screenWidth - width) / 2, (screenHeight - height) / 2, width, height};
    _top = screenHeight - _place.y - height;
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

Point Viewport::toUnits(Point onScreen) const
{
    return {(onScreen.x - _place.x) / density(), (onScreen.y - _top) / density()};
}

Rect Viewport::toPixels(const Rect& onStage) const
{
    return {_place.x + onStage.x * density(), _top + onStage.y * density(), onStage.width * density(),
            onStage.height * density()};
}

void Viewport::draw(Stage& stage)
{
    _painter.clear();
    stage.draw(_painter);
    show(_painter.drawing());
}

Pixels Viewport::capture(Stage& stage)
{
    Painter complete;
    stage.draw(complete);
    show(complete.drawing());
    return _graphics->read({0, _place.y, _screenWidth, _place.height});
}

void Viewport::show(const Drawing& picture)
{
    _graphics->draw(picture, _place, true);
    if (_place.x > 0)
        _graphics->draw(_surroundings.of(picture, _place, _screenWidth),
                        {0, _place.y, _screenWidth, _place.height}, false);
}

} // namespace stage
