/*
 * Reads the lists of names from the document and builds a block for a single item: a rim, a tinted
 * plate and the item's picture. The type chooses both the pictures and the outline that
 * giveShape() adds to the physics body, so that the two agree. The node takes the item's name, by
 * which the board finds it.
 */
#include "app/activity/observation/eyespy/ItemBlock.h"

#include "app/kit/Pile.h"
#include "stage/data/SplitList.h"
#include "stage/display/Image.h"

using namespace stage;

namespace eyespy
{

std::vector<ItemBlock::Item> ItemBlock::itemsOf(const ActivityDocument& document)
{
    constexpr Color ITEM_COLORS[] = {0xA02815, 0xC6401C, 0xB47916, 0x617C2E, 0x008CCC, 0x006990, 0x62479C};
    constexpr std::pair<const char*, Type> LISTS[] = {
        {"rectangle", Type::RECT}, {"hexagon", Type::HEXAGON}, {"circle", Type::CIRCLE}};
    std::vector<Item> items;
    // The count runs on through the lists, so the colours do, too: the eighth item gets index 7 %
    // 7 = 0, the first colour again.
    for (const auto& [list, type] : LISTS)
        for (const std::string& name : splitList(document.xml.child(list).text()))
            items.push_back({name, type, ITEM_COLORS[items.size() % std::size(ITEM_COLORS)]});
    return items;
}

ItemBlock::ItemBlock(Ref<GameContent> content, const Item& item)
    : GameNode(std::move(content)), _type(item.type)
{
    struct Plate
    {
        const char* shape;
        float thingScale;
    };
    constexpr Plate PLATES[] = {{"rectangle", 1}, {"hexagon", 1.06f}, {"circle", 1.18f}};
    // The type's value is the index, so PLATES must keep the order of the enumerators.
    const auto& [shape, thingScale] = PLATES[static_cast<int>(_type)];
    setName(item.name);
    const auto rim = add<Image>(texture(std::string("rim_") + shape)); // has the plate's shadow, too
    rim->setTouchable(false);
    rim->alignPivot();
    const auto plate = add<Image>(texture(std::string("texture_") + shape));
    plate->setTint(item.color);
    plate->alignPivot();
    const auto thing = add<Image>(texture("item_" + item.name));
    thing->alignPivot();
    thing->setScale(thingScale);
}

void ItemBlock::giveShape(Body& body) const
{
    constexpr float RECT_WIDTH = 80, RADIUS = SIZE / 2;
    if (_type == Type::RECT)
        body.addBox(RECT_WIDTH, RECT_WIDTH, Pile::BOUNCY);
    else if (_type == Type::CIRCLE)
        body.addCircle(RADIUS, Pile::BOUNCY);
    else
    {
        std::vector<Point> corners;
        // The corners lie 60 degrees apart and start at the right, so the hexagon has a corner at
        // either side and flat edges above and below.
        for (int i = 0; i < 6; ++i)
        {
            const float angle = static_cast<float>(i) * PI / 3;
            corners.push_back({RADIUS * std::cos(angle), RADIUS * std::sin(angle)});
        }
        body.addPolygon(corners, Pile::BOUNCY);
    }
}

} // namespace eyespy
