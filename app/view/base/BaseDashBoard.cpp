/*
 * Shows up to three labelled values at fixed places and keeps them current. The constructor draws
 * the boxes and stores each one with its text node; from then on update() asks every stored box
 * for its value in each frame and changes a text only when it differs. fitBelow() doesn't depend
 * on the boxes: it scales a play field and centres it in the space under the board.
 */
#include "app/view/base/BaseDashBoard.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"

#include <algorithm>

using namespace stage;

namespace
{

constexpr float BOX_WIDTH = 256;
constexpr float BOX_LEFTS[] = {128, 512, 1024};
constexpr float ICON_SIZE = 40, ICON_X = 32;

} // namespace

BaseDashBoard::BaseDashBoard(std::vector<Box> boxes)
{
    setTouchable(false);
    const auto background = add<Shape>();
    for (std::size_t i = 0; i < std::min(boxes.size(), std::size(BOX_LEFTS)); ++i)
    {
        // A box without a label leaves its place empty; the boxes after it don't move up.
        if (boxes[i].label.empty())
            continue;
        const Rect area = {BOX_LEFTS[i], 0, BOX_WIDTH, BOARD_HEIGHT};
        background->rect(area, {.color = BLACK, .alpha = 0.5f}, CORNER_RADII);
        // With an icon this is 32 + 20 = 52, which leaves 204 of the 256 for the text.
        const float iconSpace = boxes[i].icon ? ICON_X + ICON_SIZE / 2 : 0; // left of the text
        const auto text = add<Text>("",
                                    TextStyle{.size = 32,
                                              .width = area.width - iconSpace,
                                              .height = area.height,
                                              .align = Align::CENTER,
                                              .alignY = AlignY::MIDDLE,
                                              .shrinksToFit = true});
        text->setX(area.x + iconSpace);
        if (boxes[i].icon)
        {
            const Point place = {area.x + ICON_X, area.center().y};
            background->circle(place, ICON_SIZE / 2 + 1,
                               {.color = LIGHT, .alpha = 0.5f}); // a light disc, as the icon may be dark
            const auto icon = add<Image>(boxes[i].icon);
            icon->alignPivot();
            icon->setSize(ICON_SIZE, ICON_SIZE);
            icon->setPosition(place);
        }
        _boxes.push_back({std::move(boxes[i]), text});
    }
    update();
    steps().everyFrame([this](double) { update(); });
}

void BaseDashBoard::fitBelow(Node& field)
{
    const float freeHeight = Stage::get().height() - BOARD_HEIGHT;
    // Measured at full size, so that repeated calls don't shrink the field further. A field twice
    // as high as the free space gets 0.5, unless its width asks for less; a small one is never
    // enlarged.
    field.setScale(1);
    const Rect fullBounds = field.bounds();
    field.setScale(std::min({1.f, freeHeight / fullBounds.height, Stage::WIDTH / fullBounds.width}));
    const Rect fittedBounds = field.bounds();
    field.moveBy((Stage::WIDTH - fittedBounds.width) / 2 - fittedBounds.x,
                 BOARD_HEIGHT + (freeHeight - fittedBounds.height) / 2 - fittedBounds.y);
}

void BaseDashBoard::update()
{
    for (const auto& [box, text] : _boxes)
        if (const std::string newText = box.label + "  " + box.value(); text->text() != newText)
            text->setText(newText);
}
