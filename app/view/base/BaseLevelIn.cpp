/*
 * Each step writes its number into the one text and schedules the next step a second later; the
 * step for 0 schedules the event instead.
 */
#include "app/view/base/BaseLevelIn.h"

#include "stage/Stage.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace
{

constexpr int BASIC_COUNTDOWN = 3;

} // namespace

void BaseLevelIn::initView()
{
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height, BLACK)->setCornerAlphas({0.5f, 0.5f, 0, 0});
    _number = add<Text>(std::to_string(BASIC_COUNTDOWN), TextStyle{.size = 128, .hasShadow = true});
    _number->alignPivot();
    _number->setPosition(Stage::WIDTH / 2, height / 4);
}

void BaseLevelIn::play()
{
    show(BASIC_COUNTDOWN);
}

void BaseLevelIn::show(int countdown)
{
    // Drops the step still waiting, so a second play() starts over instead of running two counts.
    _numberTimer.cancel();
    _number->setText(std::to_string(countdown));
    _numberTimer =
        after(1, [this, countdown] { countdown > 0 ? show(countdown - 1) : raise(COUNTDOWN_FINISH); });
}
