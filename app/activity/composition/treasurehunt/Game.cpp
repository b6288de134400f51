/*
 * Shows a match-three board and passes the player's taps to it. The rules and the kinds of the
 * gems live in _match, while _gems holds only their images. A tap leads to onTapped(), which asks
 * _match for an exchange; _match is advanced on every frame and answers through the listener
 * methods, which animate the images and report the score. Both sides must make the same moves, or
 * the images no longer show what _match holds.
 */
#include "app/activity/composition/treasurehunt/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

using namespace stage;
using composition::MatchThree;

namespace treasurehunt
{

namespace
{

constexpr double DEAL_TIME = 0.5;
constexpr int PRACTICE_REMOVALS = 5;

} // namespace

void Game::initViews()
{
    // The cast drops a partial row: 600 units of free height give 9 rows of 64, and 24 units stay
    // empty.
    const int rows = static_cast<int>((Stage::get().height() - BaseDashBoard::BOARD_HEIGHT) / TILE_SIZE);
    _grid = {{COLS, rows}, TILE_SIZE};
    // The number of item pictures sets the number of kinds, so that makeGem() finds a texture for
    // each kind.
    _match = std::make_unique<MatchThree>(COLS, rows, static_cast<int>(textures("item_").size()),
                                          Stage::get().random(), *this);
    _field = add<Node>();
    _field->add<TiledImage>(texture("grid_tile"), _grid.width(), _grid.height());
    const auto selection = _field->add<Image>(texture("icon_selection"));
    selection->setTint(0xFFFF00);
    _selection = selection;
    _gems = _field->add<PieceLayer<Image>>(_grid);
    BaseDashBoard::fitBelow(*_field);
}

void Game::initControllers()
{
    _gems->onTapped([this](Cell cell) { onTapped(cell); });
    steps().everyFrame([this](double elapsed) { _match->advance(elapsed); });
}

void Game::prepare(int)
{
    // Deal in _match first, since makeGem() reads the new kinds from it.
    _match->deal();
    _removalCount = 0;
    select({});
    arriveIn(_gems->deal(DEAL_TIME, [this](Cell cell) { return makeGem(cell); }));
}

Ref<Image> Game::makeGem(Cell cell) const
{
    const auto gem = make<Image>(texture("item_" + std::to_string(_match->pieces().at(cell))));
    gem->alignPivot();
    return gem;
}

void Game::onTapped(Cell cell)
{
    // Taps are ignored while gems still move, because an exchange would then act on a board that
    // is changing.
    if (!_match->isQuiet())
        return;
    play(SoundManager::SELECT);
    // The steps across and down must add up to 1, so diagonal cells don't count, nor does the
    // selected cell itself, with a sum of 0.
    const auto isNeighbour = [cell](Cell other)
    { return std::abs(cell.col - other.col) + std::abs(cell.row - other.row) == 1; };
    // A tap on a distant cell moves the selection there instead of clearing it.
    if (!_selected || !isNeighbour(*_selected))
        return select(cell);
    if (_match->exchange(cell, *_selected))
    {
        play(SoundManager::BEEP);
        _gems->exchange(cell, *_selected, MatchThree::REPLACE_TIME);
    }
    // The selection goes even if the exchange was refused, so the next tap starts a new pair.
    select({});
}

void Game::select(std::optional<Cell> cell)
{
    _selected = cell;
    _selection->setVisible(cell.has_value());
    if (cell)
        _selection->setPosition(_grid.boxOf(*cell).x, _grid.boxOf(*cell).y);
}

void Game::onVanish(const std::vector<Cell>& cells)
{
    play(SoundManager::CORRECT);
    _gems->vanish(cells, MatchThree::DISAPPEAR_TIME);
    raise(UPDATE_SCORE, {{"streak", static_cast<int>(cells.size())}});
    // Counts calls, not gems. The test for equality lets the practice end just once, even if more
    // gems vanish afterwards.
    if (++_removalCount == PRACTICE_REMOVALS && isInstruction())
        raise(LEVEL_COMPLETE, true);
}

void Game::onFall(Cell from, Cell to)
{
    _gems->move(from, to, MatchThree::FALLING_TIME);
}

// The kind goes unused because makeGem() looks it up in _match, which must therefore hold the new
// piece before this call.
void Game::onDropIn(Cell cell, int, double delay)
{
    _gems->drop(cell, makeGem(cell), MatchThree::FALLING_TIME, delay);
}

} // namespace treasurehunt
