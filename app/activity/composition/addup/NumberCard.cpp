#include "app/activity/composition/addup/NumberCard.h"

#include "stage/display/Filter.h"
#include "stage/display/Image.h"

using namespace stage;

namespace addup
{

namespace
{

constexpr int NO_PER_ROW = 5;
constexpr float GAP = 52;

} // namespace

NumberCard::NumberCard(Ref<GameContent> content) : GameNode(std::move(content))
{
    const auto crate = make<Image>(texture("texture_board"));
    crate->setTint(0xA75454);
    crate->setFilter(Filter::shadow());
    const Point middle = Point{crate->width(), crate->height()} * 0.5f;
    _key = add<Button>(Ref<Node>(crate));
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
    for (int i = 0; i < value; ++i)
        _fruits->add<Image>(pictures[problemNo % pictures.size()])
            ->setPosition(GAP * static_cast<float>(i % NO_PER_ROW), GAP * static_cast<float>(i / NO_PER_ROW));
    _fruits->alignPivot();
}

} // namespace addup
