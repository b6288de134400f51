#pragma once

#include "app/activity/thinking/raduziriridid/NumberBoard.h"
#include "app/activity/thinking/raduziriridid/Pyramid.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace raduziriridid
{

// A pyramid that gets another floor with each level, and the keys to fill it in. When the player hands a
// floor in, it reports each stone that was hollow.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void clearGame() override;

private:
    void write(char key);
    void judge();

    stage::Ref<Pyramid> _pyramid;
    stage::Ref<stage::Button> _done;
    double _judgedAt = 0; // when the last result is seen
};

} // namespace raduziriridid
