/*
 * Turns touches into pipes. PairLines keeps the lines and decides what a touch changes; this code
 * redraws all pieces from those lines after each change and then tells the listener. A pair has
 * the same index in `_pairs` and in the field given to PairLines, and both showPipes() and swell()
 * rely on that.
 */
#include "app/kit/PipeField.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

using namespace stage;

namespace
{

PairLines::Field fieldOf(GridSize size, const std::vector<PipeField::Pair>& pairs, bool joinsDiagonally)
{
    PairLines::Field field{.grid = {size, PipeField::CELL_SIZE}, .joinsDiagonally = joinsDiagonally};
    for (const PipeField::Pair& pair : pairs)
        field.pairs.push_back(pair.ends);
    return field;
}

// The sides of `cell` through which the line enters and leaves it. A diagonal join goes through no side.
std::vector<Direction> sidesOf(const std::vector<Cell>& line, Cell cell)
{
    std::vector<Direction> sides;
    const auto place = std::ranges::find(line, cell);
    const auto addSideTo = [&](Cell next)
    {
        if (const auto side = directionOf(next - cell))
            sides.push_back(*side);
    };
    // A cell that isn't on the line has no sides, which is how showPipes() recognises an outlet
    // without a pipe.
    if (place == line.end())
        return sides;
    if (place != line.begin())
        addSideTo(place[-1]);
    if (place + 1 != line.end())
        addSideTo(place[1]);
    return sides;
}

} // namespace

PipeField::PipeField(Ref<Assets> assets, GridSize size, const std::vector<Pair>& pairs, bool joinsDiagonally)
    : _assets(std::move(assets)), _lines(fieldOf(size, pairs, joinsDiagonally)), _pairs(pairs)
{
    const Grid& grid = _lines.field().grid;
    add<TiledImage>(_assets->texture("floor_tile"), grid.width(), grid.height());
    _pieces = add<Node>();
    _pieces->setTouchable(false);
    showPipes();

    onTouch(
        [this](const Touch& touch)
        {
            // Read before follow() handles the touch, since swell() needs the pair that was being
            // drawn until then.
            const auto pair = _lines.drawnPair();
            const PairLines::Change change = _lines.follow(touch, *this);
            if (change == PairLines::Change::NONE)
                return;
            // Must come before swell(), because it replaces every piece and would discard the
            // enlarged ones.
            showPipes();
            if (change == PairLines::Change::JOINED)
                swell(*pair);
            _listener(change);
        });
}

void PipeField::draw(const std::vector<Cell>& cells)
{
    const Grid& grid = _lines.field().grid;
    // `cells` must not be empty. The listener isn't called for a pipe drawn this way.
    _lines.begin(grid.middleOf(cells.front()));
    for (const Cell cell : cells)
        _lines.draw(grid.middleOf(cell));
    _lines.end();
    showPipes();
}

void PipeField::showPipes()
{
    _pieces->removeChildren();
    for (std::size_t pair = 0; pair < _pairs.size(); ++pair)
    {
        const auto& [ends, tint, signPicture] = _pairs[pair];
        const std::vector<Cell>& line = _lines.line(static_cast<int>(pair));
        for (const Cell cell : line)
        {
            // The ends get outlets below, even while their line is empty.
            if (std::ranges::count(ends, cell))
                continue;
            const auto sides = sidesOf(line, cell);
            const Direction firstSide = sides.front(), lastSide = sides.back();
            // Two sides a quarter turn apart make a bend. The one that is a turn on from the other
            // gives the rotation, so a bend looks the same whichever way the line was drawn. The
            // last cell of an unfinished line may have one side, which is then both first and last
            // and gives a straight piece.
            if (firstSide == turned(lastSide, 1) || lastSide == turned(firstSide, 1))
                // The picture of a bend joins the upper and the right side.
                addPiece("pipe_bend", cell, firstSide == turned(lastSide, 1) ? firstSide : lastSide, tint);
            else
                addPiece("pipe_horizontal", cell, firstSide, tint);
        }
        for (const Cell end : ends)
        {
            const auto sides = sidesOf(line, end);
            addPiece(sides.empty() ? "tube_outlet" : "tube_outlet_open", end,
                     sides.empty() ? Direction::RIGHT : sides.front(), tint);
            if (!signPicture.empty())
                addPiece(signPicture, end, Direction::RIGHT, WHITE);
        }
    }
}

// Enlarges the pair's outlets for a moment.
void PipeField::swell(int pair)
{
    const PairLines::Field& field = _lines.field();
    // Pieces are found by the cell under their position, which addPiece() sets to the middle of a
    // cell. A sign picture lies on the same cell as its outlet and swells with it.
    for (const auto& piece : _pieces->children())
        if (std::ranges::count(field.pairs[pair], field.grid.cellAt(piece->position())))
        {
            piece->setScale(1.25f);
            piece->tween(0.4, {.scale = 1});
        }
}

void PipeField::addPiece(const std::string& picture, Cell cell, Direction direction, Color tint)
{
    const auto piece = _pieces->add<Image>(_assets->texture(picture));
    piece->alignPivot();
    piece->setPosition(_lines.field().grid.middleOf(cell));
    piece->setRotation(rotationOf(direction));
    piece->setTint(tint);
}

void PipeField::arrive()
{
    // Far enough to be out of sight on long phones, too.
    constexpr float MOVE_DISTANCE = Stage::WIDTH + Stage::OUT_OF_SIGHT;
    // Everything else under the same parent is removed, so nothing that should stay may be a
    // sibling. The removal waits for the end of the slide and doesn't disturb this loop.
    for (const auto& other : parent()->children())
        if (other.get() != this)
        {
            other->setTouchable(false);
            other->tween(MOVE_TIME,
                         {.dx = -MOVE_DISTANCE, .then = [&other = *other] { other.removeFromParent(); }});
        }
    // Must be read before the field is moved aside. From x = 100 it jumps to 100 + MOVE_DISTANCE
    // and slides back to 100.
    const float finalX = x();
    moveBy(MOVE_DISTANCE, 0);
    tween(MOVE_TIME, {.x = finalX});
}
