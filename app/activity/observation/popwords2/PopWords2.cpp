/*
 * Sets up the screen, board, title and explanation of the word game, and leaves the course of a
 * run to `SpellingRun`.
 */
#include "app/activity/observation/popwords2/Game.h"
#include "app/activity/observation/popwords2/Title.h"
#include "app/kit/SpellingRun.h"

namespace popwords2
{

// The player spells as many words as possible in two minutes.
class PopWords2 : public SpellingRun
{
public:
    using SpellingRun::SpellingRun;

protected:
    void initView() override
    {
        constexpr stage::Color BG_COLOR = 0x003643;
        scene({.background = "lagoon", .boxes = {{}, timeBox(), scoreBox()}, .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        // The practice scene asks for three gains; the scene after it has no settings of its own.
        howToPlay({.captionY = 60, .scenes = {{.isPractice = true, .gainsToSolve = 3}, {}}});
    }
};
const Registration<PopWords2> REGISTRATION{"observation.popwords2.PopWords2"};

} // namespace popwords2
