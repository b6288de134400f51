/*
 * Gives a test a whole app to run, on a silent stage with a temporary folder for assets and
 * storage. The constructor writes the assets that do not depend on a game; a test may add more
 * before start() builds the stage and then the app on it. Time passes when passTime() advances
 * that stage, so start() has to come first. stop() can be called repeatedly, as start() and the
 * destructor both call it.
 */
#include "tests/support/AppWorld.h"

#include <cctype>
#include <png.h>

AppWorld::AppWorld()
{
    settings.set("applicationId", "org.test");
    writeAsset("main/policy.xml", "<data version=\"1\"><source/><curriculum/><calendar/><badges/></data>");
}

AppWorld::~AppWorld()
{
    stop();
}

void AppWorld::start(stage::Date today)
{
    // Without this, the new stage would be constructed while the old one and its app still exist,
    // because an assignment destroys the old object last.
    stop();
    _stage = std::make_unique<stage::Stage>(stage::Stage::Options{.date = today,
                                                                  .assets = _folder.path() / "assets",
                                                                  .home = _home.folder(),
                                                                  .waitsForBackground = true,
                                                                  .isSilent = true});
    _app = std::make_unique<Main>(settings);
}

void AppWorld::stop()
{
    // The app was built after the stage, so it goes first, while its stage still exists.
    _app = nullptr;
    _stage = nullptr;
}

void AppWorld::passTime(double seconds) const
{
    constexpr double STEP = 0.05;
    // Time is rounded up to whole steps: 0.12 seconds take three steps and so advance the stage by
    // 0.15.
    for (; seconds > 0; seconds -= STEP)
        _stage->advance(STEP);
}

void AppWorld::writeAsset(const std::string& file, const std::string& content) const
{
    stage::Storage(_folder.path() / "assets").save(file, content);
}

void AppWorld::writeGameAssets(const std::string& folder) const
{
    // For "games/fish" the name is "fish", which gives fish_data.xml and FishAssets.xml. Without a
    // slash, rfind() returns npos, and npos + 1 is 0, so the whole text is the name.
    const std::string name = folder.substr(folder.rfind('/') + 1);
    writeAsset(folder + "/" + name + "_data.xml", R"(<data>
        <activity gamename="Sample" nickname="Sample" category="attention"/><fullscore>100</fullscore>
        <instruction language="en-US"><message>Look.</message><message>Try.</message><message>Go.</message>
        </instruction></data>)");
    std::string atlasName = name + "Assets";
    atlasName[0] = static_cast<char>(std::toupper(atlasName[0]));
    writeAsset(folder + "/" + atlasName + ".xml", R"(<atlas><page file="paper.png">
        <picture name="paper" width="1" height="1" unitWidth="1" unitHeight="1"/></page></atlas>)");

    const std::uint32_t pixel = 0xFFFFFFFF;
    png_image picture{.version = PNG_IMAGE_VERSION, .width = 1, .height = 1, .format = PNG_FORMAT_BGRA};
    // The file name must match the page in the atlas above. A row stride of 0 lets libpng work it
    // out from the width.
    png_image_write_to_file(&picture, (_folder.path() / "assets" / folder / "paper.png").c_str(), false,
                            &pixel, 0, nullptr);
}
