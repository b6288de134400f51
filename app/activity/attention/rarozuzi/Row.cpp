#include "app/activity/attention/rarozuzi/Row.h"

#include "stage/Stage.h"

using namespace stage;

namespace rarozuzi
{

Row::Row(Ref<GameContent> content) : GameNode(std::move(content)), _track(Stage::get().random())
{
    setTouchable(false);
    setY(Stage::get().height() - Pillar::shaftHeight());
}

void Row::restart()
{
    stopTweens();
    removeChildren();
    _pillars.clear();
    _place = 0;
    setX(xFor(_place));
    for (int place = 0; place <= NO_AHEAD; ++place)
        addPillar(place);
}

void Row::advance(int noTiles, double seconds, Ease ease)
{
    for (; _pillars.size() > BEYOND + NO_BEHIND + 1 + NO_AHEAD; _pillars.pop_front())
        _pillars.front()->removeFromParent();
    for (int i = 0; i < noTiles; ++i)
        addPillar(++_place + NO_AHEAD);
    tween(seconds, {.x = xFor(_place), .ease = ease});
}

void Row::addPillar(int place)
{
    const Track::Tile tile = _track[place];
    _pillars.push_back(add<Pillar>(content(), tile, _noShown[tile]++));
    _pillars.back()->setX(Pillar::WIDTH * static_cast<float>(place));
}

} // namespace rarozuzi
