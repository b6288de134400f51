/*
 * Shows a pattern and its mirror image on one sheet. Both images share a single canvas, so draw()
 * paints the half picture once and both sides change.
 */
#include "app/activity/imagination/decalcomanie/Photo.h"

#include "app/view/base/Sheet.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace decalcomanie
{

Photo::Photo(Ref<GameContent> content) : GameNode(std::move(content))
{
    constexpr float HALF_WIDTH = Pattern::GRID.width(), HEIGHT = Pattern::GRID.height();
    setName("photo");
    setTouchable(false);
    const auto sheet = add<Sheet>(2 * (HALF_WIDTH + MARGIN), HEIGHT + 2 * MARGIN, Fill{});
    sheet->setPosition(-HALF_WIDTH - MARGIN, -HEIGHT / 2 - MARGIN);
    _halfPicture = make<Canvas>(HALF_WIDTH, HEIGHT);
    // With side 1 the image starts at -HALF_WIDTH and runs right to the fold at x = 0. With side
    // -1 it starts at HALF_WIDTH and, flipped by the negative scale, runs left to the same fold.
    for (const float side : {1.f, -1.f})
    {
        const auto image = add<Image>(_halfPicture);
        image->setPosition(-side * HALF_WIDTH, -HEIGHT / 2);
        image->setScale(side, 1);
    }
    _fold = add<Quad>(2.f, HEIGHT, 0xC0C0C0);
    _fold->alignPivot();
}

void Photo::draw(const Pattern& pattern)
{
    const auto colorPictures = textures("watercolor_");
    _halfPicture->clear();
    _colors.clear();
    // Goes by grid index and not through spots(), whose order may be shuffled.
    for (int index = 0; index < Pattern::GRID.size(); ++index)
    {
        const Cell cell = Pattern::GRID.cellOf(index);
        const Rect box = Pattern::GRID.boxOf(cell);
        const int color = pattern.colorAt(cell);
        _halfPicture->draw(colorPictures[color], box.x, box.y);
        _colors += std::to_string(color);
    }
}

} // namespace decalcomanie
