/*
 * Covers the screen with a dark veil, a turning icon in the middle and a message below it. The
 * node starts out visible, so its owner has to hide it until it is needed. The step for each frame
 * goes on while the veil is hidden but leaves the angle alone, so the icon later turns on from
 * where it stopped.
 */
#include "app/view/profile/Preloader.h"

#include "app/AppState.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace profile
{

namespace
{

constexpr float ANGULAR_VELOCITY = 4.5f; // radians per second
constexpr float FONT_SIZE = 32;

} // namespace

Preloader::Preloader()
{
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height, BLACK, 0.75f);

    const auto spinner = add<Image>(AppState::get().assets->texture("icon_preloader"));
    spinner->alignPivot();
    spinner->setPosition(Stage::WIDTH / 2, std::floor(height / 2));
    _message = add<Text>("wait a moment",
                         TextStyle{.size = FONT_SIZE,
                                   .width = Stage::WIDTH,
                                   .height = 2 * FONT_SIZE,
                                   .align = Align::CENTER,
                                   .alignY = AlignY::MIDDLE});
    // Has to follow the placing of the icon, whose lower edge is read here.
    _message->setY(spinner->bounds().bottom());

    steps().everyFrame(
        [this, spinner = spinner.get()](double elapsed)
        {
            // Scaling by the elapsed time keeps the speed equal at any frame rate: at 60 frames a
            // second each adds 4.5 / 60 = 0.075 radians.
            if (isVisible())
                spinner->setRotation(spinner->rotation() + ANGULAR_VELOCITY * static_cast<float>(elapsed));
        });
}

} // namespace profile
