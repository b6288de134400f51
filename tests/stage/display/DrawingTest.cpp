/*
 * Checks what the display objects look like by building small scenes, rendering them offscreen and
 * comparing single pixels or ranges of brightness. The fixture's window has exactly the stage's
 * size, so stage coordinates are pixel coordinates. `at` and `brightnessRange` render the stage
 * anew at each call, so a test can change an object and look again at once; this also shows
 * whether cached pictures, as those of filters and canvases, follow the change. Several tests
 * compare two ways to the same picture, such as screen and canvas, or seen and touched. The
 * background is black where nothing is drawn.
 */
#include "stage/Stage.h"
#include "stage/device/Window.h"
#include "stage/display/Canvas.h"
#include "stage/display/Card.h"
#include "stage/display/Cutout.h"
#include "stage/display/Filter.h"
#include "stage/display/FilterPicture.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"
#include "stage/display/TiledImage.h"
#include "stage/draw/Graphics.h"
#include "stage/draw/Painter.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// `Pixels` hold alpha in the top byte, which a `Color` leaves at zero. Without this bit mask a
// colour would be fully transparent.
constexpr std::uint32_t OPAQUE = 0xFF000000;
constexpr Color RED = 0xFF0000, GREEN = 0x00FF00, BLUE = 0x0000FF;

// A screen with one pixel per unit, whose pixels can be read.
class DrawingTest : public testing::Test
{
protected:
    // Drops the alpha byte, so results compare directly with a `Color`.
    Color at(int x, int y) { return window.capture(stage).get(x, y) & 0xFFFFFF; }

    // The darkest and the brightest shade of a grey area, from 0 to 255.
    std::pair<int, int> brightnessRange(Rect area)
    {
        const Pixels picture = window.capture(stage);
        // Starts the wrong way round so that the first pixel sets both ends; an empty area returns
        // {255, 0}.
        std::pair<int, int> range{255, 0};
        for (int y = static_cast<int>(area.y); y < area.bottom(); ++y)
            for (int x = static_cast<int>(area.x); x < area.right(); ++x)
            {
                // In a grey area the three channels are equal, so one is enough.
                const int green = picture.get(x, y) >> 8 & 0xFF;
                range = {std::min(range.first, green), std::max(range.second, green)};
            }
        return range;
    }

    static Ref<Texture> twoColorTexture(Color upper, Color lower)
    {
        Pixels pixels(40, 40, OPAQUE | upper);
        // Overwrites rows 20 to 39, the lower half.
        pixels.copy(Pixels(40, 20, OPAQUE | lower), 0, 0, 40, 20, 0, 20);
        return Texture::fromPixels(std::move(pixels));
    }

    // `stage` reads its size from `window`, and `root` refers into `stage`, so these three must
    // stay in this order.
    Window window{{.width = 1280, .height = 720, .isOffscreen = true}};
    Stage stage{{.width = window.stageWidth(), .height = window.stageHeight()}};
    Node& root = stage.root();
};

TEST_F(DrawingTest, DrawsWhiteOnWhiteWithoutARim)
{
    root.add<Quad>(1280, 720, WHITE);
    Pixels disc(64, 64, 0x00000000);
    for (int y = 0; y < 64; ++y)
        for (int x = 0; x < 64; ++x)
        {
            // Measured from the disc's centre between pixels 31 and 32. Alpha falls from 1 to 0
            // within one pixel: 29.5 from the centre leaves 0.5, stored as 127. The colour is
            // white even where alpha is 0, so a dark rim could come only from the drawing.
            const float distanceInside = 30 - std::hypot(x - 31.5f, y - 31.5f);
            disc.set(x, y,
                     static_cast<std::uint32_t>(std::clamp(distanceInside, 0.f, 1.f) * 255) << 24 | 0xFFFFFF);
        }
    const auto image = root.add<Image>(Texture::fromPixels(std::move(disc)));
    // Odd fractions and a rotation make the edges fall between pixels, where wrong blending would
    // show as grey.
    image->setPosition(100.4f, 100.7f);
    image->setRotation(0.3f);
    root.add<Shape>()
        ->circle({300, 150}, 40.3f, {.color = WHITE})
        .line({200, 300}, {400, 317}, {.thickness = 3});
    EXPECT_GE(brightnessRange({0, 0, 500, 400}).first, 253);
}

