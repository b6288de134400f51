/*
 * Switches a clip between named animations; act() and actOnce() both go through begin(), which
 * sets up everything that differs between them.
 */
#include "app/kit/Actor.h"

using namespace stage;

Actor::Actor(Ref<Assets> assets, std::string_view animation, Style style)
    : Clip(assets->textures(animation), style.framesPerSecond), _assets(std::move(assets)),
      _anchor(style.anchor)
{
    act(animation);
}

void Actor::act(std::string_view animation)
{
    begin(animation, true, {});
}

void Actor::actOnce(std::string_view animation, std::function<void()> then)
{
    begin(animation, false, std::move(then));
}

void Actor::begin(std::string_view animation, bool isLooping, std::function<void()> then)
{
    setFrames(_assets->textures(animation));
    // Comes after setFrames(), as pictures differ in size: 100 x 80 with anchor (0.5, 1) gives
    // pivot (50, 80).
    setPivot(texture()->width() * _anchor.x, texture()->height() * _anchor.y);
    setLooping(isLooping);
    onEnd(std::move(then));
    play();
}
