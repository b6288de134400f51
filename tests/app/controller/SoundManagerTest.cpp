/*
 * Checks that music repeats until it is stopped, and that sound tracks replace one another. The
 * tests drive the stage's clock by hand in steps of 0.05 seconds, and tell what was played from
 * the references to the samples and from the callbacks.
 */
#include "app/controller/SoundManager.h"

#include "stage/Stage.h"
#include "stage/sound/Samples.h"

#include <cstdlib>
#include <gtest/gtest.h>

using namespace stage;

TEST(SoundManager, RepeatsMusicUntilItIsStopped)
{
    // Lets SDL run without a sound device. It has to be set before the Stage is made.
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    Stage stage{{}};
    constexpr int MUSIC_SECONDS = 10;
    const auto samples = std::make_shared<const Sound::Samples>(
        Sound::Samples{std::vector<float>(MUSIC_SECONDS * Sound::Samples::RATE)});
    SoundManager sounds(stage.steps());
    sounds.addSound(SoundManager::BGM, make<Sound>("music", samples));
    const auto passTime = [&](int seconds)
    {
        for (int i = 0; i < seconds * 20; ++i)
            stage.advance(0.05);
    };
    // Each play holds a reference to the samples until the device has played them, which takes real time.
    const auto playCount = [&] { return samples.use_count() - 2; };

    sounds.playSound(SoundManager::BGM);
    passTime(25);
    // Music of 10 seconds starts at 0, 10 and 20 within the 25 seconds.
    EXPECT_EQ(playCount(), 3);
    sounds.stopAll();
    passTime(25);
    EXPECT_LE(playCount(), 3);
}

TEST(SoundManager, OneSoundTrackPlaysAtATime)
{
    Stage stage{{.isSilent = true}};
    const auto samples =
        std::make_shared<const Sound::Samples>(Sound::Samples{std::vector<float>(Sound::Samples::RATE)});
    SoundManager sounds(stage.steps());
    for (const char* name : {"calm", "wild"})
        sounds.addSound(name, make<Sound>(name, samples));
    std::string endedTracks;
    sounds.playSoundTrack("calm", {.then = [&] { endedTracks += "calm"; }});
    sounds.playSoundTrack("wild", {.then = [&] { endedTracks += "wild"; }});
    sounds.playSoundTrack("misspelt");
    sounds.playSoundTrack("wild", {.then = [&] { endedTracks += "wild"; }});
    for (int i = 0; i < 30; ++i)
        stage.advance(0.05);
    // "calm" was replaced before its end, so its callback never runs. The unknown name doesn't
    // disturb "wild", and asking for "wild" again doesn't make it end twice. The 1.5 seconds
    // outlast the one-second samples.
    EXPECT_EQ(endedTracks, "wild");

    sounds.muteSound();
    EXPECT_EQ(stage.speaker().volume(), 0);
    sounds.muteSound();
    EXPECT_EQ(stage.speaker().volume(), 1);
}
