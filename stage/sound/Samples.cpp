#include "stage/sound/Samples.h"

#include <SDL.h>

namespace stage
{

std::shared_ptr<const Sound::Samples> readSound(const std::filesystem::path& path)
{
    SDL_AudioSpec spec;
    Uint8* bytes = nullptr;
    Uint32 size = 0;
    if (!SDL_LoadWAV(path.c_str(), &spec, &bytes, &size))
        return nullptr;

    const std::unique_ptr<SDL_AudioStream, decltype(&SDL_FreeAudioStream)> stream(
        SDL_NewAudioStream(spec.format, spec.channels, spec.freq, AUDIO_F32SYS, 1, Sound::Samples::RATE),
        SDL_FreeAudioStream);
    const bool isRead = stream && SDL_AudioStreamPut(stream.get(), bytes, static_cast<int>(size)) == 0
        && SDL_AudioStreamFlush(stream.get()) == 0;
    SDL_FreeWAV(bytes);
    if (!isRead)
        return nullptr;

    auto samples = std::make_shared<Sound::Samples>();
    samples->values.resize(SDL_AudioStreamAvailable(stream.get()) / sizeof(float));
    SDL_AudioStreamGet(stream.get(), samples->values.data(),
                       static_cast<int>(samples->values.size() * sizeof(float)));
    return samples;
}

} // namespace stage
