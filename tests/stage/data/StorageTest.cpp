/*
 * Checks that saved data outlives damage, a full disk, a kill and competing savers. For each test
 * the fixture makes a temporary folder and a `Storage` in it. Tests save through that storage,
 * spoil files behind its back with `write`, and compare what `load` returns. Behind most
 * expectations lies one rule: a save keeps the former content under the suffix `.previous`, and a
 * load that rejects the main file falls back to that copy. `StoredFile` and `KeyValueStore` build
 * on this and write when they are flushed.
 */
#include "stage/data/Storage.h"
#include "stage/data/FolderLock.h"
#include "stage/data/KeyValueStore.h"
#include "stage/data/StoredFile.h"
#include "tests/support/TemporaryFolder.h"

#include <algorithm>
#include <atomic>
#include <csignal>
#include <fstream>
#include <gtest/gtest.h>
#include <sys/resource.h>
#include <sys/stat.h>
#include <sys/wait.h>
#include <thread>
#include <unistd.h>

namespace fs = std::filesystem;
using stage::FolderLock;
using stage::Json;
using stage::KeyValueStore;
using stage::Storage;
using stage::StoredFile;

namespace
{

class StorageTest : public testing::Test
{
protected:
    // Bypasses `Storage::save`, so the previous copy stays as it is. The temporary stream closes
    // at the end of the statement, so the content is in the file on return.
    void write(const std::string& name, const std::string& content) const
    {
        std::ofstream(storage.folder() / name) << content;
    }

    // Changes the soft limit alone, which the process may raise again up to the hard one;
    // RLIM_INFINITY is therefore cut down to `rlim_max`. The limit applies to the whole process,
    // other threads included.
    static void limitFileSize(rlim_t bytes)
    {
        rlimit limit{};
        getrlimit(RLIMIT_FSIZE, &limit);
        limit.rlim_cur = std::min(bytes, limit.rlim_max);
        setrlimit(RLIMIT_FSIZE, &limit);
    }
    // A limit on file sizes makes the disk look full. `onFull` is called when the save meets it.
    bool saveOnFullDisk(sighandler_t onFull) const
    {
        // By default SIGXFSZ ends the process, so the handler must be in place before the limit
        // drops and stay until it is lifted.
        const auto previousHandler = std::signal(SIGXFSZ, onFull);
        limitFileSize(LARGE_CONTENT.size() / 2);
        const bool isSaved = storage.save("runs", LARGE_CONTENT);
        limitFileSize(RLIM_INFINITY);
        std::signal(SIGXFSZ, previousHandler);
        return isSaved;
    }

    const std::string LARGE_CONTENT = std::string(2000, 'x');
    // Must be declared before `storage`, whose initializer asks it for the path.
    TemporaryFolder home;
    Storage storage{home.path()};
};

bool isJson(std::string_view text)
{
    return Json::parse(text).has_value();
}

} // namespace

TEST_F(StorageTest, DamagedCopiesGiveWayToThePreviousOne)
{
    ASSERT_TRUE(storage.save("a.json", "1"));
    ASSERT_TRUE(storage.save("a.json", "2"));
    EXPECT_EQ(storage.load("a.json", isJson), "2");

    write("a.json", "{\"cut");
    EXPECT_EQ(storage.load("a.json", isJson), "1");
    EXPECT_TRUE(fs::exists(storage.folder() / "a.json.damaged"));

    // The intact copy, "1", must survive the next save.
    ASSERT_TRUE(storage.save("a.json", "3"));
    // An empty file isn't JSON either, so it counts as damaged.
    write("a.json", "");
    EXPECT_EQ(storage.load("a.json", isJson), "1");

    // If both copies are damaged, both are set aside.
    write("a.json", "{\"newer");
    write("a.json.previous", "{\"older");
    EXPECT_FALSE(storage.load("a.json", isJson));
    EXPECT_FALSE(storage.has("a.json"));
    EXPECT_EQ(storage.load("a.json.damaged"), "{\"newer");
    EXPECT_EQ(storage.load("a.json.previous.damaged"), "{\"older");
}

TEST_F(StorageTest, AFolderBelongsToOneProcess)
{
    {
        const FolderLock firstLock(storage.folder());
        // `firstLock` is still held, so a second lock is refused even within the same process.
        EXPECT_THROW(FolderLock{storage.folder()}, std::runtime_error);
    }
    const FolderLock laterLock(storage.folder());
}

TEST_F(StorageTest, OnlyTheOwnerCanReadPrivateFiles)
{
    ASSERT_TRUE(storage.save("token", "x"));
    // The file already exists with the default permissions, so this save has to narrow them.
    ASSERT_TRUE(storage.save("token", "y", Storage::Readers::OWNER_ONLY));
    struct stat fileStatus = {};
    ASSERT_EQ(stat((storage.folder() / "token").c_str(), &fileStatus), 0);
    EXPECT_EQ(fileStatus.st_mode & 0777, 0600u);

    storage.remove("token");
    EXPECT_TRUE(fs::is_empty(storage.folder()));
}

TEST_F(StorageTest, SavesEvenIfThePreviousCopyCannotBeReplaced)
{
    // A folder that isn't empty can't be overwritten by renaming a file onto it.
    fs::create_directories(storage.folder() / "b.previous" / "in the way");
    ASSERT_TRUE(storage.save("b", "1"));
    ASSERT_TRUE(storage.save("b", "2"));
    EXPECT_EQ(storage.load("b"), "2");
}

