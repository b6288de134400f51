#pragma once

#include "app/kit/PipeField.h"
#include "app/view/base/BaseGame.h"

namespace zizazuvavu
{

// A field of outlets to join by pipes, until no cell is empty. In the practice it is enough to join the blue
// outlets.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;
    void clearGame() override { removeChildren(); }

private:
    void onDrawn(PairLines::Change change);
    void onJoined();

    stage::Ref<PipeField> _field;
};

} // namespace zizazuvavu
