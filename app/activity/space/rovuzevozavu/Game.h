#pragma once

#include "app/activity/space/rovuzevozavu/PlayGround.h"
#include "app/view/base/BaseGame.h"
#include "stage/text/Text.h"

namespace rovuzevozavu
{

// The player plants three bushes, and one more after each step of the fox, until it is trapped or has
// escaped.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    void updateHint();
    void plant(Cell cell);
    void moveFox();

    std::optional<Wood> _wood;
    stage::Ref<PlayGround> _playGround;
    stage::Ref<stage::Text> _hint;
    int _bonusWalls = 0; // bushes that the player has to plant before the fox moves
};

} // namespace rovuzevozavu
