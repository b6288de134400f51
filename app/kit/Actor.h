#pragma once

#include "stage/assets/Assets.h"
#include "stage/display/Clip.h"

#include <functional>
#include <string_view>

// A figure that has several animations and plays one at a time: it idles, runs, jumps. An animation is named
// by the prefix that its pictures' names share:
//     _crab = add<Actor>(content()->assets, "crab_idle_", Actor::Style{.anchor = {0.5f, 1}});
//     _crab->act("crab_push_");
//     _crab->actOnce("crab_jump_", [this] { _crab->act("crab_idle_"); });
class Actor : public stage::Clip
{
public:
    struct Style
    {
        float framesPerSecond = 24;
        // The point of the picture that lies at the figure's position, as fractions of the picture's size:
        // the middle, or (0.5, 1) for the figure's feet.
        stage::Point anchor = {0.5f, 0.5f};
    };
    Actor(stage::Ref<stage::Assets> assets, std::string_view animation, Style style);
    Actor(stage::Ref<stage::Assets> assets, std::string_view animation)
        : Actor(std::move(assets), animation, Style{})
    {
    }

    // Plays an animation in a loop, until the next call.
    void act(std::string_view animation);
    // Plays an animation once, stays at its last picture and calls `then`.
    void actOnce(std::string_view animation, std::function<void()> then = {});

private:
    void begin(std::string_view animation, bool isLooping, std::function<void()> then);

    stage::Ref<stage::Assets> _assets;
    stage::Point _anchor;
};
