#pragma once

#include "app/activity/imagination/snake/Serpent.h"
#include "app/view/base/BaseGame.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace snake
{

// A snake that creeps over a lawn all by itself; a touch turns it left or right, towards the finger. The
// board reports each apple and the snake's death.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    void stop() override; // the snake

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;
    // Touches beside the small practice board count, too.
    bool isTouchedAt(stage::Point) const override { return true; }

private:
    void turn(const stage::Touch& touch);
    void advance();
    void showItems();

    Field _field{stage::Stage::get().random()};
    stage::Ref<stage::Node> _lawn, _stones;
    stage::Ref<stage::Image> _apple;
    stage::Ref<Serpent> _snake;
    stage::Steps::Handle _creeping;
};

} // namespace snake
