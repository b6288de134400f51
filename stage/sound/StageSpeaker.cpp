#include "stage/sound/StageSpeaker.h"

#include "stage/Stage.h"

#include <SDL.h>
#include <algorithm>

namespace stage
{

// Lives as long as the step that ends the sound: whatever drops that step also silences the device.
struct StageSpeaker::Playing
{
    const Steps& owner;
    std::shared_ptr<Mixer::Voice> voice; // null without a device, and once the sound has ended by itself
    Channel channel;

    ~Playing()
    {
        if (voice)
            voice->stop();
    }
};

StageSpeaker::StageSpeaker()
{
    SDL_AudioSpec spec{};
    spec.freq = Sound::Samples::RATE;
    spec.format = AUDIO_F32SYS;
    spec.channels = 1;
    spec.samples = 512;
    spec.userdata = &_mixer;
    spec.callback = [](void* mixer, Uint8* bytes, int size) {
        static_cast<Mixer*>(mixer)->mix({reinterpret_cast<float*>(bytes), size / sizeof(float)});
    };
    Stage& stage = Stage::get();
    if (!stage.options().isSilent && SDL_InitSubSystem(SDL_INIT_AUDIO) == 0)
        _device = SDL_OpenAudioDevice(nullptr, false, &spec, nullptr, 0);
    SDL_PauseAudioDevice(_device, !stage.isActive());
    stage.onActivate([this] { SDL_PauseAudioDevice(_device, false); });
    stage.onDeactivate([this] { SDL_PauseAudioDevice(_device, true); });
    stage.steps().always([this](double) { followOwners(); });
}

StageSpeaker::~StageSpeaker()
{
    SDL_CloseAudioDevice(_device);
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

Speaker::Channel StageSpeaker::play(Steps& owner, const Ref<Sound>& sound, Playback playback)
{
    // Without a sound there is nothing to hear, but somebody may wait for its end.
    const double once = sound ? sound->duration() : 0;
    const double offset = std::clamp(playback.offset, 0., once);
    if (sound && _onPlay)
        _onPlay(*sound);
    const auto playing = std::make_shared<Playing>(owner);
    if (sound && _device)
    {
        playing->voice = std::make_shared<Mixer::Voice>(
            sound->_samples, static_cast<std::size_t>(offset * Sound::Samples::RATE), playback.times,
            playback.volume);
        playing->voice->setHeld(!owner.isRunning());
        _mixer.add(playing->voice);
    }
    playing->channel = Channel(owner.after(once * playback.times - offset,
                                           [playing, then = std::move(playback.then)]
                                           {
                                               playing->voice = nullptr; // its last moment may still be heard
                                               if (then)
                                                   then();
                                           }));
    _playing.push_back(playing);
    return playing->channel;
}

void StageSpeaker::stopAll()
{
    for (const auto& each : std::exchange(_playing, {}))
        if (const auto playing = each.lock())
            playing->channel.stop();
}

void StageSpeaker::setVolume(float volume)
{
    _volume = volume;
    _mixer.setVolume(volume);
}

void StageSpeaker::followOwners()
{
    std::erase_if(_playing, [](const auto& playing) { return playing.expired(); });
    for (const auto& each : _playing)
        if (const auto playing = each.lock(); playing && playing->voice)
            playing->voice->setHeld(!playing->owner.isRunning());
}

std::unique_ptr<Speaker> makeSpeaker()
{
    return std::make_unique<StageSpeaker>();
}

} // namespace stage
