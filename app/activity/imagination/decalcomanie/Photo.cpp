#include "app/activity/imagination/decalcomanie/Photo.h"

#include "app/view/base/Sheet.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace decalcomanie
{

Photo::Photo(Ref<GameContent> content) : GameNode(std::move(content))
{
    constexpr float WIDTH = Pattern::GRID.cols * Pattern::GRID.cellSize;
    constexpr float HEIGHT = Pattern::GRID.rows * Pattern::GRID.cellSize;
    setTouchable(false);
    const auto sheet =
        add<Sheet>(*this->content()->assets, 2 * (WIDTH + MARGIN), HEIGHT + 2 * MARGIN, Fill{});
    sheet->setPosition(-WIDTH - MARGIN, -HEIGHT / 2 - MARGIN);
    _half = make<Canvas>(WIDTH, HEIGHT);
    for (const float side : {1.f, -1.f})
    {
        const auto image = add<Image>(_half);
        image->setPosition(-side * WIDTH, -HEIGHT / 2);
        image->setScale(side, 1);
    }
    _fold = add<Quad>(2.f, HEIGHT, 0xC0C0C0);
    _fold->alignPivot();
}

void Photo::draw(const Pattern& pattern)
{
    const auto colors = textures("watercolor_");
    for (const Pattern::Spot& spot : pattern.spots())
        _half->draw(colors[spot.color], spot.cell.col * Pattern::GRID.cellSize,
                    spot.cell.row * Pattern::GRID.cellSize);
}

} // namespace decalcomanie
