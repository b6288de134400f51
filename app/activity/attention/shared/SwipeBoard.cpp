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
    add<Quad>(Stage::WIDTH, Stage::get().height(), WHITE, 0.f); // takes touches beside the school, too
    _school = add<Node>();
    _signs = add<Node>();
    _signs->setTouchable(false);
    onSwipe([this](Swipe swipe) { answer(directionOf(swipe)); });
}

void SwipeBoard::ask(Direction correctSwipe, Point answerPlace)
{
    _correctSwipe = correctSwipe;
    _answerPlace = answerPlace;
    _signs->removeChildren();
    _school->hide();
    _school->appear(0.3);
}

void SwipeBoard::answer(Direction swipe)
{
    constexpr double LOOK_TIME = 0.5;
    setTouchable(false);
    const bool isRight = swipe == _correctSwipe;
    showAnswer(swipe, isRight);
    onAnswer();
    raiseAfter(LOOK_TIME, LEVEL_COMPLETE, isRight);
}

// Shows the swipe as an arrow, from which a mark and the points rise side by side.
void SwipeBoard::showAnswer(Direction swipe, bool isRight)
{
    constexpr float MARK_X = -74, POINTS_X = 44, MARGIN = 130;
    const float x = std::clamp(_answerPlace.x, MARGIN, Stage::WIDTH - MARGIN), y = _answerPlace.y;

    const auto arrow = _signs->add<Image>(texture("icon_arrow"));
    arrow->alignPivot();
    arrow->setPosition(x, y);
    arrow->setRotation(rotationOf(swipe));
    arrow->setTint(arrowColor());
    arrow->setCornerAlphas({0.5f, 1, 0.5f, 1});
    arrow->hide();
    arrow->appear();

    add<RisingMark>(make<Image>(texture(isRight ? "icon_correct" : "icon_wrong")))
        ->setPosition(x + MARK_X, y);
    report(UPDATE_SCORE, isRight, Point{x + POINTS_X, y});
}

} // namespace attention
