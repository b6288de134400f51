/*
 * Sets up the swiping activity with its scene, the Game board, the title and the guided tour, and
 * registers the class under its name.
 */
#include "app/activity/attention/shared/SwipeRun.h"
#include "app/activity/attention/vazidarida/Game.h"
#include "app/activity/attention/vazidarida/Title.h"

using namespace stage;

namespace vazidarida
{

// Three kinds of animals, and a rule for each of them.
class VazidArida : public attention::SwipeRun
{
public:
    using SwipeRun::SwipeRun;

protected:
    void initView() override
    {
        scene({.background = "bg", .boxes = {{}, timeBox(), scoreBox()}, .paper = {.color = 0x4DB8FF}});
        board<Game>();
        title<Title>();
        // Game::prepare reads PRACTICE_DEALS[level - 1], so levels 2 and 3 show the goldfish and
        // the shark; there is no fourth practice deal.
        howToPlay({.scenes = {{},
                              {.isPractice = true},
                              {.isPractice = true, .level = 2},
                              {.isPractice = true, .level = 3},
                              {}}});
    }

    double lookTime() const override { return 1; }
};
const Registration<VazidArida> REGISTRATION{"attention.vazidarida.VazidArida"};

} // namespace vazidarida
