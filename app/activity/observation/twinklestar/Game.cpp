/*
 * Deals the stars of a level and flies them from beyond the corners of the screen to random cells
 * of an 8 by 4 grid, and later out again. The level's numbers of patterns, colours and stars go to
 * createStars, and its list is used in order, because the first star is the odd one. Both flights
 * take their far end from anyCorner.
 */
#include "app/activity/observation/twinklestar/Game.h"

#include "app/activity/observation/twinklestar/StarNode.h"
#include "app/kit/Grid.h"
#include "stage/Stage.h"

#include <numeric>

using namespace stage;

namespace twinklestar
{

namespace
{

constexpr Grid SKY{8, 4, StarNode::SIZE};

// Returns a point just outside a random corner of the screen.
Point anyCorner()
{
    Random& random = Stage::get().random();
    // Each axis is drawn on its own, so all four corners can come up. Stars are positioned by
    // their centre, so a whole star size beyond the edge hides them fully.
    const auto anyEdge = [&](float stageLength)
    { return random.below(2) ? -StarNode::SIZE : stageLength + StarNode::SIZE; };
    return {anyEdge(Stage::WIDTH), anyEdge(Stage::get().height())};
}

} // namespace

void Game::bringIn(int level)
{
    Random& random = Stage::get().random();
    const LevelData data = document().level(level);
    const Mix mix{data["patterns"].integer(), data["colors"].integer(), data["stars"].integer()};
    const auto stars =
        createStars(mix, static_cast<int>(textures("pattern_").size()), std::size(COLORS), random);

    // One cell number from 0 to 31 for each star, so starCount must not exceed 32.
    std::vector<int> cells(SKY.size());
    std::iota(cells.begin(), cells.end(), 0);
    cells = random.choose(cells, mix.starCount);

    const Point corner{(Stage::WIDTH - SKY.width()) / 2,
                       std::floor((Stage::get().height() - SKY.height()) / 2)};
    for (int i = 0; i < mix.starCount; ++i)
    {
        const auto star = make<StarNode>(content(), stars[i]);
        // Index 0 is the star without a twin. Its cell is random like the others, so its place
        // gives nothing away.
        addPiece(star, i == 0);
        const Point place = corner + SKY.middleOf(SKY.cellOf(cells[i]));
        star->setPosition(anyCorner());
        star->setAlpha(0);
        star->tween(random.between(0.5, 0.7), {.x = place.x, .y = place.y, .alpha = 1, .rotation = 2 * PI});
    }
}

void Game::sendAway(Node& star, int)
{
    const Point corner = anyCorner();
    // The callback holds a plain reference, so the star has to live until the flight is over.
    star.tween(0.5, {.x = corner.x, .y = corner.y, .rotation = -2 * PI, .then = [&star] {
                         star.removeFromParent();
                     }});
}

} // namespace twinklestar
