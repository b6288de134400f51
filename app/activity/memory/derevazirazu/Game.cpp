/*
 * Runs a level as a timed sequence: prepare() builds a hidden wall of frames and the badges,
 * init() starts the timers that swap the two and then lower the bears, and from then on taps
 * decide. A tap goes through `_choices`, which hands it to choose(); a second later, unless the
 * level is decided, choose() asks for the next one. `_bearsToFind` and `_noWrong` carry the state
 * from choice to choice.
 */
#include "app/activity/memory/derevazirazu/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace derevazirazu
{

namespace
{

constexpr double FADE_TIME = 0.5;
constexpr double LOOK_TIME = 3; // for the badges, and again for the bears
constexpr double RESULT_TIME = 1;
constexpr int WRONG_CHOICES_TO_LOSE = 2;

} // namespace

void Game::prepare(int level)
{
    removeChildren();
    const LevelData data = document().level(level);
    const int cols = data["cols"].integer();
    _bearsToFind = data["answers"].integer();
    _noWrong = 0;
    // dressBears() writes to its first two bears before it shuffles, so a level needs at least two
    // cells.
    const auto outfits = dressBears(cols * data["rows"].integer(), Stage::get().random());
    hangFrames(outfits, cols);

    constexpr float BADGE_DISTANCE = 256;
    _badges = add<Node>();
    // Centres the row: two badges stand 128 to the left and right of the middle.
    float x = (Stage::WIDTH - BADGE_DISTANCE * static_cast<float>(_bearsToFind - 1)) / 2;
    for (const Outfit& outfit : outfits)
        if (outfit.isSought() && _badges->childCount() < _bearsToFind)
        {
            addBadge(outfit, x);
            x += BADGE_DISTANCE;
        }
}

void Game::hangFrames(const std::vector<Outfit>& outfits, int cols)
{
    _wall = add<Node>();
    _frames.clear();
    // Choices left from the level before refer to frames of the wall just removed, so they have to
    // go with it.
    _choices.clear();
    for (int i = 0; i < static_cast<int>(outfits.size()); ++i)
    {
        const auto frame = _wall->add<PhotoFrame>(content(), outfits[i]);
        frame->setPosition(PhotoFrame::SIZE * static_cast<float>(i % cols),
                           PhotoFrame::SIZE * static_cast<float>(i / cols));
        // `isRight` is copied, since `outfits` is gone when the tap comes.
        frame->onTapped([this, &frame = *frame, isRight = outfits[i].isSought()]
                        { _choices.add(frame, [this, &frame, isRight] { choose(frame, isRight); }); });
        _frames.push_back(frame);
    }
    BaseDashBoard::fitBelow(*_wall);
    _wall->hide();
    _wall->setTouchable(false);
}

void Game::addBadge(const Outfit& outfit, float x)
{
    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT;
    constexpr const char* PART_PICTURES[] = {"criteria_base", "criteria_deco1", "criteria_deco2"};
    const auto badge = _badges->add<Image>(texture("badge"));
    badge->alignPivot();
    badge->setScale(1.5f);
    badge->setPosition(x, TOP + (Stage::get().height() - TOP) / 2);
    const auto part = badge->add<Image>(texture(PART_PICTURES[outfit.soughtPart]));
    part->alignPivot();
    part->setPosition(badge->pivot());
    part->setTint(outfit.colors[outfit.soughtPart]);
    part->setName(outfit.nameOf(outfit.soughtPart));
}

void Game::init(int)
{
    after(LOOK_TIME, [this] { showBears(); });
    after(2 * LOOK_TIME, [this] { hideBears(); });
}

void Game::showBears()
{
    _badges->tween(FADE_TIME, {.alpha = 0, .then = [this] { _badges->hide(); }});
    _wall->appear(FADE_TIME);
    for (const auto& frame : _frames)
        frame->raiseBear();
}

void Game::hideBears()
{
    for (const auto& frame : _frames)
        frame->lowerBear();
    _wall->setTouchable(true);
}

void Game::choose(PhotoFrame& frame, bool isRight)
{
    frame.raiseBear();
    if (isRight)
    {
        frame.setTouchable(false);
        --_bearsToFind;
    }
    else
    {
        ++_noWrong;
        after(RESULT_TIME, [&frame] { frame.lowerBear(); });
    }
    // The choice that decides the level also gives its result: a right one ends it by finding the
    // last bear, a wrong one by being the second. showNext() is not called then, so the level
    // takes no further choice.
    if (_bearsToFind == 0 || _noWrong == WRONG_CHOICES_TO_LOSE)
    {
        _wall->setTouchable(false);
        raise(STOP_TIMER);
        raiseAfter(RESULT_TIME, LEVEL_COMPLETE, isRight);
    }
    else
        after(RESULT_TIME, [this] { _choices.showNext(); });
    report(UPDATE_SCORE, isRight, _wall->toStage(frame.position()));
}

} // namespace derevazirazu
