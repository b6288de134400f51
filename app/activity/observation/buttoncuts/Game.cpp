/*
 * Runs one deal: a Cloth holds the state, a layer of ColorButtons shows it, and `_heldButtons` is
 * the line under the finger. onFinger() replaces that line through hold() while the finger moves
 * and calls cut() when it lifts. The level completes with true once the cloth is bare, and with
 * false when the key is triggered.
 */
#include "app/activity/observation/buttoncuts/Game.h"

#include "app/kit/Chosen.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

using namespace stage;

namespace buttoncuts
{

namespace
{

constexpr float TILE_SIZE = 128;

} // namespace

void Game::initViews()
{
    _jeans = add<Node>();
    _redealKey = add<EdgeKey>(texture("icon_replay"));
    _redealKey->onTriggered([this] { raise(LEVEL_COMPLETE, false); });
}

void Game::prepare(int level)
{
    _cloth.emplace(document().level(level));
    // Emptied directly, not through hold(), as the old buttons go anyway and need no unmarking.
    _heldButtons.clear();
    const Grid grid = {_cloth->size(), TILE_SIZE};
    _jeans->removeChildren();
    layCloth(grid.width(), grid.height());
    _buttons = _jeans->add<PieceLayer<ColorButton>>(grid);
    for (int i = 0; i < grid.size(); ++i)
        _buttons->put(grid.cellOf(i), make<ColorButton>(content(), (*_cloth)[grid.cellOf(i)]));
    _buttons->onTouch([this](const Touch& touch) { onFinger(touch); });
    BaseDashBoard::fitBelow(*_jeans);
    if (isInstruction())
        makeRoomForInstruction();
}

void Game::makeRoomForInstruction()
{
    constexpr float PRACTICE_SCALE = 0.9f;
    _redealKey->makeRoomForArrow();
    // Measured before scaling, since the move needs the difference: if a height of 500 shrinks to
    // 450, the jeans go down by 50.
    const Rect fullBounds = _jeans->bounds();
    _jeans->setScale(PRACTICE_SCALE * _jeans->scaleX());
    // The lower edge of the jeans stays; the upper one makes room for the caption.
    _jeans->moveBy((fullBounds.width - _jeans->width()) / 2, fullBounds.height - _jeans->height());
}

void Game::layCloth(float width, float height)
{
    _jeans->add<TiledImage>(texture("tex_jeans"), width, height)->setFilter(Filter::shadow());
    const auto hemPicture = texture("hem");
    const auto sewHem = [&](Point corner, float length, float rotation)
    {
        const auto hem = _jeans->add<TiledImage>(hemPicture, length, hemPicture->height());
        hem->setPosition(corner);
        hem->setRotation(rotation);
    };
    // The strips go round clockwise, each turned so that its thickness points inwards from the
    // edge.
    sewHem({0, 0}, width, 0);
    sewHem({width, 0}, height, PI / 2);
    sewHem({width, height}, width, PI);
    sewHem({0, height}, height, -PI / 2);
}

void Game::onFinger(const Touch& touch)
{
    if (touch.cancelled())
        return hold({});
    const Grid grid = {_cloth->size(), TILE_SIZE};
    const Cell cell = grid.cellAt(touch.in(*_buttons));
    // Outside the grid the held line stays as it is, and lifting the finger there still cuts it.
    if (grid.contains(cell))
    {
        if (touch.began() && (*_cloth)[cell] != Cloth::BARE)
            hold({cell});
        // A finger that goes back onto one of the held buttons keeps them all.
        else if (!_heldButtons.empty() && std::ranges::find(_heldButtons, cell) == _heldButtons.end())
            hold(_cloth->buttonsBetween(_heldButtons.front(), cell));
    }
    if (touch.ended())
        cut();
}

void Game::hold(std::vector<Cell> buttons)
{
    // Old marks go first, so that a button in both lists ends up marked.
    for (const Cell cell : _heldButtons)
        setChosen(*_buttons->at(cell), false);
    _heldButtons = std::move(buttons);
    for (const Cell cell : _heldButtons)
        setChosen(*_buttons->at(cell), true);
}

void Game::cut()
{
    constexpr double INTERVAL = 0.04;
    // A copy, because hold({}) empties the member.
    const auto buttons = _heldButtons;
    hold({});
    if (buttons.size() < 2)
        return;
    play(SoundManager::CORRECT);
    // The buttons go one by one from the first held: the third starts after 0.08 seconds.
    double cutCount = 0;
    for (const Cell cell : buttons)
        _buttons->at(cell)->cutOff(INTERVAL * cutCount++);
    _cloth->cut(buttons);
    if (_cloth->isBare())
        raise(LEVEL_COMPLETE, true);
}

} // namespace buttoncuts
