/*
 * Draws a pattern of tinted shapes on a plate and marks or swells it when the answer is shown.
 * Shapes and marks are kept in two separate nodes above the plate. The shapes can therefore turn
 * while the marks stay upright in their corner.
 */
#pragma once

#include "app/activity/space/duzerivuz/Puzzle.h"
#include "app/kit/LastingMark.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace duzerivuz
{

// A plate with shapes that can turn on it. Positioned by its centre.
class Saucer : public GameNode
{
public:
    Saucer(stage::Ref<GameContent> content, const char* pictureName) : GameNode(std::move(content))
    {
        add<stage::Image>(texture(pictureName))->alignPivot();
        _pattern = add<stage::Node>();
        _marks = add<stage::Node>();
    }

    void draw(const Pattern& pattern, GridSize gridSize)
    {
        constexpr float SEAT_WIDTH = 120; // of the square that the shapes fill
        // Looks are dealt with colour indexes from 0, so a level can use at most four colours.
        constexpr stage::Color COLORS[] = {0x0080FF, 0xFF0000, 0x008040, 0xFF00FF};
        const auto shapes = textures("shape_");
        const Grid grid = {gridSize, SEAT_WIDTH / static_cast<float>(gridSize.cols)};
        _pattern->removeChildren();
        // The saucers are reused, so marks from the last puzzle have to go as well.
        _marks->removeChildren();
        for (const auto& [look, cell] : pattern)
        {
            const auto shape = _pattern->add<stage::Image>(shapes[look.shapeIndex]);
            shape->setTint(COLORS[look.colorIndex]);
            shape->alignPivot();
            // Shapes shrink along with the cells: full size in cells of 60 for two columns, two
            // thirds in cells of 40 for three.
            shape->setScale(2 / static_cast<float>(gridSize.cols));
            // Moves the square's middle to the plate's centre. In a grid of 2 by 2, the first
            // cell's middle goes from (30, 30) to (-30, -30).
            shape->setPosition(grid.middleOf(cell) - stage::Point{SEAT_WIDTH, SEAT_WIDTH} * 0.5f);
        }
    }
    // Sets the angle outright and doesn't add to it, so the caller keeps the running total.
    void turnPattern(float radians) { _pattern->setRotation(radians); }
    void addMark(bool isRight)
    {
        constexpr float MARK_OFFSET = 70;
        _marks->add<LastingMark>(texture(isRight ? "icon_correct" : "icon_wrong"))
            ->setPosition(MARK_OFFSET, MARK_OFFSET);
    }
    // Grows and shrinks twice. The four moves take 1.2 seconds in all, which fits into the time
    // the game leaves for looking.
    void swell()
    {
        constexpr double SWELL_TIME = 0.3;
        auto swelling = timeline();
        for (int i = 0; i < 2; ++i)
            swelling.move(*this, SWELL_TIME, {.scale = 1.12f}).move(*this, SWELL_TIME, {.scale = 1});
    }

private:
    stage::Ref<stage::Node> _pattern, _marks;
};

} // namespace duzerivuz
