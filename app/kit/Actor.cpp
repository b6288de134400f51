#include "app/kit/Actor.h"

using namespace stage;

Actor::Actor(Ref<Assets> assets, std::string_view film, Stance stance)
    : Clip(assets->textures(film), stance.framesPerSecond), _assets(std::move(assets)), _anchor(stance.anchor)
{
    act(film);
}

void Actor::act(std::string_view film)
{
    begin(film, true, {});
}

void Actor::actOnce(std::string_view film, std::function<void()> then)
{
    begin(film, false, std::move(then));
}

void Actor::begin(std::string_view film, bool isLooping, std::function<void()> then)
{
    setFrames(_assets->textures(film));
    setPivot(texture()->width() * _anchor.x, texture()->height() * _anchor.y);
    setLooping(isLooping);
    onEnd(std::move(then));
    play();
}
