/*
 * Lets the player steer a crab that walks over sand and pushes seashells, with undo. The sandbank
 * holds the rules and the true positions; the nodes on the ground only follow it. Taps and undo
 * become orders in a queue, and each order changes the sandbank first and then shows the result.
 * _orderEnd stands for the end of the running animation and holds back the next order until then.
 * The picture at an index of _seashells belongs to the sandbank's seashell at the same index.
 */
#include "app/activity/reasoning/zadirerov/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"

using namespace stage;

namespace zadirerov
{

namespace
{

constexpr double MOVE_TIME = 0.05; // from cell to cell

} // namespace

// The first map opens every run. Each further level takes a random map of its own group, and keeps it for as
// long as the game is open.
void Game::initVariables()
{
    const auto maps = document().xml.child("levels").children("level");
    // Maps beyond the last full group are never used. There must be at least NO_LEVELS maps, or
    // the groups would be empty.
    const auto groupSize = static_cast<std::ptrdiff_t>(maps.size()) / NO_LEVELS;
    _maps = {maps.front().text()};
    for (int level = 2; level <= NO_LEVELS; ++level)
    {
        // With groups of 4, level 3 draws from the maps at index 8 to 11.
        const auto groupStart = maps.begin() + (level - 1) * groupSize;
        std::vector<Xml> group(groupStart, groupStart + groupSize);
        Stage::get().random().shuffle(group);
        _maps.push_back(group.front().text());
    }
}

void Game::initViews()
{
    _seashellPictures = Ring(textures("seashell_"));
    _ground = add<Node>();
    _ground->onTouch(
        [this](const Touch& touch)
        {
            // The cell is fixed when the finger lifts, but what lies on it is looked up only when
            // the order's turn comes, after earlier orders may have moved things.
            if (touch.ended())
                giveOrder([this, cell = Grid{_sandbank->size(), TILE_SIZE}.cellAt(touch.in(*_ground))]
                          { this->walkOrPush(cell); });
        });
    _undoKey = add<EdgeKey>(texture("icon_undo"));
    // Undo queues up as well, so it doesn't reset the pieces in the middle of a walk or push.
    _undoKey->onTriggered([this] { giveOrder([this] { undo(); }); });
}

void Game::prepare(int level)
{
    if (isInstruction())
        _undoKey->makeRoomForArrow();
    _sandbank.emplace(_maps[level - 1]);
    // Orders left over from the previous map would otherwise be carried out on the new one.
    _orders.clear();
    _seashells.clear();
    _ground->removeChildren();
    // Children are drawn in the order they are added, so the ground comes first, then the
    // seashells, and the crab on top.
    layGround();
    for (std::size_t i = 0; i < _sandbank->seashells().size(); ++i)
    {
        _seashells.push_back(_ground->add<Image>(_seashellPictures.next()));
        _seashells.back()->alignPivot();
    }
    _crab = _ground->add<Actor>(content()->assets, "crab_idle_");
    layPieces();
    BaseDashBoard::fitBelow(*_ground);
    _ground->addAt(*layOn(sandCells(), "shallows"),
                   0); // after fitBelow(), as shallows may lie under the dashboard
}

std::vector<Cell> Game::sandCells() const
{
    std::vector<Cell> cells;
    for (int i = 0; i < _sandbank->size().size(); ++i)
        if (const Cell cell = _sandbank->size().cellOf(i); _sandbank->isSand(cell))
            cells.push_back(cell);
    return cells;
}

void Game::layGround()
{
    layOn(sandCells(), "wet_sand")
        ->setFilter(Filter::glow({.color = WHITE, .blur = 8, .strength = 2})); // surf
    layOn(sandCells(), "house");
    const std::vector<Cell> ponds =
        _sandbank->ponds(); // drawn as sand: a small patch of water might pass for a hollow
    layOn(ponds, "dry_pond");
    layOn(ponds, "palm");
    layOn(_sandbank->hollows(), "ware", 0xFFFF00);
}

// Adds a layer on top of what is already on the ground, with one centred picture for each cell.
// The layer is returned so that the caller can add a filter or move it, as prepare() does with the
// shallows.
Ref<Node> Game::layOn(const std::vector<Cell>& cells, const char* picture, Color tint)
{
    const auto layer = _ground->add<Node>();
    for (const Cell cell : cells)
    {
        const auto image = layer->add<Image>(texture(picture));
        image->alignPivot();
        image->setPosition(placeOf(cell));
        image->setTint(tint);
    }
    return layer;
}

// Puts crab and seashells onto their cells, without animation.
void Game::layPieces()
{
    for (std::size_t i = 0; i < _seashells.size(); ++i)
        _seashells[i]->setPosition(placeOf(_sandbank->seashells()[i]));
    _crab->setPosition(placeOf(_sandbank->crab()));
    _crab->setRotation(0);
}

// Uses the same grid as the touch handler, so a tap on a picture finds the cell it was laid on.
Point Game::placeOf(Cell cell) const
{
    return Grid{_sandbank->size(), TILE_SIZE}.middleOf(cell);
}

// --- Orders. The crab carries them out one after the other, however quickly they come.

void Game::giveOrder(std::function<void()> order)
{
    _orders.push_back(std::move(order));
    carryOutOrders();
}

// Called for each new order and again when an animation ends. An order that starts no animation,
// such as a tap on a cell with neither sand nor seashell, leaves _orderEnd alone, so the loop goes
// straight on to the next one.
void Game::carryOutOrders()
{
    while (!_orders.empty() && !_orderEnd.isWaiting())
    {
        // Moved out first, because pop_front() destroys the element in the queue.
        const auto order = std::move(_orders.front());
        _orders.pop_front();
        order();
    }
}

void Game::walkOrPush(Cell cell)
{
    // Seashells are looked up first, since one may lie on sand, where the tap would otherwise
    // count as a walk.
    if (const auto seashellIndex = _sandbank->seashellIndexAt(cell))
        push(*seashellIndex);
    else if (_sandbank->isSand(cell))
        walk(cell);
}

void Game::walk(Cell goal)
{
    const auto path = _sandbank->walk(goal);
    // Returning before _orderEnd is set lets the next order follow at once.
    if (path.empty())
        return;
    play(SoundManager::SELECT);
    _crab->setRotation(0);
    double time = 0;
    for (const Cell cell : path) // _orderEnd keeps the last step, for which the next order waits
    {
        const Point place = placeOf(cell);
        // All steps are scheduled now, each delayed by those before it: the third starts after 0.1
        // seconds and ends at 0.15. Every step calls carryOutOrders(), but until the last one ends
        // _orderEnd is still waiting and the call does nothing.
        _orderEnd = _crab->tween(
            MOVE_TIME, {.x = place.x, .y = place.y, .ease = Ease::LINEAR, .delay = time, .then = [this] {
                            carryOutOrders();
                        }});
        time += MOVE_TIME;
    }
}

void Game::push(int seashellIndex)
{
    constexpr double PUSH_TIME = 3 * MOVE_TIME;
    // Both cells are read before the sandbank carries out the push, as the animation needs the
    // places from before it.
    const Cell from = _sandbank->crab();
    const Cell to = _sandbank->seashells()[seashellIndex];
    // A tap on a seashell farther away is ignored without a sound. Past this point the cells are
    // neighbours, so directionOf() has a direction to return.
    if (!from.isBeside(to))
        return;
    if (!_sandbank->push(seashellIndex))
        return play(SoundManager::WRONG);
    play(SoundManager::SHUFFLE);
    _crab->setRotation(rotationOf(*directionOf(to - from)) + PI / 2); // in its picture, the crab faces up
    _crab->act("crab_push_");
    const Point offset = placeOf(to) - placeOf(from);
    // Crab and seashell move by the same offset and so stay together. They arrive after 0.1
    // seconds, and the pushing pose lasts 0.05 seconds longer, until PUSH_TIME is over.
    for (Node* const piece :
         {static_cast<Node*>(_crab.get()), static_cast<Node*>(_seashells[seashellIndex].get())})
        piece->tween(2 * MOVE_TIME, {.dx = offset.x, .dy = offset.y});
    const bool isSolved = _sandbank->isSolved();
    _orderEnd = after(PUSH_TIME,
                      [this, isSolved]
                      {
                          _crab->act("crab_idle_");
                          // After the solving push, waiting orders are not resumed from here;
                          // prepare() clears them for the next map.
                          if (!isSolved)
                              carryOutOrders();
                      });
    if (isSolved)
        reportAfter(PUSH_TIME, LEVEL_COMPLETE, true);
}

void Game::undo()
{
    // The sandbank has to step back first, since layPieces() reads the positions from it. Nothing
    // is animated, so _orderEnd isn't set and a further undo can follow immediately.
    _sandbank->undo();
    layPieces();
}

} // namespace zadirerov
