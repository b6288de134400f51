#include "app/activity/composition/frogbounce/Frog.h"

#include "app/activity/composition/frogbounce/Pond.h"
#include "stage/Stage.h"

using namespace stage;

namespace frogbounce
{

namespace
{

constexpr Color COLORS[Pond::KIND_COUNT] = {0x6F2784, 0xED255C, 0x14BEF0, 0x529535, 0xDD8BBA, 0xFFFF00};
constexpr float RATE = 24, CALM_RATE = 12;

} // namespace

Frog::Frog(Ref<GameContent> content, int kind)
    : GameNode(std::move(content)), _body(add<Clip>(textures("frog_idle_"))),
      _eyes(add<Clip>(textures("frog_idleeye_")))
{
    setName("kind_" + std::to_string(kind));
    _body->setTint(COLORS[kind]);
    idle();
    alignPivot(0.5f, 1);
}

void Frog::pose(const std::string& bodyPictures, const std::string& eyesPictures, bool isLooping)
{
    show();
    for (const auto& [clip, frames] : {std::pair{_body, bodyPictures}, std::pair{_eyes, eyesPictures}})
    {
        clip->setFrames(textures(frames));
        clip->setLooping(isLooping);
        clip->setRate(RATE);
        clip->onEnd({});
        clip->play();
    }
}

void Frog::idle()
{
    pose("frog_idle_", "frog_idleeye_", true);
    const int startFrame = Stage::get().random().below(_eyes->frameCount()); // or all would blink together
    for (const auto& clip : {_body, _eyes})
    {
        clip->setRate(CALM_RATE);
        clip->setFrame(startFrame);
    }
}

void Frog::jump()
{
    pose("frog_jump_", "frog_jumpeye_", false);
}

void Frog::dive()
{
    pose("frog_dig_", "frog_digeye_", false);
    _body->onEnd([this] { hide(); });
}

void Frog::rejoice()
{
    pose("frog_bonus_", "frog_successeye_", true);
}

void Frog::smile()
{
    pose("frog_correct_body", "frog_correct_eye", true);
}

} // namespace frogbounce
