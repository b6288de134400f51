/*
 * Checks when sounds end and what the mixer puts out. The speaker tests look at the stage's clock
 * and the callback at a sound's end, not at what is heard, so they hold with and without a device.
 * The mixer tests need no stage: they add voices, mix them into a buffer and compare single
 * samples.
 */
#include "stage/Stage.h"
#include "stage/sound/Mixer.h"

#include <array>
#include <cstdlib>
#include <gtest/gtest.h>

using namespace stage;

namespace
{

std::shared_ptr<const Sound::Samples> makeSamples(std::vector<float> values)
{
    return std::make_shared<const Sound::Samples>(Sound::Samples{std::move(values)});
}

// Runs each test twice: with a silent sound device, and without any device.
class SpeakerTest : public testing::TestWithParam<const char*>
{
protected:
    // The last argument overwrites the value that the run with the other driver has left in the
    // environment.
    SpeakerTest() { setenv("SDL_AUDIODRIVER", GetParam(), 1); }

    void passTime(double seconds)
    {
        for (int i = 0; i < std::lround(seconds * 20); ++i)
            _stage.advance(0.05);
    }
    // Counts only ends that are reported, so a test can tell a sound that ran out from one that
    // was stopped.
    Playback countingItsEnd(Playback playback)
    {
        playback.then = [this] { ++_endedCount; };
        return playback;
    }

    Stage _stage{{}};
    // As many samples as are played in one second, all of them 0.
    Ref<Sound> _oneSecondSound = make<Sound>("second", makeSamples(std::vector<float>(Sound::Samples::RATE)));
    int _endedCount = 0;
};

} // namespace

INSTANTIATE_TEST_SUITE_P(Devices, SpeakerTest, testing::Values("dummy", "none"));

TEST_P(SpeakerTest, endsByItselfOnTheStagesClock)
{
    // Two rounds of one second, less the half second skipped in the first, make 1.5 seconds. So no
    // end is reported after 1.4 seconds, and one after 1.6.
    _stage.speaker().play(_stage.steps(), _oneSecondSound, countingItsEnd({.offset = 0.5, .times = 2}));
    const auto endlessChannel =
        _stage.speaker().play(_stage.steps(), _oneSecondSound, countingItsEnd({.times = Playback::FOREVER}));
    passTime(1.4);
    EXPECT_EQ(_endedCount, 0);
    passTime(0.2);
    EXPECT_EQ(_endedCount, 1);
    passTime(100);
    EXPECT_TRUE(endlessChannel.isPlaying());

    // A missing sound must still report its end, or whatever is chained to it would wait for ever.
    _stage.speaker().play(_stage.steps(), nullptr, countingItsEnd({}));
    passTime(0.1);
    EXPECT_EQ(_endedCount, 2) << "whoever waits for a missing sound goes on";
}

TEST_P(SpeakerTest, isPausedAndCutOffWithItsOwner)
{
    auto owner = std::make_unique<Steps>(_stage.steps());
    const auto channel = _stage.speaker().play(*owner, _oneSecondSound, countingItsEnd({}));
    // Only 0.5 + 0.4 = 0.9 seconds count for the sound, as the 5 seconds in between pass while its
    // owner is paused. So it still plays when the owner is destroyed.
    passTime(0.5);
    owner->pause();
    passTime(5);
    EXPECT_TRUE(channel.isPlaying());
    owner->resume();
    passTime(0.4);
    EXPECT_TRUE(channel.isPlaying());
    owner = nullptr;
    // The channel outlives the owner and can still be asked. The sound stops at once, without a
    // step of the stage, and its end isn't reported.
    EXPECT_FALSE(channel.isPlaying());
    passTime(5);
    EXPECT_EQ(_endedCount, 0);
}

TEST_P(SpeakerTest, reportsNoEndOfStoppedSounds)
{
    auto channel = _stage.speaker().play(_stage.steps(), _oneSecondSound, countingItsEnd({}));
    channel.stop();
    const auto otherChannel = _stage.speaker().play(_stage.steps(), _oneSecondSound, countingItsEnd({}));
    _stage.speaker().stopAll();
    EXPECT_FALSE(channel.isPlaying());
    EXPECT_FALSE(otherChannel.isPlaying());
    passTime(2);
    EXPECT_EQ(_endedCount, 0);
}

TEST(MixerTest, playsFromAnOffsetSeveralTimesAndTogether)
{
    Mixer mixer;
    // Plays the three samples twice at half volume: 0.05, 0.1, 0.15 and again.
    mixer.add(std::make_shared<Mixer::Voice>(makeSamples({0.1f, 0.2f, 0.3f}), 0, 2, 0.5f));
    std::array<float, 8> out;
    mixer.mix(std::span(out).first(2));
    // Joins after two samples have been mixed, so its three rounds of 0.01 fall on the third to
    // fifth value: 0.15 + 0.01 = 0.16, then 0.06 and 0.11.
    mixer.add(std::make_shared<Mixer::Voice>(makeSamples({0.01f}), 0, 3, 1));
    mixer.mix(std::span(out).subspan(2));
    // The zeros at the end matter, as the buffer isn't initialised: the mixer has to write silence
    // too, not just leave the rest alone.
    const std::array expected{0.05f, 0.1f, 0.16f, 0.06f, 0.11f, 0.15f, 0.f, 0.f};
    for (std::size_t i = 0; i < out.size(); ++i)
        EXPECT_NEAR(out[i], expected[i], 1e-6) << i;
}

TEST(MixerTest, fallsSilentWithoutAClickAndGoesOnWhereItWas)
{
    Mixer mixer;
    std::vector<float> ramp(10000);
    // Each sample has a value of its own, so the output shows which position in the sound has been
    // reached.
    for (std::size_t i = 0; i < ramp.size(); ++i)
        ramp[i] = 0.5f + static_cast<float>(i) * 1e-5f;
    const auto voice = std::make_shared<Mixer::Voice>(makeSamples(ramp), 0, 1, 1);
    mixer.add(voice);
    std::vector<float> out(1000);
    float lastValue = 0.5f;
    // Compares each value with the one before. lastValue is kept between calls, so a jump from one
    // buffer to the next is noticed as well.
    const auto expectSmooth = [&]
    {
        mixer.mix(out);
        for (const float value : out)
            EXPECT_NEAR(value, std::exchange(lastValue, value), 0.01);
    };
    expectSmooth();
    voice->setPaused(true);
    expectSmooth();
    EXPECT_EQ(lastValue, 0);
    expectSmooth();
    voice->setPaused(false);
    expectSmooth();
    // The voice moves on while it fades out, by about 220 samples, and then stands still: 1000 +
    // 220 + 1000 = 2220. Had it run on through the pause, the value would be near 0.54.
    EXPECT_NEAR(lastValue, 0.5 + 2220 * 1e-5, 1e-4);
}

TEST(MixerTest, neverExceedsWhatADeviceTakes)
{
    Mixer mixer;
    // Twenty voices add up to 18 and -18, far beyond the range of -1 to 1 that the output must
    // keep.
    for (int i = 0; i < 20; ++i)
        mixer.add(std::make_shared<Mixer::Voice>(makeSamples({0.9f, -0.9f}), 0, 1, 1));
    std::array<float, 2> out;
    mixer.mix(out);
    EXPECT_LE(out[0], 1);
    EXPECT_GE(out[1], -1);
}
