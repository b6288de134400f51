/*
 * Builds a flock from a pattern of letters and lets it swim apart. The constructor turns each
 * letter that isn't a space into a fish on a grid and notes the fish with its direction in _fish,
 * from which swimAway() later takes the way each one leaves.
 */
#include "app/activity/attention/zuredariduv/Flock.h"

#include "app/activity/attention/shared/SwipeBoard.h"
#include "app/kit/Actor.h"
#include "app/kit/Grid.h"
#include "stage/Stage.h"

using namespace stage;

namespace zuredariduv
{

namespace
{

// The rows of each pattern from top to bottom. O is the target, * another fish.
const std::vector<std::string> PATTERNS[Flock::PATTERN_COUNT] = {
    {"**O**"},
    {"*", "*", "O", "*", "*"},
    {"  *", " * ", "O  ", " * ", "  *"},
    {"*  ", " * ", "  O", " * ", "*  "},
    {"  O  ", " * * ", "*   *"},
    {"*   *", " * * ", "  O  "},
    {" * ", "*O*", " * "},
};

} // namespace

Flock::Flock(Ref<GameContent> content, int pattern, int kind) : GameNode(std::move(content))
{
    constexpr float FISH_SIZE = 112;
    Random& random = Stage::get().random();
    const auto anyDirection = [&random] { return DIRECTIONS[random.below(std::size(DIRECTIONS))]; };
    // The two directions are drawn independently, so the target may happen to face the same way as
    // the others.
    const Direction othersDirection = anyDirection();
    _direction = anyDirection();

    const auto& rows = PATTERNS[pattern];
    // The first row's length sets the number of columns, so all rows of a pattern must be equally
    // long; that is why they are padded with spaces.
    const Grid grid{{static_cast<int>(rows[0].size()), static_cast<int>(rows.size())}, FISH_SIZE};
    for (int i = 0; i < grid.size(); ++i)
    {
        const Cell cell = grid.cellOf(i);
        const char letter = rows[cell.row][cell.col];
        if (letter == ' ')
            continue;
        const Direction direction = letter == 'O' ? _direction : othersDirection;
        // The parameter `content` hides the method of that name and has already been moved from,
        // hence `this->`.
        const auto fish = add<Actor>(this->content()->assets, animationOf(kind));
        fish->setPosition(grid.middleOf(cell));
        // Random first frames keep the fish from moving in unison.
        fish->setFrame(random.below(fish->frameCount()));
        attention::turnTowards(*fish, direction);
        _fish.push_back({fish, direction});
    }
    setPivot(grid.width() / 2, grid.height() / 2);
}

void Flock::swimAway(double seconds)
{
    constexpr float SWIM_DISTANCE = 640;
    for (const auto& [picture, direction] : _fish)
    {
        // A step one column to the left, for example, gives dx = -640 and dy = 0.
        const Cell step = stepTo(direction);
        picture->tween(seconds,
                       {.dx = SWIM_DISTANCE * static_cast<float>(step.col),
                        .dy = SWIM_DISTANCE * static_cast<float>(step.row),
                        .alpha = 0,
                        .ease = Ease::CUBIC_IN});
    }
}

} // namespace zuredariduv
