/*
 * Renders both demo pages offscreen at two sizes, saves each picture as a PNG file and compares
 * single points with the colours they should have. Each size gets its own window and stage, and
 * the assets and the font are loaded before the pages are built.
 */
#include "tests/demo/Demo.h"

#include "stage/Stage.h"
#include "stage/assets/PictureFile.h"
#include "stage/device/Window.h"
#include "stage/text/Font.h"

#include <gtest/gtest.h>
#include <string>
#include <vector>

using namespace stage;

namespace
{

// A point on a page 1280 pixels wide, and the colour that it has if `feature` works.
struct Spot
{
    const char* feature;
    int x, y;
    Color color;
};

// Saves a picture of `page` as it is after `seconds`, to be looked at, and checks the colours at `spots`.
void checkPage(Window& window, const std::string& name, Ref<Node> page, double seconds,
               const std::vector<Spot>& spots)
{
    Stage& stage = Stage::get();
    stage.root().add(page);
    // Fixed steps, about 150 for five seconds, make the animations independent of the computer's
    // speed.
    for (double time = 0; time < seconds; time += 1 / 30.)
        stage.advance(1 / 30.);
    const Pixels picture = window.capture(stage);
    // Leaves the stage empty for the next page.
    page->removeFromParent();

    const int width = picture.width();
    const std::string file = name + "-" + std::to_string(width) + ".png";
    EXPECT_TRUE(writePng(file, picture));
    for (const auto& [feature, x, y, color] : spots)
    {
        // Spots are given for a width of 1280, and both axes scale by the width: at 1920, the
        // point 398, 275 is read at 597, 412.
        const Color shownColor = picture.get(x * width / 1280, y * width / 1280);
        // Compares red, green and blue one by one, each with a tolerance of 24 out of 255.
        for (const int shift : {16, 8, 0})
            EXPECT_NEAR(shownColor >> shift & 0xFF, color >> shift & 0xFF, 24) << feature << " in " << file;
    }
}

TEST(Demo, ShowsEverythingTheStageCanDo)
{
    for (const int width : {1280, 1920})
    {
        Window window({.width = width, .height = width * 9 / 16, .isOffscreen = true});
        Stage stage({.width = window.stageWidth(),
                     .height = window.stageHeight(),
                     .assets = "assets",
                     .waitsForBackground = true});
        const auto assets = make<Assets>();
        assets->load(stage.steps(), {"main", "attention/rarozuzi", "memory/brainpatterns"}, [] {});
        // This one step has to finish the loading, as the next line already needs a texture.
        stage.advance(0.01);
        ASSERT_TRUE(assets->hasTexture("RarozUzi_bg")) << "The tests run where the assets were built.";
        // Comes after loading, as the font is made from the assets, and before `makeValley`, whose
        // text uses it.
        registerFont("Playtime", *assets);

        checkPage(window, "demo-valley", demo::makeValley(*assets), 5,
                  {{"painted letters, and the lens's mask", 398, 275, 0xFBC226},
                   {"the reflection", 424, 702, 0x65777D},
                   {"the back of a card", 1245, 255, 0x33AD94}});
        checkPage(window, "demo-wall", demo::makeWall(*assets), 1.5,
                  {{"the shadow", 525, 223, 0x18334F},
                   {"the glow", 597, 178, 0xBBC39C},
                   {"the blur", 684, 183, 0x856B6D},
                   {"grey", 797, 197, 0x808080},
                   {"the fading edge of a list", 535, 333, 0x36725B},
                   {"a sector", 360, 590, 0xF1693C}});
    }
}

} // namespace
