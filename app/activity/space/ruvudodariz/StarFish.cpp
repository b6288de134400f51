/*
 * Puts a starfish picture into a bubble and makes it seem to turn by narrowing it to three
 * quarters of its width and widening it again, endlessly.
 */
#include "app/activity/space/ruvudodariz/StarFish.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace ruvudodariz
{

StarFish::StarFish(Ref<GameContent> content, int kind) : GameNode(std::move(content))
{
    setTouchable(false);
    const auto pictures = textures("starfish_");
    add<Image>(texture("bubble"))->alignPivot();
    const auto star = add<Image>(pictures[kind % pictures.size()]);
    star->alignPivot();

    constexpr double TURN_TIME = 1, MAX_EXTRA_TIME = 0.5;
    // Each half lasts 1 to 1.5 seconds, so that several starfish don't turn in step.
    const auto randomSeconds = [] { return TURN_TIME + Stage::get().random().between(0, MAX_EXTRA_TIME); };
    timeline()
        .move(*star, randomSeconds(), {.scaleX = 0.75f})
        .move(*star, randomSeconds(), {.scaleX = 1})
        .repeat();
}

} // namespace ruvudodariz
