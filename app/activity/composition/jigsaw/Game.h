#pragma once

#include "app/activity/composition/shared/JigsawPiece.h"
#include "app/kit/PictureRing.h"
#include "app/view/base/BaseGame.h"
#include "stage/display/Shape.h"

namespace jigsaw
{

// A picture that falls apart, except for one piece. The other pieces come one at a time, and the player drags
// each to its place. For every drop the game reports a `score`.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    static constexpr int NO_LEVELS = 3;
    // The grid of pieces into which a level's picture is cut.
    static const Grid& gridOf(int level);

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;
    void clearGame() override;

private:
    using Piece = composition::JigsawPiece;

    void addFrame();
    void drawGrooves(const JigsawCut& cut, const Grid& grid);
    void showPicture();
    void bringNextPiece();
    void drop(Piece& piece);
    void join(Piece& piece);
    void moveTo(Piece& piece, double seconds, stage::Point middle, std::function<void()> then = {});

    PictureRing& _pictures = shared<PictureRing>();
    stage::Ref<stage::Node> _field;        // its coordinates are those of the picture
    stage::Ref<stage::Shape> _grooves;     // where the pieces belong
    stage::Ref<stage::Node> _wholePicture; // the uncut picture, behind the pieces
    stage::Ref<stage::Node> _pieceLayer;
    stage::Ref<stage::Texture> _picture;
    std::vector<stage::Ref<Piece>> _pieces; // in the order in which they come
    int _joinedCount = 0;
};

} // namespace jigsaw
