/*
 * Shows one flock per level and asks which way its target faces. initVariables() sets up the rings
 * of patterns and kinds, from which prepare() takes the next of each; onAnswer() then sends the
 * flock away.
 */
#include "app/activity/attention/zuredariduv/Game.h"

#include "stage/Stage.h"
#include "stage/display/Shape.h"

#include <algorithm>
#include <numeric>

using namespace stage;

namespace zuredariduv
{

void Game::initVariables()
{
    constexpr int PATTERN_REPEATS = 5;
    std::vector<int> patterns(PATTERN_REPEATS * Flock::PATTERN_COUNT);
    // Counts 0 to 6 five times over, so that each pattern is equally frequent among the 35.
    for (std::size_t i = 0; i < patterns.size(); ++i)
        patterns[i] = static_cast<int>(i) % Flock::PATTERN_COUNT;
    _patterns = Ring<int>::shuffled(patterns, Stage::get().random());

    std::vector<int> kinds(Flock::KIND_COUNT);
    std::iota(kinds.begin(), kinds.end(), 0);
    _kinds = Ring<int>(kinds);
}

void Game::prepare(int)
{
    constexpr float COLUMN_WIDTH = 128, GLOW_RADIUS = 340;
    constexpr int COLUMN_COUNT = 10;
    constexpr double FADE_TIME = 1;
    _school->removeChildren();
    // Added before the flock so that it lies behind it, but drawn only once the flock's place is
    // known.
    const auto light = _school->add<Shape>();
    _flock = _school->add<Flock>(content(), _patterns.next(), _kinds.next());
    const float halfWidth = _flock->width() / 2;
    const int column = Stage::get().random().below(COLUMN_COUNT);
    const float x = isInstruction() ? Stage::WIDTH / 2 : COLUMN_WIDTH * (static_cast<float>(column) + 0.5f);
    // Keeps the flock within the stage: in column 0 x is 64, but a flock 560 wide moves to 280.
    _flock->setPosition(std::clamp(x, halfWidth, Stage::WIDTH - halfWidth), Stage::get().height() / 2);
    light->circle(_flock->position(), GLOW_RADIUS,
                  {.color = 0x7CFCE0, .alpha = 0.75f, .toAlpha = 0, .isRadial = true});
    ask(_flock->targetDirection(), _flock->position(), FADE_TIME);
}

void Game::onAnswer()
{
    if (!isInstruction()) // in the how-to-play the flock stays in view
        _flock->swimAway(1);
}

} // namespace zuredariduv
