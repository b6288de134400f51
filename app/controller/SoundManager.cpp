/*
 * Plays sounds looked up by name and keeps the channel of the last one under each name, so that it
 * can be stopped. The sounds run on the manager's own steps, so clearing those ends them together.
 */
#include "app/controller/SoundManager.h"

#include "stage/Stage.h"
#include "stage/base/Log.h"

void SoundManager::addSound(const std::string& name, stage::Ref<stage::Sound> sound)
{
    _sounds[name] = std::move(sound);
}

void SoundManager::playSound(const std::string& name, stage::Playback playback)
{
    // The repeat passes no `then`, so it is given this one again and the music loops. A caller's
    // own `then` takes the place of the repetition.
    if (name == BGM && !playback.then)
        playback.then = [this] { playSound(BGM, {.volume = 0.5f}); };
    _soundChannels[name] = play(name, std::move(playback));
}

void SoundManager::stopSound(const std::string& name)
{
    _soundChannels[name].stop();
}

void SoundManager::playSoundTrack(const std::string& name, stage::Playback playback)
{
    // Comes first because the next line overwrites the old channel. The old music stops even if
    // the new name has no sound.
    stopSoundTrack();
    _soundTrackChannel = play(name, std::move(playback));
}

void SoundManager::muteSound()
{
    stage::Speaker& speaker = stage::Stage::get().speaker();
    speaker.setVolume(speaker.volume() > 0 ? 0 : 1);
}

stage::Speaker::Channel SoundManager::play(const std::string& name, stage::Playback playback)
{
    const auto found = _sounds.find(name);
    if (found == _sounds.end())
        stage::logLine("The game's data document binds no sound to \"" + name + "\".");
    if (found == _sounds.end() || !found->second) // a null sound is a missing file, already logged
        return {};
    return stage::Stage::get().speaker().play(_playingSteps, found->second, std::move(playback));
}
