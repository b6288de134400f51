/*
 * Drives an offscreen `Window` with synthetic SDL events and checks what reaches the `Stage` and
 * what appears on the screen. Tests that use `run` queue events and timed steps first; the loop
 * then handles them until a handler calls `stage.exit()`, without which `run` wouldn't return. The
 * others call `draw` themselves and read the pixels back. Window coordinates include the margins
 * beside the stage, so a point on the stage lies 160 pixels further right in the window unless the
 * window is resized.
 */
#include "stage/device/Window.h"

#include "stage/controls/TextInput.h"
#include "stage/display/Canvas.h"
#include "stage/display/Filter.h"
#include "stage/display/Quad.h"
#include "stage/display/TiledImage.h"
#include "stage/draw/Graphics.h"

#include <SDL2/SDL.h>
#include <gtest/gtest.h>

using namespace stage;

namespace
{

constexpr Color RED = 0xFF0000;

struct CountingQuad : Quad
{
    using Quad::Quad;
    void paint(Painter& painter, const Matrix& toScreen, float alpha) override
    {
        ++paintCount;
        Quad::paint(painter, toScreen, alpha);
    }
    int paintCount = 0;
};

// A window wider than 16:9, with margins of 160 pixels on the left and right.
struct WindowTest : testing::Test
{
    // Takes a copy because SDL_PushEvent wants a pointer to a mutable event; SDL copies it into
    // its queue, so the local one may end here.
    void push(SDL_Event event) { SDL_PushEvent(&event); }

