// Reports how often a pixel of the screen is painted per rendered frame, on average: on the home screen, and
// on the title and in the play of every game. On a phone each layer costs heat and battery.

#include "app/Main.h"
#include "stage/Stage.h"
#include "stage/data/TextFile.h"
#include "stage/data/Xml.h"
#include "stage/draw/Painter.h"
#include "tests/support/TemporaryFolder.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Player.h"

#include <algorithm>
#include <cstdio>
#include <filesystem>

using namespace stage;

namespace
{

constexpr int WIDTH = 1920, HEIGHT = 1080; // 16:9, without side margins
constexpr int STEP = 12;                   // pixels from one sample to the next

float side(const Vertex& a, const Vertex& b, Point p)
{
    return (b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x);
}

bool isInside(const Vertex& a, const Vertex& b, const Vertex& c, Point p)
{
    const float weightA = side(b, c, p), weightB = side(c, a, p), weightC = side(a, b, p);
    return (weightA > 0 && weightB > 0 && weightC > 0) || (weightA < 0 && weightB < 0 && weightC < 0);
}

int layersAt(Point p, const Drawing& drawing)
{
    int layerCount = 0;
    for (auto batch = drawing.batches.rbegin(); batch != drawing.batches.rend(); ++batch)
    {
        if (!batch->clip || batch->clip->contains(p))
            for (std::uint32_t i = batch->firstIndex; i < batch->firstIndex + batch->indexCount; i += 3)
            {
                const auto corner = [&](int k) -> const Vertex&
                { return drawing.vertices.data()[batch->baseVertex + drawing.indices.data()[i + k]]; };
                layerCount += isInside(corner(0), corner(1), corner(2), p);
            }
        if (batch->solid && batch->solid->contains(p))
            break; // nothing is painted below an opaque area
    }
    return layerCount;
}

double layersNow()
{
    Painter painter;
    Stage::get().draw(painter);
    int sum = 0, sampleCount = 0;
    for (float y = STEP / 2 + 0.3f; y < HEIGHT; y += STEP)
        for (float x = STEP / 2 + 0.4f; x < WIDTH; x += STEP, ++sampleCount)
            sum += layersAt({x, y}, painter.drawing());
    return static_cast<double>(sum) / sampleCount;
}

void sumUp(const char* what, std::vector<double> layers)
{
    std::ranges::sort(layers);
    std::printf("%-10s %4.1f in the median, %4.1f at most\n", what, layers[layers.size() / 2], layers.back());
}

} // namespace

int main()
{
    const auto appFolder = std::filesystem::canonical("/proc/self/exe").parent_path();
    const auto policy = Xml::parse(readTextFile(appFolder / "assets/main/policy.xml").value());
    std::vector<double> titleLayers, playLayers;
    for (const Xml& game : policy->child("source").children("activity"))
    {
        const int gameNo = game.integer("no");
        const TemporaryFolder home;
        Stage stage({.width = WIDTH,
                     .height = HEIGHT,
                     .date = Date::parse("2021-03-05T09:00"),
                     .assets = appFolder / "assets",
                     .home = home.path(),
                     .waitsForBackground = true,
                     .isSilent = true});
        Main app(Settings(appFolder / "settings.json"));
        AppDriver driver(app);
        Player player;
        player.waitFor([&] { return app.hasStarted(); });
        if (titleLayers.empty())
        {
            player.wait(3);
            std::printf("home %22.1f\n", layersNow());
        }
        driver.open(gameNo);
        player.wait(3);
        titleLayers.push_back(layersNow());
        player.tap("Play");
        player.wait(5);
        playLayers.push_back(layersNow());
        std::printf("game %2d  title %4.1f  play %4.1f\n", gameNo, titleLayers.back(), playLayers.back());
    }
    sumUp("titles", titleLayers);
    sumUp("play", playLayers);
}
