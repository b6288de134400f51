/*
 * Mixes voices into one block of samples. Mixer::mix() clears the block, lets the voices add
 * themselves, drops those that are over, then scales and limits the sum. Pausing and stopping only
 * set atomic flags, which addTo() turns into a fade.
 */
#include "stage/sound/Mixer.h"

#include <algorithm>
#include <cmath>

namespace stage
{

namespace
{

// A fade from 1 to silence takes 0.005 * 44100, about 221 samples.
constexpr float FADE_PER_SAMPLE = 1 / (0.005f * Sound::Samples::RATE);

// Compresses loud values, so that many sounds at once aren't clipped.
float limited(float value)
{
    constexpr float KNEE = 0.7f;
    const float excess = std::abs(value) - KNEE;
    // Stays continuous at the knee and within 1: an input of 1 gives 0.7 + 0.3 * tanh(1), about
    // 0.93.
    return excess <= 0 ? value : std::copysign(KNEE + (1 - KNEE) * std::tanh(excess / (1 - KNEE)), value);
}

} // namespace

// Starting in the middle of a sound would click, so the gain then rises from 0.
Mixer::Voice::Voice(std::shared_ptr<const Sound::Samples> samples, std::size_t start, int times, float volume)
    : _samples(std::move(samples)), _position(start), _playsLeft(times), _volume(volume),
      _gain(start == 0 ? volume : 0)
{
}

bool Mixer::Voice::addTo(std::span<float> sum)
{
    const bool isStopped = _isStopped;
    const float target = isStopped || _isPaused ? 0 : _volume;
    for (float& value : sum)
    {
        _gain = std::clamp(target, _gain - FADE_PER_SAMPLE, _gain + FADE_PER_SAMPLE);
        // Once faded out, a paused voice stays in the mixer and keeps its position; a stopped one
        // is dropped.
        if (_gain == 0 && target == 0)
            return !isStopped;
        if (_position >= _samples->values.size())
        {
            // With two plays, the first end leaves 1 and starts again, the second leaves 0.
            // Without the check for empty samples, the read below would go past the end.
            if (--_playsLeft <= 0 || _samples->values.empty())
                return false;
            _position = 0;
        }
        value += _gain * _samples->values[_position++];
    }
    return true;
}

void Mixer::add(std::shared_ptr<Voice> voice)
{
    const std::lock_guard lock(_mutex);
    _voices.push_back(std::move(voice));
}

void Mixer::mix(std::span<float> out)
{
    std::fill(out.begin(), out.end(), 0.f);
    const std::lock_guard lock(_mutex);
    std::erase_if(_voices, [out](const auto& voice) { return !voice->addTo(out); });
    for (float& value : out)
        value = limited(value * _volume);
}

} // namespace stage
