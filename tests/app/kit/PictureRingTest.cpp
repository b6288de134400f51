/*
 * Deals pictures from a ring whose next picture loads in the background, with one picture file cut
 * short, and checks that an unreadable picture is passed over while the last one stays.
 */
#include "app/kit/PictureRing.h"
#include "stage/Stage.h"
#include "tests/support/TemporaryFolder.h"

#include <gtest/gtest.h>

#include <set>

using namespace stage;

TEST(PictureRing, ShowsTheLastPictureAgainWhileTheNextHasNotCome)
{
    namespace fs = std::filesystem;
    const TemporaryFolder folder;
    const fs::path pictureFolder = folder.path() / "holidays";
    fs::create_directory(pictureFolder);
    for (const std::string name : {"fair", "reef", "toys"})
        for (const std::string& file : {name + ".xml", name + "_0.webp"})
            fs::copy_file("assets/holidays/" + file, pictureFolder / file);
    fs::resize_file(pictureFolder / "reef_0.webp", 100); // so that it can't be read

    Stage stage{{.assets = folder.path(), .waitsForBackground = true}};
    const auto assets = make<Assets>();
    // Just this picture is loaded beforehand, so the ring has to begin with it.
    assets->loadAtlas(stage.steps(), "holidays", "toys");
    stage.advance(0.1);
    const auto content = make<GameContent>(assets, ActivityDocument{}, stage.steps());
    auto& ring = content->shared<PictureRing>();
    EXPECT_EQ(ring.next(), assets->texture("holiday_toys"));

    std::set<std::string> seenNames;
    for (int deal = 1; deal <= 3; ++deal)
    {
        // This gives the next picture time to load. The second next() below follows without any
        // time passing, so it must return the same picture.
        stage.advance(0.1);
        const auto picture = ring.next();
        seenNames.insert(picture->name());
        EXPECT_EQ(ring.next(), picture);
    }
    EXPECT_EQ(seenNames, (std::set<std::string>{"holiday_fair", "holiday_toys"}));
}
