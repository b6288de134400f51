#pragma once

#include "app/activity/thinking/durudoroza/Avatar.h"
#include "app/kit/Maze.h"
#include "app/view/base/GameNode.h"

#include <optional>

namespace durudoroza
{

// A race through a maze of hedges: the player's red beetle and a black one look for the same prey. Reports
// each bump into a hedge as UPDATE_SCORE, and who was first as LEVEL_COMPLETE.
class Maze : public GameNode
{
public:
    using GameNode::GameNode;

    void build(const ::Maze& passages);
    // Sends the black beetle to the prey. It takes the shortest path, and rests in each cell.
    void moveRival();
    // Moves the red beetle a step. `way` is relative to the maze, which may have turned.
    void move(Direction way);
    bool isRacing() const { return _isPlaying; }
    // True when the red beetle can take a step.
    bool canMove() const { return _isPlaying && !_beetle->isWalking(); }

private:
    Cell goal() const { return {_grid.cols / 2, _grid.rows - 1}; }
    void addHedges();
    void addCompass();
    stage::Ref<Avatar> addAvatar(const char* kind, Cell cell, Direction way);
    void walk(Avatar& avatar, Direction way, double seconds, std::function<void()> then = {});
    void finish(bool hasWon);

    std::optional<::Maze> _passages;
    Grid _grid;
    bool _isPlaying = false;
    stage::Ref<stage::Image> _food;
    stage::Ref<Avatar> _rival, _beetle;
};

} // namespace durudoroza
