#pragma once

#include "app/kit/Cell.h"
#include "app/view/base/BaseGame.h"

namespace attention
{

// A school of fish, to which the player answers with a swipe anywhere on the stage. Each deal takes one
// answer: an arrow shows the swipe, a tick or a cross rises, and half a second later the deal is over.
class SwipeBoard : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    // Fades the school in and waits for the player's swipe, which will be shown near `answerPlace`. Call it
    // from prepare().
    void ask(Direction correctSwipe, stage::Point answerPlace, double fadeTime);
    virtual void onAnswer() {}
    virtual stage::Color arrowColor() const { return stage::WHITE; }

    void initViews() override;

    stage::Ref<stage::Node> _school; // holds the fish or other animals

private:
    void answer(Direction swipe);
    void showAnswer(Direction swipe, bool isCorrect);

    stage::Ref<stage::Node> _arrows;
    stage::Point _answerPlace;
    Direction _correctSwipe = Direction::RIGHT;
};

// Turns an animal whose pictures face right. For the left it is mirrored; rotated, it would swim on its back.
inline void turnTowards(stage::Node& animal, Direction direction)
{
    const bool isLeft = direction == Direction::LEFT;
    animal.setScale(isLeft ? -1 : 1, 1);
    animal.setRotation(isLeft ? 0 : rotationOf(direction));
}

} // namespace attention
