/*
 * Draws one place of the cloth in two layers, a tinted button and above it a red thread. A bare
 * place gets the faded thread alone, so it looks like one whose button has been cut off. cutOff()
 * may be called only where there was a button.
 */
#include "app/activity/observation/buttoncuts/ColorButton.h"

using namespace stage;

namespace buttoncuts
{

namespace
{

constexpr float LOOSE_THREAD_ALPHA = 0.65f; // opacity of a thread without a button

} // namespace

ColorButton::ColorButton(Ref<GameContent> content, int color) : GameNode(std::move(content))
{
    // The colour is the index here, so it must be BARE or lie from 0 to COLOR_COUNT - 1.
    constexpr Color COLORS[COLOR_COUNT] = {0xFFFF00, 0x92981B, 0xFF8080, 0x71B8FF, 0xB871FF, 0xBA7474};
    if (color != Cloth::BARE)
    {
        _button = add<Node>();
        _button->add<Image>(texture("button_prototype_" + std::to_string(color)))->setTint(COLORS[color]);
        _button->add<Image>(texture("pearl"));
        _button->alignPivot();
        _button->setName("button_" + std::to_string(color));
    }
    _thread = add<Image>(texture("thread"));
    _thread->alignPivot();
    _thread->setTint(0xFF0000);
    if (color == Cloth::BARE)
        _thread->setAlpha(LOOSE_THREAD_ALPHA);
}

// The button jumps off and falls, and a cut thread is left.
void ColorButton::cutOff(double delay)
{
    toTop();
    _button->toTop();
    _button->setTouchable(false); // it falls past other buttons
    _thread->tween(0.35, {.alpha = LOOSE_THREAD_ALPHA, .delay = delay});
    _button->tween(0.15, {.scale = 1.25f, .rotation = 0.3f, .delay = delay});
    // The fall begins when the jump's 0.15 seconds are over, and the node goes once it has faded
    // out.
    _button->tween(0.35,
                   {.dy = 160,
                    .alpha = 0,
                    .scale = 0.8f,
                    .rotation = 1.5f,
                    .ease = Ease::QUAD_IN,
                    .delay = delay + 0.15,
                    .then = [&button = *_button] { button.removeFromParent(); }});
}

} // namespace buttoncuts
