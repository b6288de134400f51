/*
 * Feeds an SDL audio device from a Mixer. The device's callback pulls samples on SDL's own thread,
 * while play() only adds a voice to that mixer. If silence is wanted or opening fails, the device
 * id stays 0 and play() returns null.
 */
#include "stage/sound/SoundDevice.h"

#include <SDL.h>

namespace stage
{

namespace
{

void ignoreMessage(const char* file, int line, const char* function, int code, const char* format, ...) {}

// Keeps the system's sound library from filling the terminal with complaints where there is no device.
void silenceComplaints()
{
    static void* const library = SDL_LoadObject("libasound.so.2");
    if (auto* const setHandler = reinterpret_cast<int (*)(decltype(&ignoreMessage))>(
            SDL_LoadFunction(library, "snd_lib_error_set_handler")))
        setHandler(&ignoreMessage);
}

} // namespace

SoundDevice::SoundDevice(bool isSilent)
{
    SDL_AudioSpec spec{};
    spec.freq = Sound::Samples::RATE;
    spec.format = AUDIO_F32SYS;
    spec.channels = 1;
    spec.samples = 512;
    spec.userdata = &_mixer;
    spec.callback = [](void* mixer, Uint8* bytes, int size) {
        // SDL gives the size in bytes: 2048 bytes are 512 samples.
        static_cast<Mixer*>(mixer)->mix({reinterpret_cast<float*>(bytes), size / sizeof(float)});
    };
    if (isSilent)
        return;
    silenceComplaints();
    // The last 0 allows no deviation from the spec, so SDL converts if the hardware differs. A
    // newly opened device is paused until setPaused(false).
    if (SDL_InitSubSystem(SDL_INIT_AUDIO) == 0)
        _deviceId = SDL_OpenAudioDevice(nullptr, false, &spec, nullptr, 0);
}

SoundDevice::~SoundDevice()
{
    // Ends the callback before the mixer it uses is destroyed.
    SDL_CloseAudioDevice(_deviceId);
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

std::shared_ptr<SoundDevice::Voice> SoundDevice::play(std::shared_ptr<const Sound::Samples> samples,
                                                      double offset, int times, float volume, bool isPaused)
{
    if (!_deviceId)
        return nullptr;
    auto voice = std::make_shared<Voice>(
        std::move(samples), static_cast<std::size_t>(offset * Sound::Samples::RATE), times, volume);
    // Must come before add(), since the audio thread may mix the voice right afterwards.
    voice->setPaused(isPaused);
    _mixer.add(voice);
    return voice;
}

void SoundDevice::setPaused(bool isPaused)
{
    SDL_PauseAudioDevice(_deviceId, isPaused);
}

} // namespace stage
