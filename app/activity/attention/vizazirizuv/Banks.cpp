#include "app/activity/attention/vizazirizuv/Banks.h"

#include "stage/Stage.h"

#include <cmath>

using namespace stage;

namespace vizazirizuv
{

namespace
{

constexpr Color WATER_COLOR = 0x1CF4CE;
constexpr float TREE_TILE_SIZE = 256;

} // namespace

Banks::Banks(Ref<GameContent> content, float width, float height) : GameNode(std::move(content))
{
    add<Quad>(width, height, WATER_COLOR);
    const auto light = add<Image>(texture("water_light"));
    light->setSize(width, height);
    addRow("ripples", width, height);
    const auto stream = addRow("middle_stream", width, texture("middle_stream")->height());
    stream->setY((height - stream->height()) / 2);

    const float bank = texture("soil_texture")->height();
    addRow("soil_texture", width, bank);
    const auto lower = addRow("soil_texture", width, bank);
    lower->setScale(1, -1);
    lower->setY(height);
    _treesWidth = (std::ceil(width / TREE_TILE_SIZE) + 1) * TREE_TILE_SIZE;
    for (const float y : {bank / 2 - 16, height - bank / 2}) // neither in the water
        plantTrees(y);
    flow(0);
}

Ref<TiledImage> Banks::addRow(const char* picture, float width, float height)
{
    _rows.push_back(add<TiledImage>(texture(picture), width, height));
    return _rows.back();
}

void Banks::plantTrees(float y)
{
    const auto pictures = textures("tree_");
    for (float x = TREE_TILE_SIZE / 2; x < _treesWidth; x += TREE_TILE_SIZE)
    {
        const auto tree = add<Image>(Stage::get().random().pick(pictures));
        tree->alignPivot();
        tree->setY(y);
        _trees.push_back({tree, x});
    }
}

void Banks::flow(float distance)
{
    for (const auto& row : _rows)
        row->setOffset(-distance, 0);
    for (const auto& [tree, x] : _trees)
    {
        const float flown = std::fmod(x - distance, _treesWidth);
        tree->setX(flown < -TREE_TILE_SIZE / 2 ? flown + _treesWidth : flown);
    }
}

} // namespace vizazirizuv
