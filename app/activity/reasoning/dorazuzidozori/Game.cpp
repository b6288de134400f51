#include "app/activity/reasoning/dorazuzidozori/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace dorazuzidozori
{

void Game::prepare(int level)
{
    constexpr float MAX_GAP = 128;
    _rack.emplace(document().level(level));
    _rack->disguise(static_cast<int>(textures("sphere_").size()), Stage::get().random());

    removeChildren();
    _tubes.clear();
    _liftedFrom.reset();
    const auto row = add<Node>();
    const auto tubeCount = static_cast<float>(_rack->tubes().size());
    const float gap = Stage::WIDTH / tubeCount - TestTube::TUBE_WIDTH; // half a gap at each edge of the stage
    for (const Rack::Tube& spheres : _rack->tubes())
    {
        const int index = row->childCount();
        const auto tube = row->add<TestTube>(content(), spheres);
        tube->setX(static_cast<float>(index) * (TestTube::TUBE_WIDTH + std::min(gap, MAX_GAP)));
        tube->onTouch(
            [this, index](const Touch& touch)
            {
                if (touch.ended())
                    choose(index);
            });
        _tubes.push_back(tube);
    }
    BaseDashBoard::fitBelow(*row);
    for (const auto& tube : _tubes) // after fitBelow(), so that the shadows take up no room
    {
        const auto shadow = row->add<Image>(texture("testtube_shadow"));
        shadow->setPosition(tube->x() + 8, 388);
        shadow->setTouchable(false);
        shadow->toBack();
    }
}

void Game::choose(int tubeIndex)
{
    if (!_liftedFrom && !_rack->tubes()[tubeIndex].empty())
    {
        play(SoundManager::SELECT);
        _tubes[tubeIndex]->popUp();
        _liftedFrom = tubeIndex;
    }
    else if (_liftedFrom == tubeIndex)
    {
        play(SoundManager::SELECT);
        _tubes[tubeIndex]->putDown();
        _liftedFrom.reset();
    }
    else if (_liftedFrom && _rack->canMove(*_liftedFrom, tubeIndex))
    {
        move(*_liftedFrom, tubeIndex);
        _liftedFrom.reset();
    }
    else
        play(SoundManager::BEEP);
}

void Game::move(int from, int to)
{
    _rack->move(from, to);
    _tubes[from]->passSphere(*_tubes[to]);
    if (_rack->isComplete(to))
        _tubes[to]->cheer();
    play(_rack->isSorted() ? SoundManager::SUCCESS : SoundManager::CORRECT);
    if (_rack->isSorted())
        raise(LEVEL_COMPLETE, true);
}

} // namespace dorazuzidozori
