/*
 * Lets the player paint cells on a page that can fold over. Each stroke goes into _painting, which
 * is compared with the pattern later, and onto _canvas, which is what the player sees; the two
 * must change together. The game turns the card, marks the faults and calls restart() before the
 * next picture.
 */
#include "app/activity/imagination/decalcomanie/FlipCard.h"

#include "app/activity/imagination/decalcomanie/Page.h"
#include "app/kit/LastingMark.h"
#include "stage/display/Image.h"

using namespace stage;

namespace decalcomanie
{

namespace
{

constexpr Grid GRID = Pattern::GRID;
constexpr float WIDTH = GRID.width(), HEIGHT = GRID.height();
constexpr Color BACK_COLOR = 0xA67714;

} // namespace

FlipCard::FlipCard(Ref<GameContent> content, std::function<int()> brushColor)
    : GameNode(std::move(content)), _brushColor(std::move(brushColor)), _colors(textures("watercolor_")),
      _canvas(make<Canvas>(WIDTH, HEIGHT))
{
    const auto front = make<Page>(texture("paper"), Page::COLOR, Page::Fold::RIGHT);
    _card = add<Card>(front, make<Page>(texture("paper"), BACK_COLOR, Page::Fold::LEFT));
    // Puts the turning axis on the page's right edge, which is the fold.
    _card->setPivot(Page::WIDTH / 2, 0);

    _field = make<Node>();
    front->lay(*_field);
    // The right edge of the painted area touches the fold, so that the print can join it there
    // without a gap.
    _field->setPosition(Page::WIDTH / 2 - WIDTH, -HEIGHT / 2);
    // The order of adding is the order of layers: paint below, then the grid, the mark under the
    // finger and the fault marks.
    _field->add<Image>(_canvas);
    _grid = _field->add<TiledImage>(texture("tile_frame"), WIDTH, HEIGHT, 0xC0C0C0);
    _cellMark = _field->add<Quad>(GRID.cellWidth, GRID.cellHeight, SHADE, 0.25f);
    _cellMark->hide();
    _faultMarks = _field->add<Node>();
    _field->onTouch([this](const Touch& touch) { onTouch(touch); });
}

void FlipCard::restart()
{
    _card->setTurn(0);
    _painting = {};
    // The board's print shows this same canvas, so it must be wiped and not replaced by a new one.
    _canvas->clear();
    _canvas->fill({0, 0, WIDTH, HEIGHT}, WHITE);
    _faultMarks->removeChildren();
    // The game hides the grid when it shows the print, so it has to come back here.
    _grid->show();
    _cellMark->hide();
}

// Paints the cell on which the finger is lifted, even if it came down on another cell.
void FlipCard::onTouch(const Touch& touch)
{
    const Cell cell = GRID.cellAt(touch.in(*_field));
    const bool isOnCell = GRID.contains(cell) && !touch.cancelled();
    // The mark follows the finger and disappears when it is lifted, leaves the grid or the touch
    // is cancelled.
    _cellMark->setVisible(isOnCell && !touch.ended());
    _cellMark->setPosition(GRID.boxOf(cell).x, GRID.boxOf(cell).y);
    if (isOnCell && touch.ended())
        paint(cell);
}

void FlipCard::paint(Cell cell)
{
    play(SoundManager::SELECT);
    // The color is asked for at each stroke, so a change on the palette counts at once. The same
    // number is stored and used as the index of the texture.
    _painting.paint(cell, _brushColor());
    _canvas->draw(_colors[_brushColor()], GRID.boxOf(cell).x, GRID.boxOf(cell).y);
}

void FlipCard::markFault(Cell cell)
{
    _faultMarks->add<LastingMark>(texture("icon_wrong"))->setPosition(GRID.middleOf(cell));
}

} // namespace decalcomanie
