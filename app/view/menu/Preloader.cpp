#include "app/view/menu/Preloader.h"

#include "stage/Stage.h"
#include "stage/display/Quad.h"
#include "stage/text/Text.h"

using namespace stage;

namespace
{

constexpr float BAR_X = 240;
constexpr float BAR_Y = 40; // from its lower edge to the screen's
constexpr float BAR_WIDTH = 800;
constexpr float BAR_HEIGHT = 80;
constexpr Color BAR_COLOR = 0xA1B426;
constexpr Color BORDER_COLOR = 0x89941D;

} // namespace

Preloader::Preloader()
{
    const float height = Stage::get().height();
    _bar = {BAR_X, height - BAR_Y - BAR_HEIGHT, BAR_WIDTH, BAR_HEIGHT};

    add<Quad>(Stage::WIDTH, height)
        ->setColors(
            {.topLeft = 0x0E7FBF, .topRight = 0x0A6AA4, .bottomLeft = 0x0A5484, .bottomRight = 0x0B2438});
    const auto title = add<Text>("Kestrel", TextStyle{.size = 160, .color = 0xFFFBE8, .hasShadow = true});
    title->alignPivot();
    title->setPosition(Stage::WIDTH / 2, _bar.top() / 2);
    _progress = add<Shape>();
    add<Shape>()->rectLine(_bar, {.thickness = 4, .color = BORDER_COLOR}, Radii::all(14));
}

void Preloader::update(float ratio)
{
    Rect filled = _bar;
    filled.width = std::floor(BAR_WIDTH * ratio);
    _progress->clear().rect(filled, {.color = BAR_COLOR}, Radii::all(std::min(14.f, filled.width / 2)));
}
