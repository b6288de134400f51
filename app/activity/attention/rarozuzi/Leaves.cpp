/*
 * Keeps a fixed set of leaves falling by moving each a little every frame and sending it back to
 * the top once it has left the screen. The constructor gives each its column, speed and spin,
 * which advance() then only reads.
 */
#include "app/activity/attention/rarozuzi/Leaves.h"

#include "stage/Stage.h"

using namespace stage;

namespace rarozuzi
{

namespace
{

constexpr int LEAF_COUNT = 10;
constexpr float MARGIN = 64; // leaves fall from this far above the screen to as far below it
constexpr float MAX_SWAY = 40;

} // namespace

Leaves::Leaves(Ref<GameContent> content) : GameNode(std::move(content))
{
    setTouchable(false);
    const auto pictures = textures("leaves_");
    Random& random = Stage::get().random();
    for (int i = 0; i < LEAF_COUNT; ++i)
    {
        const auto picture = add<Image>(pictures[i % pictures.size()]);
        picture->alignPivot();
        // Random starting heights keep the leaves from falling in one line.
        picture->setY(static_cast<float>(random.between(-MARGIN, Stage::get().height())));
        // Each leaf gets the middle of its own tenth of the width: the first at 5 percent, the
        // last at 95.
        _leaves.push_back({picture, Stage::WIDTH * (i + 0.5f) / LEAF_COUNT,
                           static_cast<float>(random.between(150, 270)),
                           static_cast<float>(random.between(-1.5, 1.5))});
    }
    steps().everyFrame([this](double elapsed) { advance(elapsed); });
}

void Leaves::advance(double elapsed)
{
    const auto seconds = static_cast<float>(elapsed);
    for (const auto& [picture, x, speed, spin] : _leaves)
    {
        const float y = picture->y() + speed * seconds;
        const float wrappedY = y > Stage::get().height() + MARGIN ? -MARGIN : y;
        // The sway follows from the height alone, so it never adds up to a drift; one swing takes
        // about 565 units of fall. The jump at the wrap happens out of sight.
        picture->setPosition(x + MAX_SWAY * std::sin(wrappedY / 90), wrappedY);
        picture->setRotation(picture->rotation() + spin * seconds);
    }
}

} // namespace rarozuzi
