#pragma once

#include "stage/sound/Sound.h"

#include <map>
#include <string>

// One activity's sounds by what they mean. A game plays "sound_correct"; its data document says which sound
// that is. Sounds end when the activity is paused or removed.
class SoundManager
{
public:
    static constexpr const char* SELECT = "sound_select";
    static constexpr const char* CORRECT = "sound_correct";
    static constexpr const char* WRONG = "sound_wrong";
    static constexpr const char* SUCCESS = "sound_success";
    static constexpr const char* FAIL = "sound_fail";
    static constexpr const char* SHUFFLE = "sound_shuffle";
    static constexpr const char* BEEP = "sound_beep";
    static constexpr const char* BGM = "sound_bgm"; // background music, which repeats at half volume

    explicit SoundManager(stage::Steps& activitySteps) : _playingSteps(activitySteps) {}

    void addSound(const std::string& name, stage::Ref<stage::Sound> sound);
    // Plays nothing if no sound has that name.
    void playSound(const std::string& name, stage::Playback playback = {});
    // Stops the sound that playSound() last played under that name.
    void stopSound(const std::string& name);
    // Plays music, and stops the music that playSoundTrack() played before.
    void playSoundTrack(const std::string& name, stage::Playback playback = {});
    void stopSoundTrack() { _soundTrackChannel.stop(); }
    void stopAll() { _playingSteps.clear(); }
    // Turns all sounds of the app off, or on again.
    static void muteSound();

private:
    stage::Speaker::Channel play(const std::string& name, stage::Playback playback);

    std::map<std::string, stage::Ref<stage::Sound>> _sounds;
    std::map<std::string, stage::Speaker::Channel> _soundChannels; // of the last sound played under each name
    stage::Speaker::Channel _soundTrackChannel;
    stage::Steps _playingSteps;
};
