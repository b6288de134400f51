#pragma once

#include "app/activity/composition/sweetymahjong/Board.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/Notice.h"

#include <optional>

namespace sweetymahjong
{

// The heap from which the player takes pairs. The game reports whether each pair was right, and the end of
// the level when the heap is cleared or has no pair left.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void onTapped(int tileIndex);
    void judge(int firstIndex, int secondIndex);
    void take(int firstIndex, int secondIndex);

    std::optional<int> _selected;
    stage::Ref<Board> _board;
    stage::Ref<Notice> _notice;
};

} // namespace sweetymahjong
