#pragma once

#include "stage/assets/Pixels.h"
#include "stage/base/Geometry.h"
#include "stage/draw/Graphics.h"
#include "stage/draw/Painter.h"

#include <memory>

namespace stage
{

class Stage;

// The part of the device's screen that shows the stage: in the middle, as large as it fits, with the aspect
// ratio that it had at first. Points on the screen are in pixels from its upper left corner.
class Viewport
{
public:
    // A screen wider than 16:9 keeps a margin at each side.
    Viewport(int screenWidth, int screenHeight);

    int width() const { return _place.width; } // in pixels
    int height() const { return _place.height; }
    // Adapts to a screen that has become larger or smaller.
    void fit(Stage& stage, int screenWidth, int screenHeight);
    Point toUnits(Point screenPoint) const;
    Rect toPixels(const Rect& stageRect) const;

    void draw(Stage& stage);
    // Returns the picture with all its shadows, while draw() adds only a few new shadows per frame.
    Pixels capture(Stage& stage);
    Graphics& graphics() { return *_graphics; }
    // Call it after the GPU has lost all textures and programs.
    void renewGraphics() { _graphics = std::make_unique<Graphics>(); }

private:
    void place(int screenWidth, int screenHeight);
    void show(Stage& stage, Painter& painter);
    float density() const; // pixels per unit

    std::unique_ptr<Graphics> _graphics = std::make_unique<Graphics>();
    Size _firstSize; // in pixels
    Graphics::Screen _place;
    int _topMargin = 0; // pixels above the stage; `_place.y` counts those below it
    int _screenWidth = 0;
    Painter _painter;
};

} // namespace stage
