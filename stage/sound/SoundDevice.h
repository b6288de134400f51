#pragma once

#include "stage/sound/Mixer.h"

#include <cstdint>
#include <memory>

namespace stage
{

// The sound output of the machine. A machine without one is silent.
class SoundDevice
{
public:
    using Voice = Mixer::Voice;

    explicit SoundDevice(bool isSilent);
    ~SoundDevice();
    SoundDevice(const SoundDevice&) = delete;
    SoundDevice& operator=(const SoundDevice&) = delete;

    // Plays until the sound ends or the voice is stopped. Returns null without a device.
    std::shared_ptr<Voice> play(std::shared_ptr<const Sound::Samples> samples, double offset, int times,
                                float volume, bool isPaused);
    void setVolume(float volume) { _mixer.setVolume(volume); }
    void setPaused(bool isPaused);

private:
    Mixer _mixer;
    std::uint32_t _deviceId = 0;
};

} // namespace stage
