#pragma once

#include "stage/assets/Pixels.h"
#include "stage/base/Geometry.h"
#include "stage/draw/Graphics.h"
#include "stage/draw/Painter.h"

#include <memory>

namespace stage
{

class Stage;

// How the stage lies on the device's screen: in its middle, as large as it fits, in the shape that it had at
// first. Places on the screen are in pixels from its upper left corner.
class Viewport
{
public:
    // A screen wider than 16:9 keeps a bar at each side.
    Viewport(int screenWidth, int screenHeight);

    int width() const { return _place.width; } // of the stage's part
    int height() const { return _place.height; }
    // The screen has become larger or smaller.
    void fit(Stage& stage, int screenWidth, int screenHeight);
    Point toUnits(Point onScreen) const;
    Rect toPixels(const Rect& onStage) const;

    void draw(Stage& stage);
    // The picture as the screen shows it, with all its shadows.
    Pixels capture(Stage& stage);
    Graphics& graphics() { return *_graphics; }
    // The graphics chip has lost everything.
    void renewGraphics() { _graphics = std::make_unique<Graphics>(); }

private:
    void place(int screenWidth, int screenHeight);
    void show(Stage& stage, Painter& painter);
    float density() const; // pixels a unit

    std::unique_ptr<Graphics> _graphics = std::make_unique<Graphics>();
    Size _shape;             // of the stage's part, in pixels as it was at first
    Graphics::Screen _place; // of the stage's part
    int _top = 0;            // the same from above
    int _screenWidth = 0;
    Painter _painter;
};

} // namespace stage
