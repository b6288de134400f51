/*
 * Brings one reusable PlayGround on and off the stage. prepare() deals a puzzle while it is out of
 * sight and slides it in, and onChosen() reports the choice, leaves time to look, and slides it
 * out.
 */
#include "app/activity/space/duzerivuz/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

using namespace stage;

namespace duzerivuz
{

namespace
{

constexpr double ANIM_TIME = 0.5;
constexpr double LOOK_TIME = 1.5;   // to see which saucer was right
constexpr float OUTER_RADIUS = 330; // of the playground with its saucers

} // namespace

void Game::initViews()
{
    _playGround = add<PlayGround>(content(), [this](bool isRight) { onChosen(isRight); });
    // Halfway between the lower edge of the dashboard and the bottom of the stage.
    _playGround->setY((BaseDashBoard::BOARD_HEIGHT + Stage::get().height()) / 2);
}

void Game::prepare(int level)
{
    const LevelData data = document().level(level);
    const int cellsPerSide = data["side"].integer();
    _playGround->layOut(Puzzle::deal({cellsPerSide, cellsPerSide},
                                     static_cast<int>(textures("shape_").size()), data["colors"].integer(),
                                     Stage::get().random()),
                        data["spins"].boolean());
    // The position is that of the centre, so the outer radius is added to keep the nearest saucer
    // out of sight too.
    _playGround->setX(Stage::WIDTH + Stage::OUT_OF_SIGHT + OUTER_RADIUS);
    _playGround->tween(ANIM_TIME, {.x = Stage::WIDTH / 2});
    arriveIn(ANIM_TIME);
}

void Game::onChosen(bool isRight)
{
    close();
    report(UPDATE_SCORE, isRight);
    if (isRight && isInstruction()) // the player may look at the solution for as long as he likes
        return raise(LEVEL_COMPLETE, true);
    _playGround->tween(ANIM_TIME,
                       {.x = -Stage::OUT_OF_SIGHT - OUTER_RADIUS, .ease = Ease::QUAD_IN, .delay = LOOK_TIME});
    // Raised after 2 seconds, just when the slide that began at 1.5 ends. Any earlier, the next
    // prepare() would lay out new patterns in full view.
    raiseAfter(LOOK_TIME + ANIM_TIME, LEVEL_COMPLETE, isRight);
}

} // namespace duzerivuz
