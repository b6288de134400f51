#pragma once

#include "stage/base/Ref.h"
#include "stage/time/Steps.h"

#include <functional>
#include <memory>
#include <string>

namespace stage
{

// A sound, which can play several times at once. Without a sound device it is silent, but lasts as long.
class Sound : public Shared
{
public:
    struct Samples;
    Sound(std::string name, std::shared_ptr<const Samples> samples);
    ~Sound() override;

    const std::string& name() const { return _name; }
    double duration() const; // seconds

private:
    friend class StageSpeaker;
    std::string _name;
    std::shared_ptr<const Samples> _samples;
};

struct Playback
{
    static constexpr int FOREVER = 2147483647;

    double offset = 0; // seconds into the sound
    int times = 1;
    float volume = 1;
    // Called when the sound has ended by itself, not when it was stopped.
    std::function<void()> then;
};

// Plays sounds. The stage has one speaker (Stage::speaker).
class Speaker
{
public:
    // One play of a sound. Copies control the same play; once that is over, they do nothing.
    class Channel
    {
    public:
        Channel() = default;
        explicit Channel(Steps::Handle endStep) : _endStep(std::move(endStep)) {}
        bool isPlaying() const { return _endStep.isWaiting(); }
        void stop() { _endStep.cancel(); }

    private:
        Steps::Handle _endStep; // the step that runs when the sound ends
    };

    virtual ~Speaker() = default;
    // The sound pauses and stops together with the steps of `owner`.
    virtual Channel play(Steps& owner, const Ref<Sound>& sound, Playback playback = {}) = 0;
    virtual void stopAll() = 0;
    virtual float volume() const = 0;
    virtual void setVolume(float volume) = 0; // of all sounds

    // Called for every sound that is played, whether a device is there or not.
    void onPlay(std::function<void(const Sound&)> listener) { _onPlay = std::move(listener); }

protected:
    std::function<void(const Sound&)> _onPlay;
};

// Returns the device's speaker, or a silent one, for Stage::speaker().
std::unique_ptr<Speaker> makeSpeaker();

} // namespace stage
