/*
 * Checks the projection between ground and screen, the drawing order of pieces on cells, and the
 * bookkeeping of a tile. The order is tested by its rule rather than by fixed results: random
 * layouts go through sortedByDepth(), and no piece may then follow one that it stands behind.
 */
#include "app/kit/Isometric.h"
#include "app/kit/DepthOrder.h"
#include "app/kit/IsoTile.h"
#include "stage/base/Random.h"

#include <gtest/gtest.h>

#include <set>

TEST(Isometric, MapsTheGroundToTheScreenAndBack)
{
    const Isometric view;
    struct Case
    {
        double x, y, z;
        float screenX, screenY;
    };
    // On the screen, x is (x + z) * 0.7071 and y is (x - z) * 0.3536 + 0.866 * height. So (30, 0,
    // -50) gives -20 * 0.7071 = -14.14 and 80 * 0.3536 = 28.28.
    for (const Case& test : {Case{100, 0, 0, 70.7107f, 35.3553f},
                             {0, 0, -100, -70.7107f, 35.3553f},
                             {0, 100, 0, 0, 86.6025f},
                             {30, 0, -50, -14.1421f, 28.2843f}})
    {
        const stage::Point screenPoint = view.mapToScreen(test.x, test.y, test.z);
        EXPECT_NEAR(screenPoint.x, test.screenX, 1e-3);
        EXPECT_NEAR(screenPoint.y, test.screenY, 1e-3);
        // One screen point fits many heights, so just points on the ground can be mapped back.
        if (test.y != 0)
            continue;
        const Isometric::GroundPoint ground = view.mapToGround(screenPoint.x, screenPoint.y);
        EXPECT_NEAR(ground.x, test.x, 1e-3);
        EXPECT_NEAR(ground.z, test.z, 1e-3);
    }
    // A cell's side is the tile's width divided by the square root of 2: 128 / 1.4142 = 90.51.
    EXPECT_NEAR(view.cellSize(128), 90.5097, 1e-3);
    EXPECT_NEAR(view.cellSize(156), 110.3087, 1e-3);
}

TEST(DepthOrder, DrawsWhatStandsBehindFirst)
{
    const auto isOrdered = [](const std::vector<Footprint>& pieces)
    {
        // All pairs are compared, not just neighbours in the list, since two pieces far apart in
        // it can still be in the wrong order.
        for (std::size_t i = 0; i < pieces.size(); ++i)
            for (std::size_t j = 0; j < i; ++j)
                if (pieces[i].isBehind(pieces[j]))
                    return false;
        return true;
    };
    stage::Random random(3);
    // The wide piece covers (0, 1) and (1, 1), so it touches both others and ties their order
    // together, though it comes last in the list.
    std::vector<std::vector<Footprint>> pieceSets = {{{0, 2}, {1, 0}, {0, 1, 2, 1}}};
    for (int i = 0; i < 500; ++i)
    {
        // Pieces of up to three cells that don't overlap.
        std::vector<Footprint> pieces;
        std::set<std::pair<int, int>> takenCells;
        while (pieces.size() < 12)
        {
            Footprint piece = {random.below(6), random.below(6)};
            (random.below(2) ? piece.cols : piece.rows) = 1 + random.below(3);
            std::set<std::pair<int, int>> cells;
            for (int j = 0; j < piece.cols * piece.rows; ++j)
                cells.insert({piece.col + j % piece.cols, piece.row + j / piece.cols});
            // An overlapping piece is drawn again. At most 11 * 3 = 33 cells are taken before the
            // last piece, so one of the 36 starting cells is still free and the loop can end.
            if (std::ranges::any_of(cells, [&](auto cell) { return takenCells.contains(cell); }))
                continue;
            takenCells.merge(cells);
            pieces.push_back(piece);
        }
        pieceSets.push_back(pieces);
    }
    for (const auto& pieces : pieceSets)
        EXPECT_TRUE(isOrdered(sortedByDepth(pieces, std::identity())));
}

TEST(DepthOrder, KeepsTheOrderOfPiecesOnOneCell)
{
    const std::vector<std::pair<Footprint, char>> pieces = {
        {{1, 1}, 'a'}, {{0, 1}, 'b'}, {{1, 1}, 'c'}, {{1, 0, 1, 2}, 'd'}};
    std::string order;
    for (const auto& [footprint, name] : sortedByDepth(pieces, [](const auto& piece) { return piece.first; }))
        order += name;
    EXPECT_EQ(order, "bacd");
}

TEST(IsoTile, HoldsItsGroundAndItems)
{
    using namespace stage;
    const auto picture = Texture::fromPixels(Pixels(156, 78));
    const auto tile = make<IsoTile>(2, 3);
    const auto item = make<IsoItem>(), other = make<IsoItem>();
    item->createItem(picture);
    EXPECT_EQ(item->children().front()->pivot(), (Point{78, 39}));
    for (const auto& added : {item, other, item})
        tile->addItem(added);
    // The item was added twice. Removing it once takes away the later entry and leaves the first.
    tile->removeItem(*item);
    EXPECT_EQ(tile->items(), (std::vector{item, other}));

    tile->changeGround(make<Image>(picture), 5, 7);
    const auto ground = make<Image>(picture);
    tile->changeGround(ground, 1, 2);
    // The new ground replaces the old one, and the two items aren't counted as children.
    EXPECT_EQ(tile->childCount(), 1);
    EXPECT_EQ(ground->position(), (Point{1, 2}));
}
