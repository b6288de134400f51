/*
 * Lets the player draw lines in a valley and then set it rolling. prepare() builds a new valley on
 * a random cliff and opens drawing, the GO key ends drawing and starts the roll, and Retry simply
 * calls prepare() again. The valley is replaced each time, while the keys and the touch area stay
 * and reach the current one through _valley.
 */
#include "app/activity/space/physicstest/Game.h"

#include "stage/Stage.h"
#include "stage/controls/Button.h"

using namespace stage;

namespace physicstest
{

namespace
{

constexpr float KEY_SIZE = 64;

// Builds the ground: a floor two rows deep, the piggy at the upper left, its home at the right in
// a random row, and a ledge with a box and a ladder between them.
space::Cliff makeCliff()
{
    constexpr Cell PIGGY_CELL{1, 2};
    constexpr int ROWS_WITHOUT_HOME = 6; // two at the top, four at the bottom
    const int rows = space::Cliff::rowCount(),
              cols = static_cast<int>(Stage::WIDTH / space::Cliff::TILE_SIZE);
    // With 12 rows, below(6) gives 0 to 5, so the home is in row 2 to 7 and the floor in rows 10
    // and 11. There must be more than six rows for a choice to exist.
    const int homeRow = PIGGY_CELL.row + Stage::get().random().below(rows - ROWS_WITHOUT_HOME);
    space::Cliff cliff(PIGGY_CELL, {cols - 2, homeRow});
    for (int col = 0; col < cols; ++col)
        for (const int row : {rows - 2, rows - 1})
            cliff.addRock({col, row});

    // One row below the home and three tiles wide. For a home in row 5, the ledge is in row 6.
    const Cell ledgeMiddle{cols / 2, homeRow + 1};
    for (const int col : {-1, 0, 1})
        cliff.addRock(ledgeMiddle + Cell{col, 0});
    const float middleX = cliff.middleOf(ledgeMiddle).x;
    cliff.addObstacle("obstacle_box", OBSTACLES.sizeOf("obstacle_box"), middleX, ledgeMiddle.row);
    // One row higher, so that the ladder overlaps the ledge as if hooked on to it.
    cliff.addObstacle("obstacle_ladder", OBSTACLES.sizeOf("obstacle_ladder"), middleX, ledgeMiddle.row - 1,
                      true);
    return cliff;
}

} // namespace

// Outlines by picture name, each made of one or more polygons; the tree takes five. Neighbouring
// polygons repeat their shared corners, such as (127, 159) in the first two, so a corner has to be
// changed in each polygon that has it. makeCliff() looks up sizes by the same names.
const space::Obstacles OBSTACLES{{
    {"obstacle_tree",
     {{{20, 162}, {31, 181}, {113, 181}, {127, 159}, {53, 136}},
      {{127, 159}, {86, 103}, {0, 84}, {53, 136}},
      {{152, 80}, {152, 56}, {106, 8}, {84, 0}, {42, 8}, {2, 60}, {0, 84}, {86, 103}},
      {{13, 34}, {2, 60}, {42, 8}},
      {{64, 0}, {42, 8}, {84, 0}}}},
    {"obstacle_bush",
     {{{0, 42}, {107, 42}, {107, 33}, {50, 0}, {41, 0}, {13, 22}}, {{67, 2}, {50, 0}, {107, 33}}}},
    {"obstacle_box", {{{60, 1}, {0, 1}, {0, 60}, {59, 60}}}},
    {"obstacle_ladder", {{{62, 0}, {0, 0}, {0, 178}, {62, 178}}}},
}};

void Game::initViews()
{
    // Holds the valley, so that prepare() can replace it without changing the order of the touch
    // area and keys above.
    _map = add<Node>();
    constexpr float SPIN = 30;
    addKey("GO", 0,
           [this]
           {
               // Closes drawing before the roll. It stays closed until prepare() opens it again.
               _canDraw = false;
               _valley->roll(SPIN);
           });
    // The cliff is built anew as well, so the home may move to another row.
    addKey("Retry", KEY_SIZE, [this] { prepare(level()); });
}

void Game::addKey(const std::string& caption, float x, std::function<void()> action)
{
    constexpr Color PINK = 0xFF0080;
    const auto key = add<Button>(KEY_SIZE, KEY_SIZE, PINK);
    key->setCaption(caption, {.size = 22});
    key->setPosition(x, Stage::get().height() - KEY_SIZE);
    key->onTriggered(std::move(action));
}

void Game::initControllers()
{
    const auto touchArea = make<Quad>(Stage::WIDTH, Stage::get().height(), WHITE, 0.f);
    // Directly above the map but below the keys, which would otherwise be covered by an area as
    // large as the stage. It needs _map, so initViews() has to come first.
    addAt(*touchArea, _map->index() + 1);
    touchArea->onTouch(
        [this](const Touch& touch)
        {
            if (_canDraw)
                _valley->draw(touch, {0, 0, Stage::WIDTH, Stage::get().height()});
        });
}

void Game::prepare(int)
{
    // Takes away the old valley together with the lines drawn in it.
    _map->removeChildren();
    _valley = _map->add<space::Valley>(content(), makeCliff(), OBSTACLES, "piggy",
                                       [this](bool)
                                       {
                                           _valley->bringHome();
                                           raise(UPDATE_SCORE, true); // solves the practice; brings no points
                                       });
    // Needs the new _valley, since the boulders become its children.
    addBoulders();
    _canDraw = true;
}

// Adds boulders in front of the bare tiles of both walls, but behind the lines and the home.
void Game::addBoulders()
{
    const auto leftBoulders = make<Image>(texture("cliff_left")),
               rightBoulders = make<Image>(texture("cliff_right"));
    // Puts the picture's right edge one tile into the stage and lets the rest hang out on the
    // left. With tiles of 64 and a width of 100, x is -36.
    leftBoulders->setX(space::Cliff::TILE_SIZE - leftBoulders->width());
    rightBoulders->setX(Stage::WIDTH - space::Cliff::TILE_SIZE);
    for (const auto& boulders : {leftBoulders, rightBoulders})
        _valley->addAt(*boulders, 1);
}

} // namespace physicstest
