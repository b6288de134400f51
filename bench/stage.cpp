// Compares the stage with the least that a machine could do, in one run, and prints the ratios. With
// GALLIUM_NOOP=1 the graphics driver takes all calls and draws nothing, which leaves the work of the
// processor.

#include "stage/Stage.h"
#include "stage/device/Window.h"
#include "stage/display/Image.h"
#include "stage/draw/Graphics.h"
#include "stage/draw/Painter.h"

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <fstream>
#include <functional>
#include <string>

using namespace stage;

namespace
{

constexpr int SPRITES = 10000;
constexpr int FRAMES = 200;

using Clock = std::chrono::steady_clock;

double milliseconds(Clock::duration time)
{
    return std::chrono::duration<double, std::milli>(time).count();
}

// The median of many frames, the first few not counted.
double medianOf(const std::function<void(int)>& frame)
{
    std::vector<double> times;
    for (int i = 0; i < FRAMES; ++i)
    {
        const auto start = Clock::now();
        frame(i);
        times.push_back(milliseconds(Clock::now() - start));
    }
    times.erase(times.begin(), times.begin() + FRAMES / 10);
    std::nth_element(times.begin(), times.begin() + times.size() / 2, times.end());
    return times[times.size() / 2];
}

// What one would write if there were only sprites: no tree, no other kinds, everything in one array.
struct Sprite
{
    float x, y, pivotX, pivotY, scale, angle, alpha;
    Color tint;
    const Texture* picture;
};

void move(Sprite& sprite, int frame)
{
    sprite.x += 0.5f;
    sprite.angle += 0.01f;
    sprite.tint = 0xFFFF00 | (frame & 0xFF);
}

void drawByHand(const std::vector<Sprite>& sprites, Drawing& drawing)
{
    Vertex* vertex = drawing.vertices.data();
    for (const Sprite& s : sprites)
    {
        const Texture::Drawn& drawn = s.picture->drawn();
        const float sine = std::sin(s.angle) * s.scale, cosine = std::cos(s.angle) * s.scale;
        const float left = drawn.area.x - s.pivotX, top = drawn.area.y - s.pivotY;
        const float x = s.x + cosine * left - sine * top, y = s.y + sine * left + cosine * top;
        const float ax = cosine * drawn.area.width, ay = sine * drawn.area.width;
        const float dx = -sine * drawn.area.height, dy = cosine * drawn.area.height;
        const float u = drawn.part.x, v = drawn.part.y, toU = drawn.part.right(), toV = drawn.part.bottom();
        const std::uint32_t color = vertexColor(s.tint, s.alpha);
        *vertex++ = {x, y, 1, u, v, color};
        *vertex++ = {x + ax, y + ay, 1, toU, v, color};
        *vertex++ = {x + dx, y + dy, 1, u, toV, color};
        *vertex++ = {x + ax + dx, y + ay + dy, 1, toU, toV, color};
    }
}

Drawing emptyBatch(TexturePage& page)
{
    Drawing drawing;
    drawing.vertices.extend(4 * SPRITES);
    for (int i = 0; i < SPRITES; ++i)
        for (const int corner : {0, 1, 2, 2, 1, 3})
            *drawing.indices.extend(1) = static_cast<std::uint16_t>(4 * i + corner);
    drawing.runs.push_back({Ref<TexturePage>(&page), {}, 0, 0, 6 * SPRITES});
    return drawing;
}

long memoryInMegabytes()
{
    std::ifstream status("/proc/self/status");
    for (std::string line; std::getline(status, line);)
        if (line.starts_with("VmRSS:"))
            return std::stol(line.substr(6)) / 1024;
    return 0;
}

} // namespace

int main()
{
    const auto start = Clock::now();
    Window window({.title = "bench", .width = 1280, .height = 720, .isOffscreen = true});
    Stage stage({.width = window.stageWidth(), .height = window.stageHeight()});
    stage.root().add<Quad>(Stage::WIDTH, stage.height(), 0x006FB9);
    stage.advance(1. / 60);
    window.draw(stage);
    std::printf("first picture after          %7.0f ms\n", milliseconds(Clock::now() - start));
    std::printf("memory of an empty stage     %7ld MB\n", memoryInMegabytes());

    const Ref<Texture> atlas = Texture::fromPixels(Pixels(256, 256, 0xFF80C040));
    std::vector<Ref<Texture>> pictures;
    for (int i = 0; i < 64; ++i)
        pictures.push_back(atlas->part({i % 8 * 32.f, i / 8 * 32.f, 32, 32}));
    Random random;
    std::vector<Sprite> sprites(SPRITES);
    for (Sprite& s : sprites)
        s = {static_cast<float>(random.between(0, 1000)),
             static_cast<float>(random.between(0, 700)),
             16,
             16,
             1,
             0,
             1,
             WHITE,
             random.pick(pictures).get()};

    // By hand, and the same through the display tree.
    Drawing batch = emptyBatch(atlas->page());
    Graphics& graphics = window.graphics();
    const Graphics::Screen screen{0, 0, window.stageWidth(), window.stageHeight()};
    const double byHand = medianOf(
        [&](int frame)
        {
            for (Sprite& s : sprites)
                move(s, frame);
            drawByHand(sprites, batch);
            graphics.clear(screen);
            graphics.draw(batch, screen);
            graphics.finish();
        });

    std::vector<Ref<Image>> images;
    for (const Sprite& s : sprites)
    {
        images.push_back(stage.root().add<Image>(random.pick(pictures)));
        images.back()->alignPivot();
        images.back()->setPosition(s.x, s.y);
    }
    const double byStage = medianOf(
        [&](int frame)
        {
            for (int i = 0; i < SPRITES; ++i)
            {
                move(sprites[i], frame);
                images[i]->setPosition(sprites[i].x, sprites[i].y);
                images[i]->setRotation(sprites[i].angle);
                images[i]->setTint(sprites[i].tint);
            }
            window.draw(stage);
            graphics.finish();
        });
    std::printf("%d sprites by hand        %7.2f ms\n", SPRITES, byHand);
    std::printf("%d sprites on the stage   %7.2f ms, %.2f times that\n", SPRITES, byStage, byStage / byHand);

    stage.takeChanged();
    int noDrawn = 0;
    const double still = medianOf(
        [&](int)
        {
            stage.advance(1. / 60);
            noDrawn += stage.takeChanged();
        });
    std::printf("a still stage                %7.3f ms a step, %d pictures drawn in %d steps\n", still,
                noDrawn, FRAMES);
}
