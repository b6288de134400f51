/*
 * Shows the letters of a puzzle and turns a drag into a straight line of cells. A touch sets the
 * start cell, moves redraw the highlight, and the release stores the line and raises CHECK_ANSWER
 * with its letters. The handler answers with markReportedLine, which works on that stored line.
 * init must come before the first touch, and its puzzle must live as long as the board is in use.
 */
#include "app/activity/observation/wordsearch/Board.h"

#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace wordsearch
{

namespace
{

constexpr Grid GRID = {Puzzle::SIZE, Board::TILE_SIZE};

void fill(Shape& shape, const std::vector<Cell>& line, Fill look)
{
    constexpr float MARGIN = 1.5f, CORNER_RADIUS = 7;
    for (const Cell cell : line)
    {
        // Each cell gets a rounded box of its own, 56 - 2 * 1.5 = 53 wide, so neighbours in a line
        // stay 3 apart.
        const Rect box = GRID.boxOf(cell);
        shape.rect({box.x + MARGIN, box.y + MARGIN, box.width - 2 * MARGIN, box.height - 2 * MARGIN}, look,
                   Radii::all(CORNER_RADIUS));
    }
}

} // namespace

Board::Board(Ref<GameContent> content) : GameNode(std::move(content))
{
    constexpr float FONT_SIZE = 36;
    add<TiledImage>(texture("tile_marble"), GRID.width(), GRID.height());
    const auto layer = add<Node>();
    // Letters and colours lie above the marble; without touches of their own they can't get in the
    // way of a drag.
    layer->setTouchable(false);
    // The order of adding is the depth: found words at the bottom, the current line over them, the
    // letters on top so that both leave them readable.
    _founded = layer->add<Shape>();
    _highlight = layer->add<Shape>();
    for (int i = 0; i < GRID.size(); ++i)
    {
        const Rect box = GRID.boxOf(GRID.cellOf(i));
        _letters.push_back(layer->add<Text>("",
                                            TextStyle{.size = FONT_SIZE,
                                                      .color = BLACK,
                                                      .width = box.width,
                                                      .height = box.height,
                                                      .align = Align::CENTER,
                                                      .alignY = AlignY::MIDDLE}));
        _letters.back()->setPosition(box.x, box.y);
    }
    onTouch([this](const Touch& touch) { onTouched(touch); });
}

void Board::init(const Puzzle& puzzle)
{
    _puzzle = &puzzle;
    _founded->clear();
    _highlight->clear();
    for (int i = 0; i < GRID.size(); ++i)
        _letters[i]->setText({puzzle.letters()[i]});
}

void Board::onTouched(const Touch& touch)
{
    const Cell cell = GRID.cellAt(touch.in(*this));
    if (touch.began())
    {
        _start = cell;
        return highlight({cell});
    }
    // Off the grid, or off the eight directions from the start, the line is empty, and a move then
    // keeps the last highlight. A single cell doesn't count either, so a mere tap reports nothing.
    const auto line = GRID.contains(cell) ? Puzzle::lineBetween(_start, cell) : std::vector<Cell>();
    const bool isLine = line.size() > 1;
    if (touch.moved())
    {
        if (isLine)
            highlight(line);
        return;
    }
    _highlight->clear();
    // A touch that is over without having ended properly clears the highlight but reports no word.
    if (!touch.ended() || !isLine)
        return;
    // Stored before the event goes out, because its handler calls markReportedLine, which needs
    // the line.
    _reportedLine = line;
    raise(CHECK_ANSWER, {{"word", _puzzle->read(line)}});
}

void Board::highlight(const std::vector<Cell>& line)
{
    _highlight->clear();
    fill(*_highlight, line, {.color = 0xFFFF00, .toColor = 0xFFD02F});
}

void Board::markReportedLine(bool isCorrect)
{
    if (isCorrect)
        fill(*_founded, _reportedLine, {.toColor = 0xC9D2FF});
    // Half the sum of the ends is the middle cell, rounded down: from column 2 to column 7 in row
    // 4, the mark goes to (9 / 2, 8 / 2) = (4, 4). The line must not be empty.
    const Cell sumOfEnds = _reportedLine.front() + _reportedLine.back();
    if (_mark)
        _mark->removeFromParent();
    // A check mark doesn't rise: on its way it would hide letters that are still to be read.
    _mark = add<RisingMark>(make<Image>(texture(isCorrect ? "icon_correct" : "icon_wrong")),
                            isCorrect ? 0 : RisingMark::MAX_RISE);
    _mark->setPosition(GRID.middleOf({sumOfEnds.col / 2, sumOfEnds.row / 2}));
}

} // namespace wordsearch