    Window window{{.width = 1600, .height = 720, .isOffscreen = true}};
    // Takes its size from `window`, which must therefore be declared first.
    Stage stage{{.width = window.stageWidth(), .height = window.stageHeight()}};
};

TEST_F(WindowTest, HandsTheFingerAndTheBackKeyToTheStage)
{
    EXPECT_EQ(stage.height(), 720);
    std::vector<Point> touchedPoints;
    const auto quad = stage.root().add<Quad>(1280, 720, 0x006FB9);
    quad->onTouch([&](const Touch& touch) { touchedPoints.push_back(touch.position); });
    int backCount = 0;
    stage.onBack([&] { ++backCount; });

    push({.button = {.type = SDL_MOUSEBUTTONDOWN, .button = SDL_BUTTON_LEFT, .x = 160 + 100, .y = 50}});
    push({.button = {.type = SDL_MOUSEBUTTONUP, .button = SDL_BUTTON_LEFT, .x = 160 + 100, .y = 50}});
    // The first event is the press itself and the other two are repeats, so the back handler runs
    // once.
    for (const Uint8 repeat : {0, 1, 1}) // the back key is held down
        push({.key = {.type = SDL_KEYDOWN, .repeat = repeat, .keysym = {.sym = SDLK_ESCAPE}}});
    stage.steps().after(0.1, [&] { stage.exit(); });
    window.run(stage);

    ASSERT_FALSE(touchedPoints.empty());
    // The margin of 160 is taken off: window x = 260 becomes stage x = 100.
    EXPECT_EQ(touchedPoints.front(), (Point{100, 50}));
    EXPECT_EQ(backCount, 1);
}

TEST_F(WindowTest, BringsTheClockUpToATouch)
{
    constexpr double BUSY_SECONDS = 0.05;
    double busySince = 0, touchTime = 0;
    stage.root().add<Quad>(1280, 720, RED)->onTouch([&](const Touch&) { touchTime = stage.now(); });
    stage.steps().after(
        0.01,
        [&]
        {
            // The step blocks the loop for 50 ms and then queues a touch. If the stage's clock
            // still showed the start of the step when the touch is handled, `touchTime` would
            // equal `busySince`.
            busySince = stage.now();
            SDL_Delay(static_cast<Uint32>(BUSY_SECONDS * 1000));
            push({.button = {.type = SDL_MOUSEBUTTONDOWN, .button = SDL_BUTTON_LEFT, .x = 800}});
        });
    stage.steps().after(0.2, [&] { stage.exit(); });
    window.run(stage);
    EXPECT_GE(touchTime, busySince + BUSY_SECONDS);
}

TEST_F(WindowTest, StandsStillBehindAnotherWindow)
{
    const auto pushWindowEvent = [this](Uint8 event)
    { push({.window = {.type = SDL_WINDOWEVENT, .event = event}}); };
    int backCount = 0;
    stage.onBack([&] { ++backCount; });
    stage.onActivate([&] { stage.exit(); });
    pushWindowEvent(SDL_WINDOWEVENT_FOCUS_LOST);
    // Being seen again isn't the same as having the focus, so the Escape key that follows must
    // still be ignored.
    pushWindowEvent(SDL_WINDOWEVENT_EXPOSED); // a part of the window is seen again
    push({.key = {.type = SDL_KEYDOWN, .keysym = {.sym = SDLK_ESCAPE}}});
    pushWindowEvent(SDL_WINDOWEVENT_FOCUS_GAINED);
    window.run(stage);
    EXPECT_EQ(backCount, 0);
}

TEST_F(WindowTest, WritesWithTheKeyboard)
{
    const auto nameField = stage.root().add<TextInput>(200.f, 60.f);
    const auto passwordField = stage.root().add<TextInput>(200.f, 60.f);
    passwordField->setY(100);
    nameField->focus();
    const auto press = [this](SDL_Keycode key, Uint16 modifiers = 0)
    { push({.key = {.type = SDL_KEYDOWN, .keysym = {.sym = key, .mod = modifiers}}}); };
    // The line break must not get into a field of one line.
    SDL_SetClipboardText("wren\n");
    // The name field goes from "wren" to "ren": paste, jump to the start, delete the first letter.
    // Tab then moves to the password field, which takes the whole word, and Shift+Tab leads back.
    press(SDLK_v, KMOD_LCTRL);
    press(SDLK_HOME);
    press(SDLK_DELETE);
    press(SDLK_TAB);
    press(SDLK_v, KMOD_LCTRL);
    press(SDLK_TAB, KMOD_LSHIFT);
    press(SDLK_BACKSPACE); // erases nothing: the cursor is still at the beginning
    stage.steps().after(0.1, [&] { stage.exit(); });
    window.run(stage);
    EXPECT_EQ(nameField->value(), "ren");
    EXPECT_EQ(passwordField->value(), "wren");
}

TEST_F(WindowTest, FitsTheStageIntoAResizedWindow)
{
    stage.root().add<Quad>(1280, 720, RED);
    Point touchedPoint;
    stage.root().onTouch([&](const Touch& touch) { touchedPoint = touch.position; });
    SDL_SetWindowSize(SDL_GL_GetCurrentWindow(), 640, 460); // half the stage's size, plus two bars 50 high
    // At half size, (100, 30) below the upper bar is (200, 60) on the stage.
    push({.button = {.type = SDL_MOUSEBUTTONDOWN, .button = SDL_BUTTON_LEFT, .x = 100, .y = 50 + 30}});
    stage.steps().after(0.1, [&] { stage.exit(); });
    window.run(stage);

    EXPECT_EQ(stage.height(), 720);
    EXPECT_EQ(touchedPoint, (Point{200, 60}));
    window.draw(stage);
    const Pixels screenshot = window.graphics().read({0, 0, 640, 460});
    // The stage fills 360 rows, 50 to 409, so the rows just outside must be black.
    for (const auto& [y, color] : {std::pair(49, BLACK), {50, RED}, {409, RED}, {410, BLACK}})
        EXPECT_EQ(screenshot.get(320, y) & 0xFFFFFF, color) << "at " << y;
}

TEST_F(WindowTest, DrawsOnlyWhenSomethingChanges)
{
    const auto quad = stage.root().add<CountingQuad>(100, 100, 0x006FB9);
    // Moving the quad asks for the second painting; the time before and after it should pass
    // without any.
    stage.steps().after(0.2, [&] { quad->setX(50); });
    stage.steps().after(0.4, [&] { stage.exit(); });
    window.run(stage);
    EXPECT_LE(quad->paintCount, 3); // the system may ask for one more refresh
    EXPECT_GE(quad->paintCount, 2);
}

TEST_F(WindowTest, ShowsWhatLiesBesideTheStage)
{
    constexpr Color BACKGROUND_COLOR = 0x00FF00, PIECE_COLOR = 0xFF00FF;
    const auto clippedNode = stage.root().add<Node>();
    clippedNode->setClip(Rect{0, 0, Stage::WIDTH, 700});
    clippedNode->add<Quad>(Stage::WIDTH, 720, BACKGROUND_COLOR);
    const auto tile = make<Canvas>(100.f, 100.f);
    tile->fill({0, 0, 50, 100}, WHITE);
    tile->fill({50, 0, 50, 100}, PIECE_COLOR);
    clippedNode->add<TiledImage>(tile, Stage::WIDTH, 100);
    // Places are in stage units; on the screen they appear 160 pixels further right.
    const auto addPiece = [&](Rect place)
    {
        const auto quad = clippedNode->add<Quad>(place.width, place.height, PIECE_COLOR);
        quad->setPosition(place.x, place.y);
    };
    addPiece({0, 200, 100, 100});
    addPiece({-100, 400, 160, 100});
    addPiece({1300, 400, 60, 100});
    window.draw(stage);

    const Pixels screenshot = window.graphics().read({0, 0, 1600, 720});
    // The shift binds tighter than the `&`, so this picks one colour channel.
    const auto channelAt = [&](int x, int y, int shift) -> int
    { return screenshot.get(x, y) >> shift & 0xFF; };
    struct Spot
    {
        int x, y;
        Color color;
        const char* expectation;
    };
    // Subtract 160 to get the stage's x. At 130 it is -30, which is 70 within a tile of 100 and so
    // in its second half; 1480 gives 1320, which is 20 within a tile and so white. The piece that
    // starts at 0 isn't continued to -10, but the one from -100 to 60 covers -80. The tolerance of
    // 30 leaves room for the margins' darkening.
    for (const auto& [x, y, color, expectation] :
         {Spot{130, 600, BACKGROUND_COLOR, "what is as wide as the stage goes on"},
          {1470, 600, BACKGROUND_COLOR, "at both sides"},
          {130, 50, PIECE_COLOR, "tiles go on in their order"},
          {1450, 50, PIECE_COLOR, "from there on"},
          {1480, 50, WHITE, "and on"},
          {150, 250, BACKGROUND_COLOR, "a piece at the edge doesn't"},
          {80, 450, PIECE_COLOR, "one that juts out is seen whole"},
          {1490, 450, PIECE_COLOR, "and one that lies there, too"},
          {130, 710, BLACK, "a clip holds above and below"}})
        for (const int shift : {16, 8, 0})
            EXPECT_NEAR(channelAt(x, y, shift), color >> shift & 0xFF, 30) << expectation;
    // Row 600 shows the plain green background, so its green channel measures the darkening alone,
    // from about 150 at the rim up towards the stage.
    for (int x = 1; x < 160; ++x)
        EXPECT_GE(channelAt(x, 600, 8), channelAt(x - 1, 600, 8)) << "It is darker outwards, at " << x;
    EXPECT_NEAR(channelAt(0, 600, 8), 150, 40);
}

TEST_F(WindowTest, DrawsManyNewShadowsOverAFewFrames)
{
    stage.root().add<Quad>(1280, 720, WHITE);
    for (int i = 0; i < 25; ++i)
    {
        const auto quad = stage.root().add<Quad>(20, 20, WHITE);
        quad->setPosition(20 + i * 40, 100);
        quad->setFilter(Filter::shadow({.distance = 20}));
    }
    int frameCount = 0;
    // The first `takeChanged` clears what building the scene has marked. After that, the stage
    // must report a change as long as shadows are still waiting, or they would stay missing.
    for (stage.takeChanged(); frameCount == 0 || stage.takeChanged(); ++frameCount)
    {
        ASSERT_LT(frameCount, 10) << "It never comes to rest.";
        window.draw(stage);
    }
    // More than one frame proves that the work was spread.
    EXPECT_GT(frameCount, 1);
    // Starts at the stage's left edge, so x in `picture` is x on the stage.
    const Pixels picture = window.graphics().read({160, 0, 1280, 720});
    for (int i = 0; i < 25; ++i)
        EXPECT_LT(picture.get(20 + i * 40 + 24, 124) & 0xFF, 160) << "shadow " << i;
}

} // namespace
