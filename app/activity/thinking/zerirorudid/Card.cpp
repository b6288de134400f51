/*
 * Builds an egg from a button with a label and a sign on it, and turns it into a chick when
 * hatch() is called. The card only shows its value; whether a touch was right is decided by the
 * listener given to onTouched().
 */
#include "app/activity/thinking/zerirorudid/Card.h"

#include "stage/display/Image.h"
#include "stage/text/Text.h"

using namespace stage;

namespace zerirorudid
{

Card::Card(Ref<GameContent> content, Ref<Texture> eggTexture, int value, const Order& order)
    : GameNode(std::move(content)), _value(value)
{
    constexpr float LABEL_Y = -16, SIGN_Y = 70;
    // Measured before the texture is moved into the button, as the Ref can't be relied on
    // afterwards.
    const Point middle = {eggTexture->width() / 2, eggTexture->height() / 2};
    _egg = add<Button>(std::move(eggTexture));
    _egg->setPosition(-middle.x, -middle.y);

    const auto addCentred = [&](const Ref<Node>& part, float y)
    {
        _egg->add(part)->alignPivot();
        part->setPosition(middle.x, middle.y + y);
    };
    // Value 1 becomes "A" and 26 becomes "Z".
    const std::string label =
        order.hasLetters ? std::string(1, static_cast<char>('A' + value - 1)) : std::to_string(value);
    addCentred(make<Text>(label, TextStyle{.size = 96, .hasShadow = true}), LABEL_Y);
    addCentred(make<Image>(texture(order.isDescending ? "sort_des" : "sort_asc")), SIGN_Y);
}

void Card::hatch()
{
    constexpr double HATCH_TIME = 0.5, HOP_TIME = 0.35;
    constexpr float HOP_HEIGHT = 26;
    // A hatched egg takes no more touches. It fades but stays a child, and the chick is added to
    // the card, not to the egg, so that it doesn't fade too.
    _egg->setTouchable(false);
    _egg->tween(HATCH_TIME / 4, {.alpha = 0});
    const auto chick = add<Image>(texture("chick"));
    chick->alignPivot();
    chick->setScale(0.5f);
    chick->tween(HATCH_TIME, {.scale = 1, .ease = Ease::ELASTIC_OUT});
    // A hop, which the player sees while waiting for the next eggs.
    chick->timeline()
        .wait(1)
        .move(*chick, HOP_TIME / 2, {.dy = -HOP_HEIGHT, .ease = Ease::QUAD_OUT})
        .move(*chick, HOP_TIME / 2, {.dy = HOP_HEIGHT, .ease = Ease::QUAD_IN});
}

} // namespace zerirorudid
