#pragma once

#include "app/view/base/GameContent.h"
#include "stage/display/Node.h"

#include <optional>
#include <string>
#include <string_view>
#include <vector>

// A display object of a game, with the game's pictures, sounds and data at hand: the board, the screens, and
// pieces that need them. Pass each the `content()` of the object that makes it:
//     add<Pillar>(content(), kind)
class GameNode : public stage::Node
{
public:
    explicit GameNode(stage::Ref<GameContent> content) : _content(std::move(content)) {}

    const stage::Ref<GameContent>& content() const { return _content; }
    const ActivityDocument& document() const { return _content->document; }
    stage::Ref<stage::Texture> texture(std::string_view name) const
    {
        return _content->assets->texture(name);
    }
    // All pictures whose names begin with the prefix, sorted by name.
    std::vector<stage::Ref<stage::Texture>> textures(std::string_view prefix) const
    {
        return _content->assets->textures(prefix);
    }
    // The one Thing that the whole game shares, see GameContent::shared().
    template <class Thing> Thing& shared() const { return _content->shared<Thing>(); }
    // Plays a sound by its meaning: SoundManager::CORRECT, or a name of the game's own.
    void play(const std::string& sound) const { _content->sounds.playSound(sound); }
    // Plays the sound for right or wrong, and raises the event, bubbling, with its "result" and the place
    // from which the points rise.
    void report(const char* event, bool isRight, std::optional<stage::Point> place = {});

protected:
    GameNode() = default; // for the activity, which makes the content itself

    stage::Ref<GameContent> _content;
};
