/*
 * Lays out the tiles, draws a pattern from them and checks the player's choices against it. The
 * list of pattern tiles is also the record of progress: it shrinks with each right choice, and
 * once it is empty the pattern is found.
 */
#include "app/activity/memory/brainpatterns/PlayGround.h"

#include "stage/Stage.h"
#include "stage/display/Filter.h"

using namespace stage;

namespace brainpatterns
{

namespace
{

constexpr float TILE_SIZE = 128;

} // namespace

PlayGround::PlayGround(Ref<GameContent> content, int cols, int rows, int patternSize)
    : GameNode(std::move(content))
{
    // With four columns, index 6 is column 2 of row 1, and the middle of its tile lies at (320,
    // 192).
    for (int index = 0; index < cols * rows; ++index)
        _patternTiles.push_back(
            addTile((index % cols + 0.5f) * TILE_SIZE, (index / cols + 0.5f) * TILE_SIZE));
    Stage::get().random().shuffle(_patternTiles);
    // Cutting a shuffled list gives different tiles at random. `patternSize` must not exceed the
    // number of tiles, or the list would be filled up with empty references.
    _patternTiles.resize(patternSize);
}

Ref<FlipKey> PlayGround::addTile(float x, float y)
{
    const auto tile = add<FlipKey>(texture("tile_flip"), texture("tile_normal"));
    tile->setPosition(x, y);
    tile->side(FlipKey::Side::BACK).setFilter(Filter::glow({.color = 0xFFB030, .blur = 18, .strength = 2}));
    tile->onTriggered([this, &tile = *tile] { _choices.add(tile, [this, &tile] { choose(tile); }); });
    return tile;
}

// Turns a tile up, and moves it in front of the other tiles so that its glow falls on them.
void PlayGround::turnUp(FlipKey& tile)
{
    tile.toTop();
    tile.flip(FlipKey::Side::BACK);
}

void PlayGround::showPattern()
{
    for (const auto& tile : _patternTiles)
        turnUp(*tile);
}

void PlayGround::hidePattern()
{
    for (const auto& tile : _patternTiles)
        tile->flip(FlipKey::Side::FRONT);
}

void PlayGround::choose(FlipKey& tile)
{
    play(SoundManager::SELECT);
    // A tile can be chosen only once. A right one has left the pattern after its first turn and
    // would count as wrong the second time.
    tile.setTouchable(false);
    const bool isRight = std::erase(_patternTiles, &tile) > 0;
    if (!isRight)
        tile.side(FlipKey::Side::BACK).setFilter(Filter::grey()); // looks like a withered leaf
    turnUp(tile);
    _onChosen(isRight);
}

} // namespace brainpatterns
