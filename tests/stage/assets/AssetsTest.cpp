/*
 * Writes small files into a temporary folder, lets Assets load them and checks what it gives back,
 * down to single pixels. A test first writes its files, then starts a load, then advances the
 * stage, since a load makes no progress until the stage does. The atlases from writeAtlas() have a
 * different value in each pixel, so the values tell where on the page a picture was cut out.
 */
#include "stage/assets/Assets.h"
#include "stage/Stage.h"
#include "stage/assets/TexturePage.h"
#include "stage/display/Particles.h"
#include "stage/sound/Sound.h"
#include "tests/support/TemporaryFolder.h"

#include <fstream>
#include <gtest/gtest.h>
#include <png.h>

using namespace stage;

namespace
{

class AssetsTest : public testing::Test
{
protected:
    // One advance() after a load is enough because the stage waits for its background work; load()
    // and the tests count on that.
    AssetsTest() : _stage({.assets = _folder.path(), .waitsForBackground = true}) {}

    void write(const std::string& file, const std::string& content)
    {
        const auto path = _folder.path() / file;
        std::filesystem::create_directories(path.parent_path());
        // The stream is a temporary, so the file is written and closed when this line ends. An
        // existing file is replaced.
        std::ofstream(path, std::ios::binary) << content;
    }

    void writePng(const std::string& file, const Pixels& pixels)
    {
        // Makes the folders and an empty file, since libpng does not create folders itself.
        write(file, "");
        // A pixel is a number 0xAARRGGBB, which lies in memory as B, G, R, A on a little-endian
        // machine. The row stride of 0 below means rows without gaps.
        png_image image{.version = PNG_IMAGE_VERSION,
                        .width = static_cast<png_uint_32>(pixels.width()),
                        .height = static_cast<png_uint_32>(pixels.height()),
                        .format = PNG_FORMAT_BGRA};
        png_image_write_to_file(&image, (_folder.path() / file).c_str(), false, pixels.data().data(), 0,
                                nullptr);
    }

    // Writes an atlas page of 8 x 4 pixels, all of different colours, with two pictures.
    void writeAtlas(const std::string& folder, const std::string& name, const std::string& firstPicture,
                    const std::string& secondPicture)
    {
        Pixels page(8, 4);
        // Pixel (x, y) gets 0x80000000 + 8 * y + x, so (3, 1) is 0x8000000B.
        for (int i = 0; i < 32; ++i)
            page.set(i % 8, i / 8, 0x80000000 + i);
        writePng(folder + "/" + name + "_0.png", page);
        // The two pictures differ in ways the tests rely on: the first measures 2 x 2.5 units; the
        // second measures 2 x 2, is solid and repeats its edge.
        write(folder + "/" + name + ".xml",
              "<atlas><page file='" + name + "_0.png' white='6,2'><picture name='" + firstPicture
                  + "' x='0' y='0' width='3' height='4' unitWidth='2' unitHeight='2.5'/><picture name='"
                  + secondPicture + "' x='3' y='1' width='2' height='2' unitWidth='2' unitHeight='2' "
                  + "solid='0,0,2,2' edge='repeat'/></page></atlas>");
    }

    bool load(Assets& assets, std::vector<std::string> folders)
    {
        bool isDone = false;
        assets.load(_stage.steps(), std::move(folders), [&] { isDone = true; });
        _stage.advance(0.1);
        return isDone;
    }

    // Must stay before _stage, which is built from the folder's path and, as the later member, is
    // destroyed first.
    TemporaryFolder _folder;
    Stage _stage;
};

// Keeps the order of the list, so comparing the result also checks the sorting.
std::string namesOf(const std::vector<Ref<Texture>>& textures)
{
    std::string names;
    for (const auto& texture : textures)
        names += texture->name() + " ";
    return names;
}

} // namespace