TEST_F(DrawingTest, ClipsFollowTheirObjectAndHoldWithinEachOther)
{
    const auto outer = root.add<Node>();
    outer->setClip(Rect{0, 0, 100, 100});
    const auto inner = outer->add<Node>();
    // The inner clip covers 50 to 150 in the outer object, whose own ends at 100, so pixels 50 to
    // 99 remain.
    inner->setPosition(50, 50);
    inner->setClip(Rect{0, 0, 100, 100});
    inner->add<Quad>(200, 200, RED);
    root.add<Quad>(10, 10, GREEN)->setPosition(300, 300); // not a child of a clipped object

    for (const float outerX : {0.f, 200.f})
    {
        // Moving the outer object must move both clips along, without touching the green quad.
        outer->setPosition(outerX, 0);
        const int x = static_cast<int>(outerX);
        EXPECT_EQ(at(x + 49, 75), BLACK);
        EXPECT_EQ(at(x + 50, 50), RED);
        EXPECT_EQ(at(x + 99, 99), RED);
        EXPECT_EQ(at(x + 100, 75), BLACK);
        EXPECT_EQ(at(x + 75, 100), BLACK);
        EXPECT_EQ(at(305, 305), GREEN);
    }
    // The common area now runs from -10 to 40, so column 39 is the last red one.
    outer->setPosition(-60, 0); // partly off the screen
    EXPECT_EQ(at(39, 75), RED);
    EXPECT_EQ(at(40, 75), BLACK);
    // The inner object starts at 150, beyond the outer clip's end at 100. On the screen that is x
    // = 90, so an ignored clip would show red at 95.
    inner->setPosition(150, 0); // now clipped entirely
    EXPECT_EQ(at(95, 50), BLACK);
}

TEST_F(DrawingTest, ClipsFadeTheSameOnTheScreenAndInPictures)
{
    const auto page = root.add<Node>();
    const auto list = page->add<Node>();
    list->setY(100);
    // Reaches 50 units beyond the clip at both ends, so the fading seen comes from the clip and
    // not from the quad's edges.
    list->add<Quad>(100, 300, WHITE)->setY(-50);
    // Fades over 20 units at the top and 40 at the bottom.
    list->setClip(Rect{0, 0, 100, 200}, 20, 40);
    // White on a transparent canvas: its alpha should equal the brightness of the same list on the
    // black screen.
    const auto canvas = make<Canvas>(100, 400);
    canvas->draw(*page);
    const Pixels canvasPixels = canvas->pixels();
    for (const bool isFiltered : {false, true})
    {
        // In the second round the page is first painted into the filter's picture, which must not
        // change the fading.
        if (isFiltered)
            page->setFilter(Filter::grey());
        // Values are taken at pixel centres: row 110 lies 10.5 units into the upper fade, so 10.5
        // / 20 * 255 is about 134; row 280 is 19.5 units from the lower end, so 19.5 / 40 * 255 is
        // about 124.
        for (const auto& [y, brightness] :
             {std::pair(99, 0), {100, 6}, {110, 134}, {120, 255}, {259, 255}, {280, 124}, {299, 3}, {300, 0}})
        {
            EXPECT_NEAR(at(50, y) & 0xFF, brightness, 3) << "at " << y;
            EXPECT_NEAR(canvasPixels.get(50, y) >> 24, brightness, 3) << "at " << y;
        }
    }
}

TEST_F(DrawingTest, RepeatsPicturesWithoutSeams)
{
    const auto tiles = root.add<TiledImage>(Texture::fromPixels(Pixels(32, 32, 0xFFFFFFFF)), 300, 200);
    tiles->setPosition(20, 20);
    // At fractional scales the borders between tiles fall inside pixels, where a seam would darken
    // the white.
    for (const float scale : {1.f, 1.37f, 0.81f})
    {
        tiles->setScale(scale);
        // Leaves out a rim of a few pixels, since the outer edges may blend with the black
        // background.
        EXPECT_GE(brightnessRange({22, 22, 298 * scale - 4, 198 * scale - 4}).first, 253)
            << "at scale " << scale;
    }
}

