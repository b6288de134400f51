#pragma once

#include "app/activity/memory/memoryartist/Drum.h"
#include "app/activity/memory/memoryartist/PlayGround.h"
#include "app/activity/memory/memoryartist/Tune.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/Notice.h"
#include "stage/Stage.h"

namespace memoryartist
{

// Five drums play the beginning of a tune, one note more on each level, and the player repeats it. With every
// right note a goat climbs on; after a wrong note it stays where it is.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    void addDusk(float x, float width, float leftAlpha);
    void addDrums();
    void letPlayerRepeat();
    void onTapped(int drumNumber);
    void playNote(int drumNumber);

    Tune _tune{stage::Stage::get().random()};
    int _repeatedNoteCount = 0;

    stage::Ref<PlayGround> _tower;
    stage::Ref<Notice> _notice;
    stage::Ref<stage::Node> _drumLayer;
    std::vector<stage::Ref<Drum>> _drums;
};

} // namespace memoryartist
