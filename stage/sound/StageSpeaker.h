#pragma once

#include "stage/sound/Sound.h"
#include "stage/sound/SoundDevice.h"

#include <memory>
#include <vector>

namespace stage
{

// The speaker of the stage. Sounds end by the stage's clock, so they last as long without a sound device.
class StageSpeaker : public Speaker
{
public:
    StageSpeaker();
    ~StageSpeaker() override;

    Channel play(Steps& owner, const Ref<Sound>& sound, Playback playback) override;
    void stopAll() override;
    float volume() const override { return _volume; }
    void setVolume(float volume) override;

private:
    struct PlayingSound;
    void pauseWithOwners();

    SoundDevice _device;
    float _volume = 1;
    std::vector<std::weak_ptr<PlayingSound>> _playingSounds;
};

} // namespace stage