TEST_F(StorageTest, WhatTheDiskRefusedIsSavedLater)
{
    write("full", "");
    StoredFile file(Storage(storage.folder() / "full"), "runs");
    file.save("1");
    file.save("2");
    EXPECT_FALSE(file.flush());

    fs::remove(storage.folder() / "full");
    EXPECT_TRUE(file.flush());
    EXPECT_EQ(file.load({}), "2");
}

TEST_F(StorageTest, AFullDiskIsTriedOnceMoreAndLeftAsItWas)
{
    ASSERT_TRUE(storage.save("runs", "1"));
    EXPECT_TRUE(fs::exists(storage.folder() / "runs.previous")); // reserves room for the next save
    // With the signal ignored the limit stays, so the second attempt fails as well.
    EXPECT_FALSE(saveOnFullDisk(SIG_IGN));
    EXPECT_EQ(storage.load("runs"), "1");
    EXPECT_FALSE(fs::exists(storage.folder() / "runs.new"));

    // The handler lifts the limit during the first attempt, so the second one succeeds.
    EXPECT_TRUE(saveOnFullDisk([](int) { limitFileSize(RLIM_INFINITY); }));
    EXPECT_EQ(storage.load("runs"), LARGE_CONTENT);
}

TEST_F(StorageTest, NoOtherSaveTakesTheRoomThatOneMakes)
{
    static std::atomic<bool> isDiskFull, isOtherSaved, wasOtherFaster; // static for the signal's handler
    isDiskFull = isOtherSaved = wasOtherFaster = false;
    std::thread otherSave(
        [this]
        {
            // Returns at once if the flag is already set, so it doesn't matter which thread gets
            // there first.
            isDiskFull.wait(false);
            isOtherSaved = storage.save("stars", "3");
        });
    saveOnFullDisk(
        [](int)
        {
            isDiskFull = true;
            isDiskFull.notify_one();
            // Holds up the failing save for 50 ms before room is made, a chance for the other save
            // to slip in if nothing makes it wait.
            usleep(50'000);
            wasOtherFaster = isOtherSaved.load();
            limitFileSize(RLIM_INFINITY);
        });
    otherSave.join();
    EXPECT_TRUE(isOtherSaved);
    EXPECT_FALSE(wasOtherFaster);
}

// In each round, a child process saves one state after another until it is killed.
TEST_F(StorageTest, SurvivesAKillAtAnyMoment)
{
    const std::string filling(20000, 'x');
    int newestState = 0;
    for (int round = 0; round < 200; ++round)
    {
        int pipeEnds[2];
        ASSERT_EQ(pipe(pipeEnds), 0);
        const pid_t child = fork();
        if (child == 0)
        {
            for (int state = newestState + 1;; ++state)
            {
                storage.save("state", Json{{"state", state}, {"filling", filling}}.dump());
                // Reported after the save, so a number in the pipe proves that its save had
                // returned.
                if (::write(pipeEnds[1], &state, sizeof state) < 0)
                    _exit(1);
            }
        }
        // If the parent kept its writing end open, the loop that empties the pipe below would
        // never meet the end.
        close(pipeEnds[1]);
        int savedState = 0;
        // Waits for the first save, so there is a file to load whenever the kill comes.
        ASSERT_EQ(read(pipeEnds[0], &savedState, sizeof savedState), static_cast<ssize_t>(sizeof savedState));
        // Spreads the kills over 0 to 1499 microseconds: round 40 waits 1480, round 41 waits 17.
        usleep(round * 37 % 1500);
        kill(child, SIGKILL);
        waitpid(child, nullptr, 0);
        for (int state; read(pipeEnds[0], &state, sizeof state) > 0;)
            savedState = state;
        close(pipeEnds[0]);

        const auto content = storage.load("state", isJson);
        ASSERT_TRUE(content);
        newestState = Json::parse(*content).value()["state"].integer();
        // The state being saved at the kill may or may not be there.
        ASSERT_GE(newestState, savedState);
        ASSERT_LE(newestState, savedState + 1);
    }
    EXPECT_FALSE(fs::exists(storage.folder() / "state.damaged"));
}

TEST_F(StorageTest, KeyValueStoreKeepsTypedValues)
{
    {
        KeyValueStore store(storage, "keys.json", "name");
        store.set("runs", 3);
        store.set("name", "fern");
        store.set("gone", true);
        store.erase("gone");
        EXPECT_TRUE(store.flush());
        // Isn't flushed, so it is lost with the store.
        store.set("runs", 4);
    }
    KeyValueStore store(storage, "keys.json", "name");
    EXPECT_EQ(store["runs"].integer(), 3);
    EXPECT_EQ(store["name"].text(), "fern");
    EXPECT_FALSE(store.has("gone"));

    store.set("runs", 5);
    EXPECT_TRUE(store.flush());
    write("keys.json", "{}"); // valid JSON, but without the member `name`
    // The flush of 5 made the file with 3 the previous copy. As `{}` is rejected for lack of
    // `name`, that copy is read.
    EXPECT_EQ(KeyValueStore(storage, "keys.json", "name")["runs"].integer(), 3);
}
