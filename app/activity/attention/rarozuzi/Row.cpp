#include "app/activity/attention/rarozuzi/Row.h"

#include "stage/Stage.h"

using namespace stage;

namespace rarozuzi
{

Row::Row(Ref<GameContent> content) : GameNode(std::move(content)), _track(Stage::get().random())
{
    setTouchable(false);
    setY(Stage::get().height() - Pillar::height());
}

void Row::restart()
{
    stopTweens();
    removeChildren();
    _pillars.clear();
    _place = _noMade = 0;
    setX(xFor(_place));
    fill();
}

void Row::advance(int noTiles, double seconds, Ease ease)
{
    for (; _noMade - static_cast<int>(_pillars.size()) < _place - NO_BEHIND; _pillars.pop_front())
        _pillars.front()->removeFromParent();
    _place += noTiles;
    fill();
    tween(seconds, {.x = xFor(_place), .ease = ease});
}

void Row::fill()
{
    for (; _noMade <= _place + NO_AHEAD; ++_noMade)
    {
        _pillars.push_back(add<Pillar>(content(), _track, _noMade));
        _pillars.back()->setX(Pillar::WIDTH * static_cast<float>(_noMade));
    }
}

} // namespace rarozuzi
