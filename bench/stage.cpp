// Prints how much slower the stage draws sprites than a simple loop does, and how much shadows, glows and
// shapes slow it down. With GALLIUM_NOOP=1 the graphics driver accepts all calls and draws nothing, so that
// only the work of the CPU is measured.

#include "stage/Stage.h"
#include "stage/device/Window.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"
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

// With four vertices per sprite the last index is 39,999, which fits into the 16 bits that
// makeDrawing() writes; more than 16,384 sprites would not. The printed labels repeat these
// counts, so both have to change together.
constexpr int SPRITE_COUNT = 10000;
constexpr int TILE_COUNT = 80;
// At most 64, since compareGlows() takes a different entry of _pictures for each piece.
constexpr int PIECE_COUNT = 40;
constexpr int STAR_COUNT = 1500;

using Clock = std::chrono::steady_clock;
using DrawFrame = std::function<void(int)>;

double millisecondsFor(const std::function<void()>& action)
{
    const auto start = Clock::now();
    action();
    return std::chrono::duration<double, std::milli>(Clock::now() - start).count();
}

// Works on a copy, since nth_element() reorders it. The list must not be empty.
double median(std::vector<double> times)
{
    std::nth_element(times.begin(), times.begin() + times.size() / 2, times.end());
    return times[times.size() / 2];
}

// Draws plain and slow frames by turns, so that other programs on the machine slow both alike.
void compare(const char* plainName, const DrawFrame& drawPlain, const char* slowName,
             const DrawFrame& drawSlow)
{
    // Warm-up frames have the numbers -20 to -1. They are drawn like the others, but their times
    // are dropped, so that the costs of a first frame don't count.
    constexpr int FRAME_COUNT = 200, WARM_UP_FRAMES = 20;
    std::vector<double> plainTimes, slowTimes;
    for (int i = -WARM_UP_FRAMES; i < FRAME_COUNT; ++i)
    {
        const double plainTime = millisecondsFor([&] { drawPlain(i); }),
                     slowTime = millisecondsFor([&] { drawSlow(i); });
        if (i < 0)
            continue;
        plainTimes.push_back(plainTime);
        slowTimes.push_back(slowTime);
    }
    const double plainMedian = median(plainTimes), slowMedian = median(slowTimes);
    std::printf("%-38s %8.2f ms\n%-38s %8.2f ms, %.2f times that\n", plainName, plainMedian, slowName,
                slowMedian, slowMedian / plainMedian);
}

// The resident memory of this process. From "VmRSS:   51200 kB", stol() gets what follows the six
// characters of the label, skips the blanks, stops at the unit and returns 51200. Without such a
// line the result is 0.
long memoryInKilobytes()
{
    std::ifstream status("/proc/self/status");
    for (std::string line; std::getline(status, line);)
        if (line.starts_with("VmRSS:"))
            return std::stol(line.substr(6));
    return 0;
}

// drawByHand() draws an array of these, without a display tree.
struct Sprite
{
    // x and y are where the pivot lands on the stage; the pivot is measured from the picture's
    // upper left corner. The angle is in radians.
    float x, y, pivotX, pivotY, scale, angle, alpha;
    Color tint;
    const Texture* picture;
};

// Overwrites the vertices in place, four per sprite, so the drawing must already have room for all
// of them. The indices stay as makeDrawing() wrote them.
void drawByHand(const std::vector<Sprite>& sprites, Drawing& drawing)
{
    Vertex* vertex = drawing.vertices.data();
    for (const Sprite& s : sprites)
    {
        const Texture::Drawn& drawn = s.picture->drawn();
        const float sine = std::sin(s.angle) * s.scale, cosine = std::cos(s.angle) * s.scale;
        // The way from the pivot to the drawn area, which is then scaled and turned. For an area
        // that begins at 0,0, a pivot of 16,16, scale 1 and angle 0, a sprite at 100,100 gets its
        // upper left corner at 84,84.
        const float left = drawn.area.x - s.pivotX, top = drawn.area.y - s.pivotY;
        const float x = s.x + cosine * left - sine * top, y = s.y + sine * left + cosine * top;
        // Two edges of the sprite as vectors. The other three corners are sums with these, so sine
        // and cosine are computed only once per sprite.
        const float acrossX = cosine * drawn.area.width, acrossY = sine * drawn.area.width;
        const float downX = -sine * drawn.area.height, downY = cosine * drawn.area.height;
        const float u = drawn.part.x, v = drawn.part.y, toU = drawn.part.right(), toV = drawn.part.bottom();
        const std::uint32_t color = vertexColor(s.tint, s.alpha);
        *vertex++ = {x, y, 1, u, v, color};
        *vertex++ = {x + acrossX, y + acrossY, 1, toU, v, color};
        *vertex++ = {x + downX, y + downY, 1, u, toV, color};
        *vertex++ = {x + acrossX + downX, y + acrossY + downY, 1, toU, toV, color};
    }
}

