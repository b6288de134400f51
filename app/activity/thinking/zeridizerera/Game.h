#pragma once

#include "app/activity/thinking/zeridizerera/Problems.h"
#include "app/activity/thinking/zeridizerera/Sign.h"
#include "app/activity/thinking/zeridizerera/ToolBox.h"
#include "app/activity/thinking/zeridizerera/Train.h"
#include "app/view/base/BaseGame.h"

namespace zeridizerera
{

// A train waits at a tunnel that lets only one number in, to be made from the three on the wagons. Reports
// each answer and each impossible division; the level ends when the train is through.
class Game : public BaseGame
{
public:
    static constexpr int NO_LEVELS = 10;

    explicit Game(stage::Ref<GameContent> content);

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void useOperation();
    void judgeAnswer();

    Problems _problems;
    Problem _problem;
    stage::Ref<Sign> _sign;
    stage::Ref<Train> _train;
    stage::Ref<ToolBox> _toolbox;
};

} // namespace zeridizerera
