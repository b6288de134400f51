/*
 * Deals the ghosts, lets them drop to their places and bob there, and whirls them away in the end.
 * `bringIn()` and `sendAway()` are the steps that `OddOneOut` calls for each deal. `stop()` uses
 * the same way out, after a last look at the board.
 */
#include "app/activity/observation/lonelyghost/Game.h"

#include "app/activity/observation/lonelyghost/Faces.h"
#include "app/activity/observation/lonelyghost/Ghost.h"
#include "app/kit/Grid.h"
#include "app/view/base/BaseDashBoard.h"

using namespace stage;

namespace lonelyghost
{

namespace
{

constexpr GridSize PLACES{4, 2};

// Returns the place of a ghost. The ghosts are spread evenly over the stage, below the dashboard.
Point placeOf(Cell cell)
{
    // Leaves equal gaps before, between and after the tiles. For a length of 1000 and 4 tiles of
    // 230, the gap is 80 / 5 = 16, and the first middles are at 131 and 377.
    const auto middleOf = [](float availableLength, int count, int i)
    {
        const float gap = std::floor((availableLength - static_cast<float>(count) * Ghost::TILE_SIZE)
                                     / static_cast<float>(count + 1));
        return gap + static_cast<float>(i) * (gap + Ghost::TILE_SIZE) + Ghost::TILE_SIZE / 2;
    };
    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT + 1;
    return {middleOf(Stage::WIDTH, PLACES.cols, cell.col),
            TOP + middleOf(Stage::get().height() - TOP, PLACES.rows, cell.row)};
}

} // namespace

void Game::bringIn(int level)
{
    constexpr double DROP_TIME = 0.3, DELAY = 0.05;
    std::vector<Ref<Ghost>> ghosts;
    const LevelData data = document().level(level);
    for (const Json& group : data["groups"].items())
    {
        const auto face = shared<Faces>().next();
        for (int i = 0; i < group.integer(); ++i)
            ghosts.push_back(make<Ghost>(face));
    }
    // Taken before `ghosts` is reassigned, because afterwards the last element need not be this
    // ghost.
    const Node* const lonelyGhost = ghosts.back().get(); // the last group has only one ghost
    Random& random = Stage::get().random();
    ghosts = random.choose(ghosts, PLACES.size());
    for (int i = 0; i < PLACES.size(); ++i)
    {
        Ghost& ghost = *ghosts[i];
        addPiece(ghosts[i], &ghost == lonelyGhost);
        const Point place = placeOf(PLACES.cellOf(i));
        ghost.setPosition(place.x, -Ghost::TILE_SIZE);
        ghost.tween(DROP_TIME,
                    {.y = place.y, .delay = DELAY * i, .then = [&ghost, seconds = random.between(1.5, 2.5)] {
                         ghost.bob(seconds);
                     }});
    }
}

void Game::stop()
{
    constexpr double LOOK_TIME = 1;
    after(LOOK_TIME, [this] { sendAllAway(); });
}

void Game::sendAway(Node& ghost, int i)
{
    constexpr double LEAVE_TIME = 0.5, DELAY = 0.025;
    ghost.steps().clear(); // ends the bobbing
    // The eighth ghost starts after 0.175 s and is gone after 0.675 s. This has to stay below the
    // shortest wait in `OddOneOut::prepare()`, 1 s, or old and new ghosts would mix.
    ghost.tween(LEAVE_TIME, {.scale = 0.01f, .rotation = 2 * PI, .delay = DELAY * i, .then = [&ghost] {
                                 ghost.removeFromParent();
                             }});
}

} // namespace lonelyghost
