/*
 * Checks a game in which one of four paintings is the same as the original and the others are
 * forgeries. The played test tells them apart by the names of the pictures they are made of, which
 * a player can't see. The second test therefore puts the paintings together pixel by pixel and
 * makes sure that each variant of a thing differs visibly from its base.
 */
#include "app/kit/SceneThing.h"
#include "stage/assets/Assets.h"
#include "tests/support/PictureReader.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <array>

using namespace stage;

namespace
{

class ZoziRuzevTest : public testing::Test
{
protected:
    // The five paintings: the original first, then the row from left to right.
    std::vector<Node*> paintings()
    {
        // Each painting has one "source" picture, so five of them mean that the original and the
        // whole row are there.
        game.player.waitFor([&] { return game.player.findAll("source").size() == 5; });
        game.player.wait(0.5); // until the paintings have come onto the stage
        return game.player.findAll("source");
    }
    static std::vector<std::string> picturesOf(const Node& painting)
    {
        // The parent holds all the layers of a painting, so the names of its children, in order,
        // tell whether two paintings are the same.
        std::vector<std::string> names;
        for (const auto& part : painting.parent()->children())
            names.push_back(part->pictureName());
        return names;
    }
    // Compares the row with the original and taps the genuine painting or a forgery. Among several
    // forgeries, the last one in the row is taken, since each match overwrites `place`.
    void tapPainting(bool isGenuine)
    {
        const auto allPaintings = paintings();
        const auto originalPictures = picturesOf(*allPaintings[0]);
        // The shuffle never leaves the genuine painting at the far left.
        EXPECT_NE(picturesOf(*allPaintings[1]), originalPictures);
        int genuineCount = 0;
        Point place;
        for (std::size_t i = 1; i < allPaintings.size(); ++i)
        {
            const bool isLikeOriginal = picturesOf(*allPaintings[i]) == originalPictures;
            genuineCount += isLikeOriginal;
            if (isLikeOriginal == isGenuine)
                place = game.player.visiblePart(*allPaintings[i]).center();
        }
        // Also makes sure that `place` was set when the genuine painting is wanted.
        EXPECT_EQ(genuineCount, 1);
        game.player.tap(place);
        game.player.tap(place); // only the first choice counts
    }

    PlayedGame game{29};
};

} // namespace

TEST_F(ZoziRuzevTest, DealsPicturesUntilTheTimeIsUp)
{
    tapPainting(false);
    EXPECT_EQ(game["score"], 0);
    game.player.wait(3);
    for (int level = 2; level <= 11; ++level) // enough levels for all nine scenes
    {
        EXPECT_EQ(game["level"], level);
        tapPainting(true);
        // Level 1 was lost on a forgery, so the right choices number one less than the level.
        EXPECT_EQ(game["score"], 20 * (level - 1));
        game.player.wait(3);
    }
    tapPainting(false);
    // Ten right choices give 200 points, and this wrong one takes 5. The first wrong choice cost
    // nothing, as the score was 0.
    EXPECT_EQ(game["score"], 195);
    game.player.waitFor([&] { return game.isAt("game_over"); }, 100);
    EXPECT_TRUE(game.isAt("game_over"));
    EXPECT_EQ(game["score"], 195);
}

TEST(ZoziRuzev, ShowsEveryForgeryClearly)
{
    constexpr int SIDE = 480, PIXEL_STEP = 2; // paintings are shown at half this size
    // The color difference is a sum over three channels, so 30 in each is enough. With a step of
    // 2, 240 * 240 = 57,600 pixels are compared, and 300 of them are about half a percent.
    constexpr int CLEAR_DIFFERENCE = 90, MIN_CHANGED_PIXELS = 300;
    const FailOnLog failOnLog;
    Stage stage({.assets = "assets", .waitsForBackground = true});
    const auto assets = make<Assets>();
    assets->load(stage.steps(), {"reasoning/zoziruzev"}, [] {});
    // Loading runs through the steps of the stage, so the stage has to advance before the assets
    // are used.
    stage.advance(0.1);
    PictureReader reader;
    const auto scenes = assets->xml("zoziruzev_data").children("Asset");
    EXPECT_EQ(scenes.size(), 9);
    for (const Xml& scene : scenes)
    {
        const auto atlas = assets->atlas(scene.attribute("name"));
        // Calculates the color at a point of a painting that has only this one part on it.
        const auto colorAt = [&](const ScenePart& part, Point place)
        {
            std::vector<ScenePart> layers = {{"canvas", {20, 20}}, {"source", {0, 0}}};
            // A part behind goes between the canvas and the source picture, any other on top of
            // both. The loop below paints the layers from first to last, so their order decides
            // what covers what.
            layers.insert(part.isBehind ? layers.begin() + 1 : layers.end(), part);
            std::array<int, 3> color{};
            for (const auto& [picture, corner, isBehind] : layers)
            {
                const std::uint32_t pixel = reader.pixelAt(*atlas->texture(picture), place - corner);
                const int alpha = static_cast<int>(pixel >> 24);
                // Blends the layer over the color so far. With an alpha of 128, a channel of 200
                // over 100 gives (200 * 128 + 100 * 127) / 255 = 150.
                for (int i = 0; i < 3; ++i)
                    color[i] =
                        (static_cast<int>(pixel >> 8 * i & 0xFF) * alpha + color[i] * (255 - alpha)) / 255;
            }
            return color;
        };
        // Each variant is compared with the base of its own thing, with no other things around, so
        // that nothing else can hide or add a difference.
        for (const auto& [base, variants] : thingsOf(scene))
            for (const ScenePart& variant : variants)
            {
                int changedPixelCount = 0;
                for (int y = 0; y < SIDE; y += PIXEL_STEP)
                    for (int x = 0; x < SIDE; x += PIXEL_STEP)
                    {
                        const Point place = {static_cast<float>(x), static_cast<float>(y)};
                        const auto before = colorAt(base, place), after = colorAt(variant, place);
                        int change = 0;
                        for (int i = 0; i < 3; ++i)
                            change += std::abs(before[i] - after[i]);
                        changedPixelCount += change >= CLEAR_DIFFERENCE;
                    }
                EXPECT_GE(changedPixelCount, MIN_CHANGED_PIXELS)
                    << scene.attribute("name") << " " << variant.picture;
            }
    }
}