TEST_F(DrawingTest, ShowsFinePatternsEvenlyFarBelowTheirSize)
{
    Pixels stripes(400, 400, 0xFFFFFFFF);
    // Blackens every second column, so the right shade from afar is the mean, about 128. Picking
    // single texels instead of averaging would give bands of light and dark.
    for (int x = 0; x < 400; x += 2)
        stripes.copy(Pixels(1, 400, OPAQUE), 0, 0, 1, 400, x, 0);
    const auto image = root.add<Image>(Texture::fromPixels(std::move(stripes)));
    for (const float scale : {0.45f, 0.3f, 0.13f})
    {
        image->setScale(scale);
        const auto [darkest, brightest] = brightnessRange({4, 4, 400 * scale - 8, 400 * scale - 8});
        EXPECT_LE(brightest - darkest, 4) << "at scale " << scale;
        EXPECT_NEAR(darkest, 128, 4);
    }
}

TEST_F(DrawingTest, CutsAPictureAlongItsOutline)
{
    const auto below = root.add<Quad>(200, 200, BLUE);
    const auto picture = twoColorTexture(RED, GREEN);
    // The outline is in the picture's own units, with a notch that opens downwards between x = 10
    // and 30 and ends at (20, 10).
    const auto piece = root.add<Cutout>(
        picture, std::vector<Point>{{0, 0}, {40, 0}, {40, 30}, {30, 30}, {20, 10}, {10, 30}, {0, 30}});
    piece->setPosition(10, 10);
    // With a scale of 3 and an offset of 10, the screen point (70, 80) is about (20, 23) in the
    // picture, inside the notch. (20, 105) is about (3, 32), below the outline's lower edge at 30.
    piece->setScale(3);
    EXPECT_EQ(at(11, 11), RED);
    EXPECT_EQ(at(40, 60), RED);
    EXPECT_EQ(at(20, 80), GREEN);
    EXPECT_EQ(at(70, 80), BLUE);
    EXPECT_EQ(at(20, 105), BLUE);
    // Touches must follow the outline too: through the notch they reach the quad below.
    EXPECT_EQ(root.hit({20, 80}), piece.get());
    EXPECT_EQ(root.hit({70, 80}), below.get());

    // The strip that the first outline leaves out, from the same picture; it must fit on without a
    // shift.
    const auto otherPiece =
        root.add<Cutout>(picture, std::vector<Point>{{0, 30}, {40, 30}, {40, 40}, {0, 40}});
    otherPiece->setPosition(piece->position());
    otherPiece->setScale(3);
    EXPECT_EQ(at(20, 105), GREEN);
    piece->setFilter(Filter::glow({.color = WHITE, .blur = 8}));
    EXPECT_NE(at(70, 85), BLUE); // the glow reaches into the notch of `piece`
}

TEST_F(DrawingTest, ShowsTheSideOfACardThatFacesTheViewer)
{
    const auto makeSide = [](Color left, Color right)
    {
        const auto node = make<Node>();
        // The two halves meet at x = 0, the axis around which the card turns.
        node->add<Quad>(50, 100, left)->setPosition(-50, -50);
        node->add<Quad>(50, 100, right)->setPosition(0, -50);
        return node;
    };
    const auto card = root.add<Card>(makeSide(RED, GREEN), makeSide(BLUE, WHITE));
    card->setPosition(200, 200);
    EXPECT_EQ(at(170, 200), RED);
    EXPECT_EQ(at(230, 200), GREEN);
    // Turned by half a circle, the back shows its left half on the left, as if it had been drawn
    // there directly.
    card->setTurn(PI); // the back isn't mirrored
    EXPECT_EQ(at(170, 200), BLUE);
    EXPECT_EQ(at(230, 200), WHITE);
    // The cosine of PI / 3 is 0.5, so the card reaches about 25 to each side instead of 50: 190 is
    // still on it, 160 no longer.
    card->setTurn(PI / 3);
    EXPECT_EQ(at(190, 200), RED);
    EXPECT_EQ(at(160, 200), BLACK); // the turned card is narrower
    // Past a quarter turn the back faces the viewer.
    card->setTurn(PI * 2 / 3);
    EXPECT_EQ(at(190, 200), BLUE);
}

