#pragma once

#include "stage/sound/Samples.h"

#include <memory>

namespace stage
{

// Plays sounds through the browser, which mixes them by itself.
class SoundDevice
{
public:
    class Voice
    {
    public:
        explicit Voice(int number) : _number(number) {}
        void setPaused(bool isPaused);
        void stop();

    private:
        int _number;
        bool _isPaused = false;
    };

    explicit SoundDevice(bool isSilent) : _isSilent(isSilent) {}

    // Plays until the sound ends or the voice is stopped. Returns null when the device is silent.
    std::shared_ptr<Voice> play(std::shared_ptr<const Sound::Samples> samples, double offset, int times,
                                float volume, bool isPaused);
    void setVolume(float volume);
    void setPaused(bool isPaused);

private:
    bool _isSilent;
};

} // namespace stage
