#pragma once

#include "app/activity/thinking/raduziriridid/NumberBoard.h"
#include "app/activity/thinking/raduziriridid/Pyramid.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace raduziriridid
{

// A pyramid that gets another floor with each level, and the keys to fill it in. When the player submits a
// floor, the game reports for each new number whether it is right.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void clearGame() override;

private:
    void pressKey(char key);
    void judgeAnswers();

    stage::Ref<Pyramid> _pyramid;
    stage::Ref<stage::Button> _doneKey;
    double _resultsShownUntil = 0; // the time at which all results have been shown
};

} // namespace raduziriridid