Drawing makeDrawing(TexturePage& page)
{
    Drawing drawing;
    drawing.vertices.extend(4 * SPRITE_COUNT);
    // Corners 0 to 3 are upper left, upper right, lower left and lower right; the two triangles
    // share the edge from 1 to 2. Sprite 1 gets the indices 4, 5, 6, 6, 5, 7.
    for (int i = 0; i < SPRITE_COUNT; ++i)
        for (const int corner : {0, 1, 2, 2, 1, 3})
            *drawing.indices.extend(1) = static_cast<std::uint16_t>(4 * i + corner);
    // One batch of 60,000 indices is enough, because all pictures are parts of the same page.
    drawing.batches.push_back({Ref<TexturePage>(&page), {}, 0, 0, 6 * SPRITE_COUNT});
    return drawing;
}

// Each comparison builds its nodes in scenes of its own, which leave the stage when it ends, so
// that the next one doesn't draw them too. The window and the stage must outlive this object.
class Bench
{
public:
    Bench(Window& window, Stage& stage) : _window(window), _stage(stage) {}

    // Gives both sides the same pictures, places and movements, so that the difference is what the
    // display tree costs.
    void compareSprites()
    {
        const Scene scene(*this);
        std::vector<Sprite> sprites;
        std::vector<Ref<Image>> images;
        for (int i = 0; i < SPRITE_COUNT; ++i)
        {
            const Ref<Texture>& picture = _pictures[i % _pictures.size()];
            const Point place = randomPoint();
            sprites.push_back({place.x, place.y, 16, 16, 1, 0, 1, WHITE, picture.get()});
            images.push_back(scene->add<Image>(picture));
            images.back()->setPivot(16, 16);
            images.back()->setPosition(place);
        }
        Drawing drawing = makeDrawing(_atlas->page());
        Graphics& graphics = _window.graphics();
        const Graphics::Screen screen{0, 0, _window.stageWidth(), _window.stageHeight()};
        // Changes the lowest byte from frame to frame, so that each sprite needs a new color every
        // time: frame 5 gives 0xFFFF05.
        const auto tint = [](int frame) -> Color { return 0xFFFF00 | (frame & 0xFF); };
        compare(
            "10,000 sprites by hand",
            [&](int frame)
            {
                for (Sprite& sprite : sprites)
                {
                    sprite.x += 0.5f;
                    sprite.angle += 0.01f;
                    sprite.tint = tint(frame);
                }
                drawByHand(sprites, drawing);
                graphics.draw(drawing, screen);
                // The other side also ends with finish(), inside draw(), so both times cover the
                // same steps.
                graphics.finish();
            },
            "10,000 sprites on the stage",
            [&](int frame)
            {
                for (const Ref<Image>& image : images)
                {
                    image->moveBy(0.5f, 0);
                    image->setRotation(image->rotation() + 0.01f);
                    image->setTint(tint(frame));
                }
                draw();
            });
    }

    void compareShadows()
    {
        const Scene plainScene(*this), shadowedScene(*this);
        for (int i = 0; i < TILE_COUNT; ++i)
            for (const Scene* scene : {&plainScene, &shadowedScene})
            {
                const auto tile = (*scene)->add<Node>();
                tile->add<Shape>()->rect({0, 0, 100, 80}, {.color = 0xF3E5C8}, Radii::all(12));
                tile->add<Image>(_pictures[i % _pictures.size()])->setPosition(10 + i % 7, 10);
                // Ten tiles in a row, 125 units apart, with rows 88 units apart: tile 37 is in
                // column 7 of row 3, at 885,274.
                tile->setPosition(10 + i % 10 * 125, 10 + i / 10 * 88);
                if (scene == &shadowedScene)
                    tile->setFilter(Filter::shadow());
            }
        // Measured before compare(), whose warm-up would hide the frames in which the shadows
        // first appear.
        double slowestTime = 0;
        for (int i = 0; i < 10; ++i)
            slowestTime = std::max(slowestTime, millisecondsFor([&] { show(shadowedScene); }));
        std::printf("%-38s %8.2f ms\n", "slowest picture as 80 shadows appear", slowestTime);
        const auto scroll = [&](const Scene& scene, int frame)
        {
            // Moves only the root of the scene; the tiles keep their places within it.
            scene->setY(frame % 50);
            show(scene);
        };
        compare(
            "80 tiles", [&](int frame) { scroll(plainScene, frame); }, "80 tiles with shadows",
            [&](int frame) { scroll(shadowedScene, frame); });
    }

    void compareGlows()
    {
        const Scene plainScene(*this), glowingScene(*this);
        for (int i = 0; i < PIECE_COUNT; ++i)
            for (const Scene* scene : {&plainScene, &glowingScene})
            {
                const auto piece = (*scene)->add<Image>(_pictures[i]);
                piece->alignPivot();
                piece->setPosition(randomPoint());
                if (scene == &glowingScene)
                    piece->setFilter(Filter::glow({}));
            }
        const auto move = [&](const Scene& scene)
        {
            for (const Ref<Node>& piece : scene->children())
            {
                piece->moveBy(0.5f, 0.2f);
                piece->setRotation(piece->rotation() + 0.01f);
            }
            show(scene);
        };
        compare(
            "40 moving pieces", [&](int) { move(plainScene); }, "40 moving pieces that glow",
            [&](int) { move(glowingScene); });
    }

