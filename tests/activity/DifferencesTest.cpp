/*
 * Measures whether the differences in the scenes can be seen, also by people with two kinds of
 * colour blindness, and then plays the game. The scene tests load the pictures without a game, lay
 * parts on the background pixel by pixel and add up the area that clearly changes. They also check
 * that a touch on a thing finds that thing and not one it overlaps. The played tests take the
 * places of the differences from the screen and follow the score through finds, misses and touches
 * on the borders.
 */
#include "app/activity/observation/differences/PictureBoard.h"
#include "app/activity/observation/differences/Puzzle.h"
#include "stage/assets/Assets.h"
#include "tests/support/PictureReader.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <numeric>
#include <span>

using namespace stage;
using namespace differences;

namespace
{

using Light = std::array<double, 3>; // linear red, green and blue, from 0 to 1
// The red, green and blue that a person sees, each as a mix of the real red, green and blue.
struct Eyes
{
    // Used only in the failure message, to tell for whom a difference is too weak.
    const char* owner;
    std::array<Light, 3> mixes;
};
// The numbers of each mix add up to 1, so greys look the same to all three. For the protanope and
// the deuteranope the first two mixes are equal, so red and green are told apart only by their
// brightness.
const Eyes EYES[] = {
    {"most people", {{{1, 0, 0}, {0, 1, 0}, {0, 0, 1}}}},
    {"a protanope", {{{0.112, 0.888, 0}, {0.112, 0.888, 0}, {0.004, -0.004, 1}}}},
    {"a deuteranope", {{{0.293, 0.707, 0}, {0.293, 0.707, 0}, {-0.022, 0.022, 1}}}},
};

// Loads the scenes as they were drawn, without the game.
class DifferencesScenesTest : public testing::Test
{
protected:
    DifferencesScenesTest()
    {
        // The pictures and the document are read only after the stage has advanced once below.
        _assets->load(_stage.steps(), {"observation/differences"}, [] {});
        _stage.advance(0.1);
    }

    Xml document() const { return _assets->xml("differences_data"); }

    struct DrawnPart
    {
        Ref<Texture> texture;
        Rect frame;
    };
    DrawnPart drawnPart(const std::string& scene, const ScenePart& part) const
    {
        const auto texture = _assets->atlas(scene)->texture(part.picture);
        // The part's place is its top left corner, and its size is that of the texture.
        return {texture, {part.place.x, part.place.y, texture->width(), texture->height()}};
    }
    Ref<GameContent> content() { return make<GameContent>(_assets, ActivityDocument{}, _stage.steps()); }
    // The colour at a place of the scene if only `part` lay on the background.
    Light lightAt(const DrawnPart& background, const DrawnPart& part, Point place)
    {
        const std::uint32_t pixelBelow = pixelAt(background, place), pixelAbove = pixelAt(part, place);
        // The top byte is the opacity. The shifts 16, 8 and 0 in the loop then pick red, green and
        // blue.
        const double alpha = (pixelAbove >> 24) / 255.;
        Light light{};
        for (int i = 0; i < 3; ++i)
        {
            const int shift = 16 - 8 * i;
            // Blends the stored values first and makes the result linear afterwards. Half opaque
            // white on black gives about 127.5, which is a light of about 0.22.
            const double color =
                (pixelAbove >> shift & 0xFF) * alpha + (pixelBelow >> shift & 0xFF) * (1 - alpha);
            light[i] = std::pow(color / 255, GAMMA);
        }
        return light;
    }
    // How much two colours differ for `eyes`.
    static double difference(const Light& one, const Light& other, const Eyes& eyes)
    {
        double sum = 0;
        for (const Light& mix : eyes.mixes)
        {
            const auto seenValue = [&mix](const Light& light)
            {
                const double mixed = std::inner_product(mix.begin(), mix.end(), light.begin(), 0.);
                // A mix with a negative share can fall below 0, where pow with a broken exponent
                // gives no number, hence the clamp. The result is back on the scale from 0 to 255.
                return 255 * std::pow(std::clamp(mixed, 0., 1.), 1 / GAMMA);
            };
            sum += std::abs(seenValue(one) - seenValue(other));
        }
        // Ranges from 0 for equal colours to 765 for black against white, 255 for each of the
        // three mixes.
        return sum;
    }
    // How much visible area, in square units, clearly changes for `eyes` when `after` replaces `before`. What
    // the parts `inFront` cover doesn't count.
    int changedArea(const DrawnPart& background, const DrawnPart& before, const DrawnPart& after,
                    std::span<const DrawnPart> inFront, const Eyes& eyes)
    {
        constexpr double CLEAR_DIFFERENCE = 90;
        constexpr float STEP = 2;
        constexpr Rect VISIBLE_PART{14, 78, 612, 588}; // of a scene on 16:9 screens, which show the least
        int area = 0;
        // Samples only the frame of `before`, so what `after` paints outside it adds nothing. Each
        // sample stands for a square of 2 by 2, that is 4 units.
        for (float y = before.frame.top(); y < before.frame.bottom(); y += STEP)
            for (float x = before.frame.left(); x < before.frame.right(); x += STEP)
            {
                const auto covers = [&](const DrawnPart& thing) {
                    // A part covers a place only where it is more than half opaque, so its clear
                    // corners hide nothing.
                    return thing.frame.contains({x, y}) && pixelAt(thing, {x, y}) >> 24 > 128;
                };
                if (!VISIBLE_PART.contains({x, y}) || std::ranges::any_of(inFront, covers))
                    continue;
                const Light lightBefore = lightAt(background, before, {x, y}),
                            lightAfter = lightAt(background, after, {x, y});
                area += difference(lightBefore, lightAfter, eyes) >= CLEAR_DIFFERENCE
                    ? static_cast<int>(STEP * STEP)
                    : 0;
            }
        return area;
    }

private:
    static constexpr double GAMMA = 2.2;