TEST_F(AssetsTest, givesPicturesOfAllAtlasesByNameAndPrefix)
{
    writeAtlas("space/duck", "One", "card_2", "card_1");
    writeAtlas("space/duck", "Two", "Card_3", "card_B");
    writePng("space/duck/card_a.png", Pixels(5, 3, 0xFF00FF00));
    const auto assets = make<Assets>();
    ASSERT_TRUE(load(*assets, {"space/duck"}));

    const auto picture = assets->texture("card_1");
    EXPECT_EQ(picture->size(), (Size{2, 2}));
    EXPECT_TRUE(picture->repeatsEdge());
    // card_1 starts at (3, 1) on its page, so it holds the pixels 11 and 12 from row 1 and 19 and
    // 20 from row 2.
    EXPECT_EQ(picture->pixels().data(),
              (std::vector<std::uint32_t>{0x8000000B, 0x8000000C, 0x80000013, 0x80000014}));
    EXPECT_EQ(assets->texture("card_a")->pixels().data(), std::vector<std::uint32_t>(15, 0xFF00FF00));
    // Sorting ignores case, for by character codes card_B would come before card_a. The prefix
    // does not ignore it: Card_3 is left out.
    EXPECT_EQ(namesOf(assets->textures("card_")), "card_1 card_2 card_a card_B ");
    EXPECT_EQ(namesOf(assets->textures("Card_")), "Card_3 ");
}

TEST_F(AssetsTest, tellsPicturesOfTheSameNameApartByTheirAtlas)
{
    writeAtlas("observation/town", "pond", "base_1", "clip_1");
    writeAtlas("observation/town", "farm", "clip_1", "base_1");
    const auto assets = make<Assets>();
    ASSERT_TRUE(load(*assets, {"observation/town"}));

    // base_1 is the first picture in pond and the second in farm, hence the two sizes.
    EXPECT_EQ(assets->atlas("pond")->texture("base_1")->size(), (Size{2, 2.5f}));
    EXPECT_EQ(assets->atlas("farm")->texture("base_1")->size(), (Size{2, 2}));
    EXPECT_TRUE(assets->atlas("farm")->texture("base_1")->isSolid());
    EXPECT_FALSE(assets->atlas("pond")->texture("base_1")->isSolid());
    EXPECT_EQ(namesOf(assets->atlas("farm")->textures("")), "base_1 clip_1 ");
    EXPECT_FALSE(assets->atlas("zoo")->hasTexture("base_1"));
}

TEST_F(AssetsTest, loadsOneAtlasAlone)
{
    writeAtlas("town", "farm", "barn", "cow");
    // This name begins with farm too, so the load must go by the whole name.
    writeAtlas("town", "farmer", "boots", "fork");
    const auto assets = make<Assets>();
    assets->loadAtlas(_stage.steps(), "town", "farm");
    _stage.advance(0.1);
    EXPECT_EQ(namesOf(assets->textures("")), "barn cow ");
    EXPECT_TRUE(assets->isComplete());
}

TEST_F(AssetsTest, looksForMissingPicturesInTheSharedSet)
{
    writeAtlas("main", "Main", "paper", "wood");
    writeAtlas("game", "Game", "paper", "tree");
    const auto sharedAssets = make<Assets>();
    const auto assets = make<Assets>(sharedAssets);
    ASSERT_TRUE(load(*sharedAssets, {"main"}));
    ASSERT_TRUE(load(*assets, {"game"}));

    EXPECT_EQ(assets->texture("wood"), sharedAssets->texture("wood"));
    // Both sets have a paper, and the set's own comes before the shared one.
    EXPECT_FALSE(assets->texture("paper") == sharedAssets->texture("paper"));
    EXPECT_FALSE(assets->hasTexture("nothing"));
    EXPECT_GT(assets->texture("nothing")->width(), 0);

    EXPECT_EQ(assets->textures("wo").front(), sharedAssets->texture("wood"));
    EXPECT_EQ(namesOf(assets->textures("pa")), "paper ");
    EXPECT_TRUE(assets->textures("pa").front() == assets->texture("paper"));
    // Captures from here on, so the request for "nothing" above does not count. Each of the two
    // missing names is asked for twice but reported once.
    testing::internal::CaptureStderr();
    for (int i = 0; i < 2; ++i)
        EXPECT_GT(assets->textures("nowhere_").at(0)->width(), 0);
    EXPECT_FALSE(assets->sound("silence"));
    EXPECT_FALSE(assets->sound("silence"));
    EXPECT_EQ(testing::internal::GetCapturedStderr(),
              "There is no picture whose name begins with \"nowhere_\".\nThere is no sound \"silence\".\n");
}

