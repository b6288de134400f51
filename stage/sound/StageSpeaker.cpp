/*
 * Plays sounds on the device but times their end by the owner's steps. StageSpeaker::play() puts
 * the voice into a PlayingSound that is held by the end step, while the speaker keeps only a weak
 * pointer. Cancelling the step through the channel thus releases the PlayingSound, whose
 * destructor stops the voice. On each frame, pauseWithOwners() passes the running state of the
 * owners on to their voices.
 */
#include "stage/sound/StageSpeaker.h"

#include "stage/Stage.h"

#include <algorithm>

namespace stage
{

// Held by the step that runs when the sound ends: whatever drops that step also stops the sound.
struct StageSpeaker::PlayingSound
{
    const Steps& owner;
    std::shared_ptr<SoundDevice::Voice> voice; // null without a device, and once the sound has ended
    Channel channel;

    ~PlayingSound()
    {
        if (voice)
            voice->stop();
    }
};

StageSpeaker::StageSpeaker() : _device(Stage::get().options().isSilent)
{
    Stage& stage = Stage::get();
    // The two handlers below report only later changes, so the present state is set first.
    _device.setPaused(!stage.isActive());
    stage.onActivate([this] { _device.setPaused(false); });
    stage.onDeactivate([this] { _device.setPaused(true); });
    stage.steps().everyFrame([this](double) { pauseWithOwners(); });
}

StageSpeaker::~StageSpeaker() = default;

Speaker::Channel StageSpeaker::play(Steps& owner, const Ref<Sound>& sound, Playback playback)
{
    // A null sound can't be heard, but somebody may wait for its end.
    const double duration = sound ? sound->duration() : 0;
    const double offset = std::clamp(playback.offset, 0., duration);
    if (sound && _onPlay)
        _onPlay(*sound);
    const auto playingSound = std::make_shared<PlayingSound>(owner);
    if (sound)
        playingSound->voice =
            _device.play(sound->_samples, offset, playback.times, playback.volume, !owner.isRunning());
    // The offset shortens only the first play: a sound of 2 seconds, played 3 times from 0.5, ends
    // after 5.5 seconds. A null sound has the duration 0, so its end comes after 0 seconds.
    playingSound->channel = Channel(owner.after(duration * playback.times - offset,
                                                [playingSound, then = std::move(playback.then)]
                                                {
                                                    // ~PlayingSound() would cut off the last samples.
                                                    playingSound->voice = nullptr;
                                                    if (then)
                                                        then();
                                                }));
    _playingSounds.push_back(playingSound);
    return playingSound->channel;
}

void StageSpeaker::stopAll()
{
    // The list is emptied first, so the loop runs over one that nothing else can change. Cancelled
    // sounds don't call their `then`.
    for (const auto& weakSound : std::exchange(_playingSounds, {}))
        if (const auto playingSound = weakSound.lock())
            playingSound->channel.stop();
}

void StageSpeaker::setVolume(float volume)
{
    _volume = volume;
    _device.setVolume(volume);
}

void StageSpeaker::pauseWithOwners()
{
    // Sounds that ended or were stopped leave expired pointers behind, which would otherwise pile
    // up.
    std::erase_if(_playingSounds, [](const auto& playingSound) { return playingSound.expired(); });
    for (const auto& weakSound : _playingSounds)
        if (const auto playingSound = weakSound.lock(); playingSound && playingSound->voice)
            playingSound->voice->setPaused(!playingSound->owner.isRunning());
}

std::unique_ptr<Speaker> makeSpeaker()
{
    return std::make_unique<StageSpeaker>();
}

} // namespace stage
