/*
 * Adds a message and a centred row of keys to the titled sheet. A pressed key leads to answer(),
 * which blocks further touches, starts a fade that ends with the dialog's removal, and runs the
 * choice's action at once, without waiting for the fade.
 */
#include "app/view/profile/Dialog.h"

#include "app/view/base/Colors.h"
#include "stage/Stage.h"
#include "stage/controls/Button.h"

using namespace stage;

namespace profile
{

namespace
{

constexpr float KEY_WIDTH = 192, KEY_HEIGHT = 64, TALL_KEY_HEIGHT = 96;
constexpr float GAP = 40;
constexpr float PADDING = 24;

} // namespace

Dialog::Dialog(Size size, const std::string& title, const std::string& message,
               const std::vector<Choice>& choices)
    : TitledSheet(size, title)
{
    const float keyHeight = choices.size() > 1 ? TALL_KEY_HEIGHT : KEY_HEIGHT;
    // The message gets what is left between title and keys: on a sheet 256 high with one key, keyY
    // is 256 - 24 - 64 = 168 and the message is 104 high.
    const float keyY = size.height - PADDING - keyHeight;
    sheet()
        .add<Text>(message,
                   TextStyle{.size = 32,
                             .width = size.width - 2 * PADDING,
                             .height = keyY - TITLE_HEIGHT,
                             .align = Align::CENTER,
                             .alignY = AlignY::MIDDLE,
                             .hasShadow = true,
                             .shrinksToFit = true})
        ->setPosition(PADDING, TITLE_HEIGHT);

    const auto keyCount = static_cast<float>(choices.size());
    // Two keys on a sheet 700 wide start at (700 - 384 - 40) / 2 = 138 and 138 + 232 = 370.
    float x = (size.width - keyCount * KEY_WIDTH - (keyCount - 1) * GAP) / 2;
    for (const Choice& choice : choices)
    {
        // Comparing addresses finds the first choice even if captions are equal. It works because
        // `choice` is a reference into the list, not a copy.
        const auto key = sheet().add<Button>(
            KEY_WIDTH, keyHeight, &choice == &choices.front() ? colors::MAIN_KEY : colors::SECOND_KEY);
        key->setCaption(choice.caption, {.size = 32});
        key->setPosition(x, keyY);
        key->onTriggered([this, choice] { answer(choice); });
        x += KEY_WIDTH + GAP;
    }
    appear();
    Stage::get().ignoreSecondTap();
}

void Dialog::answer(const Choice& choice)
{
    const auto action = choice.action; // a copy, since the action may remove the dialog
    // The keys stay on screen for the 0.15 seconds of the fade. Without this a second press would
    // run an action again.
    setTouchable(false);
    Stage::get().ignoreSecondTap();
    tween(0.15, {.alpha = 0, .then = [this] { removeFromParent(); }});
    // A choice may come without an action, as "Cancel" does, and calling an empty std::function
    // throws.
    if (action)
        action();
}

} // namespace profile
