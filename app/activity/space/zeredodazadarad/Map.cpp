/*
 * Turns a level's JSON into the cliff, the speed of the piggy and the areas for drawing. Places in
 * the data are counted in tiles from the piggy's cell, so moving the piggy moves the home, the
 * canvases and the ledges along with it.
 */
#include "app/activity/space/zeredodazadarad/Map.h"

using namespace stage;

namespace zeredodazadarad
{

namespace
{

Cell piggyOf(const Json& data)
{
    constexpr int MIN_ROW = 2; // below the dashboard
    return {1, MIN_ROW + data["piggy"].integer()};
}

} // namespace

// The constructor looks these up as "obstacle_" plus the kind in the data, so a new kind needs an
// entry under just that name.
const space::Obstacles OBSTACLES{{
    {"obstacle_tree",
     {{{127, 159}, {99, 148}, {31, 181}, {113, 181}},
      {{20, 162}, {31, 181}, {49, 155}},
      {{99, 148}, {86, 103}, {31, 181}},
      {{152, 80}, {152, 56}, {106, 8}, {84, 0}, {64, 0}, {42, 8}, {86, 103}},
      {{0, 87}, {53, 136}, {86, 103}, {42, 8}, {13, 34}, {2, 60}},
      {{53, 136}, {49, 155}, {86, 103}}}},
    {"obstacle_bush", {{{15, 3}, {0, 45}, {107, 45}, {107, 36}, {86, 3}}}},
    {"obstacle_box", {{{60, 1}, {0, 1}, {0, 60}, {59, 60}}}},
    {"obstacle_barrel",
     {{{54, 89}, {68, 59}, {68, 27}, {0, 27}, {0, 59}, {13, 88}}, {{9, 0}, {0, 27}, {68, 27}, {54, 0}}}},
    {"obstacle_mushroom", {{{40, 54}, {48, 14}, {37, 0}, {12, 0}, {0, 17}, {13, 54}}}},
    {"obstacle_tree2",
     {{{96, 104}, {63, 98}, {36, 102}, {10, 127}, {81, 127}},
      {{0, 103}, {10, 127}, {36, 102}},
      {{95, 63}, {98, 33}, {63, 1}, {33, 0}, {0, 37}, {6, 60}, {41, 74}, {61, 71}},
      {{36, 102}, {63, 98}, {61, 71}, {41, 74}}}},
    {"obstacle_ladder", {{{63, 116}, {62, 0}, {0, 0}, {0, 116}}}},
}};

Map::Map(const Json& data)
    : cliff(piggyOf(data),
            {static_cast<int>(Stage::WIDTH / TILE_SIZE) - 2, piggyOf(data).row + data["home"].integer()}),
      spin(static_cast<float>(data["speed"].number()) * 2 * PI)
{
    for (const Json& area : data["canvas"].items())
    {
        // An area is column, row, width and height. With the piggy at {1, 5}, [2, -1, 3, 2] starts
        // at cell {3, 4} and is 3 tiles wide and 2 high.
        const Rect firstTile = cliff.boxOf(cliff.piggy + Cell{area[0].integer(), area[1].integer()});
        canvases.push_back({firstTile.x, firstTile.y, static_cast<float>(area[2].integer()) * TILE_SIZE,
                            static_cast<float>(area[3].integer()) * TILE_SIZE});
    }
    for (const Json& obstacle : data["obstacles"].items())
    {
        const Cell ledge = cliff.piggy + Cell{obstacle[1].integer(), obstacle[2].integer()};
        cliff.addRock(ledge);
        cliff.addRock(ledge + Cell{1, 0});
        // A ledge is two rocks wide, and the obstacle's x is the seam between them. The kind
        // "empty" leaves the ledge bare.
        const std::string kind = obstacle[0].text(), name = "obstacle_" + kind;
        if (kind != "empty")
            cliff.addObstacle(name, OBSTACLES.sizeOf(name), cliff.boxOf(ledge).right(), ledge.row,
                              kind == "ladder");
    }
}

} // namespace zeredodazadarad
