#pragma once

#include "app/kit/SpellingGame.h"
#include "stage/controls/Button.h"

namespace popwords
{

// A pit of letter balls, in which the player looks for words. The dictionary decides which ones count.
class Game : public SpellingGame
{
public:
    explicit Game(stage::Ref<GameContent> content) : SpellingGame(std::move(content), BALL_RADIUS, BALL_COUNT)
    {
    }

    static constexpr float BALL_RADIUS = 64;
    static stage::Ref<LetterBall> makeBall(const GameNode& game, char letter, int number);

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;
    stage::Ref<LetterBall> makeBall(char letter) override { return makeBall(*this, letter, _noBalls++); }
    void onChoice() override;

private:
    static constexpr int BALL_COUNT = 33;

    stage::Ref<stage::Button> addKey(float x, stage::Color color, const char* caption, const char* icon);
    void submit();

    int _noBalls = 0; // the number of balls made
    stage::Ref<stage::Text> _word;
    stage::Ref<stage::Button> _submit, _clear;
    stage::Steps::Handle _wordRemoval; // of an unknown word, after a second
};

} // namespace popwords
