/*
 * Starts the whole app with a page address in its settings, then taps the promotion tile and
 * checks that this address is opened.
 */
#include "app/view/allgames/CSPromotion.h"

#include "app/Main.h"
#include "stage/Stage.h"
#include "tests/support/TemporaryFolder.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

TEST(CSPromotion, LeadsToThePromotedApp)
{
    const TemporaryFolder home;
    stage::Stage stage{
        {.assets = "assets", .home = home.path(), .waitsForBackground = true, .isSilent = true}};
    Settings settings;
    settings.set("promotedPage", "https://example.org/app");
    Main app(settings);
    Player player;
    player.waitFor([&] { return app.hasStarted(); });
    std::string openedPage;
    // Receives the address of a page that the app wants to open, so the test can compare it.
    stage.onOpenPage([&](const std::string& url) { openedPage = url; });

    const auto tile = stage.root().add<allgames::CSPromotion>();
    // The tap goes to the tile's position itself, so the tile must cover that point.
    tile->setPosition(640, 360);
    player.tap({640, 360});
    player.wait(0.5);
    EXPECT_EQ(openedPage, "https://example.org/app");
}