TEST_F(AssetsTest, givesWhatCanBeReadAndLeavesOutTheRest)
{
    write("game/data.xml", "<activity gamename='Duck'/>");
    write("game/broken.xml", "<activity");
    write("game/words.txt", "one two");
    write("game/spark.xml", "<particles texture='spark' speed='120' startColor='#FFF3A0'/>");
    write("game/broken.png", "no picture");
    write("game/broken.wav", "no sound");
    writeAtlas("game", "Lost", "lost", "gone");
    // Spoils the page after writeAtlas() made a good one: the atlas description can be read, its
    // pictures cannot.
    write("game/Lost_0.png", "no picture");
    const auto assets = make<Assets>();
    // A folder that does not exist does not keep the load from finishing.
    ASSERT_TRUE(load(*assets, {"nowhere", "game"}));

    EXPECT_EQ(assets->xml("data").attribute("gamename"), "Duck");
    EXPECT_FALSE(assets->xml("broken").exists());
    EXPECT_EQ(assets->textFile("words"), "one two");
    ASSERT_TRUE(assets->particles("spark"));
    EXPECT_EQ(assets->particles("spark")->speed, 120);
    EXPECT_EQ(assets->particles("spark")->startColor, 0xFFF3A0u);
    EXPECT_TRUE(assets->particles("data")); // any XML will do: all settings have defaults
    EXPECT_FALSE(assets->hasTexture("broken"));
    EXPECT_FALSE(assets->hasTexture("lost"));
    EXPECT_FALSE(assets->sound("broken"));
}

TEST_F(AssetsTest, refusesFoldersOutsideTheAssets)
{
    // Lies where a folder such as secret/ would lead if it were just joined to the path, so
    // finding nothing shows a refusal. A refused load still reports that it is done.
    write("secret/data.xml", "<secret/>");
    for (const char* folder : {"../secret", "game/../secret", "/secret", "secret/", "", "a/b/c", "game/.."})
    {
        const auto assets = make<Assets>();
        EXPECT_TRUE(load(*assets, {folder})) << folder;
        EXPECT_FALSE(assets->xml("data").exists()) << folder;
    }
}

TEST_F(AssetsTest, loadsNothingAfterACancel)
{
    writeAtlas("game", "Game", "paper", "tree");
    enum class CancelledBy
    {
        DESTROYING_OWNER,
        PURGING,
        DESTROYING_ASSETS
    };
    for (const auto cancelledBy :
         {CancelledBy::DESTROYING_OWNER, CancelledBy::PURGING, CancelledBy::DESTROYING_ASSETS})
    {
        auto assets = make<Assets>();
        // A Steps of its own inside the stage's, which can be destroyed while the stage goes on.
        auto owner = std::make_unique<Steps>(_stage.steps());
        bool isDone = false;
        assets->load(*owner, {"game"}, [&] { isDone = true; });
        if (cancelledBy == CancelledBy::DESTROYING_OWNER)
            owner = nullptr;
        else if (cancelledBy == CancelledBy::PURGING)
            assets->purge();
        else
            assets = nullptr;
        _stage.advance(0.1);
        EXPECT_FALSE(isDone);
        EXPECT_FALSE(assets && assets->hasTexture("paper"));
    }
}

TEST_F(AssetsTest, showsProgressAndKeepsWhatWasHandedOut)
{
    writeAtlas("game", "Game", "paper", "tree");
    auto assets = make<Assets>();
    assets->load(_stage.steps(), {"game"}, [] {});
    EXPECT_EQ(assets->progress(), 0);
    _stage.advance(0.1);
    EXPECT_EQ(assets->progress(), 1);
    const auto picture = assets->texture("paper");
    // picture holds its own reference, so its pixels outlive the Assets it came from.
    assets = nullptr;
    EXPECT_EQ(picture->pixels().get(1, 0), 0x80000001);
}
