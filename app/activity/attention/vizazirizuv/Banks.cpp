/*
 * Builds the river scenery from layers, back to front, and scrolls it. addRow makes a layer of
 * repeated pictures and keeps it in _rows; scrollTo shifts the pictures inside those rows, so the
 * rows themselves stay in place. The plain water and the light on it aren't rows and stand still.
 */
#include "app/activity/attention/vizazirizuv/Banks.h"

#include "stage/Stage.h"
#include "stage/display/Canvas.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace vizazirizuv
{

namespace
{

constexpr Color WATER_COLOR = 0x1CF4CE;

} // namespace

Banks::Banks(Ref<GameContent> content, float width, float height) : GameNode(std::move(content))
{
    add<Quad>(width + 2 * Stage::OUT_OF_SIGHT, height, WATER_COLOR)->setX(-Stage::OUT_OF_SIGHT);
    const auto light = add<Image>(texture("water_light"));
    // Keeps the picture's proportion to the screen width, so it need not be as wide as the river;
    // the next line centres it.
    light->setSize(width * light->width() / Stage::WIDTH, height);
    light->setX((width - light->width()) / 2);
    addRow(texture("ripples"), width, height);
    const auto stream = texture("middle_stream");
    addRow(stream, width, stream->height())->setY((height - stream->height()) / 2);

    const auto soil = texture("soil_texture");
    const float bankHeight = soil->height();
    addRow(soil, width, bankHeight);
    const auto lowerBank = addRow(soil, width, bankHeight);
    // Mirrored about its top edge, the row extends upwards from its y, so y = height puts it flush
    // with the lower edge.
    lowerBank->setScale(1, -1);
    lowerBank->setY(height);
    plantTrees(width, bankHeight / 2, "landing_upper", 2);
    plantTrees(width, height - bankHeight / 2, "landing_lower", 5);
    scrollTo(0);
}

Ref<TiledImage> Banks::addRow(const Ref<Texture>& picture, float width, float height)
{
    _rows.push_back(add<TiledImage>(picture, width + 2 * Stage::OUT_OF_SIGHT, height));
    _rows.back()->setX(-Stage::OUT_OF_SIGHT);
    return _rows.back();
}

// Draws trees into one picture, which is repeated along the bank. One tree is replaced by a boathouse.
void Banks::plantTrees(float width, float y, const char* boathouse, int boathouseIndex)
{
    constexpr int TREE_COUNT = 6;
    constexpr float TREE_DISTANCE = 256;
    const auto pictures = textures("tree_");
    const float treeSize = pictures.front()->height();
    // Six slots of 256 make a picture 1536 wide, so a boathouse comes back after 1536 units.
    const auto trees = make<Canvas>(TREE_COUNT * TREE_DISTANCE, treeSize);
    for (int i = 0; i < TREE_COUNT; ++i)
        trees->draw(i == boathouseIndex ? texture(boathouse) : Stage::get().random().pick(pictures),
                    static_cast<float>(i) * TREE_DISTANCE + (TREE_DISTANCE - treeSize) / 2, 0);
    addRow(trees, width, treeSize)->setY(y - treeSize / 2);
}

void Banks::scrollTo(float distance)
{
    for (const auto& row : _rows)
        row->setOffset(-distance, 0);
}

} // namespace vizazirizuv
