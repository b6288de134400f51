/*
 * Shows a Course and lets the player drag its tubes while the jelly runs. prepare() builds the
 * course first and then the views from it; after that, run() turns the time of each frame into
 * course steps, and step() translates the events into sounds, points and animations. Dragging goes
 * the other way: the snap handler moves the tube in the course and puts the picture where the
 * course says it is. Views and course share their indices: _tubes follows the order of the
 * course's tubes, and _things is indexed by cell. endLevel() stops the run and raises the result.
 */
#include "app/activity/imagination/freejelly/Game.h"

#include "app/kit/Draggable.h"
#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/Sheet.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace freejelly
{

void Game::prepare(int level)
{
    removeChildren();
    _course.emplace(document().level(level).json, level);
    layOut();
    borderLawn();
    BaseDashBoard::fitBelow(*_playground);
    // Both values are reset, or the first frame would place the jelly between its old lawn and the
    // new one.
    _stepsDue = 0;
    _previousPosition = _course->hero().position;
    _running = _hero->steps().everyFrame([this](double elapsed) { run(elapsed); });
}

// Lays the lawn out in layers: the jelly runs over the floors of the tubes, and below their glass.
void Game::layOut()
{
    const Grid grid = _course->grid();
    _playground = add<Node>();
    _playground->add<Sheet>(grid.width(), grid.height(), Fill{.color = 0x97CA58});
    _playground->add<TiledImage>(texture("tile_ground"), grid.width(), grid.height());
    _playground->add<stage::Shape>()->rect(
        {0, 0, grid.width(), grid.height()},
        {.color = 0xFFF0A0, .alpha = 0.3f, .toColor = 0x08502C, .toAlpha = 0.3f}); // sunny at the top
    // The order of adding makes the layers: ground and floors, then the jelly, then things, and
    // last the tubes' glass from layTubes().
    const auto groundLayer = _playground->add<Node>();
    _hero = _playground->add<Hero>(*content(), _course->hero().direction);
    _hero->setPosition(_course->hero().position);
    const auto thingLayer = _playground->add<Node>();

    // Cells without a removable or bouncing thing keep a null entry.
    _things.assign(grid.size(), nullptr);
    for (int i = 0; i < grid.size(); ++i)
        layThing(grid.cellOf(i), *groundLayer, *thingLayer);
    // Springs are laid here and not in layThing(), because a tile doesn't tell their direction.
    for (const Course::Spring& spring : _course->springs())
    {
        const auto piece = thingLayer->add<Spring>(*content(), spring.direction);
        piece->setPosition(grid.middleOf(spring.cell));
        _things[grid.indexOf(spring.cell)] = piece;
    }
    layTubes(*groundLayer);
    _playground->onTouch(
        [this](const Touch& touch)
        {
            const auto tubeIndex = _course->tubeIndexAt(_course->grid().cellAt(touch.in(*_playground)));
            // Tells the player that the tube with the jelly in it can't be moved. Without the test
            // for a tube, two empty indices would be equal, and touching bare grass would beep.
            if (touch.began() && tubeIndex && tubeIndex == _course->heroTubeIndex())
                play(SoundManager::BEEP);
        });
}

// Lays white stones round the lawn.
void Game::borderLawn()
{
    constexpr float STONE_BREADTH = 18; // the rest of the picture is shadow
    const auto picture = texture("stones");
    const float width = _course->grid().width(), height = _course->grid().height();
    // Each strip is turned about its lower left corner, which sits on a corner of the lawn, so
    // that it lies outside the edge. The extra stone breadth fills the square at the far corner.
    const auto lay = [&](Point corner, float length, float rotation)
    {
        const auto stones = _playground->add<TiledImage>(picture, length + STONE_BREADTH, picture->height());
        stones->setPivot(0, picture->height());
        stones->setPosition(corner);
        stones->setRotation(rotation);
        stones->setTouchable(false);
    };
    lay({0, 0}, width, 0);
    lay({width, 0}, height, PI / 2);
    lay({width, height}, width, PI);
    lay({0, height}, height, -PI / 2);
}

void Game::layThing(Cell cell, Node& groundLayer, Node& thingLayer)
{
    const auto put = [this, cell](Node& layer, Ref<Image> image)
    {
        image->alignPivot();
        image->setPosition(_course->grid().middleOf(cell));
        return layer.add(image);
    };
    // A reference, so that the star or key put below is stored for removeThing(). Blocks and the
    // exit are not stored.
    Ref<Node>& thing = _things[_course->grid().indexOf(cell)];
    switch (_course->at(cell))
    {
    case Course::Tile::BLOCK:
        put(thingLayer, make<Image>(texture("block")));
        break;
    case Course::Tile::EXIT:
        put(groundLayer, make<Image>(texture("tile_exit2")));
        if (_course->isExitLocked())
            _lock = put(thingLayer, make<Image>(texture("locked")));
        break;
    case Course::Tile::STAR:
        thing = put(thingLayer, make<Clip>(textures("star_"), 15.f));
        break;
    case Course::Tile::KEY:
        thing = put(thingLayer, make<Image>(texture("key")));
        break;
    default:
        break;
    }
}

void Game::layTubes(Node& floors)
{
    const auto tubeLayer = _playground->add<Node>();
    _tubes.clear();
    _heldTubeIndex.reset();
    for (int i = 0; i < static_cast<int>(_course->tubes().size()); ++i)
    {
        _tubes.push_back(tubeLayer->add<Tube>(*content(), _course->tubes()[i], floors));
        // The tube already moves in the course during the drag, by way of the snap handler.
        // Dropping it therefore just compares the cell with the one at the start, and beeps if it
        // has changed.
        makeDraggable(*_tubes[i],
                      {.lifted =
                           [this, i]
                       {
                           play(SoundManager::SELECT);
                           _heldTubeIndex = i;
                           _dragStartCell = _course->tubes()[i].cell;
                       },
                       .dropped =
                           [this]
                       {
                           const auto tubeIndex = std::exchange(_heldTubeIndex, std::nullopt);
                           if (tubeIndex && _course->tubes()[*tubeIndex].cell != _dragStartCell)
                               play(SoundManager::BEEP);
                       },
                       .snap = [this, i](Point wantedPosition) { return moveTube(i, wantedPosition); }});
    }
}

// Takes the wanted upper left corner and returns the one that the tube gets. If the course refuses
// the cell, that is the corner of its present cell, so the picture can't drift away from the
// course.
Point Game::moveTube(int tubeIndex, Point wantedPosition)
{
    constexpr float HALF_TILE = Course::TILE_SIZE / 2;
    // Half a tile is added to round to the nearest cell: a corner at x = 70 gives 134 and so
    // column 1, one at 60 gives 124 and column 0.
    if (_heldTubeIndex == tubeIndex)
        _course->moveTube(tubeIndex, _course->grid().cellAt(wantedPosition + Point{HALF_TILE, HALF_TILE}));
    return Tube::cornerOf(_course->tubes()[tubeIndex].cell);
}

// Advances the course by the steps that are due, and shows the jelly between its last two positions.
void Game::run(double elapsed)
{
    // Fixed steps make the run independent of the frame rate: a frame of 1/60 second adds half a
    // step, so the course steps in every second frame and the jelly is drawn halfway in between.
    _stepsDue += elapsed * Course::STEPS_PER_SECOND;
    // A step may end the level and cancel the run. The remaining steps must then be dropped, and
    // the position left to the final animation.
    for (; _stepsDue >= 1 && _running.isWaiting(); --_stepsDue)
        step();
    if (_running.isWaiting())
        _hero->setPosition(_previousPosition
                           + (_course->hero().position - _previousPosition) * static_cast<float>(_stepsDue));
}

void Game::step()
{
    // A reference into the course: after the step below it shows the new state, so the old
    // position has to be copied first.
    const Course::Hero& hero = _course->hero();
    _previousPosition = hero.position;
    switch (_course->step())
    {
    case Course::Event::STAR_TAKEN:
        removeThing(hero.cell);
        reportScore(STAR_SCORE);
        break;
    case Course::Event::KEY_TAKEN:
        removeThing(hero.cell);
        _lock->tween(0.3, {.alpha = 0, .scale = 1.5f});
        break;
    case Course::Event::BOUNCED:
        // The course has already reversed the direction, so the spring lies one step behind. The
        // cast relies on layOut(), which stores a Spring for such a cell.
        static_cast<Spring&>(*_things[_course->grid().indexOf(hero.cell - stepTo(hero.direction))]).bounce();
        break;
    case Course::Event::ESCAPED:
        return endLevel(true);
    case Course::Event::DIED:
        return endLevel(false);
    case Course::Event::NONE:
        break;
    }
    _hero->turnTo(hero.direction);
    // An empty index equals no number, so outside of tubes they can all be touched.
    for (int i = 0; i < static_cast<int>(_tubes.size()); ++i)
        _tubes[i]->setTouchable(i != _course->heroTubeIndex());
    // Ends the dragging of a tube that the jelly runs into.
    if (_heldTubeIndex && _heldTubeIndex == _course->heroTubeIndex())
        Stage::get().cancelTouch(*_tubes[*_heldTubeIndex]);
}

// Shrinks the thing away. Its entry stays in _things, but the course has emptied the tile, so it
// isn't taken twice.
void Game::removeThing(Cell cell)
{
    play(SoundManager::SHUFFLE);
    Node& thing = *_things[_course->grid().indexOf(cell)];
    thing.tween(0.2, {.scale = 0.1f, .spin = 2 * PI, .then = [&thing] { thing.removeFromParent(); }});
}

void Game::endLevel(bool hasEscaped)
{
    constexpr double MOVE_TIME = 0.4;
    const Course::Hero& hero = _course->hero();
    // The course leaves the jelly in front of the exit or obstacle, so the animation has to cover
    // the last cell.
    const Cell cellAhead = hero.cell + stepTo(hero.direction);
    const Point place = _course->grid().middleOf(cellAhead);
    // Must precede the tweens, or run() would go on setting the position against them.
    _running.cancel();
    _playground->setTouchable(false);
    _hero->toTop();
    reportScore(hasEscaped ? SUCCESS_SCORE : FAIL_SCORE);
    // A jelly that has escaped runs into the exit first, and then vanishes.
    const double vanishAfter = hasEscaped ? MOVE_TIME : 0;
    _hero->tween(MOVE_TIME, {.x = place.x, .y = place.y});
    _hero->tween(MOVE_TIME, {.alpha = 0, .scale = 0.1f, .spin = 2 * PI, .delay = vanishAfter});
    // An escape takes 0.8 in all, 0.4 to run in and 0.4 to vanish; a death does both at once in
    // 0.4.
    raiseAfter(vanishAfter + MOVE_TIME, LEVEL_COMPLETE, hasEscaped);
}

void Game::reportScore(int score)
{
    // The event needs the place on the stage, whereas the course counts from the lawn's corner.
    const Point place = _playground->toStage(_course->hero().position);
    play(score > 0 ? SoundManager::CORRECT : SoundManager::WRONG);
    raise(UPDATE_SCORE, {{"score", score}, {"x", place.x}, {"y", place.y}});
}

} // namespace freejelly
