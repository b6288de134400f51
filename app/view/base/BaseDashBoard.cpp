#include "app/view/base/BaseDashBoard.h"

#include "stage/Stage.h"
#include "stage/display/Shape.h"

#include <algorithm>

using namespace stage;

namespace
{

constexpr float BOX_WIDTH = 256;
constexpr float BOX_LEFTS[] = {128, 512, 1024};
constexpr float CORNER = 14;

} // namespace

BaseDashBoard::BaseDashBoard(std::vector<Box> boxes)
{
    setTouchable(false);
    const auto ground = add<Shape>();
    for (std::size_t i = 0; i < std::min(boxes.size(), std::size(BOX_LEFTS)); ++i)
    {
        if (boxes[i].label.empty())
            continue;
        const Rect area = {BOX_LEFTS[i], 0, BOX_WIDTH, BOARD_HEIGHT};
        ground->rect(area, {.color = BLACK, .alpha = 0.5f}, {0, 0, CORNER, CORNER});
        const auto text = add<Text>("",
                                    TextStyle{.size = 32,
                                              .width = area.width,
                                              .height = area.height,
                                              .align = Align::CENTER,
                                              .alignY = AlignY::MIDDLE,
                                              .shrinksToFit = true});
        text->setX(area.x);
        _boxes.push_back({std::move(boxes[i]), text});
    }
    update();
    steps().always([this](double) { update(); });
}

void BaseDashBoard::fitBelow(Node& field)
{
    const float room = Stage::get().height() - BOARD_HEIGHT;
    field.setScale(1);
    const Rect whole = field.bounds();
    field.setScale(std::min({1.f, room / whole.height, Stage::WIDTH / whole.width}));
    const Rect fitted = field.bounds();
    field.moveBy((Stage::WIDTH - fitted.width) / 2 - fitted.x,
                 BOARD_HEIGHT + (room - fitted.height) / 2 - fitted.y);
}

void BaseDashBoard::update()
{
    for (const auto& [box, text] : _boxes)
        if (const std::string now = box.label + "  " + box.value(); text->text() != now)
            text->setText(now);
}
