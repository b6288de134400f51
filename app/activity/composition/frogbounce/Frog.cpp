/*
 * Draws a frog as two clips, body and eyes, that play matching animations. The public moods go
 * through animate(), which sets both clips up afresh; idle() and dive() then adjust what it has
 * set, so their extra lines must come after that call.
 */
#include "app/activity/composition/frogbounce/Frog.h"

#include "app/activity/composition/frogbounce/Pond.h"
#include "stage/Stage.h"

using namespace stage;

namespace frogbounce
{

namespace
{

constexpr Color COLORS[Pond::KIND_COUNT] = {0x6F2784, 0xED255C, 0x14BEF0, 0x529535, 0xDD8BBA, 0xFFFF00};
constexpr float FRAME_RATE = 24, CALM_FRAME_RATE = 12;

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

void Frog::animate(const std::string& bodyPictures, const std::string& eyesPictures, bool isLooping)
{
    // An earlier dive() may have hidden the frog.
    show();
    for (const auto& [clip, frames] : {std::pair{_body, bodyPictures}, std::pair{_eyes, eyesPictures}})
    {
        clip->setFrames(textures(frames));
        clip->setLooping(isLooping);
        clip->setRate(FRAME_RATE);
        // Drops the listener of an earlier dive(), which would otherwise hide the frog at the end
        // of another animation.
        clip->onEnd({});
        clip->play();
    }
}

void Frog::idle()
{
    animate("frog_idle_", "frog_idleeye_", true);
    const int startFrame = Stage::get().random().below(_eyes->frameCount()); // so that not all blink at once
    // Both clips get the same frame, so that the eyes stay in step with the body.
    for (const auto& clip : {_body, _eyes})
    {
        clip->setRate(CALM_FRAME_RATE);
        clip->setFrame(startFrame);
    }
}

void Frog::jump()
{
    animate("frog_jump_", "frog_jumpeye_", false);
}

void Frog::dive()
{
    animate("frog_dig_", "frog_digeye_", false);
    _body->onEnd([this] { hide(); });
}

void Frog::rejoice()
{
    animate("frog_bonus_", "frog_successeye_", true);
}

void Frog::smile()
{
    animate("frog_correct_body", "frog_correct_eye", true);
}

} // namespace frogbounce
