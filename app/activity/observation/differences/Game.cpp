#include "app/activity/observation/differences/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"
#include "stage/data/Listed.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace differences
{

void Game::initVariables()
{
    std::vector<std::string> scenes = listed(document().xml.child("candidates").text());
    Stage::get().random().shuffle(scenes);
    _candidates = Ring(std::move(scenes));
}

void Game::initViews()
{
    constexpr float LINE_WIDTH = 4, GOAL_HEIGHT = 40;
    const float height = Stage::get().height(), top = (height - PictureBoard::HEIGHT) / 2;
    _pictures = add<Node>();
    // Not under the boxes above and below, through which it would shine.
    const float from = std::max(top, BaseDashBoard::BOARD_HEIGHT), to = height - std::max(top, GOAL_HEIGHT);
    const auto line = add<Quad>(LINE_WIDTH, to - from, BLACK);
    line->setPosition((Stage::WIDTH - LINE_WIDTH) / 2, from);
    line->onTouch([](const Touch&) {}); // no miss: it lies in neither picture
    _goal = add<Goal>();
    _goal->setTouchable(false);
    _goal->setPosition(Stage::WIDTH / 2, height - GOAL_HEIGHT / 2);
}

// The last pair leaves at the lower edge while the new one comes in from above.
void Game::prepare(int level)
{
    constexpr int MORE_THAN_LEVEL = 3;
    const float height = Stage::get().height();
    if (_pair)
        _pair->slideTo(1.2f * height, [&last = *_pair] { last.removeFromParent(); });

    _noDifferences = level + MORE_THAN_LEVEL;
    _noFound = 0;
    _pair = _pictures->add<Pair>(content(), _candidates.next(), _noDifferences);
    _pair->setTop(-PictureBoard::HEIGHT);
    _pair->slideTo(std::floor((height - PictureBoard::HEIGHT) / 2));
    _pair->onTap([this](std::optional<int> thing, Point place)
                 { thing ? onFound(*thing) : onMissed(place); });
    arriveIn(Pair::SLIDE_TIME);
    _goal->hide();
}

void Game::init(int)
{
    _goal->update(0, _noDifferences);
    _goal->appear(0.5);
}

void Game::onFound(int thing)
{
    _pair->markFound(thing);
    _goal->update(++_noFound, _noDifferences);
    report(_noFound == _noDifferences ? LEVEL_COMPLETE : UPDATE_SCORE, true);
}

// Who taps everywhere has to wait each time.
void Game::onMissed(Point place)
{
    constexpr double WAIT_TIME = 1;
    add<RisingMark>(make<Image>(texture("icon_wrong")))->setPosition(fromStage(place));
    _pair->setTouchable(false);
    after(WAIT_TIME, [this] { _pair->setTouchable(true); });
    report(UPDATE_SCORE, false);
}

} // namespace differences
