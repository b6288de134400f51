#pragma once

#include "app/kit/LetterBall.h"
#include "app/kit/LetterQueue.h"
#include "app/kit/Pile.h"
#include "app/view/base/BaseGame.h"

#include <optional>

// A board on which words are spelled with the letter balls of a pile. Below the pile, along the lower edge,
// is a strip for what the game wants to show. judge() raises UPDATE_SCORE for each word, with the number of
// its letters as "score".
class SpellingGame : public BaseGame
{
public:
    void stop() override { _pile->stopPouring(); }

protected:
    static constexpr float STRIP_HEIGHT = 80;

    SpellingGame(stage::Ref<GameContent> content, float ballRadius, int maxBalls)
        : BaseGame(std::move(content)), _ballRadius(ballRadius), _maxBalls(maxBalls)
    {
    }

    virtual stage::Ref<LetterBall> makeBall(char letter) = 0;
    // Called when the player has chosen a letter, or taken one back.
    virtual void onChoice() = 0;

    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;
    void clearGame() override;
    bool isLanding() const override { return !_pile->rests(); }

    stage::Rect box() const;                                    // the inside of the pile's frame
    std::string nextWord() { return _letterQueue->nextWord(); } // a word whose letters drop into the pile
    std::string chosenWord() const;                             // its letters are in the order of choice
    void clearChoice();
    void judge(bool isRight); // reports the chosen word; the balls of a right word pop

    stage::Ref<stage::Node> _strip;

private:
    void choose(LetterBall& ball);

    float _ballRadius;
    int _maxBalls;
    std::optional<LetterQueue> _letterQueue;
    stage::Ref<stage::Node> _pileLayer;
    stage::Ref<Pile> _pile;
    std::vector<stage::Ref<LetterBall>> _chosenBalls;
};
