#include "stage/sound/Samples.h"

namespace stage
{

namespace
{

// Numbers in the file have their lowest byte first.
template <class Number> Number numberAt(std::string_view bytes, std::size_t position)
{
    Number number = 0;
    for (std::size_t i = 0; i < sizeof number; ++i)
        number |= static_cast<Number>(static_cast<unsigned char>(bytes[position + i])) << (8 * i);
    return number;
}

} // namespace

// A RIFF file is a row of chunks: four letters, a size, and that many bytes, padded to an even number.
std::shared_ptr<const Sound::Samples> readSound(std::string_view bytes)
{
    if (bytes.size() < 12 || !bytes.starts_with("RIFF") || bytes.compare(8, 4, "WAVE") != 0)
        return nullptr;

    bool isKnownFormat = false;
    for (std::size_t chunkStart = 12; chunkStart + 8 <= bytes.size();)
    {
        const std::string_view name = bytes.substr(chunkStart, 4);
        const std::size_t start = chunkStart + 8;
        const std::size_t size =
            std::min<std::size_t>(numberAt<std::uint32_t>(bytes, chunkStart + 4), bytes.size() - start);
        if (name == "fmt " && size >= 16)
            isKnownFormat = numberAt<std::uint16_t>(bytes, start) == 1 // plain samples
                && numberAt<std::uint16_t>(bytes, start + 2) == 1      // one channel
                && numberAt<std::uint32_t>(bytes, start + 4) == Sound::Samples::RATE
                && numberAt<std::uint16_t>(bytes, start + 14) == 16; // bits
        if (name == "data" && isKnownFormat)
        {
            auto samples = std::make_shared<Sound::Samples>();
            samples->values.reserve(size / 2);
            for (std::size_t position = start; position + 2 <= start + size; position += 2)
                samples->values.push_back(static_cast<std::int16_t>(numberAt<std::uint16_t>(bytes, position))
                                          / 32768.f);
            return samples;
        }
        chunkStart = start + size + size % 2;
    }
    return nullptr;
}

} // namespace stage
