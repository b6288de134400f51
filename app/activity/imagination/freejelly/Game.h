#pragma once

#include "app/activity/imagination/freejelly/Hero.h"
#include "app/activity/imagination/freejelly/Spring.h"
#include "app/activity/imagination/freejelly/Tube.h"
#include "app/view/base/BaseGame.h"

namespace freejelly
{

// A lawn with glass tubes, through which a jelly runs. The player moves the tubes so that the jelly picks up
// the stars and finds the exit. The board reports the points as "score".
class Game : public BaseGame
{
public:
    static constexpr int STAR_SCORE = 5;
    static constexpr int SUCCESS_SCORE = 20;
    static constexpr int FAIL_SCORE = -5;

    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;

private:
    void layOut();
    void borderLawn();
    void layThing(Cell cell, stage::Node& groundLayer, stage::Node& thingLayer);
    void layTubes(stage::Node& floors);
    stage::Point moveTube(int tubeIndex, stage::Point wantedPosition);

    void run(double elapsed);
    void step();
    void removeThing(Cell cell);
    void endLevel(bool hasEscaped);
    void reportScore(int score);

    std::optional<Course> _course;
    stage::Ref<stage::Node> _playground, _lock;
    std::vector<stage::Ref<stage::Node>> _things; // stars, keys and springs, by the index of their cell
    std::vector<stage::Ref<Tube>> _tubes;
    std::optional<int> _heldTubeIndex;
    Cell _dragStartCell;

    stage::Ref<Hero> _hero;
    stage::Steps::Handle _running;
    double _stepsDue = 0;           // time since the last step, divided by the time between two steps
    stage::Point _previousPosition; // of the jelly, one step ago
};

} // namespace freejelly
