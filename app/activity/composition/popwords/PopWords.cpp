#include "app/activity/composition/popwords/Game.h"
#include "app/activity/composition/popwords/Title.h"
#include "app/kit/SpellingRun.h"

namespace popwords
{

// As many words as two minutes allow, from the letters in the ball pit.
class PopWords : public SpellingRun
{
public:
    using SpellingRun::SpellingRun;

protected:
    void initView() override
    {
        constexpr stage::Color BG_COLOR = 0x007DB5;
        scene(
            {.background = "fairground", .boxes = {{}, timeBox(), scoreBox()}, .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 60, .scenes = {{.isPractice = true, .gainsToSolve = 3}, {}}});
    }
};
const Registration<PopWords> REGISTRATION{"composition.popwords.PopWords"};

} // namespace popwords
