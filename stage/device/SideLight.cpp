#include "stage/device/SideLight.h"

#include <algorithm>
#include <cmath>

namespace stage
{

namespace
{

constexpr int HEIGHT = 36; // of the small picture, in pixels
// What is left of the light at the stage's edge, and over which part of the stage's width it goes out.
constexpr float NEAR = 0.65f, REACH = 0.2f;

std::uint32_t grey(float part)
{
    return 0xFF000000 | multipliedColor(WHITE, part);
}

} // namespace

SideLight::SideLight() : TexturePage(1, 1, {}, [] { return Pixels(1, 1, 0xFF000000); }) {}

const Drawing& SideLight::of(const Drawing& picture, const Graphics::Screen& stage, int screenWidth,
                             Graphics& graphics)
{
    soften(picture, stage, graphics);
    _painter.clear();
    // From the stage's edge outwards, to the left where the width is negative.
    const auto add = [&](int edge, int width, float texel)
    {
        const float reach = REACH * stage.width;
        const float seen = std::clamp(static_cast<float>(width), -reach, reach);
        const std::uint32_t near = grey(NEAR), far = grey(NEAR * (1 - std::abs(seen) / reach));
        _painter.texels(*this, {texel, 0, 0, 1},
                        {static_cast<float>(edge), 0, seen, static_cast<float>(stage.height)}, {},
                        {near, far, near, far});
    };
    const int right = stage.x + stage.width;
    add(stage.x, -stage.x, 0);
    add(right, screenWidth - right, 1);
    return _painter.drawing();
}

void SideLight::soften(const Drawing& picture, const Graphics::Screen& stage, Graphics& graphics)
{
    const float scale = static_cast<float>(HEIGHT) / stage.height;
    if (!_steps[0] || !graphics.owns(*_steps[0]))
    {
        const int width = std::lround(stage.width * scale);
        const auto texture = [](int width, int height)
        { return std::make_shared<GraphicsTexture>(width, height, true); };
        _steps = {texture(width, HEIGHT), texture(width, HEIGHT / 2), texture(width, HEIGHT / 4),
                  texture(width, HEIGHT / 4)};
    }

    std::ranges::copy(picture.vertices, _small.vertices.extend(picture.vertices.size()));
    std::ranges::copy(picture.indices, _small.indices.extend(picture.indices.size()));
    _small.runs = picture.runs;
    _small.place(scale, {});
    graphics.draw(_small, *_steps[0], true);
    _small.clear(); // or it would keep what it shows

    graphics.refine(*_steps[0], *_steps[1], {});
    graphics.refine(*_steps[1], *_steps[2], {.blurAcross = 0.5f});
    graphics.refine(*_steps[2], *_steps[3], {.blurDown = 1});
    show(_steps.back());
}

} // namespace stage
