/*
 * Leads through the levels of picture pairs and counts the finds. prepare() brings in a new pair
 * and hides the rings, init() shows them again unfilled, and taps then arrive from the pair as
 * finds or misses.
 */
#include "app/activity/observation/differences/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"
#include "stage/data/SplitList.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace differences
{

namespace
{

constexpr float FOUND_RINGS_HEIGHT = 40;

} // namespace

void Game::initVariables()
{
    std::vector<std::string> scenes = splitList(document().xml.child("candidates").text());
    Stage::get().random().shuffle(scenes);
    _scenes = Ring(std::move(scenes));
}

void Game::initViews()
{
    _pairLayer = add<Node>();
    _foundRings = add<Goal>();
    _foundRings->setTouchable(false);
    _foundRings->setPosition(Stage::WIDTH / 2, Stage::get().height() - FOUND_RINGS_HEIGHT / 2);
}

// The previous pair leaves at the lower edge while the new one comes in from above.
void Game::prepare(int level)
{
    constexpr int EXTRA_DIFFERENCES = 3;
    const float height = Stage::get().height(), top = std::floor((height - PictureBoard::HEIGHT) / 2);
    // Must be worked out before `_pair` is replaced: only the first pair of an instruction stands
    // in place without sliding.
    const bool isShownAtOnce = isInstruction() && !_pair;
    // The callback holds on to the old node itself, because `_pair` refers to the new pair by the
    // time the slide ends.
    if (_pair)
        _pair->slideTo(1.2f * height, [&previousPair = *_pair] { previousPair.removeFromParent(); });

    // Level 1 has four differences, level 2 five.
    _differenceCount = level + EXTRA_DIFFERENCES;
    _foundCount = 0;
    _pair = _pairLayer->add<Pair>(content(), _scenes.next(), _differenceCount);
    // The frames fit between the dashboard's boxes and the rings that show the finds.
    constexpr float MARGIN = 5;
    const float dashboardHeight = isInstruction() ? 0 : BaseDashBoard::BOARD_HEIGHT;
    // frame() counts from the picture's upper edge, hence the `- top`. On a stage 800 high, top is
    // 40 and the frame ends at 720 - (40 + 5 - 40) = 715, which is 755 on the stage, 5 above the
    // rings.
    _pair->frame(std::max(0.f, dashboardHeight + MARGIN - top),
                 PictureBoard::HEIGHT - std::max(0.f, FOUND_RINGS_HEIGHT + MARGIN - top));
    _pair->setTop(isShownAtOnce ? top : -PictureBoard::HEIGHT);
    _pair->onTap([this](std::optional<int> thingIndex, Point place)
                 { thingIndex ? onFound(*thingIndex) : onMissed(place); });
    _foundRings->hide();
    if (isShownAtOnce)
        return;
    _pair->slideTo(top);
    arriveIn(Pair::SLIDE_TIME);
}

void Game::init(int)
{
    _foundRings->update(0, _differenceCount);
    _foundRings->appear(0.5);
}

void Game::onFound(int thingIndex)
{
    _pair->markFound(thingIndex);
    _foundRings->update(++_foundCount, _differenceCount);
    // One event for each find: the last one isn't reported as a score update, too.
    report(_foundCount == _differenceCount ? LEVEL_COMPLETE : UPDATE_SCORE, true);
}

// A miss blocks touches for a second, against players who tap everywhere.
void Game::onMissed(Point place)
{
    constexpr double WAIT_TIME = 1;
    add<RisingMark>(make<Image>(texture("icon_wrong")))->setPosition(fromStage(place));
    _pair->setTouchable(false);
    after(WAIT_TIME, [this] { _pair->setTouchable(true); });
    report(UPDATE_SCORE, false);
}

} // namespace differences
