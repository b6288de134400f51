#pragma once

#include "stage/sound/Samples.h"

#include <atomic>
#include <memory>
#include <mutex>
#include <span>
#include <vector>

namespace stage
{

// Adds up the sounds that play at the same time. The sound device's own thread calls mix() whenever
// it needs more samples.
class Mixer
{
public:
    class Voice
    {
    public:
        Voice(std::shared_ptr<const Sound::Samples> samples, std::size_t start, int times, float volume);

        void setPaused(bool isPaused) { _isPaused = isPaused; }
        void stop() { _isStopped = true; }

    private:
        friend class Mixer;
        bool addTo(std::span<float> sum); // returns false once the voice is over

        std::shared_ptr<const Sound::Samples> _samples;
        std::size_t _position;
        int _playsLeft;
        float _volume;
        float _gain; // moves gradually to the volume or to silence: a jump would click
        std::atomic<bool> _isPaused = false;
        std::atomic<bool> _isStopped = false;
    };

    void add(std::shared_ptr<Voice> voice);
    void setVolume(float volume) { _volume = volume; }
    void mix(std::span<float> out);

private:
    std::mutex _mutex;
    std::vector<std::shared_ptr<Voice>> _voices;
    std::atomic<float> _volume = 1;
};

} // namespace stage
