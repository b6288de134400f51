/*
 * Runs a level as a chain of timed steps. prepare() slides a whole photo in, layCovers() hides
 * some blocks and offers them among others, and askForBlock() starts the clock on one cover. Then
 * either tick() runs out and ends the level, or answer() flies the touched block to the cover and
 * goOn() asks again or ends. _filledCount links these steps: it counts the covers filled and is
 * also the index of the one being asked for.
 */
#include "app/activity/imagination/missingblock/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/Sheet.h"
#include "stage/Stage.h"

#include <algorithm>
#include <numeric>

using namespace stage;

namespace missingblock
{

namespace
{

constexpr float PHOTO_X = Stage::WIDTH / 4; // the middle of the photo
constexpr double MOVE_TIME = 0.5;           // in which a cover or block slides in or out
constexpr double NEXT_DELAY = 0.05;         // from one cover or block to the next
constexpr double LOOK_TIME = 1;

Point middleOfBoard()
{
    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT;
    return {Stage::WIDTH / 2, TOP + (Stage::get().height() - TOP) / 2};
}

} // namespace

// Gives each level its own shuffled order of the 16 block numbers, so that playing one level
// doesn't use up the blocks of another.
void Game::initVariables()
{
    std::vector<int> blockNumbers(GRID.size());
    std::iota(blockNumbers.begin(), blockNumbers.end(), 0);
    for (auto& order : _blockOrders)
        order = Ring<int>::shuffled(blockNumbers, Stage::get().random());
}

void Game::prepare(int level)
{
    constexpr float BORDER_WIDTH = 14;
    constexpr double SLIDE_TIME = 1;
    removeChildren();
    _covers.clear();
    // Without this reset, coverBlocks() would do nothing on the new photo.
    _isCovered = false;
    _filledCount = 0;

    _photoTexture = photoOf(_pictures.next());
    _photo = add<Node>();
    _photo
        ->add<Sheet>(GRID.width() + 2 * BORDER_WIDTH, GRID.height() + 2 * BORDER_WIDTH,
                     Fill{.color = LIGHT, .toColor = 0xE9E0C8})
        ->setPosition(-BORDER_WIDTH, -BORDER_WIDTH);
    _photo->add<Image>(_photoTexture);
    _photo->setPivot(GRID.width() / 2, GRID.height() / 2);
    // The pivot is the photo's middle, so this start leaves its right edge 300 left of the stage.
    // Children still count from its upper left corner.
    _photo->setPosition(-GRID.width(), middleOfBoard().y);
    _photo->tween(SLIDE_TIME, {.x = PHOTO_X});
    _clock = _photo->add<Clip>(textures("timer_"));
    _clock->stop();
    _clock->alignPivot();
    _clock->hide();
    _blocks = add<Node>();
    _blocks->setTouchable(false);
    // Counts the arrival only after a second of looking at the whole photo, and the covers wait
    // for it.
    arriveIn(SLIDE_TIME + LOOK_TIME);
}

void Game::init(int level)
{
    coverBlocks();
    // The wait lets the covers slide in, and _covers must be filled before askForBlock() reads it.
    after(MOVE_TIME, [this] { askForBlock(); });
}

void Game::coverBlocks()
{
    // Only the first call per photo has an effect, so init() does no harm when the how-to-play has
    // already covered the blocks.
    if (!std::exchange(_isCovered, true))
        steps().when([this] { return hasArrived(); }, [this] { layCovers(); });
}

void Game::layCovers()
{
    play(SoundManager::SHUFFLE);
    std::vector<int> blockNumbers;
    // Draws twice as many blocks as will be covered; the first half gets covers, the rest are the
    // wrong choices. Level 2 draws 4 and covers 2.
    for (int i = 0; i < 2 * level(); ++i)
        blockNumbers.push_back(_blockOrders[level() - 1].next());
    for (int i = 0; i < level(); ++i)
    {
        const auto cover = _photo->add<Cover>(blockNumbers[i]);
        cover->setName("cover_" + std::to_string(blockNumbers[i]));
        cover->setX(-PHOTO_X - BLOCK_SIZE);
        cover->setAlpha(0);
        cover->tween(MOVE_TIME, {.x = cover->corner().x, .alpha = 1, .delay = NEXT_DELAY * i});
        _covers.push_back(cover);
    }
    // Offers the blocks in random order; shuffle() would always swap the two blocks of the first level.
    offerBlocks(Stage::get().random().choose(blockNumbers, 2 * level()));
}

void Game::offerBlocks(const std::vector<int>& blockNumbers)
{
    constexpr int MAX_COLS = 4;
    constexpr float GAP = 10, BLOCK_DISTANCE = BLOCK_SIZE + GAP;
    const int blockCount = static_cast<int>(blockNumbers.size());
    const int cols = std::min(blockCount, MAX_COLS);
    // Rounds the rows up: level 5 offers 10 blocks in 4 columns, so (10 + 3) / 4 gives 3 rows.
    const Grid grid{{cols, (blockCount + cols - 1) / cols}, BLOCK_DISTANCE};
    // Centres the blocks in the right half of the stage. The grid counts a gap after its last
    // column and row too, so one GAP is taken off each way.
    const Point corner =
        middleOfBoard() + Point{(Stage::WIDTH / 2 - grid.width() + GAP) / 2, (GAP - grid.height()) / 2};
    for (int i = 0; i < blockCount; ++i)
    {
        const Rect box = grid.boxOf(grid.cellOf(i));
        const auto block = _blocks->add<Block>(_photoTexture, blockNumbers[i]);
        block->setName("block_" + std::to_string(blockNumbers[i]));
        block->setPosition(Stage::WIDTH, corner.y + box.y);
        block->setAlpha(0);
        block->tween(MOVE_TIME, {.x = corner.x + box.x, .alpha = 1});
        block->onTriggered([this, &block = *block] { answer(block); });
    }
}

void Game::askForBlock()
{
    _clock->setFrame(0);
    _clock->setPosition(_covers[_filledCount]->middle());
    // answer() has faded the clock to 0, so showing it again isn't enough. It also has to rise
    // above the covers, which were added to the photo after it.
    _clock->setAlpha(1);
    _clock->show();
    _clock->toTop();
    _ticking = every(1, [this] { tick(); });
    _blocks->setTouchable(true);
}

void Game::tick()
{
    _clock->setFrame(_clock->frame() + 1);
    // The last frame means that time is up, so a clip of 11 frames allows 10 seconds.
    if (_clock->frame() < _clock->frameCount() - 1)
        return;
    _ticking.cancel();
    _blocks->setTouchable(false);
    _clock->hide();
    play(SoundManager::WRONG);
    raise(UPDATE_SCORE, eventData(0, _clock->position()));
    endLevel(false);
}

void Game::answer(Block& block)
{
    constexpr double FADE_TIME = 0.2, FLIGHT_TIME = 1;
    // Stops touches and clock before the flight, so that neither a second answer nor a timeout can
    // cut into it.
    _blocks->setTouchable(false);
    _ticking.cancel();
    _clock->tween(FADE_TIME, {.alpha = 0});
    play(SoundManager::SELECT);

    // Must be fetched before _filledCount moves on, or it would be the next cover.
    Cover& cover = *_covers[_filledCount];
    const bool isRight = block.number() == cover.number();
    _filledCount += isRight;
    _photo->toTop();
    block.setTouchable(false);
    // Once in the photo, the block shares the coordinates of the cover's corner, its target. The
    // photo was raised so that the block doesn't fly behind the remaining ones.
    block.changeParent(*_photo);
    block.tween(FLIGHT_TIME, {.x = cover.corner().x, .y = cover.corner().y});
    after(FLIGHT_TIME, [this, &block, &cover, isRight] { removeCover(cover, block, isRight); });
    // The event data is made now, after the count: the first right answer of level 2 reports 1
    // cover left, a wrong one 2.
    raiseAfter(FLIGHT_TIME, UPDATE_SCORE, eventData(isRight ? 10 : -5, cover.middle()));
    after(FLIGHT_TIME + LOOK_TIME, [this, isRight] { goOn(isRight); });
}

// Shows the photo's own block again, even if the player has laid a wrong one there.
void Game::removeCover(Cover& cover, Block& block, bool isRight)
{
    block.removeFromParent();
    cover.hide();
    play(isRight ? SoundManager::CORRECT : SoundManager::WRONG);
}

void Game::goOn(bool wasRight)
{
    // One wrong block ends the level, even with covers left.
    if (wasRight && _filledCount < _covers.size())
        askForBlock();
    else
        endLevel(wasRight);
}

Json Game::eventData(int score, Point place) const
{
    // `place` is in the photo's coordinates, as cover middles and the clock's position are.
    const Point stagePlace = _photo->toStage(place);
    return {{"score", score},
            {"x", stagePlace.x},
            {"y", stagePlace.y},
            {"covers", static_cast<int>(_covers.size() - _filledCount)}};
}

void Game::endLevel(bool isWon)
{
    if (isInstruction() && isWon)
        return raise(LEVEL_COMPLETE, true); // the photo stays to be looked at
    _photo->tween(MOVE_TIME, {.x = -GRID.width(), .ease = Ease::QUAD_IN});
    double delay = 0;
    // The delay grows before each use: three remaining blocks leave after 0.05, 0.1 and 0.15 s,
    // and the level is reported at 0.65 s, when the last is gone.
    for (const auto& block : _blocks->children())
        block->tween(MOVE_TIME,
                     {.x = Stage::WIDTH, .alpha = 0, .ease = Ease::QUAD_IN, .delay = delay += NEXT_DELAY});
    raiseAfter(delay + MOVE_TIME, LEVEL_COMPLETE, isWon);
}

} // namespace missingblock
