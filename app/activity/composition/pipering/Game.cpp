/*
 * Lets the player lay blocks of pipes on a grid and clears the rings they close. dealBlock() puts
 * a block in hand and starts its clock; placeBlock(), called by the key or by the clock at zero,
 * moves its parts into _pipes, and then either clearRing() or a delay leads to the next block.
 * _pipes holds the state of the field, while _pipeLayer holds a picture for each pipe, found by
 * the name of its cell. Between two blocks _block is null, and touches and keys do nothing.
 */
#include "app/activity/composition/pipering/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Particles.h"
#include "stage/display/SlicedImage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace pipering
{

namespace
{

constexpr double DELAY_AFTER_BLOCK = 0.5, DELAY_AFTER_RING = 1; // until the next block comes
constexpr double FADE_TIME = 0.2, FADE_INTERVAL = 0.025;

// showPipe() gives a picture this name and clearRing() finds it by the same name, such as
// "piece_5_2" for column 5, row 2.
std::string nodeNameOf(Cell cell)
{
    return "piece_" + std::to_string(cell.col) + "_" + std::to_string(cell.row);
}

} // namespace

void Game::initViews()
{
    constexpr float EDGE_WIDTH = 12;
    const auto boiler = add<Image>(texture("boiler"));
    _field = add<Node>();
    _field
        ->add<SlicedImage>(texture("brass_edge"), Insets::all(EDGE_WIDTH), _grid.width() + 2 * EDGE_WIDTH,
                           _grid.height() + 2 * EDGE_WIDTH)
        ->setPosition(-EDGE_WIDTH, -EDGE_WIDTH);
    _field->add<TiledImage>(texture("tile_green"), _grid.width(), _grid.height());
    _pipeLayer = _field->add<Node>();
    _pipeLayer->setTouchable(false);
    _field->add<Image>(texture("firelight"))->setTouchable(false);

    const auto steam = add<Particles>(content()->assets->particles("steam"), texture("steam"));
    steam->start();
    _rotateKey = add<Button>(texture("icon_rotate"));
    _placeKey = add<Button>(texture("icon_place"));
    const float height = Stage::get().height(), keySize = _rotateKey->height();
    // The width left over is split into three equal gaps: before the field, between field and
    // keys, and after the keys.
    const float gap = std::floor((Stage::WIDTH - _grid.width() - keySize) / 3);
    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT;
    _field->setPosition(gap, TOP + (height - TOP - _grid.height()) / 2);
    // The two keys with a gap of one key between them are three keys high, and this centres them
    // on the stage.
    _rotateKey->setPosition(Stage::WIDTH - gap - keySize, (height - 3 * keySize) / 2);
    _placeKey->setPosition(_rotateKey->position() + Point{0, 2 * keySize});
    boiler->alignPivot();
    boiler->setPosition(_rotateKey->x() + keySize / 2, height / 2);
    constexpr Point VALVE_OFFSET = {-127, -32}; // from the boiler's middle
    steam->setPosition(boiler->position() + VALVE_OFFSET);

    _notice =
        add<Notice>("READY", Notice::Look{.color = WHITE, .background = 0xA64D15, .size = 64, .padding = 25});
    _notice->setPosition(_field->position() + Point{_grid.width(), _grid.height()} * 0.5f);
}

void Game::initControllers()
{
    _field->onTouch(
        [this](const Touch& touch)
        {
            if (touch.began())
                Stage::get().keepTouch(false); // so that the other thumb can turn the block
            const Cell cell = _grid.cellAt(touch.in(*_field));
            // The cell under the finger becomes the one about which the block turns, so that cell
            // stays on the grid; other parts may reach beyond it, which placeBlock() leaves to
            // hasRoomFor() to judge.
            if (_block && _grid.contains(cell) && !touch.cancelled())
                _block->moveTo(cell);
        });
    _rotateKey->onTriggered(
        [this]
        {
            if (_block)
                _block->turnLeft();
        });
    _placeKey->onTriggered([this] { placeBlock(); });
}

void Game::prepare(int level)
{
    _ringCount = 0;
    // Kinds left from the last level must go, as each level has its own list of blocks.
    _nextKinds.clear();
    if (_block)
        _block->removeFromParent();
    _block = nullptr;
    // Above level 1 the pipes are kept, so a level starts with what the one before left on the
    // field.
    if (level <= 1)
        _pipes.clear();
    if (level == EXAMPLE_LEVEL)
        layExample();
    // The pictures are rebuilt from _pipes, which also drops any that are still fading.
    _pipeLayer->removeChildren();
    for (int index = 0; index < _pipes.size(); ++index)
        showPipe(_pipes.cellOf(index));
    _notice->setVisible(level != EXAMPLE_LEVEL);
}

void Game::init(int)
{
    _notice->hide();
    dealBlock();
}

void Game::layExample()
{
    // Two arches, the second turned by half a circle and two rows lower. The first entry has to
    // name std::tuple, because the type of the list is deduced from it.
    for (const auto& [kind, quarterTurns, offset] :
         {std::tuple{Kind::ARCH, 0, Cell{5, 2}}, {Kind::ARCH, 2, {5, 4}}})
        for (const auto& [cell, pipe] : partsOf(kind, quarterTurns))
            _pipes.put(cell + offset, pipe);
}

void Game::showPipe(Cell cell)
{
    if (_pipes.at(cell) == Pipes::EMPTY)
        return;
    const auto picture = _pipeLayer->add<Image>(texture(pictureNameOf(_pipes.at(cell), Shine::NORMAL)));
    picture->setName(nodeNameOf(cell));
    const Rect box = _grid.boxOf(cell);
    picture->setPosition(box.x, box.y);
}

// --- The block in hand

Kind Game::nextKind()
{
    // The list is refilled once it is used up, so each kind comes as often as it is listed before
    // the list starts over. A practice keeps the written order; a level shuffles it.
    if (_nextKinds.empty())
    {
        const Json kinds = isInstruction()
            ? Json::parse(document().xml.child("practice").text()).value_or(Json::list())
            : document().level(level())["blocks"];
        for (const Json& kind : kinds.items())
            _nextKinds.push_back(kind.integer());
        if (!isInstruction())
            Stage::get().random().shuffle(_nextKinds);
    }
    const int kind = _nextKinds.front();
    _nextKinds.erase(_nextKinds.begin());
    return static_cast<Kind>(kind);
}

void Game::dealBlock()
{
    const Kind kind = nextKind();
    const int quarterTurns = isInstruction() ? 0 : Stage::get().random().below(4);
    _block = _field->add<Block>(content(), kind, quarterTurns, Cell{_grid.cols / 2, _grid.rows / 2});
    if (isInstruction())
        return; // a practice has no clock
    _secondsLeft = document().level(level())["seconds"].integer();
    runClock();
}

void Game::runClock()
{
    // Reports the time, then waits a second and calls itself again. Starting from 3 it reports 3,
    // 2 and 1, then 0, when the block is placed by force.
    raise(UPDATE_SCORE, {{"time", _secondsLeft}});
    _clock = after(1,
                   [this]
                   {
                       --_secondsLeft;
                       if (_secondsLeft > 0)
                           return runClock();
                       raise(UPDATE_SCORE, {{"time", 0}});
                       // At zero the block is laid where it is, and play goes on if it fits. The
                       // level is lost only if there is no room.
                       if (placeBlock())
                           return;
                       play(SoundManager::WRONG);
                       raise(LEVEL_COMPLETE, false);
                   });
}

bool Game::placeBlock()
{
    if (!_block)
        return false;
    // The parts are copied out first, because _block is released before they are laid.
    const auto parts = _block->parts();
    if (!_pipes.hasRoomFor(parts))
        return false;
    play(SoundManager::SELECT);
    // Stops the clock of this block, which would otherwise run on and place the next one too
    // early.
    _clock.cancel();
    _block->removeFromParent();
    _block = nullptr;
    for (const auto& [cell, pipe] : parts)
    {
        _pipes.put(cell, pipe);
        showPipe(cell);
    }
    // If no ring has closed, the next block comes after a short delay; otherwise clearRing()
    // decides what follows.
    if (const auto ring = _pipes.ringThrough(parts.front().cell); !ring.empty())
        clearRing(ring);
    else
        after(DELAY_AFTER_BLOCK, [this] { dealBlock(); });
    return true;
}

void Game::clearRing(const std::vector<Cell>& ring)
{
    play(SoundManager::SUCCESS);
    double delay = 0;
    Point middle;
    for (const Cell cell : ring)
    {
        // Adds up the average of the cells' middles on the stage, where the score is to appear; in
        // a ring of 8, each cell counts for an eighth.
        middle = middle + _field->toStage(_grid.middleOf(cell)) * (1 / static_cast<float>(ring.size()));
        const auto picture = Ref(static_cast<Image*>(_pipeLayer->find(nodeNameOf(cell))));
        picture->setTexture(texture(pictureNameOf(_pipes.at(cell), Shine::ACTIVE)));
        picture->setName({}); // frees the name for the next pipe in this cell
        picture->tween(FADE_TIME, {.alpha = 0, .delay = delay, .then = [&picture = *picture] {
                                       picture.removeFromParent();
                                   }});
        // The pipes fade one after another. In a ring of 8 the last starts after 0.175 seconds and
        // is gone after 0.375, well before the next block.
        delay += FADE_INTERVAL;
        // The pipe may be taken only after its picture has been chosen from _pipes above. Its cell
        // is free at once, even while the picture fades.
        _pipes.take(cell);
    }
    ++_ringCount;
    raise(UPDATE_SCORE, {{"pipes", static_cast<int>(ring.size())}, {"x", middle.x}, {"y", middle.y}});
    // A level asks for as many rings as its number: level 3 ends with the third ring.
    if (_ringCount < level())
        after(DELAY_AFTER_RING, [this] { dealBlock(); });
    else
        raiseAfter(DELAY_AFTER_RING, LEVEL_COMPLETE, true);
}

} // namespace pipering
