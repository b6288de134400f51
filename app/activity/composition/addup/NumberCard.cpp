#include "app/activity/composition/addup/NumberCard.h"

#include "stage/display/Image.h"
#include "stage/display/SlicedImage.h"

using namespace stage;

namespace addup
{

namespace
{

constexpr float WIDTH = 300, HEIGHT = 240, BORDER = 10;
constexpr int NO_PER_ROW = 5;
constexpr float GAP = 55;

} // namespace

NumberCard::NumberCard(Ref<GameContent> content) : GameNode(std::move(content))
{
    _key = add<Button>(Ref<Node>(
        make<SlicedImage>(texture("texture_board"), Insets::all(BORDER), WIDTH, HEIGHT, Color{0xA75454})));
    _fruits = _key->add<Node>();
    _fruits->setPosition(WIDTH / 2, HEIGHT / 2);
    _fruits->setTouchable(false);
    setPivot(WIDTH / 2, HEIGHT / 2);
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