TEST_F(DrawingTest, TakesTouchesWhereThingsAreSeen)
{
    const auto table = root.add<Node>();
    table->setPosition(600, 350);
    table->setRotation(0.3f);
    table->setTurn(0.5f);
    const auto lid = table->add<Node>();
    lid->setScale(0.8f);
    std::vector<Ref<Quad>> fields;
    for (int i = 0; i < 12; ++i)
        fields.push_back(lid->add<Quad>(100, 100, 0x200000 + 0x100A * i));
    // Four columns and three rows: field 5 gets column 1 and row 1.
    for (int i = 0; i < 12; ++i)
        fields[i]->setPosition(i % 4 * 100, i / 4 * 100);
    // The last two turns exceed a quarter circle, so the lid is seen from behind and its fields
    // are mirrored.
    for (const float turn : {0.f, 0.6f, 1.2f, 2.f, 2.9f})
    {
        lid->setTurn(turn);
        for (int i = 0; i < 12; ++i)
            for (const Point ownPoint : {Point{50, 50}, Point{15, 85}})
            {
                // Drawing, hit testing and both directions of the mapping have to agree on this
                // one point, in spite of the nested turns, rotation and scales.
                const Point stagePoint = fields[i]->toStage(ownPoint);
                EXPECT_EQ(at(static_cast<int>(stagePoint.x), static_cast<int>(stagePoint.y)),
                          0x200000u + 0x100A * i);
                EXPECT_EQ(root.hit(stagePoint), fields[i].get()) << "field " << i << " turned by " << turn;
                EXPECT_LT((fields[i]->fromStage(stagePoint) - ownPoint).length(), 0.1f);
            }
    }
}

// The stage doesn't paint what lies behind opaque areas. This must not change a single pixel.
TEST_F(DrawingTest, LooksTheSameWithoutWhatIsHidden)
{
    Pixels pixels(1500, 1200, 0x80FFAA00);
    // Leaves a translucent frame around an opaque middle, which alone may hide what lies behind
    // it.
    pixels.copy(Pixels(1410, 1170, OPAQUE | BLUE), 0, 0, 1410, 1170, 33, 10);
    const auto wholeTexture = Texture::fromPixels(std::move(pixels));
    // Makes a texture on the same page with a given opaque area, in units of the part itself.
    const auto makePart = [&](Rect area, bool repeatsEdge, Rect opaqueArea)
    {
        return make<Texture>("", Ref(&wholeTexture->page()), area, Size{area.width, area.height}, repeatsEdge,
                             opaqueArea);
    };
    const auto framedPart = makePart(wholeTexture->pixelsInPage(), false, {33, 10, 1410, 1170});
    const auto tilePart = makePart({50, 50, 90, 70}, true, {0, 0, 90, 70});

    const auto canvas = make<Canvas>(700, 500);
    // Only this band of the canvas is opaque; whatever lies behind the rest must be painted.
    canvas->fill({100, 100, 500, 200}, RED);

    const Graphics::Screen screen{0, 0, 1280, 720};
    Random& random = stage.random();
    int opaqueBatchCount = 0;
    for (int scene = 0; scene < 15; ++scene)
    {
        root.removeChildren();
        for (int i = 0; i < 12; ++i)
        {
            const auto holder = root.add<Node>();
            if (random.below(4) == 0)
                holder->setClip(Rect{300.3f, 100.8f, 600, 500});
            // Rounded corners leave parts of the rectangle's bounds uncovered.
            const auto shape = make<Shape>();
            shape->rect({0, 0, 600, 400}, {.color = GREEN, .toColor = BLUE}, Radii::all(90));
            const std::array<Ref<Node>, 6> things{make<Quad>(700, 500, RED),
                                                  make<Image>(framedPart),
                                                  make<Image>(canvas),
                                                  make<TiledImage>(tilePart, 700, 400),
                                                  make<TiledImage>(framedPart, 1480, 1180),
                                                  shape};
            const auto thing = holder->add(random.pick(things));
            // Things may lie partly off the screen or overlap one another, in a random order of
            // depth.
            thing->setPosition(random.between(-200., 800.), random.between(-200., 500.));
            thing->setScale(random.between(0.3, 2.));
            // Half transparent in one case of three, so that things which hide nothing are mixed
            // in.
            thing->setAlpha(random.below(3) > 0 ? 1 : 0.5f);
            thing->setRotation(random.below(5) > 0 ? 0 : 0.1f);
        }
        // The normal way, in which opaque areas take effect.
        const Pixels screenPixels = window.capture(stage);

        Painter painter;
        stage.draw(painter);
        Drawing drawing = painter.takeDrawing();
        for (Drawing::Batch& batch : drawing.batches)
            opaqueBatchCount += std::exchange(batch.opaqueArea, {}).has_value();
        window.graphics().draw(drawing, screen);
        // Compares exactly. EXPECT_TRUE keeps a failure from printing the pixels, as EXPECT_EQ
        // would try to.
        EXPECT_TRUE(window.graphics().read(screen).data() == screenPixels.data()) << "scene " << scene;
    }
    // Guards against an empty success: without opaque areas both drawings would be the same
    // anyway.
    EXPECT_GT(opaqueBatchCount, 50);
}

