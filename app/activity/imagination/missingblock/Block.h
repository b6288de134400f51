#pragma once

#include "app/kit/Grid.h"
#include "app/view/base/SheetShadow.h"
#include "stage/controls/Button.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

namespace missingblock
{

inline constexpr float BLOCK_SIZE = 150;
inline constexpr Grid GRID{{4, 4}, BLOCK_SIZE}; // the blocks of a photo

// Cuts a photo, as large as GRID, out of the middle of a picture.
inline stage::Ref<stage::Texture> photoOf(const stage::Ref<stage::Texture>& picture)
{
    const stage::Size size{GRID.width(), GRID.height()};
    return picture->part({(picture->width() - size.width) / 2, (picture->height() - size.height) / 2,
                          size.width, size.height});
}

// A block of a photo, printed on its own, to be touched.
class Block : public stage::Button
{
public:
    // `number` counts the blocks of the photo row by row, from 0.
    Block(const stage::Ref<stage::Texture>& photo, int number)
        : Button(makePrint(photo, number)), _number(number)
    {
    }

    int number() const { return _number; }

private:
    static stage::Ref<stage::Node> makePrint(const stage::Ref<stage::Texture>& photo, int number)
    {
        const auto print = stage::make<stage::Node>();
        print->add<SheetShadow>(stage::Rect{0, 0, BLOCK_SIZE, BLOCK_SIZE});
        print->add<stage::Image>(photo->part(GRID.boxOf(GRID.cellOf(number))));
        print->add<stage::Shape>()->rectLine({1.5f, 1.5f, BLOCK_SIZE - 3, BLOCK_SIZE - 3},
                                             {.thickness = 3, .color = stage::LIGHT, .alpha = 0.8f});
        return print;
    }

    int _number;
};

// Covers a block of the photo with grey paper that looks pressed in.
class Cover : public stage::Node
{
public:
    explicit Cover(int number) : _number(number)
    {
        constexpr float EDGE_WIDTH = 10, INNER_SIZE = BLOCK_SIZE - 2 * EDGE_WIDTH;
        const auto paper = add<stage::Shape>();
        paper->rect({0, 0, BLOCK_SIZE, BLOCK_SIZE}, {.color = 0x333333});
        paper->rect({EDGE_WIDTH, EDGE_WIDTH, INNER_SIZE, INNER_SIZE}, {.color = 0x666666});
        // The light comes from the upper left.
        constexpr float SHADOW_WIDTH = 40, SHADOW_ALPHA = 0.6f;
        add<stage::Quad>(BLOCK_SIZE, SHADOW_WIDTH, stage::SHADE)
            ->setCornerAlphas({SHADOW_ALPHA, SHADOW_ALPHA, 0, 0});
        add<stage::Quad>(SHADOW_WIDTH, BLOCK_SIZE, stage::SHADE)
            ->setCornerAlphas({SHADOW_ALPHA, 0, SHADOW_ALPHA, 0});
        for (const stage::Rect& edge :
             {stage::Rect{0, BLOCK_SIZE - EDGE_WIDTH, BLOCK_SIZE, EDGE_WIDTH},
              stage::Rect{BLOCK_SIZE - EDGE_WIDTH, 0, EDGE_WIDTH, BLOCK_SIZE - EDGE_WIDTH}})
            add<stage::Quad>(edge.width, edge.height, stage::LIGHT, 0.3f)->setPosition(edge.x, edge.y);
        setPosition(corner());
    }

    int number() const { return _number; }
    stage::Point corner() const
    {
        const stage::Rect box = GRID.boxOf(GRID.cellOf(_number));
        return {box.x, box.y};
    }
    stage::Point middle() const { return GRID.middleOf(GRID.cellOf(_number)); }

private:
    int _number;
};

} // namespace missingblock
