#pragma once

#include "app/activity/space/ruvudodariz/Pitch.h"
#include "app/activity/space/ruvudodariz/StarFish.h"
#include "app/view/base/BaseGame.h"
#include "stage/display/Clip.h"
#include "stage/display/Particles.h"
#include "stage/display/Shape.h"

#include <memory>

namespace ruvudodariz
{

// A beach to play on. The finger aims a shot from the ball; dots show the first second of its flight. Reports
// each starfish that the ball picks up, and a goal or a lost ball with a delay of one second.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;

private:
    void addScenery(const Beach& beach);
    void aim(const stage::Touch& touch);
    void drawFlight();
    void collectStarfish();
    void finish(bool isGoal);

    stage::Ref<stage::Node> _beach; // its coordinates are those of the data document
    stage::Ref<stage::Node> _ball, _goal;
    stage::Ref<stage::Clip> _crab;
    stage::Ref<stage::Shape> _dots;
    stage::Ref<stage::Particles> _dust;
    std::vector<stage::Ref<StarFish>> _starfishes;
    std::unique_ptr<Pitch> _pitch;
    std::optional<Shot> _shot; // the one that the finger aims
};

} // namespace ruvudodariz
