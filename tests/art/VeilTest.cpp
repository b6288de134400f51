/*
 * Checks that `takeVeil` changes a background so that it looks as drawn once the play screen's
 * veil lies over it. The tests prepare a background of one colour, blend the default veil over
 * single pixels by calculation, and compare the result with the drawn colour.
 */
#include "art/workshop/Veil.h"

#include "app/view/base/PlayScreen.h"

#include <gtest/gtest.h>

#include <array>

namespace
{

// The stage's 1280 columns lie in the middle of the background, with 200 more on each side.
// `RIGHT` and `BOTTOM` are the last column and row, not the ones after.
constexpr int WIDTH = 1680, HEIGHT = 960, LEFT = 200, RIGHT = LEFT + 1279, BOTTOM = HEIGHT - 1;

// A wide background of one colour, made ready for the veil.
Image readyForVeil(const std::array<std::uint8_t, 4>& drawn)
{
    Image background(WIDTH, HEIGHT);
    for (std::size_t i = 0; i < background.pixels.size(); ++i)
        background.pixels[i] = drawn[i % 4];
    takeVeil(background);
    return background;
}

// What players see of a white or black quad's corner over a colour.
float under(stage::Color veil, float alpha, float colour)
{
    // With an alpha of 0.2 over a colour of 0.5, a white veil gives 0.4 + 0.2 = 0.6 and a black
    // one 0.4.
    return colour * (1 - alpha) + (veil == stage::WHITE ? alpha : 0);
}

} // namespace

TEST(Veil, ShowsABackgroundAsItIsDrawn)
{
    constexpr std::array<std::uint8_t, 4> DRAWN = {120, 90, 160, 255};
    Image background = readyForVeil(DRAWN);

    const PlayScreen common;
    const struct
    {
        int x, y;
        stage::Color veil;
        float alpha;
    } corners[] = {{LEFT, 0, common.veil.topLeft, common.veilAlphas.topLeft},
                   {RIGHT, 0, common.veil.topRight, common.veilAlphas.topRight},
                   {LEFT, BOTTOM, common.veil.bottomLeft, common.veilAlphas.bottomLeft},
                   {RIGHT, BOTTOM, common.veil.bottomRight, common.veilAlphas.bottomRight}};
    for (const auto& [x, y, veil, alpha] : corners)
        for (int i = 0; i < 3; ++i)
            EXPECT_NEAR(under(veil, alpha, background.at(x, y)[i] / 255.f), DRAWN[i] / 255.f, 0.006f)
                << x << ", " << y;
    for (int i = 0; i < 3; ++i) // beside the stage the veil goes on mirrored
        EXPECT_EQ(background.at(LEFT - 101, 300)[i], background.at(LEFT + 100, 300)[i]);
}

TEST(Veil, LeavesDarkColoursTheirHue)
{
    constexpr std::array<std::uint8_t, 4> DRAWN = {100, 10, 40, 255};
    Image background = readyForVeil(DRAWN);

    const PlayScreen common;
    // A white veil adds its alpha to every channel, so a darker channel can't be matched exactly.
    // The test therefore compares the differences between channels, here 90 and 30 steps, which
    // make the hue.
    const auto seen = [&](int i) // where the veil is whitest
    { return under(common.veil.topRight, common.veilAlphas.topRight, background.at(RIGHT, 0)[i] / 255.f); };
    EXPECT_NEAR(seen(0) - seen(1), (DRAWN[0] - DRAWN[1]) / 255.f, 0.006f);
    EXPECT_NEAR(seen(2) - seen(1), (DRAWN[2] - DRAWN[1]) / 255.f, 0.006f);
}
