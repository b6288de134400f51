/*
 * Builds a crate that acts as a button and fills it with as many fruits as its value. The
 * constructor makes the fixed parts; update() can be called again for another problem and replaces
 * the fruits.
 */
#include "app/activity/composition/addup/NumberCard.h"

#include "stage/display/Filter.h"
#include "stage/display/Image.h"

using namespace stage;

namespace addup
{

namespace
{

constexpr int NO_PER_ROW = 5;
constexpr float FRUIT_DISTANCE = 55;
constexpr float RIM_WIDTH = 3; // of the crate

} // namespace

NumberCard::NumberCard(Ref<GameContent> content) : GameNode(std::move(content))
{
    const auto crate = make<Node>();
    const auto lining = crate->add<Image>(texture("texture_board"));
    lining->setTint(0xA75454);
    crate->add<Image>(texture("crate"))->setPosition(-RIM_WIDTH, -RIM_WIDTH);
    crate->setFilter(Filter::shadow());
    const Point middle = Point{lining->width(), lining->height()} * 0.5f;
    _key = add<Button>(crate);
    _fruits = _key->add<Node>();
    _fruits->setPosition(middle);
    _fruits->setTouchable(false);
    setPivot(middle.x, middle.y);
}

void NumberCard::update(int value, int problemNo)
{
    _value = value;
    _fruits->removeChildren();
    const auto pictures = textures("item_");
    // Rows of five: with seven fruits, the last one (i = 6) stands in column 1 of row 1.
    for (int i = 0; i < value; ++i)
        _fruits->add<Image>(pictures[problemNo % pictures.size()])
            ->setPosition(FRUIT_DISTANCE * static_cast<float>(i % NO_PER_ROW),
                          FRUIT_DISTANCE * static_cast<float>(i / NO_PER_ROW));
    // Must follow the loop, since the pivot depends on how many fruits there are.
    _fruits->alignPivot();
}

} // namespace addup