TEST_F(DrawingTest, KeepsACanvasUprightWhileItIsDrawnInto)
{
    const auto canvas = make<Canvas>(100, 100);
    root.add<Image>(canvas);
    const auto mirroredImage = root.add<Image>(canvas);
    mirroredImage->setPosition(300, 0);
    // Mirrors around x = 300, so the image covers 200 to 300 and canvas column 20 appears at 280.
    mirroredImage->setScale(-1, 1);
    // Shows the canvas while it is still empty, so the later calls must update a picture already
    // in use.
    EXPECT_EQ(at(10, 10), BLACK);

    canvas->draw(twoColorTexture(RED, GREEN), 0, 0);
    // Red above green, and both in the upper left: a canvas drawn upside down would have them at
    // the bottom.
    EXPECT_EQ(at(20, 10), RED);
    EXPECT_EQ(at(20, 30), GREEN);
    EXPECT_EQ(at(20, 70), BLACK);
    EXPECT_EQ(at(280, 10), RED);
    EXPECT_EQ(at(220, 10), BLACK);

    canvas->fill({0, 60, 40, 40}, BLUE); // the rest of the canvas stays
    EXPECT_EQ(at(20, 70), BLUE);
    EXPECT_EQ(at(20, 10), RED);
    canvas->clear();
    EXPECT_EQ(at(20, 70), BLACK);
}

// Games count the pixels of a canvas, so these must be the pixels that the player sees.
TEST_F(DrawingTest, ReadsACanvasAsItIsShown)
{
    const auto scene = make<Node>();
    const auto shadowedImage = scene->add<Image>(twoColorTexture(RED, GREEN));
    shadowedImage->setPosition(10, 10);
    shadowedImage->setFilter(Filter::shadow({.distance = 6, .blur = 2}));
    const auto turnedImage = scene->add<Image>(twoColorTexture(BLUE, WHITE));
    turnedImage->setPosition(70, 30);
    turnedImage->setRotation(0.5f);
    turnedImage->setAlpha(0.5f);
    scene->add<Shape>()
        ->circle({30, 80}, 15, {.color = RED, .toColor = BLUE})
        .line({5, 5}, {95, 90}, {.thickness = 6});
    const auto canvas = make<Canvas>(100, 100);
    canvas->draw(*scene);

    // A known background, so the screen's colour can be computed from the canvas pixel's colour
    // and alpha.
    root.add<Quad>(100, 100, BLACK);
    root.add<Image>(canvas);
    const Pixels screenPixels = window.capture(stage), canvasPixels = canvas->pixels();
    ASSERT_EQ(canvasPixels.width(), 100);
    int differentChannelCount = 0;
    for (int y = 0; y < 100; ++y)
        for (int x = 0; x < 100; ++x)
            for (const int shift : {0, 8, 16})
            {
                const std::uint32_t pixel = canvasPixels.get(x, y);
                // The canvas returns colours that aren't multiplied by alpha: 200 with alpha 128
                // must appear as 200 * 128 / 255 = 100 on black.
                const int channelOnBlack = (pixel >> shift & 0xFF) * (pixel >> 24) / 255;
                differentChannelCount +=
                    std::abs(channelOnBlack - static_cast<int>(screenPixels.get(x, y) >> shift & 0xFF)) > 8;
            }
    EXPECT_LE(differentChannelCount, 30) << "of 30,000; edges may fall differently here and there";
    // Nothing reaches this corner, so even the colour bits must be zero.
    EXPECT_EQ(canvasPixels.get(0, 99), 0u);
}

