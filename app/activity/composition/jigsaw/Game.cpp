/*
 * Cuts a picture into pieces, flies all but one off the stage and brings them back one by one to
 * be dragged home. prepare() fills _pieces in the order of outwardOrder(); init() leaves the first
 * in place and sends the others away. Then bringNextPiece(), drop() and join() form a loop that
 * runs until the last piece is home. _joinedCount drives it: it is the number of pieces in place,
 * and so also the index of the next one to come. A piece's position is its offset from home, so
 * {0, 0} is where it belongs.
 */
#include "app/activity/composition/jigsaw/Game.h"

#include "app/activity/composition/jigsaw/Order.h"
#include "app/activity/composition/shared/JigsawMat.h"
#include "app/kit/Draggable.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/SlicedImage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace jigsaw
{

namespace
{

constexpr float WIDTH = 960, HEIGHT = 640;
constexpr Point MIDDLE = {WIDTH / 2, HEIGHT / 2};
// Each grid must cover the picture exactly: 3 * 320 = 4 * 240 = 6 * 160 = 960 wide, and 2 * 320 =
// 4 * 160 = 640 high.
constexpr Grid GRIDS[] = {{{3, 2}, 320}, {{4, 4}, 240, 160}, {{6, 4}, 160}};

constexpr double LOOK_TIME = 2;
constexpr double FLIGHT_TIME = 0.5;
constexpr double JOIN_TIME = 0.2;
constexpr double NEXT_PIECE_DELAY = 1;

} // namespace

const Grid& Game::gridOf(int level)
{
    // Levels count from 1, so `level` must lie between 1 and NO_LEVELS.
    return GRIDS[level - 1];
}

void Game::initViews()
{
    constexpr Color FELT = 0x1F6E70;
    _field = add<composition::JigsawMat>(WIDTH, HEIGHT, FELT);
    _field->add<TiledImage>(texture("paper"), WIDTH, HEIGHT, FELT); // paper fibres look like felt
    const auto light = _field->add<Quad>(WIDTH, HEIGHT);
    light->setColors({0x7FE0B0, FELT, FELT, SHADE});
    light->setCornerAlphas({0.4f, 0, 0, 0.35f});
    _grooves = _field->add<Shape>();
    addFrame();
    BaseDashBoard::fitBelow(*_field);
    _wholePicture = _field->add<Node>();
    // The clip keeps the gleam of join(), which starts and ends outside the picture, from showing
    // there.
    _wholePicture->setClip(Rect{0, 0, WIDTH, HEIGHT});
    _pieceLayer = _field->add<Node>();
}

void Game::addFrame()
{
    constexpr float REACH = 44; // how far the frame and its shadow extend beyond the picture
    constexpr float CORNER_SIZE = 60;
    const auto frame = _field->add<SlicedImage>(texture("frame"), Insets::all(CORNER_SIZE), WIDTH + 2 * REACH,
                                                HEIGHT + 2 * REACH);
    frame->setTouchable(false);
    frame->setPosition(-REACH, -REACH);
}

// Draws the places of the pieces, as if they were pressed into the felt.
void Game::drawGrooves(const JigsawCut& cut, const Grid& grid)
{
    constexpr Stroke SHADED_EDGE{.thickness = 4, .color = SHADE, .alpha = 0.22f};
    constexpr Stroke LIT_EDGE{.thickness = 2, .color = LIGHT, .alpha = 0.12f};
    _grooves->clear();
    for (int i = 0; i < grid.size(); ++i)
    {
        std::vector<Point> outline = cut.outlineOf(grid.cellOf(i));
        _grooves->polyline(outline, SHADED_EDGE, true);
        // The lit line is the same outline, moved right and down and drawn over the shaded one.
        for (Point& corner : outline)
            corner = corner + Point{2, 3};
        _grooves->polyline(std::move(outline), LIT_EDGE, true);
    }
}

// Forms the new picture piece by piece, in front of the previous one.
void Game::prepare(int level)
{
    constexpr float FALL_HEIGHT = 30;
    constexpr double FALL_TIME = 0.4, FALL_INTERVAL = 0.03;
    // This has to come before _picture changes below, since it lays out the old picture as the
    // backdrop. After clearGame() there is none, and the backdrop stays empty.
    showPicture();
    _pieceLayer->removeChildren();
    _pieces.clear();
    _joinedCount = 0;

    const Grid& grid = gridOf(level);
    const JigsawCut cut(grid, Stage::get().random());
    drawGrooves(cut, grid);
    _picture = _pictures.next();
    for (const Cell cell : outwardOrder(grid, Stage::get().random()))
    {
        const auto piece = _pieceLayer->add<Piece>(_picture, cut, cell);
        piece->setTouchable(false);
        piece->setAlpha(0);
        piece->setY(-FALL_HEIGHT);
        // The delay follows the cell's index in the grid, not the random order of this loop.
        piece->tween(FALL_TIME, {.y = 0, .alpha = 1, .delay = FALL_INTERVAL * grid.indexOf(cell)});
        makeDraggable(*piece,
                      {.lifted = [this] { play(SoundManager::SELECT); },
                       .dropped = [this, &piece = *piece] { drop(piece); },
                       .glows = false});
        _pieces.push_back(piece);
    }
    // Waits for the last piece to land, then leaves time to look. With 6 pieces that is 0.4 + 0.03
    // * 5 + 2 = 2.55 seconds.
    arriveIn(FALL_TIME + FALL_INTERVAL * (grid.size() - 1) + LOOK_TIME);
}

void Game::showPicture()
{
    _wholePicture->removeChildren();
    if (_picture)
        _wholePicture->add<Image>(_picture);
}

void Game::clearGame()
{
    _wholePicture->removeChildren();
    _pieceLayer->removeChildren();
    _grooves->clear();
    _picture = nullptr;
}

void Game::init(int level)
{
    constexpr double FLIGHT_INTERVAL = 0.01;
    _wholePicture->removeChildren();
    const float stageTop = _field->fromStage({0, 0}).y;
    // The piece at index 0 stays where it is and counts as joined, so the loop starts at 1.
    _joinedCount = 1;
    for (int i = 1; i < static_cast<int>(_pieces.size()); ++i)
    {
        Piece& piece = *_pieces[i];
        after(
            FLIGHT_INTERVAL * i,
            [this, &piece, stageTop] {
                // The target puts the piece's middle a full piece height above the stage's top
                // edge, so it is out of sight when it is hidden.
                moveTo(piece, FLIGHT_TIME, {MIDDLE.x, stageTop - piece.height()}, [&piece] { piece.hide(); });
            });
    }
    // The first piece may come back only after its flight has ended, or the end of the flight
    // would hide it again. With 6 pieces the wait is 0.06 + 0.5 + 1 = 1.56 seconds.
    after(FLIGHT_INTERVAL * static_cast<double>(_pieces.size()) + FLIGHT_TIME + NEXT_PIECE_DELAY,
          [this] { bringNextPiece(); });
}

void Game::moveTo(Piece& piece, double seconds, Point middle, std::function<void()> then)
{
    // piece.middle() is the middle of the piece at home, so the difference is the position to move
    // to. A piece with its home middle at {160, 160} reaches MIDDLE, {480, 320}, at position {320,
    // 160}.
    const Point offset = middle - piece.middle();
    piece.tween(seconds, {.x = offset.x, .y = offset.y, .then = std::move(then)});
}

void Game::bringNextPiece()
{
    // The index stays in range because join() asks for another piece only while _joinedCount is
    // below the number of pieces.
    Piece& piece = *_pieces[_joinedCount];
    play(SoundManager::SHUFFLE);
    piece.show();
    piece.toTop();
    piece.setTouchable(true);
    piece.setFilter(Filter::glow({.color = 0x552211, .blur = 8, .strength = 1.5f}));
    moveTo(piece, JOIN_TIME, MIDDLE);
}

void Game::drop(Piece& piece)
{
    constexpr float MAX_DISTANCE = 30;
    const Point place = _field->toStage(piece.middle() + piece.position());
    const bool isHome = piece.distanceHome() < MAX_DISTANCE;
    play(isHome ? SoundManager::CORRECT : SoundManager::WRONG);
    raise(UPDATE_SCORE, {{"score", isHome ? 10 : -5}, {"x", place.x}, {"y", place.y}});
    // A misplaced piece stays where it was dropped and can still be dragged; each further miss
    // costs points again.
    if (!isHome)
        return;
    // The count goes up here, before the piece has slid home, because join() relies on the new
    // value to tell whether this was the last piece.
    if (++_joinedCount == static_cast<int>(_pieces.size()))
    {
        raise(STOP_TIMER);
        raiseAfter(JOIN_TIME, LEVEL_COMPLETE, true);
    }
    // Without this the piece could be picked up while it slides home, and a second drop would
    // count it twice.
    piece.setTouchable(false);
    piece.tween(JOIN_TIME, {.x = 0, .y = 0, .then = [this, &piece] { join(piece); }});
}

void Game::join(Piece& piece)
{
    constexpr double SEAMS_FADE_TIME = 0.3, GLEAM_TIME = 1.2;
    constexpr float GLEAM_WIDTH = 600;
    piece.clearFilter();
    if (_joinedCount < static_cast<int>(_pieces.size()))
    {
        after(NEXT_PIECE_DELAY, [this] { bringNextPiece(); });
        return;
    }
    // The whole picture must lie behind the pieces before they fade; then just the seams seem to
    // disappear.
    showPicture();
    for (const auto& joinedPiece : _pieces)
        joinedPiece->tween(SEAMS_FADE_TIME, {.alpha = 0});
    const auto gleam = _wholePicture->add<Image>(texture("glow"));
    gleam->setSize(GLEAM_WIDTH, 2 * HEIGHT);
    // The gleam is twice as high as the picture and starts half a picture above it, so it spans y
    // from -320 to 960 and is centred on the picture.
    gleam->setPosition(-GLEAM_WIDTH, -HEIGHT / 2);
    gleam->tween(GLEAM_TIME, {.x = WIDTH, .ease = Ease::LINEAR});
    movesFor(GLEAM_TIME);
}

} // namespace jigsaw
