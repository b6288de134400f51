/*
 * Passes playback to the page, which knows each sound by a number. play() hands over the samples
 * and wraps the number it gets in a Voice, whose calls concern that sound alone; the device's own
 * volume and pause calls carry no number.
 */
#include "stage/sound/SoundDevice.h"

#include <emscripten.h>
#include <utility>

namespace stage
{

namespace
{

// Shifting by 2 turns a byte address into an index of 4-byte floats: 4096 becomes 1024. The result
// is a view of the app's memory, not a copy.
EM_JS(int, startVoice,
      (const float* values, std::size_t count, int rate, double offset, int times, float volume), {
          const samples = HEAPF32.subarray(values >> 2, (values >> 2) + count);
          return Module.sound.start(samples, rate, offset, times, volume);
      });
EM_JS(void, stopVoice, (int voice), { Module.sound.stop(voice); });
EM_JS(void, setVoicePaused, (int voice, bool isPaused), { Module.sound.setVoicePaused(voice, isPaused); });
EM_JS(void, setSoundVolume, (float volume), { Module.sound.setVolume(volume); });
EM_JS(void, setSoundPaused, (bool isPaused), { Module.sound.setPaused(isPaused); });

} // namespace

void SoundDevice::Voice::setPaused(bool isPaused)
{
    // Stores the new state and compares the old one, so the page hears only of changes.
    if (isPaused != std::exchange(_isPaused, isPaused))
        setVoicePaused(_number, isPaused);
}

void SoundDevice::Voice::stop()
{
    stopVoice(_number);
}

std::shared_ptr<SoundDevice::Voice> SoundDevice::play(std::shared_ptr<const Sound::Samples> samples,
                                                      double offset, int times, float volume, bool isPaused)
{
    if (_isSilent)
        return nullptr;
    const auto voice = std::make_shared<Voice>(startVoice(samples->values.data(), samples->values.size(),
                                                          Sound::Samples::RATE, offset, times, volume));
    voice->setPaused(isPaused);
    return voice;
}

void SoundDevice::setVolume(float volume)
{
    setSoundVolume(volume);
}

void SoundDevice::setPaused(bool isPaused)
{
    setSoundPaused(isPaused);
}

} // namespace stage