    void compareStars()
    {
        const Scene pictureScene(*this), shapeScene(*this);
        std::vector<Point> corners;
        // Ten corners, 36 degrees apart and by turns 14 and 6 units from the centre, make a star
        // with five points. Corner 0 is the top at 0,-14, corner 5 is at 0,6.
        for (int i = 0; i < 10; ++i)
            corners.push_back(Point{std::sin(PI * i / 5), -std::cos(PI * i / 5)} * (i % 2 ? 6 : 14));
        for (int i = 0; i < STAR_COUNT; ++i)
        {
            pictureScene->add<Image>(_pictures[i % _pictures.size()])->setPosition(randomPoint());
            const auto star = shapeScene->add<Shape>();
            star->polygon(corners, {.color = 0xFFD84A});
            star->setPosition(randomPoint());
        }
        const auto turn = [&](const Scene& scene)
        {
            for (const Ref<Node>& star : scene->children())
                star->setRotation(star->rotation() + 0.01f);
            show(scene);
        };
        compare(
            "1,500 turning pictures", [&](int) { turn(pictureScene); }, "1,500 turning stars as shapes",
            [&](int) { turn(shapeScene); });
    }

private:
    // Adds a node to the stage for one comparison, and removes it afterwards.
    class Scene
    {
    public:
        explicit Scene(Bench& bench) : _root(bench._stage.root().add<Node>()) {}
        ~Scene() { _root->removeFromParent(); }
        // A copy would take the node off the stage when it is destroyed, while the original still
        // needs it.
        Scene(const Scene&) = delete;
        Node* operator->() const { return _root.get(); }

    private:
        Ref<Node> _root;
    };

    Point randomPoint()
    {
        return {static_cast<float>(_random.between(0, 1200)), static_cast<float>(_random.between(0, 700))};
    }

    void show(const Scene& scene)
    {
        // Hides the other scene instead of removing it, so that both stay built and can take
        // turns.
        for (const Ref<Node>& sceneRoot : _stage.root().children())
            sceneRoot->setVisible(sceneRoot == scene.operator->());
        draw();
    }

    void draw()
    {
        _window.draw(_stage);
        _window.graphics().finish();
    }

    Window& _window;
    Stage& _stage;
    Random _random;
    // Must be declared before _pictures, whose initializer cuts it into 8 rows of 8 squares.
    // Picture 10, for example, begins at 64,32.
    Ref<Texture> _atlas = Texture::fromPixels(Pixels(256, 256, 0xFF80C040));
    std::vector<Ref<Texture>> _pictures = [this]
    {
        std::vector<Ref<Texture>> pictures;
        for (int i = 0; i < 64; ++i)
            pictures.push_back(_atlas->part({i % 8 * 32.f, i / 8 * 32.f, 32, 32}));
        return pictures;
    }();
};

} // namespace

int main()
{
    long memoryBeforeStage = 0;
    // Both are declared outside the lambda to live on after the timed part. The stage comes
    // second, so it is destroyed before the window.
    std::optional<Window> window;
    std::optional<Stage> stage;
    const double firstFrameTime = millisecondsFor(
        [&]
        {
            window.emplace(
                Window::Options{.title = "bench", .width = 1280, .height = 720, .isOffscreen = true});
            // Draws nothing, but memory that the graphics take at their first use is then counted
            // for the window and not for the stage.
            window->graphics().draw({}, {});
            window->graphics().finish();
            memoryBeforeStage = memoryInKilobytes();
            stage.emplace(Stage::Options{.width = window->stageWidth(), .height = window->stageHeight()});
            stage->root().add<Quad>(Stage::WIDTH, stage->height(), 0x006FB9);
            stage->advance(1. / 60);
            window->draw(*stage);
            window->graphics().finish();
        });
    std::printf("%-38s %8.0f ms\n", "first picture after", firstFrameTime);
    std::printf("%-38s %8.1f MB\n", "memory that the stage adds to a window",
                (memoryInKilobytes() - memoryBeforeStage) / 1024.);
    // Otherwise compareSprites() would draw the quad too, but only on the side of the stage.
    stage->root().removeChildren();

    Bench bench(*window, *stage);
    bench.compareSprites();
    bench.compareShadows();
    bench.compareGlows();
    bench.compareStars();

    // Drops the change that the comparisons left behind, or the first step would count it. From
    // here on, each step that reports a change adds 1.
    stage->takeChanged();
    int drawnFrameCount = 0;
    for (int i = 0; i < 200; ++i)
    {
        stage->advance(1. / 60);
        drawnFrameCount += stage->takeChanged();
    }
    std::printf("%-38s %8d in 200 steps\n", "pictures drawn of a still stage", drawnFrameCount);
}
