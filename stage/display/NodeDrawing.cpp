#include "stage/display/FilterPicture.h"
#include "stage/display/NodeExtras.h"
#include "stage/draw/Painter.h"

#include <cmath>

// How display objects reach the screen: each hands its place and alpha down, and draws itself before its
// children.

namespace stage
{

namespace
{

// How far the viewer is from what turns, in units.
constexpr float FAR = 500;

// Bends what was drawn flat, as if it had turned about a vertical line through the hinge.
void bend(std::span<Vertex> vertices, const Matrix& toScreen, Point pivot, float angle)
{
    const Point hinge = toScreen.apply(pivot);
    const float length = std::hypot(toScreen.a, toScreen.b), far = FAR * toScreen.scale();
    if (length == 0 || far == 0)
        return;
    const Point e{toScreen.a / length, toScreen.b / length};
    const float sine = std::sin(angle), cosine = std::cos(angle);
    for (Vertex& v : vertices)
    {
        const float dx = v.x - hinge.x, dy = v.y - hinge.y;
        const float along = dx * e.x + dy * e.y, up = dy * e.x - dx * e.y;
        const float w = std::max(1 + along * sine / far, 0.1f), flat = along * cosine;
        v.x = hinge.x + (flat * e.x - up * e.y) / w;
        v.y = hinge.y + (flat * e.y + up * e.x) / w;
        v.w *= w;
    }
}

void drawCircle(Painter& painter, const FilterPicture& picture, Point center, float radius,
                const Matrix& toScreen, float alpha)
{
    constexpr int CORNERS = 96;
    const float rim = 0.5f / std::max(toScreen.scale(), 1e-6f);
    const Rect& area = picture.area();
    const auto room = painter.add(picture.page(), 2 * CORNERS + 1, 9 * CORNERS);
    const auto vertex = [&](Point own, float strength)
    {
        const Point p = toScreen.apply(own);
        return Vertex{p.x,
                      p.y,
                      1,
                      (own.x - area.x) / area.width,
                      (own.y - area.y) / area.height,
                      vertexColor(WHITE, strength)};
    };
    room.vertices[2 * CORNERS] = vertex(center, alpha);
    for (int i = 0; i < CORNERS; ++i)
    {
        const Point out{std::cos(2 * PI * i / CORNERS), std::sin(2 * PI * i / CORNERS)};
        room.vertices[i] = vertex(center + out * std::max(radius - rim, 0.f), alpha);
        room.vertices[CORNERS + i] = vertex(center + out * (radius + rim), 0);
        const int next = (i + 1) % CORNERS;
        const int corners[] = {2 * CORNERS, i, next, i, next, CORNERS + i, CORNERS + i, next, CORNERS + next};
        for (int k = 0; k < 9; ++k)
            room.indices[9 * i + k] = static_cast<std::uint16_t>(room.base + corners[k]);
    }
}

// Whether the filter's picture stands in the place of what it shows, instead of below it.
bool replaces(const Filter& filter)
{
    return filter.kind == Filter::Kind::BLUR || filter.kind == Filter::Kind::GREY;
}

void drawFilter(Painter& painter, const FilterPicture& picture, const Filter& filter, Matrix toScreen,
                float alpha)
{
    if (replaces(filter))
    {
        painter.quad(picture.page(), picture.pixels(), picture.area(), toScreen, WHITE, alpha);
        return;
    }
    // The light stands still, however the object is turned.
    const float scale = toScreen.scale();
    toScreen.tx += filter.offset.x * scale;
    toScreen.ty += filter.offset.y * scale;
    for (float strength = filter.strength; strength > 0; --strength)
        painter.quad(picture.page(), picture.pixels(), picture.area(), toScreen, filter.color,
                     std::min(strength, 1.f) * filter.alpha * alpha);
}

} // namespace

void Node::draw(Painter& painter, const Matrix& parentToScreen, float parentAlpha)
{
    const float alpha = parentAlpha * _alpha;
    if (!_isVisible || alpha <= 0)
        return;
    const Matrix toScreen = parentToScreen * _matrix;
    if (_isSpecial)
    {
        drawSpecial(painter, toScreen, alpha);
        return;
    }
    paint(painter, toScreen, alpha);
    for (const Ref<Node>& child : _children)
        child->draw(painter, toScreen, alpha);
}

void Node::drawContent(Painter& painter, const Matrix& toScreen, float alpha)
{
    paint(painter, toScreen, alpha);
    const Node* front = _isSpecial ? _extras->front : nullptr;
    const Node* back = _isSpecial ? _extras->back : nullptr;
    const Node* turnedAway = front ? (showsBack() ? front : back) : nullptr;
    for (const Ref<Node>& child : _children)
        if (child != turnedAway)
            child->draw(painter, child == back ? toScreen * Matrix{.a = -1} : toScreen, alpha);
}

void Node::drawSpecial(Painter& painter, const Matrix& toScreen, float alpha)
{
    const Extras& extras = *_extras;
    const std::size_t mark = painter.mark();
    if (extras.clip)
        painter.pushClip(toScreen.apply(*extras.clip));

    if (extras.filter || extras.mask)
    {
        if (!extras.filterPicture)
            _extras->filterPicture = std::make_shared<FilterPicture>();
        FilterPicture& picture = *extras.filterPicture;
        PaintedPage::Finish finish;
        if (extras.filter && !extras.mask)
        {
            finish.isSilhouette = !replaces(*extras.filter);
            finish.grey = extras.filter->kind == Filter::Kind::GREY ? extras.filter->strength : 0;
        }
        picture.update(*this, toScreen.scale(), extras.mask ? 0 : extras.filter->blurUnits, finish);
        if (!picture.isEmpty())
        {
            if (extras.mask)
                drawCircle(painter, picture, extras.mask->center, extras.mask->radius, toScreen, alpha);
            else
                drawFilter(painter, picture, *extras.filter, toScreen, alpha);
        }
    }
    if (!extras.mask && !(extras.filter && replaces(*extras.filter)))
        drawContent(painter, toScreen, alpha);

    if (extras.clip)
        painter.popClip();
    if (extras.turn != 0)
        bend(painter.since(mark), toScreen, {_pivotX, _pivotY}, extras.turn);
}

} // namespace stage
