#include "tests/demo/Demo.h"

#include "stage/Stage.h"
#include "stage/assets/PictureFile.h"
#include "stage/device/Window.h"
#include "stage/text/Font.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// Draws a page after a moment of its life and saves it beside the tests, to be looked at.
void show(Ref<Node> (*makePage)(const Assets&), const std::string& name, int width, double seconds)
{
    Window window({.width = width, .height = width * 9 / 16, .isOffscreen = true});
    Stage stage({.width = window.stageWidth(),
                 .height = window.stageHeight(),
                 .assets = "assets",
                 .waitsForBackground = true});
    const auto assets = make<Assets>();
    bool isLoaded = false;
    assets->load(stage.steps(), {"main", "attention/rarozuzi", "memory/brainpatterns"},
                 [&] { isLoaded = true; });
    stage.advance(0.01);
    ASSERT_TRUE(isLoaded);
    ASSERT_TRUE(assets->hasTexture("RarozUzi_bg")) << "The tests run where the assets were built.";
    registerFont("Playtime", *assets);

    stage.root().add(makePage(*assets));
    for (double time = 0; time < seconds; time += 1 / 30.)
        stage.advance(1 / 30.);
    const Pixels picture = window.capture(stage);
    EXPECT_EQ(picture.width(), width);
    EXPECT_TRUE(writePng(name + "-" + std::to_string(width) + ".png", picture));
}

TEST(Demo, ShowsEverythingTheStageCanDo)
{
    for (const int width : {1280, 1920})
    {
        show(demo::makeValley, "demo-valley", width, 5);
        show(demo::makeWall, "demo-wall", width, 1.5);
    }
}

} // namespace
