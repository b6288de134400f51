/*
 * Runs a puzzle in which veggies are moved from bed to bed and streaks of them vanish, along with
 * the green beds below. `_garden` holds the rules and contents, while `_veggies` and `_greenBeds`
 * map a cell's index to its picture and have to be kept in step with it. `drop` lets veggies fall,
 * `settle` clears the streaks they make, and `continueAfter` ends the level or hands over to the
 * player, whose `move` leads to another drop or, after a streak, back to `continueAfter`.
 * `_isMoving` shuts out touches in between.
 */
#include "app/activity/imagination/veggirabbit/Game.h"

#include "app/kit/Chosen.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

using namespace stage;

namespace veggirabbit
{

namespace
{

constexpr double FALL_TIME = 0.4;
constexpr double FADE_TIME = 0.4;

} // namespace

void Game::initViews()
{
    const float height = Stage::get().height();
    const auto addPicture = [this](const char* name, float rightX, float bottomY)
    {
        const auto image = add<Image>(texture(name));
        image->setTouchable(false);
        image->alignPivot(1, 1);
        image->setPosition(rightX, bottomY);
    };
    constexpr float MAX_HEIGHT = 760; // a taller stage has no room for the scarecrow beside the beds
    if (height < MAX_HEIGHT)
        addPicture("scarecrow", Stage::WIDTH, height - 200);
    _field = add<Node>();
    _field->onTouch([this](const Touch& finger) { touch(finger); });
    // Hare and lettuces stand in front of the beds, which may reach them on a tablet.
    addPicture("hare", texture("hare")->width(), height);
    addPicture("lettuces", Stage::WIDTH, height);
}

void Game::prepare(int level)
{
    Random& random = Stage::get().random();
    const Xml levelXml = document().levelElement(level);
    _garden.emplace(levelXml, random);
    _grid = {*_garden, _grid.cellWidth};
    // The kinds in `_garden` serve as indices into this list.
    _kindPictures = random.choose(textures("veggi_"), levelXml.integer("types"));
    // The maps still refer to the previous level's pictures, which leave the field below.
    _greenBeds.clear();
    _veggies.clear();
    _chosen.reset();
    _isMoving = false;

    constexpr float BANK_WIDTH = 28; // of the soil round a bed
    _field->removeChildren();
    _field->setScale(1);
    _field->add<Quad>(_grid.width(), _grid.height(), WHITE, 0.f);
    // One layer for each sort of picture keeps a bank, which sticks out by 28, from covering the
    // bed next to it. The veggies lie on top.
    const auto bankLayer = _field->add<Node>(), bedLayer = _field->add<Node>(),
               greenBedLayer = _field->add<Node>();
    _veggieLayer = _field->add<Node>();
    for (int i = 0; i < _garden->size(); ++i)
    {
        const Cell cell = _garden->cellOf(i);
        const Rect box = _grid.boxOf(cell);
        if (_garden->isBed(cell))
        {
            bankLayer->add<Image>(texture("bank"))->setPosition(box.x - BANK_WIDTH, box.y - BANK_WIDTH);
            bedLayer->add<Image>(texture("tex_tile"))->setPosition(box.x, box.y);
        }
        if (_garden->isGreen(cell))
        {
            _greenBeds[i] = greenBedLayer->add<Image>(texture("tex_target"));
            _greenBeds[i]->setPosition(box.x, box.y);
        }
    }
    BaseDashBoard::fitBelow(*_field);
    drop();
}

// The player taps a veggie and then a free bed, or drags from one to the other.
void Game::touch(const Touch& finger)
{
    if (_isMoving)
        return;
    const Cell cell = _grid.cellAt(finger.in(*_field));
    // The choice is made when the finger comes down, the move when it lifts. A tap lifts on the
    // veggie's own cell, which isn't free, so the choice lasts until the next tap.
    if (finger.began() && _garden->at(cell) != Garden::EMPTY)
        choose(cell);
    else if (finger.ended() && _chosen && _garden->isFree(cell))
        move(*_chosen, cell);
}

// Unmarks the old veggie before marking the new one; an empty `cell` only unmarks. `_veggies` must
// have a picture for the chosen cell.
void Game::choose(std::optional<Cell> cell)
{
    if (_chosen)
        setChosen(*_veggies[_garden->indexOf(*_chosen)], false);
    _chosen = cell;
    if (_chosen)
        setChosen(*_veggies[_garden->indexOf(*_chosen)], true);
}

void Game::move(Cell from, Cell to)
{
    constexpr double STEP_TIME = 0.05;
    const auto path = _garden->move(from, to);
    // The choice stays, so the player can try another bed.
    if (path.empty())
        return play(SoundManager::WRONG);
    play(SoundManager::SELECT);
    // This has to come before the picture changes its place in the map, since `choose` looks it up
    // under the old cell.
    choose({});
    _isMoving = true;
    // The picture is filed under its new cell at once, although it has yet to walk there.
    const auto veggie = _veggies[_garden->indexOf(from)];
    _veggies.erase(_garden->indexOf(from));
    _veggies[_garden->indexOf(to)] = veggie;
    veggie->toTop();

    auto walk = timeline();
    for (std::size_t i = 1; i < path.size(); ++i)
    {
        const Point nextPlace = _grid.middleOf(path[i]);
        walk.move(*veggie, STEP_TIME, {.x = nextPlace.x, .y = nextPlace.y, .ease = Ease::LINEAR});
    }
    // The path includes the starting cell: 5 cells make 4 steps, which take 0.2 seconds.
    const double walkTime = STEP_TIME * static_cast<double>(path.size() - 1);
    const auto streak = _garden->takeStreak(to);
    // A move without a streak brings more veggies; a streak spares the player that drop, unless
    // the garden is left empty.
    if (streak.empty())
    {
        _landing = after(walkTime, [this] { drop(); });
        return;
    }
    clearStreak(streak, walkTime);
    continueAfter(walkTime + 2 * FADE_TIME);
}

void Game::drop()
{
    _isMoving = true;
    const auto cells = _garden->drop();
    // Nothing could fall, so the level is lost.
    if (cells.empty())
        return raise(LEVEL_COMPLETE, false);
    for (const Cell cell : cells)
    {
        const auto veggie = _veggieLayer->add<Image>(_kindPictures[_garden->at(cell)]);
        const Point place = _grid.middleOf(cell);
        veggie->alignPivot();
        // All start one cell's height above the field and take the same time, so those with
        // farther to go fall faster.
        veggie->setPosition(place.x, -_grid.cellHeight);
        veggie->tween(FALL_TIME, {.y = place.y, .ease = Ease::QUAD_IN});
        _veggies[_garden->indexOf(cell)] = veggie;
    }
    // The lambda keeps its own copy of `cells`, as it runs after this method has returned.
    _landing = after(FALL_TIME, [this, cells] { settle(cells); });
}

void Game::settle(const std::vector<Cell>& landedCells)
{
    bool hasStreak = false;
    for (const Cell cell : landedCells)
        if (const auto streak = _garden->takeStreak(cell); !streak.empty())
        {
            clearStreak(streak, 0);
            hasStreak = true;
        }
    // Twice the fading time, 0.8 seconds, leaves a rest of 0.4 after the pictures have gone.
    continueAfter(hasStreak ? 2 * FADE_TIME : 0);
}

void Game::clearStreak(const std::vector<Cell>& streak, double delay)
{
    after(delay, [this, streak] { fadeOut(streak); });
    const Point place = _field->toStage(_grid.middleOf(streak.front()));
    // The same delay as for the fading, so the score changes just as the streak starts to go.
    raiseAfter(delay, UPDATE_SCORE,
               {{"streak", static_cast<int>(streak.size())}, {"x", place.x}, {"y", place.y}});
}

// Takes the pictures out of both maps before they fade, so the maps already match the garden.
// `extract` returns an empty handle for a cell without an entry, such as one that has no green
// bed.
void Game::fadeOut(const std::vector<Cell>& streak)
{
    play(SoundManager::CORRECT);
    for (const Cell cell : streak)
        for (auto* const pictures : {&_veggies, &_greenBeds})
            if (const auto removedEntry = pictures->extract(_garden->indexOf(cell)))
                removedEntry.mapped()->tween(FADE_TIME,
                                             {.alpha = 0, .then = [picture = removedEntry.mapped().get()] {
                                                  // The map entry is long gone by now, and this takes
                                                  // the picture out of its layer as well.
                                                  picture->removeFromParent();
                                              }});
}

// After `delay`, ends the level, lets the player move, or drops more veggies.
void Game::continueAfter(double delay)
{
    // The result is settled at once and only its announcement waits. Clearing the last green bed
    // wins even if no bed is free.
    const bool isWon = !_garden->hasGreenBeds();
    if (isWon || _garden->countFreeBeds() == 0)
    {
        // Raised without the delay, so that the wait costs the player no time.
        raise(STOP_TIMER);
        return raiseAfter(delay, LEVEL_COMPLETE, isWon);
    }
    _landing = after(delay,
                     [this]
                     {
                         // With no veggie left there is nothing to move, so touches stay shut out
                         // and new ones fall.
                         if (_garden->hasVeggies())
                             _isMoving = false;
                         else
                             drop();
                     });
}

} // namespace veggirabbit
