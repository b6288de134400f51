// Reports how often a pixel of the screen is painted per rendered frame, on average: on the home screen, on
// the title page of every game, and while it is played. On a phone each layer costs heat and battery.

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
// On both axes, so one average is made of 160 times 90 samples.
constexpr int SAMPLE_DISTANCE = 12;        // pixels

// The sign tells on which side of the line through a and b the point lies; on the line itself the
// result is 0. For a line from 0,0 to 10,0, the point 0,5 gives 50 and 0,-5 gives -50.
float sideOfLine(const Vertex& a, const Vertex& b, Point p)
{
    return (b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x);
}

// Accepts both signs, since a mirrored picture has its corners in the opposite order. A point
// exactly on an edge is in no triangle.
bool isInside(const Vertex& a, const Vertex& b, const Vertex& c, Point p)
{
    const float weightA = sideOfLine(b, c, p), weightB = sideOfLine(c, a, p), weightC = sideOfLine(a, b, p);
    return (weightA > 0 && weightB > 0 && weightC > 0) || (weightA < 0 && weightB < 0 && weightC < 0);
}

int layerCountAt(Point p, const Drawing& drawing)
{
    int layerCount = 0;
    // From the topmost batch down, so that the first opaque area that holds the point can end the
    // search.
    for (auto batch = drawing.batches.rbegin(); batch != drawing.batches.rend(); ++batch)
    {
        if (!batch->clip || batch->clip->contains(p))
            for (std::uint32_t i = batch->firstIndex; i < batch->firstIndex + batch->indexCount; i += 3)
            {
                // Indices count from the batch's baseVertex, not from the start of the vertices.
                const auto corner = [&](int k) -> const Vertex&
                { return drawing.vertices.data()[batch->baseVertex + drawing.indices.data()[i + k]]; };
                layerCount += isInside(corner(0), corner(1), corner(2), p);
            }
        // Tested after the batch's own triangles are counted, since the opaque picture is painted
        // too.
        if (batch->opaqueArea && batch->opaqueArea->contains(p))
            break; // nothing is painted below an opaque area
    }
    return layerCount;
}

double averageLayerCount()
{
    Painter painter;
    Stage::get().draw(painter);
    int sum = 0, sampleCount = 0;
    // The fractions keep samples off edges at whole pixels and off 45-degree diagonals between
    // them, where isInside() would miss both triangles of a rectangle.
    for (float y = SAMPLE_DISTANCE / 2 + 0.3f; y < HEIGHT; y += SAMPLE_DISTANCE)
        for (float x = SAMPLE_DISTANCE / 2 + 0.4f; x < WIDTH; x += SAMPLE_DISTANCE, ++sampleCount)
            sum += layerCountAt({x, y}, painter.drawing());
    return static_cast<double>(sum) / sampleCount;
}

void printSummary(const char* label, std::vector<double> layerCounts)
{
    // The list must not be empty. Of an even number of values, the upper one of the middle two is
    // taken as the median.
    std::ranges::sort(layerCounts);
    std::printf("%-10s %4.1f in the median, %4.1f at most\n", label, layerCounts[layerCounts.size() / 2],
                layerCounts.back());
}

} // namespace

int main()
{
    const auto appFolder = std::filesystem::canonical("/proc/self/exe").parent_path();
    const auto policy = Xml::parse(readTextFile(appFolder / "assets/main/policy.xml").value());
    std::vector<double> titleLayerCounts, playLayerCounts;
    for (const Xml& game : policy->child("source").children("activity"))
    {
        const int gameNo = game.integer("no");
        const TemporaryFolder home;
        // Each game gets a new stage, and there can be only one at a time. It has to outlive the
        // app: at the end of the round the app goes first, then the stage, then its home folder.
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
        // True only in the first round, so the home screen is measured once.
        if (titleLayerCounts.empty())
        {
            player.wait(3);
            std::printf("home %22.1f\n", averageLayerCount());
        }
        driver.open(gameNo);
        player.wait(3);
        titleLayerCounts.push_back(averageLayerCount());
        player.tap("Play");
        player.wait(5);
        playLayerCounts.push_back(averageLayerCount());
        std::printf("game %2d  title %4.1f  play %4.1f\n", gameNo, titleLayerCounts.back(),
                    playLayerCounts.back());
    }
    printSummary("titles", titleLayerCounts);
    printSummary("play", playLayerCounts);
}
