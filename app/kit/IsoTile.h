#pragma once

#include "app/kit/DepthOrder.h"
#include "stage/display/Image.h"

// A piece that stands on a slanted ground, shown by a single picture.
class IsoItem : public stage::Node, public Footprint
{
public:
    int type = 0;
    int offsetX = 0, offsetY = 0;

    void createItem(stage::Ref<stage::Texture> texture)
    {
        add<stage::Image>(std::move(texture))->alignPivot();
    }
};

// A cell of a slanted ground, and the items that stand on it. No game uses this class yet.
class IsoTile : public stage::Node
{
public:
    IsoTile(int col, int row) : col(col), row(row) {}

    int col, row;
    int cx = 0, cy = 0; // not used by the tile itself, free for its owner
    int type = 0;

    const std::vector<stage::Ref<IsoItem>>& items() const { return _items; }
    void addItem(stage::Ref<IsoItem> item) { _items.push_back(std::move(item)); }
    void removeItem(const IsoItem& item); // removes the item once, even if it was added twice
    // Replaces the picture of the ground. The offset is added to the new picture's own position.
    void changeGround(stage::Ref<stage::Image> ground, float offsetX = 0, float offsetY = 0);

private:
    std::vector<stage::Ref<IsoItem>> _items;
    stage::Ref<stage::Image> _ground;
};
