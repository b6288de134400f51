/*
 * Draws a tab as a header joined to a sheet, and redraws it whenever it is chosen or left. The
 * constructor creates the layers once, from the shadow up to the edge line, and setChosen() then
 * redraws the outlined shapes and shows or hides the sheet's parts. outline() supplies the same
 * points for the fill, the light and the line, so that they match. A tab doesn't choose itself: a
 * touch only raises SELECT, and the owner must answer by calling setChosen() on the tabs.
 */
#include "app/view/menu/HomeTab.h"

#include "app/AppState.h"
#include "app/view/base/SheetShadow.h"
#include "app/view/menu/HomeLayout.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

#include <utility>

using namespace stage;

namespace menu
{

namespace
{

constexpr float HEADER_X = 10, HEADER_HEIGHT = HomeLayout::HEADER_HEIGHT;
constexpr float LOWERED_BY = 10; // how much lower a header lies while its tab isn't chosen
constexpr float CORNER_RADIUS = 14;
constexpr float LINE_WIDTH = 2;
constexpr float RIM_WIDTH = 4; // keeps the paper's square corners inside the sheet's round ones
constexpr float GRADIENT_ALPHA = 0.16f;

// Adds a quarter of a circle, clockwise from `startAngle`.
void addCorner(std::vector<Point>& points, Point center, float radius, float startAngle)
{
    constexpr int STEP_COUNT = 6;
    for (int i = 0; i <= STEP_COUNT; ++i)
    {
        // The y axis points down, so growing angles run clockwise: from PI, the left end of the
        // circle, to PI * 3 / 2, its top.
        const float angle = startAngle + PI / 2 * i / STEP_COUNT;
        points.push_back({center.x + radius * std::cos(angle), center.y + radius * std::sin(angle)});
    }
}

} // namespace

HomeTab::HomeTab(Look look, int tabIndex, float sheetHeight)
    : _look(std::move(look)), _header{HEADER_X + _look.headerWidth * static_cast<float>(tabIndex), 0,
                                      _look.headerWidth, HEADER_HEIGHT},
      _sheet{0, HEADER_HEIGHT, WIDTH, sheetHeight}
{
    const auto background = add<Node>();
    background->setTouchable(false); // it also covers the headers of other tabs
    _shadow = background->add<SheetShadow>(_sheet);
    _tabShape = background->add<Shape>();
    _paper = background->add<Node>();
    // addPaper() trims 4 from each side. With 8 added to its height, the header's paper ends at y
    // = 64, just where the sheet's paper begins, so no gap shows between them.
    addPaper({_header.x, _header.y, _header.width, _header.height + 2 * RIM_WIDTH});
    addPaper(_sheet);

    _light = background->add<Shape>();

    _label = background->add<Node>();
    const auto icon = _label->add<Image>(AppState::get().assets->texture(_look.icon));
    icon->setPosition(_header.x + 10, (_header.height - icon->height()) / 2);
    _caption = _label->add<Text>(
        _look.caption,
        TextStyle{.size = 28, .height = _header.height, .alignY = AlignY::MIDDLE, .hasShadow = true});
    _caption->setX(icon->bounds().right() + 10);

    _touchArea = add<Quad>(_header.width, _header.height, WHITE, 0.f);
    _touchArea->setX(_header.x);
    _touchArea->onTouch(
        [this](const Touch& touch)
        {
            if (touch.ended())
                raise(SELECT);
        });

    _content = add<Node>();
    _content->setY(_sheet.y);
    _line = add<Shape>();
    _line->setTouchable(false);
    // Must come last, as it touches all the parts created above.
    setChosen(false);
}

void HomeTab::setChosen(bool isChosen)
{
    const std::vector<Point> outlinePoints = outline(isChosen);
    const float shadeAlpha = isChosen ? 0 : GRADIENT_ALPHA;
    _tabShape->clear().polygon(outlinePoints, Fill{.color = _look.color});
    // A chosen tab is lightened from the top and shaded from 0 to 0.16. For the others the shade
    // runs from 0.16 to 0.32, which makes the whole header darker.
    _light->clear()
        .polygon(outlinePoints, Fill{.color = LIGHT, .alpha = GRADIENT_ALPHA, .toAlpha = 0})
        .polygon(outlinePoints,
                 Fill{.color = SHADE, .alpha = shadeAlpha, .toAlpha = shadeAlpha + GRADIENT_ALPHA});
    _line->clear().polyline(outlinePoints, {.thickness = LINE_WIDTH, .color = _look.lineColor}, true);
    for (const Ref<Shape>& part : {_tabShape, _light, _line})
        part->setY(isChosen ? 0 : LOWERED_BY);
    _label->setY(isChosen ? 0 : LOWERED_BY / 2); // in the middle of what is seen of the header
    for (const Ref<Node>& part : {_shadow, _paper, _content})
        part->setVisible(isChosen);
    // The chosen tab takes no touch on its header, so it doesn't raise SELECT again.
    _touchArea->setTouchable(!isChosen);
}

void HomeTab::setCaption(const std::string& caption)
{
    _caption->setText(caption);
}

void HomeTab::addPaper(Rect area)
{
    const Rect paperArea{area.x + RIM_WIDTH, area.y + RIM_WIDTH, area.width - 2 * RIM_WIDTH,
                         area.height - 2 * RIM_WIDTH};
    const auto paper = _paper->add<TiledImage>(AppState::get().assets->texture("paper"), paperArea.width,
                                               paperArea.height, _look.color);
    paper->setPosition(paperArea.x, paperArea.y);
    // Shifts the pattern back by the paper's own position, so that the grain of both pieces starts
    // from the tab's origin and runs on across their seam.
    paper->setOffset(-paperArea.x, -paperArea.y);
}

std::vector<Point> HomeTab::outline(bool withSheet) const
{
    // The points go clockwise from the header's left side. With the sheet, the path leaves the
    // header at its lower right, goes round the sheet and returns to the header's lower left.
    std::vector<Point> points;
    addCorner(points, {_header.left() + CORNER_RADIUS, CORNER_RADIUS}, CORNER_RADIUS, PI);
    addCorner(points, {_header.right() - CORNER_RADIUS, CORNER_RADIUS}, CORNER_RADIUS, PI * 3 / 2);
    points.push_back({_header.right(), _header.bottom()});
    if (withSheet)
    {
        addCorner(points, {_sheet.right() - CORNER_RADIUS, _sheet.top() + CORNER_RADIUS}, CORNER_RADIUS,
                  PI * 3 / 2);
        addCorner(points, {_sheet.right() - CORNER_RADIUS, _sheet.bottom() - CORNER_RADIUS}, CORNER_RADIUS,
                  0);
        addCorner(points, {_sheet.left() + CORNER_RADIUS, _sheet.bottom() - CORNER_RADIUS}, CORNER_RADIUS,
                  PI / 2);
        // The first header begins only 10 from the sheet's left edge. A radius of 14 would carry
        // the arc past the header's side, so it shrinks to 10 there; the other tabs keep 14.
        const float cornerRadius = std::min(CORNER_RADIUS, _header.left() - _sheet.left());
        addCorner(points, {_sheet.left() + cornerRadius, _sheet.top() + cornerRadius}, cornerRadius, PI);
    }
    points.push_back({_header.left(), _header.bottom()});
    return points;
}

} // namespace menu
