#pragma once

#include "app/activity/composition/sweetymahjong/Board.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/Notice.h"

#include <optional>

namespace sweetymahjong
{

// The heap from which the player takes pairs. The game reports each pair, right or wrong, and when the heap
// is cleared or has no pair left.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void onTapped(int tile);
    void judge(int first, int second);
    void take(int first, int second);

    std::optional<int> _selected;
    stage::Ref<Board> _board;
    stage::Ref<Notice> _notice;
};

} // namespace sweetymahjong
