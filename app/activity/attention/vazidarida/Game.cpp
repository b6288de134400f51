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

Direction Game::Deal::correctSwipe() const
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
    std::vector<Deal> deals;
    for (const Kind kind : {SQUID, GOLDFISH, SHARK})
        for (const Direction facing : DIRECTIONS)
            for (const Direction driftDirection : DIRECTIONS)
                deals.push_back({kind, facing, driftDirection});
    _deals = Ring<Deal>::shuffled(deals, Stage::get().random());
}

// Puts an animal on every other cell, as on a chessboard. The grid is larger than the screen, so that the
// school still fills the screen when it has drifted.
void Game::initViews()
{
    SwipeBoard::initViews();
    const auto cellCountAlong = [](float length)
    { return static_cast<int>(std::ceil((length + PERIOD) / TILE_SIZE)); };
    const Grid grid{{cellCountAlong(Stage::WIDTH + 2 * PERIOD), cellCountAlong(Stage::get().height())},
                    TILE_SIZE};
    for (int i = 0; i < grid.size(); ++i)
        if (const Cell cell = grid.cellOf(i); (cell.col + cell.row) % 2)
        {
            _animals.push_back(_school->add<Animal>(content()->assets));
            _animals.back()->setPosition(grid.middleOf(cell) - Point{PERIOD, 0});
        }
}

void Game::prepare(int level)
{
    static constexpr Deal PRACTICE_DEALS[] = {{SQUID, Direction::LEFT, Direction::RIGHT},
                                              {GOLDFISH, Direction::LEFT, Direction::UP},
                                              {SHARK, Direction::DOWN, Direction::RIGHT}};
    constexpr float DRIFT_SPEED = 120; // units a second
    constexpr double FADE_TIME = 0.5;
    const Deal deal = isInstruction() ? PRACTICE_DEALS[level - 1] : _deals.next();
    for (const auto& animal : _animals)
        animal->become(deal.kind, deal.facing);
    _drifting = everyTick([this, direction = deal.driftDirection](double elapsed)
                          { drift(direction, DRIFT_SPEED * static_cast<float>(elapsed)); });
    ask(deal.correctSwipe(), {Stage::WIDTH / 2, Stage::get().height() / 2}, FADE_TIME);
}

void Game::drift(Direction direction, float distance)
{
    const Cell step = stepTo(direction);
    _school->setPosition(withinPeriod(_school->x() + distance * static_cast<float>(step.col)),
                         withinPeriod(_school->y() + distance * static_cast<float>(step.row)));
}

} // namespace vazidarida
