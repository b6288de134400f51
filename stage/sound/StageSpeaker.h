#pragma once

#include "stage/sound/Sound.h"
#include "stage/sound/SoundDevice.h"

#include <memory>
#include <vector>

namespace stage
{

// The device's speaker. The stage's clock decides when a sound ends; the device, if there is one, only
// follows.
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
    struct Playing;
    void followOwners();

    SoundDevice _device;
    float _volume = 1;
    std::vector<std::weak_ptr<Playing>> _playing;
};

} // namespace stage
