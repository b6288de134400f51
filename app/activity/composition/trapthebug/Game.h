#pragma once

#include "app/activity/composition/shared/JigsawPiece.h"
#include "app/activity/composition/trapthebug/Hunt.h"
#include "app/kit/Actor.h"
#include "app/kit/PictureRing.h"
#include "app/view/base/BaseGame.h"

#include <optional>

namespace trapthebug
{

// A jigsaw with a ladybird, which runs on with every piece laid, until pieces lie all round it. The board
// reports the `score` of each piece laid, or dropped on the bug, and whether the bug `isCaught`.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    static const Grid& gridOf(int level);
    // The photo, scaled to the size of the board.
    static stage::Ref<stage::Texture> pictureOf(const stage::Ref<stage::Texture>& photo);

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    using Piece = composition::JigsawPiece;

    void bring(Piece& piece, int index, int level);
    void showWays();
    void drop(Piece& piece, Cell cell);
    void land(Piece& piece);
    void report(double delay, int score, Cell cell);
    void moveBug();

    PictureRing& _pictures = shared<PictureRing>();
    stage::Ref<stage::Node> _field; // its coordinates are those of the picture
    stage::Ref<stage::Node> _laidPieces, _marks, _loosePieces;
    stage::Ref<Actor> _bug;
    std::optional<Hunt> _hunt;
};

} // namespace trapthebug
