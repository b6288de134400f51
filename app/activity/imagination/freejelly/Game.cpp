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
    const auto ground = _playground->add<Node>();
    _hero = _playground->add<Hero>(*content(), _course->hero().direction);
    _hero->setPosition(_course->hero().position);
    const auto things = _playground->add<Node>();

    _things.assign(grid.size(), nullptr);
    for (int i = 0; i < grid.size(); ++i)
        layThing(grid.cellOf(i), *ground, *things);
    for (const Course::Spring& spring : _course->springs())
    {
        const auto piece = things->add<Spring>(*content(), spring.side);
        piece->setPosition(grid.middleOf(spring.cell));
        _things[grid.indexOf(spring.cell)] = piece;
    }
    layTubes(*ground);
    _playground->onTouch(
        [this](const Touch& touch)
        {
            const auto tube = _course->tubeAt(_course->grid().cellAt(touch.in(*_playground)));
            if (touch.began() && tube && tube == _course->tubeOfHero())
                play(SoundManager::BEEP);
        });
}

// White stones round the lawn.
void Game::borderLawn()
{
    constexpr float BREADTH = 18; // of the stones; the rest of their picture is shadow
    const auto picture = texture("stones");
    const float width = _course->grid().width(), height = _course->grid().height();
    const auto lay = [&](Point corner, float length, float rotation)
    {
        const auto stones = _playground->add<TiledImage>(picture, length + BREADTH, picture->height());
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

void Game::layThing(Cell cell, Node& ground, Node& things)
{
    const auto put = [this, cell](Node& layer, Ref<Image> image)
    {
        image->alignPivot();
        image->setPosition(_course->grid().middleOf(cell));
        return layer.add(image);
    };
    Ref<Node>& thing = _things[_course->grid().indexOf(cell)];
    switch (_course->at(cell))
    {
    case Course::Tile::BLOCK:
        put(things, make<Image>(texture("block")));
        break;
    case Course::Tile::EXIT:
        put(ground, make<Image>(texture("tile_exit2")));
        if (_course->isExitLocked())
            _lock = put(things, make<Image>(texture("locked")));
        break;
    case Course::Tile::STAR:
        thing = put(things, make<Clip>(textures("star_"), 15.f));
        break;
    case Course::Tile::KEY:
        thing = put(things, make<Image>(texture("key")));
        break;
    default:
        break;
    }
}

void Game::layTubes(Node& floors)
{
    const auto layer = _playground->add<Node>();
    _tubes.clear();
    _tubeInHand.reset();
    for (int i = 0; i < static_cast<int>(_course->tubes().size()); ++i)
    {
        _tubes.push_back(layer->add<Tube>(*content(), _course->tubes()[i], floors));
        makeDraggable(*_tubes[i],
                      {.lifted =
                           [this, i]
                       {
                           play(SoundManager::SELECT);
                           _tubeInHand = i;
                           _liftedFrom = _course->tubes()[i].cell;
                       },
                       .dropped =
                           [this]
                       {
                           const auto tube = std::exchange(_tubeInHand, std::nullopt);
                           if (tube && _course->tubes()[*tube].cell != _liftedFrom)
                               play(SoundManager::BEEP);
                       },
                       .snap = [this, i](Point wanted) { return moveTube(i, wanted); }});
    }
}

Point Game::moveTube(int number, Point wanted)
{
    constexpr float HALF_TILE = Course::TILE_SIZE / 2;
    if (_tubeInHand == number)
        _course->moveTube(number, _course->grid().cellAt(wanted + Point{HALF_TILE, HALF_TILE}));
    return Tube::placeOf(_course->tubes()[number].cell);
}

// The rules advance in steps; between two of these, the jelly glides on with every rendered frame.
void Game::run(double elapsed)
{
    _stepsDue += elapsed * Course::STEPS_PER_SECOND;
    for (; _stepsDue >= 1 && _running.isWaiting(); --_stepsDue)
        step();
    if (_running.isWaiting())
        _hero->setPosition(_previousPosition
                           + (_course->hero().position - _previousPosition) * static_cast<float>(_stepsDue));
}

void Game::step()
{
    const Course::Hero& hero = _course->hero();
    _previousPosition = hero.position;
    switch (_course->step())
    {
    case Course::Event::STAR:
        removeThing(hero.cell);
        reportScore(STAR_SCORE);
        break;
    case Course::Event::KEY:
        removeThing(hero.cell);
        _lock->tween(0.3, {.alpha = 0, .scale = 1.5f});
        break;
    case Course::Event::BOUNCED:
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
    for (int i = 0; i < static_cast<int>(_tubes.size()); ++i)
        _tubes[i]->setTouchable(i != _course->tubeOfHero());
    // The finger loses the tube that the jelly runs into.
    if (_tubeInHand && _tubeInHand == _course->tubeOfHero())
        Stage::get().cancelTouch(*_tubes[*_tubeInHand]);
}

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
    const Cell ahead = hero.cell + stepTo(hero.direction);
    const Point place = _course->grid().middleOf(ahead);
    _running.cancel();
    _playground->setTouchable(false);
    _hero->toTop();
    reportScore(hasEscaped ? SUCCESS_SCORE : FAIL_SCORE);
    // A jelly that has escaped runs into the exit first, and then vanishes.
    const double vanishAfter = hasEscaped ? MOVE_TIME : 0;
    _hero->tween(MOVE_TIME, {.x = place.x, .y = place.y});
    _hero->tween(MOVE_TIME, {.alpha = 0, .scale = 0.1f, .spin = 2 * PI, .delay = vanishAfter});
    raiseAfter(vanishAfter + MOVE_TIME, LEVEL_COMPLETE, hasEscaped);
}

void Game::reportScore(int score)
{
    const Point place = _playground->toStage(_course->hero().position);
    play(score > 0 ? SoundManager::CORRECT : SoundManager::WRONG);
    raise(UPDATE_SCORE, {{"score", score}, {"x", place.x}, {"y", place.y}});
}

} // namespace freejelly
