/*
 * Takes one swipe per deal and compares it with the expected direction. ask() stores that
 * direction and fades the school in; a swipe then goes through answer(), which blocks further
 * touches, shows the result, calls onAnswer() and raises LEVEL_COMPLETE after a short look. The
 * expected direction and the answer's place are kept from ask() until then, so ask() has to come
 * before the swipe.
 */
#include "app/activity/attention/shared/SwipeBoard.h"

#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

#include <algorithm>

using namespace stage;

namespace attention
{

namespace
{

Direction directionOf(Swipe swipe)
{
    switch (swipe)
    {
    case Swipe::RIGHT:
        return Direction::RIGHT;
    case Swipe::DOWN:
        return Direction::DOWN;
    case Swipe::LEFT:
        return Direction::LEFT;
    default:
        return Direction::UP;
    }
}

} // namespace

void SwipeBoard::initViews()
{
    add<Quad>(Stage::WIDTH, Stage::get().height(), WHITE,
              0.f); // invisible; takes swipes beside the fish, too
    _school = add<Node>();
    _arrows = add<Node>();
    _arrows->setTouchable(false);
    onSwipe([this](Swipe swipe) { answer(directionOf(swipe)); });
}

void SwipeBoard::ask(Direction correctSwipe, Point answerPlace, double fadeTime)
{
    constexpr double PRACTICE_FADE_TIME = 0.3; // no clock runs there
    _correctSwipe = correctSwipe;
    _answerPlace = answerPlace;
    // Clears the arrow of the previous deal, which stays visible until now.
    _arrows->removeChildren();
    // Hidden first, so that the school fades in anew even if it is still visible from the last
    // deal.
    _school->hide();
    _school->appear(isInstruction() ? PRACTICE_FADE_TIME : fadeTime);
}

void SwipeBoard::answer(Direction swipe)
{
    constexpr double LOOK_TIME = 0.5;
    // Comes first, so that a second swipe during LOOK_TIME can't answer the same deal again.
    setTouchable(false);
    const bool isCorrect = swipe == _correctSwipe;
    showAnswer(swipe, isCorrect);
    onAnswer();
    raiseAfter(LOOK_TIME, LEVEL_COMPLETE, isCorrect);
}

// Shows the swipe as an arrow. A tick or a cross rises on its left, the points on its right.
void SwipeBoard::showAnswer(Direction swipe, bool isCorrect)
{
    constexpr float MARK_X = -74, POINTS_X = 44, MARGIN = 130;
    // Keeps room for the marks at both sides of the arrow: a place at x = 20 is moved to 130, with
    // the tick or cross at 56 and the points at 174.
    const float x = std::clamp(_answerPlace.x, MARGIN, Stage::WIDTH - MARGIN), y = _answerPlace.y;

    const auto arrow = _arrows->add<Image>(texture("icon_arrow"));
    arrow->alignPivot();
    arrow->setPosition(x, y);
    arrow->setRotation(rotationOf(swipe));
    arrow->setTint(arrowColor());
    arrow->setCornerAlphas({0.5f, 1, 0.5f, 1});
    arrow->hide();
    arrow->appear();

    add<RisingMark>(make<Image>(texture(isCorrect ? "icon_correct" : "icon_wrong")))
        ->setPosition(x + MARK_X, y);
    report(UPDATE_SCORE, isCorrect, Point{x + POINTS_X, y});
}

} // namespace attention
