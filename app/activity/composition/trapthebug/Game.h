#pragma once

#include "app/activity/composition/shared/JigsawPiece.h"
#include "app/activity/composition/trapthebug/Hunt.h"
#include "app/kit/Actor.h"
#include "app/kit/PictureRing.h"
#include "app/view/base/BaseGame.h"

#include <optional>

namespace trapthebug
{

// A jigsaw with a ladybird. The bug runs to another cell after each piece that the player lays, until no cell
// beside it is free. For each piece laid, or dropped on the bug, the game reports the `score` and `isCaught`.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    static const Grid& gridOf(int level);
    // Returns the photo, scaled to the size of the jigsaw.
    static stage::Ref<stage::Texture> pictureOf(const stage::Ref<stage::Texture>& photo);

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    using Piece = composition::JigsawPiece;

    void slideIn(Piece& piece, int index, int level);
    void showArrows();
    void drop(Piece& piece, Cell cell);
    void land(Piece& piece);
    void report(double delay, int score, Cell cell);
    void moveBug();

    PictureRing& _pictures = shared<PictureRing>();
    stage::Ref<stage::Node> _field; // its coordinates are those of the picture
    stage::Ref<stage::Node> _laidPieces, _arrows, _loosePieces;
    stage::Ref<Actor> _bug;
    std::optional<Hunt> _hunt;
};

} // namespace trapthebug
