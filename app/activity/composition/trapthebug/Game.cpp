/*
 * Runs a hunt in which the player closes cells around a bug by laying jigsaw pieces in their right
 * places. `_hunt` keeps the state of the cells, and the views follow it. prepare() builds a level
 * with its loose pieces hidden, and init() slides them in. A piece laid on a free cell goes
 * through drop() and land() to moveBug(), which then lets the player go on; if no escape cell is
 * left, the bug spins instead and the level ends.
 */
#include "app/activity/composition/trapthebug/Game.h"

#include "app/activity/composition/shared/JigsawMat.h"
#include "app/kit/Draggable.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/assets/TexturePage.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace trapthebug
{

namespace
{

constexpr float PICTURE_WIDTH = 720, PICTURE_HEIGHT = 480;
constexpr double LAND_TIME = 0.2, RUN_TIME = 0.4;
constexpr double SPIN_TIME = 1; // the caught bug spins before the level ends
constexpr const char *IDLE_ANIMATION = "bug_idle_", *RUN_ANIMATION = "bug_move_";
constexpr float FULL_SIZE_CELL_HEIGHT = 116; // in a cell this high the bug has its full size

} // namespace

const Grid& Game::gridOf(int level)
{
    // Both grids fill the picture exactly: 6 x 120 and 8 x 90 are 720, 4 x 120 and 6 x 80 are 480.
    // A change to the picture's size must change them, too.
    static constexpr Grid COARSE_GRID{{6, 4}, 120}, FINE_GRID{{8, 6}, 90, 80};
    return level == 1 ? COARSE_GRID : FINE_GRID;
}

Ref<Texture> Game::pictureOf(const Ref<Texture>& photo)
{
    return make<Texture>(photo->name(), Ref(&photo->page()), photo->pixelsInPage(),
                         Size{PICTURE_WIDTH, PICTURE_HEIGHT}, false);
}

void Game::initViews()
{
    _field = add<composition::JigsawMat>(PICTURE_WIDTH, PICTURE_HEIGHT, 0x3F7A1C);
    BaseDashBoard::fitBelow(*_field);
    _field->add<TiledImage>(texture("grass"), PICTURE_WIDTH, PICTURE_HEIGHT);
    // The order of the layers matters: laid pieces lie under the arrows and the bug, while loose
    // ones are dragged over them.
    _laidPieces = _field->add<Node>();
    _laidPieces->setFilter(Filter::shadow({.distance = 9, .alpha = 0.6f, .blur = 5}));
    _arrows = _field->add<Node>();
    _bug = _field->add<Actor>(content()->assets, IDLE_ANIMATION);
    _loosePieces = _field->add<Node>();
    _loosePieces->setFilter(Filter::shadow({.distance = 6, .alpha = 0.4f, .blur = 4}));
}

void Game::prepare(int level)
{
    for (const auto& layer : {_laidPieces, _arrows, _loosePieces})
        layer->removeChildren();
    // Catching the bug leaves this layer locked, so each level must unlock it.
    _loosePieces->setTouchable(true);

    Random& random = Stage::get().random();
    const Grid& grid = gridOf(level);
    const JigsawCut cut(grid, random);
    const auto picture = pictureOf(_pictures.next());
    _hunt.emplace(grid, random);
    std::vector<Ref<Piece>> loosePieces;
    for (int i = 0; i < grid.size(); ++i)
    {
        const Cell cell = grid.cellOf(i);
        const auto piece = make<Piece>(picture, cut, cell);
        // The bug's cell is tested separately, so that its piece is loose as well. The pieces of
        // the other cells that aren't free are laid from the start.
        if (!_hunt->isFree(cell) && cell != _hunt->bugCell())
        {
            _laidPieces->add(piece);
            continue;
        }
        // The handler captures a plain reference instead of a Ref, so it doesn't keep its own
        // piece alive.
        makeDraggable(*piece,
                      {.lifted = [this] { play(SoundManager::SELECT); },
                       .dropped = [this, &piece = *piece, cell] { drop(piece, cell); },
                       .heightAboveFinger = 70});
        loosePieces.push_back(piece);
    }
    // The index decides where a piece waits, so without shuffling its place would hint at its
    // cell.
    random.shuffle(loosePieces);
    for (const auto& piece : loosePieces)
        _loosePieces->add(piece)->hide();

    _bug->act(IDLE_ANIMATION);
    _bug->setPosition(grid.middleOf(_hunt->bugCell()));
    // The bug is scaled to about 1.03 in the cells of level 1 and about 0.69 in the smaller ones.
    _bug->setScale(grid.cellHeight / FULL_SIZE_CELL_HEIGHT);
}

void Game::init(int level)
{
    const auto loosePieces = _loosePieces->children();
    for (std::size_t i = 0; i < loosePieces.size(); ++i)
        slideIn(static_cast<Piece&>(*loosePieces[i]), static_cast<int>(i), level);
    showArrows();
}

// Slides a loose piece to its place beside the picture: left for an even `index`, right for an odd one.
void Game::slideIn(Piece& piece, int index, int level)
{
    constexpr float MARGIN = 34, GAP = 10;
    constexpr float KNOB_LENGTH = 30;     // of the large pieces of level 1
    constexpr float SLIDE_DISTANCE = 110; // a piece starts this much nearer to the picture
    constexpr double SLIDE_TIME = 0.4, SLIDE_INTERVAL = 0.02;
    const Grid& grid = gridOf(level);
    // Each side takes every second piece and fills its columns outwards. With 4 rows, index 9 is
    // the fifth piece on the right, 9 / 2 = 4, so it goes to column 1, row 0.
    const int column = index / 2 / grid.rows, row = index / 2 % grid.rows;
    const float knobLength = level == 1 ? KNOB_LENGTH : 0;
    const float distance = MARGIN + (grid.cellWidth + GAP) * static_cast<float>(column);
    const bool isLeft = index % 2 == 0;
    // At level 1, the rows are 150 apart and begin at -30; later they are 90 apart and begin at 0.
    const Point place = {isLeft ? -distance - grid.cellWidth : PICTURE_WIDTH + distance,
                         (grid.cellWidth + knobLength) * static_cast<float>(row) - knobLength};
    // A piece's position is its distance from home, so the place has to be converted. A place of
    // (-154, -30) and a home of (240, 120) give the position (-394, -150).
    const Point home = piece.middle() - Point{grid.cellWidth, grid.cellHeight} * 0.5f;
    const Point offset = place - home;
    // Only x starts off its target, by 110 towards the picture, so the tween needs no y.
    piece.setPosition(offset + Point{isLeft ? SLIDE_DISTANCE : -SLIDE_DISTANCE, 0});
    piece.setAlpha(0);
    piece.show();
    piece.tween(SLIDE_TIME, {.x = offset.x, .alpha = 1, .delay = SLIDE_INTERVAL * index});
}

void Game::showArrows()
{
    const Grid& grid = gridOf(level());
    for (const Cell cell : _hunt->escapeCells())
    {
        const auto arrow = _arrows->add<Image>(texture("icon_direction"));
        arrow->alignPivot();
        arrow->setPosition(grid.middleOf(cell));
        // The direction is dereferenced without a test, so each escape cell must lie in a
        // direction from the bug that directionOf() knows.
        arrow->setRotation(rotationOf(*directionOf(cell - _hunt->bugCell())));
        arrow->appear();
    }
}

void Game::drop(Piece& piece, Cell cell)
{
    constexpr float SNAP_DISTANCE = 40;
    // A piece dropped 40 or more from home stays where it is, without a penalty.
    if (piece.distanceHome() >= SNAP_DISTANCE)
        return;
    // The place is right, but the cell can't be filled now. That costs 5 points, and the bug
    // doesn't move.
    if (!_hunt->isFree(cell))
    {
        play(SoundManager::WRONG);
        return report(0, -5, cell);
    }
    // Must precede report() and the test below, since both ask for the escape cells that remain.
    _hunt->fill(cell);
    report(LAND_TIME, 5, cell);
    if (_hunt->escapeCells().empty())
        raiseAfter(LAND_TIME + SPIN_TIME, LEVEL_COMPLETE, true);
    // Stays locked until the bug has finished its run, so no second piece can be dropped in
    // between.
    _loosePieces->setTouchable(false);
    _arrows->removeChildren();
    play(SoundManager::SHUFFLE);
    piece.tween(LAND_TIME, {.x = 0, .y = 0, .then = [this, &piece] { land(piece); }});
}

void Game::land(Piece& piece)
{
    const bool isCaught = _hunt->escapeCells().empty();
    piece.setTouchable(false);
    // Moves the piece from above the bug to the layer below it.
    piece.changeParent(*_laidPieces);
    play(isCaught ? SoundManager::SUCCESS : SoundManager::CORRECT);
    // 4 * PI makes two full turns within the second before the level ends.
    if (isCaught)
        _bug->tween(SPIN_TIME, {.spin = 4 * PI});
    else
        moveBug();
}

void Game::report(double delay, int score, Cell cell)
{
    const Point place = _field->toStage(gridOf(level()).middleOf(cell));
    // Whether the bug is caught is decided now, not when the delayed event arrives.
    raiseAfter(
        delay, UPDATE_SCORE,
        {{"score", score}, {"x", place.x}, {"y", place.y}, {"isCaught", _hunt->escapeCells().empty()}});
}

void Game::moveBug()
{
    // Remembered before the hunt moves the bug, as the difference gives the direction to turn to.
    // land() calls this only while an escape cell is left.
    const Cell from = _hunt->bugCell();
    _hunt->moveBug(Stage::get().random());
    const Cell offset = _hunt->bugCell() - from;
    const Point place = gridOf(level()).middleOf(_hunt->bugCell());
    _bug->setRotation(rotationOf(*directionOf(offset)));
    _bug->act(RUN_ANIMATION);
    _bug->tween(RUN_TIME,
                {.x = place.x,
                 .y = place.y,
                 .ease = Ease::LINEAR,
                 .then = [this]
                 {
                     // The pieces are unlocked and the arrows drawn only on arrival, when the view
                     // agrees with `_hunt` again.
                     _bug->act(IDLE_ANIMATION);
                     _loosePieces->setTouchable(true);
                     showArrows();
                 }});
}

} // namespace trapthebug
