/*
 * Computes how long a sound lasts from its sample count: 22050 values at 44100 per second give 0.5
 * seconds.
 */
#include "stage/sound/Samples.h"

namespace stage
{

Sound::Sound(std::string name, std::shared_ptr<const Samples> samples)
    : _name(std::move(name)), _samples(std::move(samples))
{
}

Sound::~Sound() = default;

double Sound::duration() const
{
    return static_cast<double>(_samples->values.size()) / Samples::RATE;
}

} // namespace stage