    std::uint32_t pixelAt(const DrawnPart& part, Point place)
    {
        // Turns a place in the scene into one in the part's own texture.
        return _reader.pixelAt(*part.texture, place - Point{part.frame.x, part.frame.y});
    }

    // Members are built in this order and destroyed in reverse, so this one is there before the
    // stage and the assets and outlives them.
    FailOnLog _failOnLog;
    Stage _stage{{.assets = "assets", .waitsForBackground = true}};
    Ref<Assets> _assets = make<Assets>();
    PictureReader _reader;
};

} // namespace

TEST_F(DifferencesScenesTest, ShowEveryDifferenceClearlyToAllEyes)
{
    // At 4 units for each sample, at least 150 samples must change clearly.
    constexpr int MIN_AREA = 600;
    const auto scenes = document().children("Asset");
    EXPECT_EQ(scenes.size(), 7);
    // Takes the things in the order of the document, where later ones lie in front. For thing i,
    // only those from i + 1 on can hide the change.
    for (const Xml& asset : scenes)
    {
        const std::string scene = asset.attribute("name");
        const DrawnPart background = drawnPart(scene, {"source", {}});
        const auto things = thingsOf(asset);
        EXPECT_GE(things.size(), 15) << scene;
        std::vector<DrawnPart> drawnThings;
        for (const SceneThing& thing : things)
            drawnThings.push_back(drawnPart(scene, thing.base));
        for (std::size_t i = 0; i < things.size(); ++i)
        {
            EXPECT_FALSE(things[i].variants.empty()) << scene << " " << things[i].base.picture;
            for (const ScenePart& variant : things[i].variants)
                for (const Eyes& eyes : EYES)
                    EXPECT_GE(changedArea(background, drawnThings[i], drawnPart(scene, variant),
                                          std::span(drawnThings).subspan(i + 1), eyes),
                              MIN_AREA)
                        << scene << " " << variant.picture << " for " << eyes.owner;
        }
    }
}

TEST_F(DifferencesScenesTest, KnowWhichOfTwoThingsThatOverlapIsMeant)
{
    for (const Xml& asset : document().children("Asset"))
    {
        std::vector<ScenePart> parts;
        std::vector<int> thingIndices;
        for (const SceneThing& thing : thingsOf(asset))
        {
            // Taken before the part is added, so it is the index that the part is about to get.
            // With base parts alone, the indices run 0, 1, 2 and so on.
            thingIndices.push_back(static_cast<int>(parts.size()));
            parts.push_back(thing.base);
        }
        const std::string scene = asset.attribute("name");
        const auto board = make<PictureBoard>(content(), scene, parts, thingIndices);
        // The middle of a thing may lie inside the frame of another, and the board must still
        // answer with the thing itself.
        for (const int thingIndex : thingIndices)
            EXPECT_EQ(board->differenceAt(drawnPart(scene, parts[thingIndex]).frame.center()), thingIndex)
                << scene;
    }
}

namespace
{

class DifferencesTest : public testing::Test
{
protected:
    // Waits for the two pictures. Returns where the one on the right differs.
    std::vector<Point> differencePlaces()
    {
        game.player.wait(3.5);
        std::vector<Point> places;
        for (const Node* const part : game.player.findAll("clip*"))
            places.push_back(game.player.visiblePart(*part).center());
        return places;
    }

    PlayedGame game{5};
};

} // namespace

TEST_F(DifferencesTest, TurnsFindsAndSecondsLeftIntoPoints)
{
    int foundCount = 0;
    for (int level = 1; level <= 3; ++level)
    {
        const auto places = differencePlaces();
        EXPECT_EQ(places.size(), level + 3);
        // The places are in the right picture, and the same spot in the left one is 640 units
        // further left. Even indices are tapped on the left, odd ones on the right.
        for (std::size_t i = 0; i < places.size(); ++i) // by turns in the left and the right picture
            game.player.tap(i % 2 ? places[i] : places[i] - Point{640, 0});
        foundCount += level + 3;
        EXPECT_EQ(game["score"], 10 * foundCount);
    }
    const int secondsLeft = game["time"].integer();
    EXPECT_GT(secondsLeft, 90);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    // The three levels have 4, 5 and 6 differences, so 15 finds make 150 points before the seconds
    // are added.
    EXPECT_EQ(game["score"], 150 + secondsLeft);
}

TEST_F(DifferencesTest, TakesPointsAndASecondForEachMiss)
{
    const auto places = differencePlaces();
    game.player.tap(places[0]);
    game.player.tap(places[0]); // found already, so a miss
    game.player.tap(places[1]); // too soon after the miss
    // The tap that came too soon is neither a find nor a miss, so the score is 5 and not 15 or 0.
    EXPECT_EQ(game["score"], 10 - 5);
    game.player.wait(1);
    game.player.tap(places[1]);
    EXPECT_EQ(game["score"], 10 - 5 + 10);

    game.player.waitFor([&] { return game["time"] == 0; }, 130);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    // Seconds count only when all is found; running out of time leaves the score as it was.
    EXPECT_EQ(game["score"], 15);
}

TEST_F(DifferencesTest, TakesNothingForATouchOnTheLineOrABorder)
{
    // Earns 10 points first, so that a touch wrongly taken as a miss would show in the score.
    game.player.tap(differencePlaces()[0]);
    for (const Point place :
         {Point{3, 300}, {300, 670}, {630, 300}, {637, 300}, {640, 300}, {643, 300}, {650, 300}, {1277, 300}})
    {
        game.player.tap(place);
        EXPECT_EQ(game["score"], 10) << place.x;
    }
}
