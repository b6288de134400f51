#include "app/activity/attention/vazidarida/Game.h"

#include "app/kit/Grid.h"

using namespace stage;

namespace vazidarida
{

namespace
{

constexpr float TILE_SIZE = 156;
constexpr float PERIOD = 2 * TILE_SIZE; // a school that is moved this far looks the same

// Shifts a coordinate by whole periods into the range from -PERIOD to 0.
float withinPeriod(float coordinate)
{
    const float remainder = std::fmod(coordinate, PERIOD);
    return remainder > 0 ? remainder - PERIOD : remainder;
}

} // namespace

Direction Game::Trial::correctSwipe() const
{
    switch (kind)
    {
    case SQUID:
        return facing;
    case GOLDFISH:
        return driftDirection;
    default:
        return opposite(facing);
    }
}

void Game::initVariables()
{
    std::vector<Trial> trials;
    for (const Kind kind : {SQUID, GOLDFISH, SHARK})
        for (const Direction facing : DIRECTIONS)
            for (const Direction driftDirection : DIRECTIONS)
                trials.push_back({kind, facing, driftDirection});
    _trials = Ring<Trial>::shuffled(trials, Stage::get().random());
}

// Puts an animal on every other cell, as on a chessboard. The grid is a period larger than any screen.
void Game::initViews()
{
    SwipeBoard::initViews();
    const auto cellsAlong = [](float length)
    { return static_cast<int>(std::ceil((length + PERIOD) / TILE_SIZE)); };
    const Grid grid{{cellsAlong(Stage::WIDTH + 2 * PERIOD), cellsAlong(Stage::get().height())}, TILE_SIZE};
    for (int i = 0; i < grid.size(); ++i)
        if (const Cell cell = grid.cellOf(i); (cell.col + cell.row) % 2)
        {
            _animals.push_back(_school->add<Animal>(content()->assets));
            _animals.back()->setPosition(grid.middleOf(cell) - Point{PERIOD, 0});
        }
}

void Game::prepare(int level)
{
    static constexpr Trial PRACTICE[] = {{SQUID, Direction::LEFT, Direction::RIGHT},
                                         {GOLDFISH, Direction::LEFT, Direction::UP},
                                         {SHARK, Direction::DOWN, Direction::RIGHT}};
    constexpr float SPEED = 120; // units a second
    const Trial trial = isInstruction() ? PRACTICE[level - 1] : _trials.next();
    for (const auto& animal : _animals)
        animal->become(trial.kind, trial.facing);
    _drifting = everyTick([this, direction = trial.driftDirection](double elapsed)
                          { drift(direction, SPEED * static_cast<float>(elapsed)); });
    ask(trial.correctSwipe(), {Stage::WIDTH / 2, Stage::get().height() / 2});
}

void Game::drift(Direction direction, float distance)
{
    const Cell step = stepTo(direction);
    _school->setPosition(withinPeriod(_school->x() + distance * static_cast<float>(step.col)),
                         withinPeriod(_school->y() + distance * static_cast<float>(step.row)));
}

} // namespace vazidarida