// When an object changes, the pictures of it that filters have cached must be painted again.
TEST_F(DrawingTest, FiltersFollowWhateverChangesBelowThem)
{
    const auto canvas = make<Canvas>(100, 100);
    canvas->fill({0, 0, 100, 100}, RED);
    const auto greyNode = root.add<Node>(), maskedNode = root.add<Node>(), outerNode = root.add<Node>();
    greyNode->add<Image>(canvas);
    // With a strength of 0 the filter keeps the colours but still paints through a picture, which
    // is what matters here.
    greyNode->setFilter(Filter::grey(0));
    maskedNode->setPosition(200, 0);
    maskedNode->add<Image>(canvas);
    // The point (5, 5) is about 64 from the centre, outside the radius of 40.
    maskedNode->setCircularMask({50, 50}, 40);
    outerNode->setPosition(400, 0);
    outerNode->setFilter(Filter::blur(1));
    const auto innerNode = outerNode->add<Node>();
    // Filters within each other: a new colour of the quad has to reach the inner picture and then
    // the outer one.
    innerNode->setFilter(Filter::grey(0));
    const auto quad = innerNode->add<Quad>(100, 100, RED);
    for (const int x : {50, 250, 450})
        EXPECT_EQ(at(x, 50), RED);
    EXPECT_EQ(at(205, 5), BLACK); // outside the mask

    // Changes the canvas and not the nodes that show it, so the news must come by way of the
    // shared canvas.
    canvas->fill({0, 0, 100, 100}, GREEN);
    quad->setColor(GREEN);
    for (const int x : {50, 250, 450})
        EXPECT_EQ(at(x, 50), GREEN) << "at " << x;
}

TEST(FilterPictureTest, IsRepaintedOnlyForOtherContent)
{
    Color color = RED;
    FilterPicture picture;
    // Updates the picture at the given scale and returns its page's version, which changes when it
    // is repainted. `color` is captured by reference, so a later assignment takes effect at the
    // next call.
    const auto versionAt = [&](float pixelsPerUnit)
    {
        picture.update(
            [&](Painter& painter, const Matrix& toPicture)
            {
                TexturePage& page = painter.plainPage();
                // A source area without size at a white texel gives a plain area in `color`.
                painter.drawQuad(page, {page.whiteTexel().x, page.whiteTexel().y, 0, 0}, {0, 0, 50, 50},
                                 toPicture, color, 1);
            },
            pixelsPerUnit, 2, {});
        return picture.page().version();
    };
    const auto firstVersion = versionAt(1);
    EXPECT_EQ(versionAt(1), firstVersion);
    EXPECT_EQ(versionAt(1.1f), firstVersion); // a slightly different scale needs no repainting
    color = BLUE;
    EXPECT_NE(versionAt(1), firstVersion);
}

