#pragma once

#include "app/view/base/BaseGame.h"

namespace observation
{

// A board of pieces of which one is like no other. The first tap decides a deal, even while the pieces still
// come in. The tapped piece is marked, and the next deal sends all pieces away.
class OddOneOut : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    // Adds the pieces and lets them come in.
    virtual void bringIn(int level) = 0;
    // Lets the i-th piece leave, and then removes it.
    virtual void sendAway(stage::Node& piece, int i) = 0;
    void sendAllAway();

    void addPiece(const stage::Ref<stage::Node>& piece, bool isOdd);

    void initViews() override;
    void prepare(int level) final;
    void clearGame() override;

private:
    void decide(const stage::Node& piece, bool isOdd);

    stage::Ref<stage::Node> _pieces;
};

} // namespace observation
