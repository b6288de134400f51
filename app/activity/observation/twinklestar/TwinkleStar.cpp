/*
 * Puts the activity together: it sets the scene, names the classes for the game, title and
 * instruction, and gives each run a clock of 120 seconds. It judges no answers and adds no points
 * itself; its base class is the one shared by games of this sort.
 */
#include "app/activity/observation/shared/OddOneOutRun.h"
#include "app/activity/observation/twinklestar/Game.h"
#include "app/activity/observation/twinklestar/Instruction.h"
#include "app/activity/observation/twinklestar/Title.h"

using namespace stage;

namespace twinklestar
{

// Two minutes to find stars without a twin.
class TwinkleStar : public observation::OddOneOutRun
{
public:
    using OddOneOutRun::OddOneOutRun;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x003863;
        scene({.background = "stars",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.picture = "stars_pale", .color = BG_COLOR}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newRun() override { startClock(120); }
};
// Constructed during static initialization, so no other code has to call anything to register the
// activity.
const Registration<TwinkleStar> REGISTRATION{"observation.twinklestar.TwinkleStar"};

} // namespace twinklestar
