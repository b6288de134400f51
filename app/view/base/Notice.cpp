/*
 * Shows words, and optionally a node beside them, on a sheet that is sized to fit. The constructor
 * and setText() both end in arrange(), which lays everything out around the notice's own origin,
 * so moving the notice moves its centre.
 */
#include "app/view/base/Notice.h"

#include "stage/Stage.h"
#include "stage/display/Filter.h"

using namespace stage;

Notice::Notice(std::string words, Look look) : _look(std::move(look)), _sheet(add<Shape>())
{
    setTouchable(false);
    setPosition(Stage::WIDTH / 2, Stage::get().height() / 2);
    _sheet->setFilter(
        Filter::shadow({.distance = 6, .angle = PI / 3, .color = SHADE, .alpha = 0.4f, .blur = 4}));
    _words = add<Text>(std::move(words),
                       TextStyle{.size = _look.size, .color = _look.color, .align = Align::CENTER});
    if (_look.sideNode)
        add(_look.sideNode);
    arrange();
}

void Notice::setText(std::string words)
{
    _words->setText(std::move(words));
    arrange();
}

// Centres the words and the node beside them, with a common lower edge, and draws the sheet behind them.
void Notice::arrange()
{
    constexpr float GAP = 16, CORNER_RADIUS = 24;
    // The gap counts only when there is a side node.
    const float sideNodeWidth = _look.sideNode ? GAP + _look.sideNode->width() : 0;
    const float width = _words->width() + sideNodeWidth, height = _words->height();
    _words->setPosition(-width / 2, -height / 2);
    if (_look.sideNode)
    {
        const Rect sideNodeBounds = _look.sideNode->bounds();
        // Moves by the measured bounds, so the side node's pivot doesn't matter.
        _look.sideNode->moveBy(width / 2 - sideNodeBounds.right(), height / 2 - sideNodeBounds.bottom());
    }
    // The old sheet must be cleared, or it would remain behind the new one. Words of 300 by 60
    // with a padding of 50 get a sheet of 400 by 160.
    _sheet->clear().rect({-width / 2 - _look.padding, -height / 2 - _look.padding, width + 2 * _look.padding,
                          height + 2 * _look.padding},
                         {.color = _look.background, .alpha = 0.75f}, Radii::all(CORNER_RADIUS));
}
