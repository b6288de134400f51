#pragma once

#include "app/kit/Cell.h"
#include "app/view/base/BaseGame.h"

namespace attention
{

// Fishes that swim somewhere, and a player who answers with a swipe, wherever the finger is. Each deal takes
// one answer: an arrow shows it, a tick or a cross rises, and half a second later the deal is over.
class SwipeBoard : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    // Call it from prepare(): shows the school, which asks for the swipe `correctSwipe`. The answer will be
    // shown at `answerPlace`.
    void ask(Direction correctSwipe, stage::Point answerPlace);
    // Called when the player has answered.
    virtual void onAnswer() {}
    virtual stage::Color arrowColor() const { return stage::WHITE; }

    void initViews() override;

    stage::Ref<stage::Node> _school; // whatever swims

private:
    void answer(Direction swipe);
    void showAnswer(Direction swipe, bool isRight);

    stage::Ref<stage::Node> _signs;
    stage::Point _answerPlace;
    Direction _correctSwipe = Direction::RIGHT;
};

// Turns an animal whose pictures face right. It never swims on its back.
inline void turnTowards(stage::Node& animal, Direction direction)
{
    const bool isLeft = direction == Direction::LEFT;
    animal.setScale(isLeft ? -1 : 1, 1);
    animal.setRotation(isLeft ? 0 : rotationOf(direction));
}

} // namespace attention