TEST_F(DrawingTest, CastsShadowsToTheLowerRightAndFadesThemWithTheirObject)
{
    root.add<Quad>(1280, 720, WHITE);
    const auto quad = root.add<Quad>(100, 100, RED);
    quad->setPosition(100, 100);
    quad->setFilter(Filter::shadow({.distance = 12}));
    const auto brightness = [&](int x, int y) { return static_cast<int>(at(x, y) >> 8 & 0xFF); };
    EXPECT_EQ(at(150, 150), RED);
    // Four pixels right of the quad, where the shadow halves the white; left of the quad there
    // must be none.
    EXPECT_NEAR(brightness(204, 150), 128, 6);
    EXPECT_EQ(brightness(94, 150), 255);
    quad->setAlpha(0.5f);
    // At half alpha the shadow takes away a quarter instead of a half: 255 * 0.75 is about 192.
    EXPECT_NEAR(brightness(204, 150), 192, 6);

    quad->setAlpha(1);
    quad->setPosition(200, 100);
    // The quad covers 100 to 200 again. Its shadow must still fall to the right and not be
    // mirrored with it.
    quad->setTurn(PI); // mirrored to the left of x = 200
    EXPECT_EQ(at(150, 150), RED);
    EXPECT_NEAR(brightness(204, 150), 128, 6);
    EXPECT_EQ(brightness(94, 150), 255);
}

TEST_F(DrawingTest, MasksFiltersClipsAndTurnsWorkTogether)
{
    const auto quad = root.add<Quad>(100, 100, RED);
    quad->setPosition(100, 100);
    quad->setCircularMask({50, 50}, 40);
    quad->setFilter(Filter::grey());
    const Color greyColor = at(150, 150);
    // Equal blue and red channels show that the red has turned grey.
    EXPECT_EQ(greyColor & 0xFF, greyColor >> 16);
    EXPECT_EQ(at(105, 105), BLACK);
    quad->setFilter(Filter::shadow({.distance = 12, .color = BLUE, .alpha = 1}));
    EXPECT_EQ(at(150, 150), RED);
    // This point is (80, 80) in the quad, about 42 from the mask's centre and so just outside its
    // radius of 40.
    EXPECT_EQ(at(180, 180), BLUE); // the shadow is that of the masked circle, not of the whole quad

    // When a page is turned over, the clips on it are mirrored, too.
    const auto page = root.add<Node>();
    page->setPosition(600, 100);
    const auto picture = page->add<Quad>(100, 100, GREEN);
    picture->setClip(Rect{0, 0, 100, 50});
    // The picture moves from 600–700 to 500–600 and keeps its upper half, since the turn swaps
    // left and right but not top and bottom.
    page->setTurn(PI);
    EXPECT_EQ(at(550, 120), GREEN);
    EXPECT_EQ(at(550, 180), BLACK);
    EXPECT_EQ(at(650, 120), BLACK);
}

TEST_F(DrawingTest, TranslucentLinesAreEvenWhereTheyBendAndCross)
{
    // The two diagonals cross at (90, 65). Half-transparent lines painted there one over the other
    // would reach 191 instead of 128.
    const std::vector<Point> loop = {{20, 20}, {160, 110}, {160, 20}, {20, 110}};
    root.add<Shape>()->polyline(loop, {.thickness = 18, .alpha = 0.5f});
    // Three ways to half transparency: in the line's style, through the object's alpha, and in the
    // style below a filter. They must look alike.
    const auto fadedShape = root.add<Shape>(), filteredShape = root.add<Shape>();
    fadedShape->polyline(loop, {.thickness = 18});
    fadedShape->setPosition(200, 0);
    fadedShape->setAlpha(0.5f);
    filteredShape->polyline(loop, {.thickness = 18, .alpha = 0.5f});
    filteredShape->setPosition(400, 0);
    filteredShape->setFilter(Filter::grey(0));
    for (const float x : {0.f, 200.f, 400.f})
    {
        const auto [darkest, brightest] = brightnessRange({x, 0, 190, 140});
        // The areas include bare background, hence the 0; the brightest pixel shows whether a bend
        // or the crossing was covered twice.
        EXPECT_EQ(darkest, 0);
        EXPECT_NEAR(brightest, 128, 2) << "at " << x;
    }
}

} // namespace
