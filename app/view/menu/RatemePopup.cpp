/*
 * Gives the base popup a fixed question with two answers and adds an animated clip above the
 * board.
 */
#include "app/view/menu/RatemePopup.h"

#include "app/AppState.h"
#include "stage/display/Clip.h"

using namespace stage;

namespace menu
{

RatemePopup::RatemePopup()
    : BasePopup("If you enjoy playing this app,\nrate me please.\nYour opinion is very important.\n"
                "It won't take long.\nWould you help us?",
                "OK", "Later")
{
    // The fox looks over the board's edge.
    constexpr float VISIBLE_HEIGHT = 150, FRAMES_PER_SECOND = 24;
    const auto fox = make<Clip>(AppState::get().assets->textures("fox_"), FRAMES_PER_SECOND);
    fox->setPosition(board().x, board().y - VISIBLE_HEIGHT);
    // Inserted at index 1 instead of at the end, so that the children from there on are drawn over
    // it.
    addAt(*fox, 1);
}

} // namespace menu
