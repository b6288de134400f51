/*
 * Collects each drawing in a fresh Painter, with canvas units mapped to page pixels by `toPage`,
 * and hands it to the page through Content::paint(). Images that show the canvas aren't told of a
 * drawing, so the flag shared by all nodes, Node::_hasAnyChanged, is raised instead.
 */
#include "stage/display/Canvas.h"

#include "stage/Stage.h"
#include "stage/display/Node.h"
#include "stage/draw/PaintedPage.h"
#include "stage/draw/Painter.h"

namespace stage
{

struct Canvas::Content
{
    Ref<PaintedPage> page;
    Matrix toPage;

    void paint(Painter& painter)
    {
        page->paint(painter.takeDrawing());
        Node::_hasAnyChanged = true;
    }
};

namespace
{

Ref<PaintedPage> makePage(float width, float height)
{
    // Rounds up to whole pixels: at a density of 1.5, a width of 101 gives 152.
    const float density = Stage::exists() ? std::max(1.f, Stage::get().density()) : 1;
    return make<PaintedPage>(static_cast<int>(std::ceil(width * density)),
                             static_cast<int>(std::ceil(height * density)));
}

} // namespace

Canvas::Canvas(float width, float height)
    : Texture("", makePage(width, height), {}, {width, height}, true), _content(std::make_unique<Content>())
{
    _content->page = Ref<PaintedPage>(static_cast<PaintedPage*>(&page()));
    _pixelsInPage = {0, 0, static_cast<float>(page().width()), static_cast<float>(page().height())};
    updateDrawn(false);
    // Scales by the rounded page size, not by the density, so that the canvas's far edges meet the
    // page's: 152 / 101 rather than 1.5.
    _content->toPage = {_pixelsInPage.width / width, 0, 0, _pixelsInPage.height / height, 0, 0};
}

Canvas::~Canvas() = default;

void Canvas::clear()
{
    _content->page->clear();
    Node::_hasAnyChanged = true;
}

void Canvas::fill(Rect area, Color color, float alpha)
{
    Painter painter;
    TexturePage& page = painter.plainPage();
    // A source without any size gives all corners the same white texel, so only the colour shows.
    painter.drawQuad(page, {page.whiteTexel().x, page.whiteTexel().y, 0, 0}, area, _content->toPage, color,
                     alpha);
    _content->paint(painter);
}

void Canvas::draw(Node& object, float x, float y)
{
    Painter painter;
    object.drawContent(painter, _content->toPage * Matrix{1, 0, 0, 1, x, y}, 1);
    _content->paint(painter);
}

void Canvas::draw(const Ref<Texture>& picture, float x, float y)
{
    Painter painter;
    painter.drawQuad(picture->page(), picture->pixelsInPage(), {x, y, picture->width(), picture->height()},
                     _content->toPage, WHITE, 1);
    _content->paint(painter);
}

} // namespace stage
