/*
 * Builds the maze's picture from its passages and runs the race in it. Both beetles go through
 * walk, which updates the cell on arrival and then either ends the race or carries on. The rival
 * keeps itself going by calling moveRival after each rest, while the red beetle takes one step per
 * call. Places and directions are the maze's own, so the race goes on unchanged while the maze
 * turns.
 */
#include "app/activity/thinking/durudoroza/Maze.h"

#include "app/view/base/BaseGame.h"
#include "stage/display/Shape.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace durudoroza
{

namespace
{

constexpr float TILE_SIZE = 128;
constexpr double MOVE_TIME = 4, DELAY_TIME = 1; // the rival's step, and its rest after each step
constexpr double PLAYER_TIME = 1;               // the player's step

} // namespace

void Maze::build(const ::Maze& passages)
{
    _passages = passages;
    _grid = {{passages.cols(), passages.rows()}, TILE_SIZE};
    _isPlaying = true;

    // The same object is built anew for each level, so the old hedges, food and beetles must go
    // first.
    removeChildren();
    add<TiledImage>(texture("road_tile"), _grid.width(), _grid.height());
    addHedges();
    if (_grid.rows > 1) // in a single row, the food takes the compass's place
        addCompass();
    _food = add<Image>(texture("food"));
    _food->alignPivot();
    _food->setPosition(_grid.middleOf(goal()));
    _rival = addAvatar("rival", {0, 0}, Direction::RIGHT);
    _beetle = addAvatar("beetle", {_grid.cols - 1, 0}, Direction::LEFT);
    // The maze is positioned and turned about its centre.
    setPivot(_grid.width() / 2, _grid.height() / 2);
}

void Maze::addHedges()
{
    const auto shadows = add<Node>(), hedges = add<Node>();
    const auto pictures = textures("hedge_");
    for (int i = 0; i < _grid.size(); ++i)
        for (const Direction side : DIRECTIONS)
        {
            const Cell cell = _grid.cellOf(i), step = stepTo(side);
            // Two cells share each inner hedge, and only one may draw it. Right and down come
            // before LEFT, so the hedge between (0, 0) and (1, 0) is skipped as the right side of
            // the first and drawn as the left side of the second. At the outer edge there is no
            // neighbour, so the cell draws it itself.
            const bool isDrawnByNeighbour = side < Direction::LEFT && _grid.contains(cell + step);
            if (isDrawnByNeighbour || _passages->isOpen(cell, side))
                continue;
            for (const auto& part : {shadows->add<Image>(texture("shadow_hedge")),
                                     hedges->add<Image>(pictures[i % pictures.size()])})
            {
                part->alignPivot();
                part->setRotation(rotationOf(turned(side, 1)));
                // Halfway between the two middles lies the edge that the cells share. At the
                // border, the second cell is outside the grid, but the sum still works.
                part->setPosition((_grid.middleOf(cell) + _grid.middleOf(cell + step)) * 0.5f);
            }
        }
}

// The compass turns with the maze, so its needle shows where the up key leads.
void Maze::addCompass()
{
    constexpr float RADIUS = 49;
    const Point place = _grid.middleOf({_grid.cols / 2, 0});
    add<Shape>()->circle(place, RADIUS, {.color = 0x89941D, .alpha = 0.5f});
    const auto needle = add<Image>(texture("needle"));
    needle->alignPivot();
    needle->setPosition(place);
}

Ref<Avatar> Maze::addAvatar(const char* kind, Cell cell, Direction way)
{
    constexpr float SCALE = 1.2f; // lets a beetle reach the hedges on both sides
    const auto avatar = add<Avatar>(content()->assets, kind, cell, way);
    avatar->setScale(SCALE);
    avatar->setPosition(_grid.middleOf(cell));
    return avatar;
}

void Maze::move(Direction way)
{
    // Turns the beetle even if a hedge then stops it. Callers check canMove first, as this method
    // doesn't.
    _beetle->face(way);
    if (_passages->isOpen(_beetle->cell(), way))
        walk(*_beetle, way, PLAYER_TIME);
    else
        report(BaseGame::UPDATE_SCORE, false, toStage(_beetle->position()));
}

void Maze::moveRival()
{
    // The path begins with the rival's own cell, so [1] is the next one. It exists only while the
    // rival is not yet at the goal.
    const Cell nextCell = _passages->findPath(_rival->cell(), goal())[1];
    walk(*_rival, *directionOf(nextCell - _rival->cell()), MOVE_TIME,
         [this]
         {
             after(DELAY_TIME,
                   [this]
                   {
                       // The player may have won during the rest.
                       if (_isPlaying)
                           moveRival();
                   });
         });
}

void Maze::walk(Avatar& avatar, Direction way, double seconds, std::function<void()> then)
{
    const Cell nextCell = avatar.cell() + stepTo(way);
    avatar.face(way);
    avatar.walk(_grid.middleOf(nextCell), seconds,
                [this, &avatar, nextCell, then = std::move(then)]
                {
                    // Comes first, because `then` may lead to the next step, which starts from the
                    // avatar's cell.
                    avatar.arrive(nextCell);
                    // Reaching the goal ends the race, and `then` is dropped.
                    if (nextCell == goal())
                        finish(&avatar == _beetle.get());
                    else if (then)
                        then();
                });
}

void Maze::finish(bool hasWon)
{
    constexpr double EAT_TIME = 0.3;
    // Stops further moves by either side. The loser is also halted in mid-step, so that it can't
    // arrive at the goal later and finish the race twice.
    _isPlaying = false;
    (hasWon ? _rival : _beetle)->halt();
    _food->tween(EAT_TIME, {.scale = 0});
    play(hasWon ? SoundManager::SUCCESS : SoundManager::WRONG);
    raise(BaseGame::LEVEL_COMPLETE, {{"result", hasWon ? BaseGame::SUCCESS : BaseGame::FAIL}}, Bubbles::YES);
}

} // namespace durudoroza
