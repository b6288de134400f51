/*
 * Shows a progress bar at once, made of plain shapes, while its few pictures are still being
 * loaded. When they are there, showTitle() puts them into _scenery, which was added below the bar
 * and so can't cover it. update() redraws the fill for the ratio it is given and doesn't depend on
 * the pictures.
 */
#include "app/view/menu/Preloader.h"
#include "app/view/base/Colors.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace menu
{

namespace
{

constexpr float BAR_X = 240;
constexpr float BAR_Y = 40; // from the bar's lower edge to the screen's
constexpr float BAR_WIDTH = 800;
constexpr float BAR_HEIGHT = 80;
constexpr float BORDER_WIDTH = 4;
constexpr float CORNER_RADIUS = 20;
constexpr Color SKY_COLOR = 0x86D0F5;

} // namespace

Preloader::Preloader() : _assets(make<Assets>())
{
    const float height = Stage::get().height();
    _bar = {BAR_X, height - BAR_Y - BAR_HEIGHT, BAR_WIDTH, BAR_HEIGHT};
    add<Quad>(Stage::WIDTH, height, SKY_COLOR);
    _scenery = add<Node>();

    add<Shape>()->rect(_bar, {.color = SHADE, .alpha = 0.55f}, Radii::all(CORNER_RADIUS));
    // The fill is added between the dark trough and the border, so the border stays visible over
    // it.
    _progressBar = add<Shape>();
    add<Shape>()->rectLine(_bar, {.thickness = BORDER_WIDTH, .color = colors::MOSS_SHADE},
                           Radii::all(CORNER_RADIUS));

    _assets->load(steps(), {"start"}, [this] { showTitle(); });
}

void Preloader::showTitle()
{
    const auto addPicture = [this](const char* name, float middleY)
    {
        const auto image = _scenery->add<Image>(_assets->texture(name));
        image->alignPivot();
        image->setPosition(Stage::WIDTH / 2, middleY);
    };
    addPicture("start_bg", Stage::get().height() / 2);
    // The title is centred in the space above the bar: if the bar's top is at 600, the title's
    // middle is at 300.
    addPicture("title", _bar.top() / 2);
    _scenery->setAlpha(0);
    _scenery->tween(0.2, {.alpha = 1});
}

void Preloader::update(float ratio)
{
    constexpr float GLOSS_HEIGHT = BAR_HEIGHT * 0.4f, MARGIN = 8;
    // The ratio isn't clamped, so it has to be from 0 to 1 for the fill to stay inside the bar.
    const float width = std::floor(BAR_WIDTH * ratio);
    // A narrow fill needs a smaller radius: a width of 16 gives 8 instead of 20.
    const float cornerRadius = std::min(CORNER_RADIUS, width / 2);
    _progressBar->clear().rect({_bar.x, _bar.y, width, _bar.height}, {.color = colors::MOSS},
                               Radii::all(cornerRadius));
    // The gloss needs room for its margins and a positive radius. From a width of 33 on the radius
    // is at least 16.5 - 8 = 8.5; at a width of 10 it would be 5 - 8 = -3.
    if (width > 4 * MARGIN)
        _progressBar->rect({_bar.x + MARGIN, _bar.y + MARGIN, width - 2 * MARGIN, GLOSS_HEIGHT},
                           {.alpha = 0.35f, .toAlpha = 0.05f}, Radii::all(cornerRadius - MARGIN));
}

} // namespace menu
