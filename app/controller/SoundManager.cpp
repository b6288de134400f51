#include "app/controller/SoundManager.h"

#include "stage/Stage.h"
#include "stage/base/Log.h"

void SoundManager::addSound(const std::string& name, stage::Ref<stage::Sound> sound)
{
    _sounds[name] = {std::move(sound), {}};
}

void SoundManager::playSound(const std::string& name, stage::Playback playback)
{
    const auto found = _sounds.find(name);
    if (found == _sounds.end())
        return stage::logLine("The game's data document binds no sound to \"" + name + "\".");
    if (!found->second.sound)
        return; // said when it was bound
    if (name == BGM && !playback.then)
        playback.then = [this] { playSound(BGM, {.volume = 0.5f}); };
    Entry& entry = found->second;
    entry.channel = stage::Stage::get().speaker().play(_playing, entry.sound, std::move(playback));
}

void SoundManager::stopSound(const std::string& name)
{
    if (const auto found = _sounds.find(name); found != _sounds.end())
        found->second.channel.stop();
}
