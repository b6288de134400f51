/*
 * Builds a creature as a button, with its call-out and word as children of that button, so they
 * belong to the area that is pressed. The color index picks the picture and the word index the
 * text, which may disagree.
 */
#include "app/activity/imagination/colormatch/Card.h"

#include "app/view/base/RisingMark.h"
#include "stage/display/Image.h"

using namespace stage;

namespace colormatch
{

Card::Card(Ref<GameContent> content, Label label) : GameNode(std::move(content)), _label(label)
{
    constexpr float WORD_Y = 73; // the middle of the word, from the call-out's upper edge
    constexpr Color INK = 0x2A2030;

    const auto creature = make<Image>(textures("furry_")[_label.colorIndex]);
    creature->alignPivot();
    _key = add<Button>(Ref<Node>(creature));

    const auto callout = _key->add<Image>(texture("icon_callout"));
    // With the pivot at the middle of its lower edge, the call-out ends at the card's lower edge
    // whatever its height.
    callout->alignPivot(0.5f, 1);
    callout->setY(SIZE / 2);
    const auto word = _key->add<Text>(text(), TextStyle{.size = 72, .color = INK});
    word->alignPivot();
    word->setY(callout->bounds().top() + WORD_Y);
}

void Card::reveal()
{
    setTouchable(false);
    add<RisingMark>(make<Image>(texture(isRight() ? "icon_correct" : "icon_wrong")), SIZE / 2);
}

} // namespace colormatch
