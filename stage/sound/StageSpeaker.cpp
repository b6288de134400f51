#include "stage/sound/StageSpeaker.h"

#include "stage/Stage.h"

#include <algorithm>

namespace stage
{

// Lives as long as the step that ends the sound: whatever drops that step also stops the sound.
struct StageSpeaker::Playing
{
    const Steps& owner;
    std::shared_ptr<SoundDevice::Voice> voice; // null without a device, and once the sound has ended
    Channel channel;

    ~Playing()
    {
        if (voice)
            voice->stop();
    }
};

StageSpeaker::StageSpeaker() : _device(Stage::get().options().isSilent)
{
    Stage& stage = Stage::get();
    _device.setPaused(!stage.isActive());
    stage.onActivate([this] { _device.setPaused(false); });
    stage.onDeactivate([this] { _device.setPaused(true); });
    stage.steps().everyFrame([this](double) { followOwners(); });
}

StageSpeaker::~StageSpeaker() = default;

Speaker::Channel StageSpeaker::play(Steps& owner, const Ref<Sound>& sound, Playback playback)
{
    // A null sound can't be heard, but somebody may wait for its end.
    const double duration = sound ? sound->duration() : 0;
    const double offset = std::clamp(playback.offset, 0., duration);
    if (sound && _onPlay)
        _onPlay(*sound);
    const auto playing = std::make_shared<Playing>(owner);
    if (sound)
        playing->voice =
            _device.play(sound->_samples, offset, playback.times, playback.volume, !owner.isRunning());
    playing->channel = Channel(owner.after(duration * playback.times - offset,
                                           [playing, then = std::move(playback.then)]
                                           {
                                               playing->voice =
                                                   nullptr; // or ~Playing would cut off the sound's end
                                               if (then)
                                                   then();
                                           }));
    _playing.push_back(playing);
    return playing->channel;
}

void StageSpeaker::stopAll()
{
    for (const auto& weakPlaying : std::exchange(_playing, {}))
        if (const auto playing = weakPlaying.lock())
            playing->channel.stop();
}

void StageSpeaker::setVolume(float volume)
{
    _volume = volume;
    _device.setVolume(volume);
}

void StageSpeaker::followOwners()
{
    std::erase_if(_playing, [](const auto& playing) { return playing.expired(); });
    for (const auto& weakPlaying : _playing)
        if (const auto playing = weakPlaying.lock(); playing && playing->voice)
            playing->voice->setPaused(!playing->owner.isRunning());
}

std::unique_ptr<Speaker> makeSpeaker()
{
    return std::make_unique<StageSpeaker>();
}

} // namespace stage
