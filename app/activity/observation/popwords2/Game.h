#pragma once

#include "app/activity/observation/shared/WordBlock.h"
#include "app/kit/SpellingGame.h"

namespace popwords2
{

// Bubbles with letters, and on the floor of the lagoon a word. The player picks the word's letters among the
// bubbles, in any order, and is judged after the last one.
class Game : public SpellingGame
{
public:
    explicit Game(stage::Ref<GameContent> content)
        : SpellingGame(std::move(content), BALL_RADIUS, MAX_BALLS), _pictures(textures("ball_"))
    {
    }

    static constexpr float BALL_RADIUS = 48;
    static stage::Ref<LetterBall> makeBall(const stage::Ref<stage::Texture>& picture, char letter);

protected:
    void prepare(int level) override;
    void init(int level) override;
    stage::Ref<LetterBall> makeBall(char letter) override { return makeBall(_pictures.next(), letter); }
    void onChoice() override;

private:
    static constexpr int MAX_BALLS = 57;

    void showNextWord();
    void sendWordAway();

    Ring<stage::Ref<stage::Texture>> _pictures;
    stage::Ref<observation::WordBlock> _wordBlock;
};

} // namespace popwords2
