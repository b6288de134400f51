#pragma once

#include "stage/draw/Graphics.h"
#include "stage/draw/Painter.h"

#include <array>
#include <memory>

namespace stage
{

// What stands beside the stage on a screen that is wider: the light of its picture's edge, very soft, and
// darker outwards.
class SideLight : public TexturePage
{
public:
    SideLight();

    // Of a picture that fills the stage's part of the screen; in pixels of the whole.
    const Drawing& of(const Drawing& picture, const Graphics::Screen& stage, int screenWidth,
                      Graphics& graphics);

private:
    void soften(const Drawing& picture, const Graphics::Screen& stage, Graphics& graphics);

    Drawing _small;
    std::array<std::shared_ptr<GraphicsTexture>, 4> _steps; // from the small picture to its light
    Painter _painter;
};

} // namespace stage
