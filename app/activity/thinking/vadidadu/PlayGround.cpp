/*
 * Shows the meadow and walks the dog over it. _meadow holds the tiles, _tiles their pictures, and
 * _items what stands upright, the stones and the dog, which are sorted by depth whenever one is
 * added or the dog's footprint changes. walkOn() asks _walk for one step, plays it, and is called
 * again when that step is over, until the dog wins, loses or may not walk on. The timers and
 * tweens that carry the walk forward belong to _walkSteps, so resetDog() can drop them together.
 */
#include "app/activity/thinking/vadidadu/PlayGround.h"

#include "stage/display/Clip.h"

#include <algorithm>

using namespace stage;

namespace vadidadu
{

PlayGround::PlayGround(Ref<GameContent> content, std::function<bool()> mayWalk)
    : GameNode(std::move(content)), _mayWalk(std::move(mayWalk)), _light(add<Shape>()), _ground(add<Node>()),
      _standingLayer(add<Node>())
{
    _light->setTouchable(false);
    _standingLayer->setTouchable(false);
}

void PlayGround::init(const Json& level)
{
    constexpr double FADE_TIME = 0.5;
    _ground->removeChildren();
    _standingLayer->removeChildren();
    _items.clear();

    _meadow.emplace(level);
    _grid = {_meadow->grid(), TILE_WIDTH};
    _tiles.assign(_grid.size(), nullptr);
    _dog = _standingLayer->add<Dog>(content()->assets, _meadow->startWay());
    // The dog has to be the last item at all times: setDogFootprint() takes it from the back, and
    // stones are inserted before it. So it is added ahead of the tiles, which may bring stones.
    _items.push_back({{}, _dog});
    for (int i = 0; i < _grid.size(); ++i)
        if (const Cell cell = _grid.cellOf(i); at(cell).kind != Tile::HOLE)
            showTile(cell);
    // Has to follow the creation of the dog and the stones, because it places the one and sorts
    // them all.
    resetDog();
    _dog->setAlpha(0);
    _dog->tween(FADE_TIME, {.alpha = 1});

    // A light around the meadow, so that even a small one stands out from the night sky.
    const Rect area = this->area();
    // The ellipse reaches 0.3 of the width beyond the area at the left and right, and 0.4 of the
    // height above and below: 0.3 + 1 + 0.3 = 1.6 and 0.4 + 1 + 0.4 = 1.8.
    _light->clear().ellipse(
        {area.x - area.width * 0.3f, area.y - area.height * 0.4f, area.width * 1.6f, area.height * 1.8f},
        {.color = 0xBFE4FF, .alpha = 0.55f, .toAlpha = 0, .isRadial = true});
}

void PlayGround::onTapped(std::function<void(Cell)> listener)
{
    onTouch(
        [this, listener = std::move(listener)](const Touch& touch)
        {
            if (touch.ended())
                listener(_grid.cellAt(touch.in(*this)));
        });
}

// --- Tiles

void PlayGround::lay(Tile tile, Cell cell)
{
    // Must come before the new tile is set, since at() then no longer tells that a stone was
    // there.
    if (at(cell).kind == Tile::STONE)
        removeStone(cell);
    _meadow->set(cell, tile);
    showTile(cell);
}

void PlayGround::showTile(Cell cell)
{
    Ref<Node>& shownTile = _tiles[_grid.indexOf(cell)];
    // A replaced tile keeps its place in the drawing order, so that it overlaps its neighbours as
    // before; a new one goes on top.
    const int index = shownTile ? shownTile->index() : _ground->childCount();
    if (shownTile)
        shownTile->removeFromParent();
    shownTile = makeTile(at(cell));
    const Rect box = _grid.boxOf(cell);
    shownTile->setPosition(box.x, box.y);
    _ground->addAt(*shownTile, index);
    if (at(cell).kind == Tile::STONE)
        addStone(cell);
}

void PlayGround::addStone(Cell cell)
{
    constexpr float STONE_HEIGHT = 34;
    const auto stone = _standingLayer->add<Image>(texture("wall_tile"));
    // Puts the pivot half the picture's width in, and a quarter of it plus the stone's height
    // down. For a picture 156 wide that is {78, 73}, the point that comes to lie on the middle of
    // the cell.
    stone->setPivot(stone->texture()->width() / 2, STONE_HEIGHT + stone->texture()->width() / 4);
    stone->setPosition(_grid.middleOf(cell));
    // Inserted before the last item, which is the dog.
    _items.insert(_items.end() - 1, StandingItem{{cell.col, cell.row}, stone});
    sortByDepth();
}

void PlayGround::removeStone(Cell cell)
{
    // The search leaves out the dog, which may have the same column and row. It relies on a stone
    // being there, as lay() has checked.
    const auto stone = std::find_if(_items.begin(), _items.end() - 1,
                                    [cell](const StandingItem& item) {
                                        return Cell{item.col, item.row} == cell;
                                    });
    stone->picture->removeFromParent();
    _items.erase(stone);
}

Ref<Node> PlayGround::makeTile(Tile tile) const
{
    constexpr Point PIECE_OFFSET = {21, 12};
    constexpr float FRAME_RATE = 12, PIECE_FRAME_RATE = 15;
    const auto node = make<Node>();
    const auto show = [&](const char* ground, const std::string& animation)
    {
        node->add<Image>(texture(ground));
        node->add<Clip>(textures(animation), FRAME_RATE);
    };
    switch (tile.kind)
    {
    case Tile::GOAL:
        show("teleport_base", "teleport_anim_");
        break;
    case Tile::CROSS:
        show("pebble_tile", "impassible_");
        break;
    case Tile::LAVA:
        show("lava_tile", "lava_anim_");
        break;
    // Stones come here too and get plain meadow, because the stone itself stands in
    // _standingLayer.
    default:
        node->add<Image>(texture("meadow_tile"));
        if (tile.kind == Tile::ARROW || tile.kind == Tile::ESCALATOR)
            node->add<Clip>(textures(animationOf(tile)), PIECE_FRAME_RATE)->setPosition(PIECE_OFFSET);
    }
    return node;
}

void PlayGround::setDogFootprint(Footprint footprint)
{
    // Assigns just the footprint part of the item and leaves its picture alone.
    static_cast<Footprint&>(_items.back()) = footprint;
    sortByDepth();
}

void PlayGround::sortByDepth()
{
    const auto footprintOf = [](const StandingItem& item) -> const Footprint& { return item; };
    // Each picture in turn is raised above the ones before it, so the drawing order ends up the
    // same as the sorted order.
    for (const StandingItem& item : sortedByDepth(_items, footprintOf))
        item.picture->toTop();
}

// --- The walk

void PlayGround::resetDog()
{
    // Goes first, so that no step left over from the old walk can call walkOn() on the new one.
    _walkSteps.clear();
    _hasWalkEnded = false;
    // Starts a fresh walk from the meadow as it is now, with the pieces laid so far.
    _walk.emplace(*_meadow);
    _dog->wait(_walk->facing());
    _dog->setPosition(_grid.middleOf(_walk->cell()));
    setDogFootprint({_walk->cell().col, _walk->cell().row});
}

void PlayGround::walkOn()
{
    if (!_mayWalk())
        return _dog->wait(_walk->facing());
    // Has to be read before next(), which moves the walk on to its new cell.
    const Cell from = _walk->cell();
    const Walk::Step step = _walk->next();
    _dog->walk(_walk->facing());
    switch (step)
    {
    case Walk::Step::TURN:
        // The dog stays in its cell while turning, so a pause is enough.
        _walkSteps.after(Walk::secondsOf(step), [this] { walkOn(); });
        break;
    case Walk::Step::HOP:
        GameNode::play(SoundManager::CORRECT);
        moveDog(from);
        break;
    case Walk::Step::RIDE:
        moveDog(from);
        break;
    case Walk::Step::LAND:
        sinkTile();
        break;
    case Walk::Step::WIN:
    case Walk::Step::LOSE:
        endWalk(step == Walk::Step::WIN);
    }
}

// While the dog moves, its footprint covers the cell it leaves and the one it enters, so that no stone beside
// these cells hides the dog too early.
void PlayGround::moveDog(Cell from)
{
    const Cell to = _walk->cell();
    const Point place = _grid.middleOf(to);
    // From {2, 3} to {3, 3} the footprint starts at {2, 3} and is 2 columns by 1 row. Taking the
    // smaller values makes this work for steps to the left and up as well.
    setDogFootprint({std::min(from.col, to.col), std::min(from.row, to.row), std::abs(from.col - to.col) + 1,
                     std::abs(from.row - to.row) + 1});
    _walkSteps.tween(*_dog, Walk::secondsOf(Walk::Step::HOP),
                     {.x = place.x,
                      .y = place.y,
                      .then = [this, to]
                      {
                          // Shrinks the footprint to the new cell before the next step widens it
                          // again.
                          setDogFootprint({to.col, to.row});
                          walkOn();
                      }});
}

// The tile sinks a little under the dog and rises again. The dog walks on while it rises.
void PlayGround::sinkTile()
{
    constexpr float SINK_DEPTH = 19;
    const double seconds = Walk::secondsOf(Walk::Step::LAND);
    const Cell cell = _walk->cell();
    const float tileY = _grid.boxOf(cell).y, feetY = _grid.middleOf(cell).y;
    Node& tile = *_tiles[_grid.indexOf(cell)];
    // The tile moves by tweens of its own and not through _walkSteps, so it still rises if the dog
    // is recalled halfway.
    tile.tween(seconds, {.y = tileY + SINK_DEPTH, .ease = Ease::CUBIC_OUT});
    tile.tween(seconds, {.y = tileY, .ease = Ease::QUINT_IN, .delay = seconds});
    _walkSteps.tween(*_dog, seconds,
                     {.y = feetY + SINK_DEPTH,
                      .ease = Ease::CUBIC_OUT,
                      .then = [this, seconds, feetY]
                      {
                          _walkSteps.tween(*_dog, seconds, {.y = feetY, .ease = Ease::QUINT_IN});
                          walkOn();
                      }});
}

void PlayGround::endWalk(bool isHome)
{
    // Set before the listener is called. It makes the game refuse to lay, take back or recall
    // until resetDog() clears it.
    _hasWalkEnded = true;
    GameNode::play(isHome ? SoundManager::SUCCESS : SoundManager::FAIL);
    if (isHome)
        showBeam();
    _dog->stop();
    // A loss fades the dog out in the same time as a win, and the game waits for just that long.
    _walkSteps.tween(*_dog, Walk::secondsOf(Walk::Step::WIN), {.alpha = 0});
    _onEnd(isHome);
}

// Light rises from the goal.
void PlayGround::showBeam()
{
    constexpr Point FOOT = {78, 441};
    const double riseTime = Walk::secondsOf(Walk::Step::WIN), fadeTime = 0.3;
    const auto beam = _standingLayer->add<Image>(texture("beam"));
    beam->setCornerAlphas({0, 0, 1, 1});
    // With the pivot at its foot and a height scale of 0, the beam grows upwards out of the goal.
    beam->setPivot(FOOT.x, FOOT.y);
    beam->setPosition(_grid.middleOf(_walk->cell()));
    beam->setScale(1, 0);
    beam->tween(riseTime, {.scaleY = 1});
    // Begins to fade once the beam has fully risen, and takes it off the layer at the end.
    beam->tween(fadeTime,
                {.alpha = 0, .delay = riseTime, .then = [&beam = *beam] { beam.removeFromParent(); }});
}

} // namespace vadidadu
