/*
 * Shows the lines of a pair puzzle as rows of flowers. Touches go to _lines, which reports what
 * changed. updateFlowers() then matches the pictures to the lines, and sounds, swelling and the
 * message of completion follow from the kind of change. _flowers finds a picture by its cell,
 * while _flowerBed holds the same pictures in drawing order.
 */
#include "app/activity/space/vezuvavo/PlayGround.h"

#include "app/view/base/BaseGame.h"
#include "stage/display/Filter.h"

#include <algorithm>

using namespace stage;

namespace vezuvavo
{

// _flowers takes its size from the field in _lines, so _lines must stay declared first.
PlayGround::PlayGround(Ref<GameContent> content, PairLines::Field garden)
    : GameNode(std::move(content)), _lines(std::move(garden)), _flowers(_lines.field().grid.size())
{
    const PairLines::Field& field = _lines.field();
    const auto ground = add<Node>();
    ground->setFilter(Filter::shadow());
    for (int index = 0; index < field.grid.size(); ++index)
        if (const Cell cell = field.grid.cellOf(index); !std::ranges::count(field.holes, cell))
        {
            const Rect box = field.grid.boxOf(cell);
            ground->add<Image>(texture("tile_ground"))->setPosition(box.x, box.y);
        }
    for (const auto& pair : field.pairs)
        for (const Cell cell : pair)
        {
            const Rect box = field.grid.boxOf(cell);
            add<Image>(texture("spotlight"))->setPosition(box.x, box.y - 20);
        }
    _flowerBed = add<Node>();
    updateFlowers();
    onTouch([this](const Touch& touch) { followTouch(touch); });
}

void PlayGround::followTouch(const Touch& touch)
{
    if (touch.began() && kindAt(_lines.field().grid.cellAt(touch.in(*this))))
        play(SoundManager::SELECT);
    // Read before follow() changes the lines, because swellFlowers() needs the kind that was being
    // drawn.
    const auto kind = _lines.drawnPair();
    const PairLines::Change change = _lines.follow(touch, *this);
    if (change == PairLines::Change::NONE)
        return;
    updateFlowers();
    if (change == PairLines::Change::EXTENDED)
        play(SoundManager::SELECT);
    if (change == PairLines::Change::ERASED)
        play(SoundManager::WRONG);
    if (change != PairLines::Change::JOINED)
        return;
    // updateFlowers() has to come first: swellFlowers() dereferences the picture of each cell in
    // the line without a check.
    swellFlowers(*kind);
    play(_lines.isComplete() ? SoundManager::SUCCESS : SoundManager::CORRECT);
    if (_lines.isComplete())
        raise(BaseGame::LEVEL_COMPLETE, {{"result", BaseGame::SUCCESS}}, Bubbles::YES);
}

// Updates the flowers from the lines. Flowers in lower rows stand in front of those above.
void PlayGround::updateFlowers()
{
    constexpr float UNCONNECTED_ALPHA = 0.6f;
    for (int index = 0; index < static_cast<int>(_flowers.size()); ++index)
    {
        Ref<Image>& flower = _flowers[index];
        const Cell cell = _lines.field().grid.cellOf(index);
        const auto kind = kindAt(cell);
        if (flower && !kind)
        {
            flower->removeFromParent();
            flower = nullptr;
        }
        if (!kind)
            continue;
        const bool isEnd = std::ranges::count(_lines.field().pairs[*kind], cell) > 0;
        // Keeps a picture that is already there, so that its growth doesn't start again with each
        // change. Twins appear at full size, the flowers between them grow.
        if (!flower)
            flower = isEnd ? addFlower(*kind, cell) : growFlower(*kind, cell);
        // Relies on indices running row by row. Without it, a flower planted later in an upper row
        // would cover those below.
        flower->toTop();
        // Only twins are pale, and only until their line joins them.
        flower->setAlpha(isEnd && !_lines.isJoined(*kind) ? UNCONNECTED_ALPHA : 1);
    }
}

Ref<Image> PlayGround::addFlower(int kind, Cell cell)
{
    constexpr Point FOOT = {64, 115}; // of a flower, in its cell
    const Rect box = _lines.field().grid.boxOf(cell);
    const auto flower = _flowerBed->add<Image>(texture("flower_" + std::to_string(kind)));
    flower->alignPivot(0.5f, 1);
    // For the cell in column 1, row 2 of a grid with tiles of 128, the foot is at (128 + 64, 256 +
    // 115) = (192, 371).
    flower->setPosition(Point{box.x, box.y} + FOOT);
    return flower;
}

Ref<Image> PlayGround::growFlower(int kind, Cell cell)
{
    const auto flower = addFlower(kind, cell);
    // The pivot is at the foot, so the flower rises from the ground instead of swelling around its
    // middle.
    flower->setScale(0.3f);
    flower->tween(0.2, {.scale = 1});
    return flower;
}

// Lets all flowers of a line swell, one after the other.
void PlayGround::swellFlowers(int kind)
{
    constexpr double STEP_DELAY = 0.04;
    double delay = 0;
    for (const Cell cell : _lines.line(kind))
    {
        Image& flower = *_flowers[_lines.field().grid.indexOf(cell)];
        // The delay is raised before it is used: the first flower starts after 0.04 seconds, the
        // fifth after 0.2.
        flower.tween(0.12, {.scale = 1.2f, .delay = delay += STEP_DELAY, .then = [&flower] {
                                flower.tween(0.25, {.scale = 1});
                            }});
    }
}

std::optional<int> PlayGround::kindAt(Cell cell) const
{
    const auto& pairs = _lines.field().pairs;
    // Twins are looked up in the pairs as well, so they count before a line reaches them. Kind 0
    // is valid, so callers must test whether there is a value, not the value itself.
    for (int kind = 0; kind < static_cast<int>(pairs.size()); ++kind)
        if (std::ranges::count(pairs[kind], cell) || std::ranges::count(_lines.line(kind), cell))
            return kind;
    return {};
}

} // namespace vezuvavo
