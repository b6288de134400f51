#pragma once

#include "stage/sound/Sound.h"

#include <string_view>
#include <vector>

namespace stage
{

// What a sound is made of: one channel, as the speaker plays it.
struct Sound::Samples
{
    static constexpr int RATE = 44100; // per second

    std::vector<float> values; // -1 to 1
};

// Reads the content of a WAVE file of 16 bits, one channel and `Samples::RATE`. Null for anything else.
std::shared_ptr<const Sound::Samples> readSound(std::string_view bytes);

} // namespace stage
