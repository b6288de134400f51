/*
 * Grows the pyramid downwards and keeps track of the lowest floor, the only one still open to the
 * player. The public addFloor() reveals what is left of that floor and derives the next numbers
 * from it; the private one builds the stones, gives one away and moves all floors up. At most one
 * stone is selected, and reveal() deselects it before it stops being blank.
 */
#include "app/activity/thinking/raduziriridid/Pyramid.h"

#include "app/kit/Chosen.h"
#include "stage/Stage.h"
#include "stage/display/SlicedImage.h"

using namespace stage;

namespace raduziriridid
{

Pyramid::Pyramid(Ref<GameContent> content) : GameNode(std::move(content))
{
    Random& random = Stage::get().random();
    const int left = randomNumber(random), right = randomNumber(random);
    addFloor({left + right});
    addFloor({left, right});
}

void Pyramid::addFloor()
{
    // Also clears the selection, so `_selectedBlock` can't stay on a stone of a floor that is no
    // longer the lowest.
    for (const auto& block : _blocks)
        reveal(*block);
    addFloor(floorBeneath(_numbers, randomNumber(Stage::get().random())));
}

void Pyramid::addFloor(Numbers numbers)
{
    const int size = static_cast<int>(numbers.size());
    const int givenIndex = size < 3 ? 0 : 1;
    const auto floor = add<Node>();
    // Starts one row below the lowest place, and half a stone further left than the floor above:
    // 219 for three stones, 292 for two.
    floor->setPosition((MAX_FLOORS - size) * Block::WIDTH / 2, MAX_FLOORS * Block::HEIGHT);
    floor->setAlpha(0);
    _floors.push_back(floor);
    // The shadow falls on the sand, or on the floor below.
    const auto shadowTexture = texture("floor_shadow");
    const auto shadow = floor->add<SlicedImage>(shadowTexture, Insets{.left = 40, .right = 40},
                                                size * Block::WIDTH + 60, shadowTexture->height());
    shadow->setPosition(-10, Block::HEIGHT - 32);

    _blocks.clear();
    for (int i = 0; i < size; ++i)
    {
        const auto block = floor->add<Block>(content(), numbers[i], size);
        block->setX(i * Block::WIDTH);
        block->onTouch(
            [this, &block = *block](const Touch& touch)
            {
                if (!touch.ended() || !block.isBlank())
                    return;
                play(SoundManager::SHUFFLE);
                select(&block == _selectedBlock ? nullptr : &block);
            });
        _blocks.push_back(block);
    }
    // One number is enough: its neighbours follow by subtraction from the floor above, which is
    // known by now.
    reveal(*_blocks[givenIndex]);
    _numbers = std::move(numbers);

    // The new floor counts already, so three floors go to rows 3, 4 and 5.
    for (int i = 0; i < floorCount(); ++i)
        _floors[i]->tween(
            RISE_TIME,
            {.y = (MAX_FLOORS - floorCount() + i) * Block::HEIGHT, .alpha = 1, .ease = Ease::CUBIC_OUT});
}

void Pyramid::select(Block* block)
{
    if (_selectedBlock)
        setChosen(*_selectedBlock, false);
    _selectedBlock = block;
    if (!block)
        return;
    setChosen(*block, true);
    block->toTop(); // its glow lies over its neighbours
}

void Pyramid::reveal(Block& block)
{
    if (&block == _selectedBlock)
        select(nullptr);
    block.reveal();
}

} // namespace raduziriridid
