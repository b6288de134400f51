/*
 * Builds a three-column grid of paint buttons on a sheet and keeps one colour index as the current
 * choice. A tap passes the button's index to choose(), which moves the visible ring. The index
 * follows the order of the watercolor_ textures, the same list that Photo indexes with a pattern's
 * colours.
 */
#include "app/activity/imagination/decalcomanie/Palette.h"

#include "app/view/base/Sheet.h"
#include "stage/display/Image.h"

using namespace stage;

namespace decalcomanie
{

Palette::Palette(Ref<GameContent> content) : GameNode(std::move(content))
{
    constexpr int COLS = 3;
    constexpr float GAP = 10, MARGIN = 14;
    const auto colorPictures = textures("watercolor_");
    const float buttonSize = texture("color_selection")->width();
    // Rounds up, so that a partly filled last row still counts: 6 pictures give (6 + 2) / 3 = 2
    // rows, 7 give 3.
    const auto rows = static_cast<float>((colorPictures.size() + COLS - 1) / COLS);
    add<Sheet>(COLS * (buttonSize + GAP) - GAP + 2 * MARGIN, rows * (buttonSize + GAP) - GAP + 2 * MARGIN,
               Fill{.color = 0xF4CB8A, .toColor = 0xD69A55})
        ->setPosition(-MARGIN, -MARGIN);
    for (int i = 0; i < static_cast<int>(colorPictures.size()); ++i)
    {
        const auto button = add<Button>(buttonSize, buttonSize, WHITE, 0.f);
        button->setPosition((i % COLS) * (buttonSize + GAP), (i / COLS) * (buttonSize + GAP));
        const auto paint = button->add<Image>(colorPictures[i]);
        paint->setPosition((buttonSize - paint->width()) / 2, (buttonSize - paint->height()) / 2);
        button->add<Image>(texture("pan"));
        const auto ring = button->add<Image>(texture("color_selection"));
        ring->setTint(SHADE);
        ring->hide();
        _rings.push_back(ring);
        button->onTriggered(
            [this, i]
            {
                play(SoundManager::SELECT);
                choose(i);
            });
    }
    alignPivot(0.5f, 1);
    choose(0);
}

void Palette::choose(int color)
{
    // Hides before it shows, so that choosing the current colour again leaves its ring visible.
    _rings[_color]->hide();
    _color = color;
    _rings[_color]->show();
}

} // namespace decalcomanie
