/*
 * Walks the object tree once per drawing. draw() merges alpha and transform, then takes a short
 * path for plain objects, or drawWithEffects() for those flagged `_hasEffect`. Effects nest from
 * the outside in: perspective, clip, filter, mask, content. Filter and mask draw the layer inside
 * them into a FilterPicture kept in `_extras`, then put that picture on the screen. The effect
 * path reads `_extras` unchecked, so the flag requires that it exists.
 */
#include "stage/Stage.h"
#include "stage/display/FilterPicture.h"
#include "stage/display/NodeExtras.h"
#include "stage/draw/Painter.h"

#include <cmath>

// How display objects are drawn: each draws itself first, then its children, to which it passes on its
// transform and alpha.

namespace stage
{

namespace
{

// Fills a circle with the picture and gives it a soft edge. Vertices 0 to 95 form an inner ring,
// 96 to 191 an outer one, and 192 is the centre. The texture coordinates divide by the area's
// size, so the picture must not be empty.
void drawCircle(Painter& painter, const FilterPicture& picture, Point center, float radius,
                const Matrix& toScreen, float alpha)
{
    constexpr int CORNER_COUNT = 96;
    // Half a pixel in own units: 0.25 at scale 2. The lower limit prevents division by zero when
    // the object is scaled to nothing.
    const float halfPixel = 0.5f / std::max(toScreen.scale(), 1e-6f);
    const Rect& area = picture.area();
    const auto mesh = painter.add(picture.page(), 2 * CORNER_COUNT + 1, 9 * CORNER_COUNT);
    const auto vertexAt = [&](Point ownPoint, float vertexAlpha)
    {
        const Point p = toScreen.apply(ownPoint);
        return Vertex{p.x,
                      p.y,
                      1,
                      (ownPoint.x - area.x) / area.width,
                      (ownPoint.y - area.y) / area.height,
                      vertexColor(WHITE, vertexAlpha)};
    };
    mesh.vertices[2 * CORNER_COUNT] = vertexAt(center, alpha);
    for (int i = 0; i < CORNER_COUNT; ++i)
    {
        const Point direction{std::cos(2 * PI * i / CORNER_COUNT), std::sin(2 * PI * i / CORNER_COUNT)};
        // Without the limit, a radius below half a pixel would push the inner ring through the
        // centre to the opposite side.
        mesh.vertices[i] = vertexAt(center + direction * std::max(radius - halfPixel, 0.f), alpha);
        // Alpha drops to 0 across one pixel, centred on the true radius, which smooths the edge.
        mesh.vertices[CORNER_COUNT + i] = vertexAt(center + direction * (radius + halfPixel), 0);
        const int next = (i + 1) % CORNER_COUNT;
        // One slice of the disc, then two triangles for its piece of the edge. The last slice, i =
        // 95, closes the circle: (192, 95, 0), (95, 0, 191), (191, 0, 96).
        const int triangles[] = {
            2 * CORNER_COUNT,   i, next, i, next, CORNER_COUNT + i, CORNER_COUNT + i, next,
            CORNER_COUNT + next};
        for (int k = 0; k < 9; ++k)
            mesh.indices[9 * i + k] = static_cast<std::uint16_t>(mesh.base + triangles[k]);
    }
}

FilterPicture& getOrMake(std::shared_ptr<FilterPicture>& picture)
{
    if (!picture)
        picture = std::make_shared<FilterPicture>();
    return *picture;
}

// Returns whether the filter's picture replaces the content, instead of lying below it.
bool replacesContent(const Filter& filter)
{
    return filter.kind == Filter::Kind::BLUR || filter.kind == Filter::Kind::GREY;
}

void drawFilterPicture(Painter& painter, const FilterPicture& picture, const Filter& filter,
                       const Matrix& toScreen, float alpha)
{
    if (replacesContent(filter))
    {
        painter.drawQuad(picture.page(), picture.pixelsInPage(), picture.area(), toScreen, WHITE, alpha);
        return;
    }
    // Alpha can't exceed 1, so a greater strength stacks layers: 2.5 draws the picture with 1, 1
    // and 0.5.
    for (float strength = filter.strength; strength > 0; --strength)
    {
        painter.drawQuad(picture.page(), picture.pixelsInPage(), picture.area(), toScreen, filter.color,
                         std::min(strength, 1.f) * filter.alpha * alpha);
        // The shadow falls to the same side, however the object is rotated.
        painter.shiftLast(4, filter.offset * toScreen.scale());
    }
}

} // namespace

void Node::draw(Painter& painter, const Matrix& parentToScreen, float parentAlpha)
{
    const float alpha = parentAlpha * _alpha;
    // Alpha is multiplied down the tree, so at 0 the whole subtree can be skipped before any
    // matrix is computed.
    if (!_isVisible || alpha <= 0)
        return;
    const Matrix toScreen = matrixUnder(parentToScreen);
    if (_hasEffect)
    {
        drawWithEffects(painter, toScreen, alpha);
        return;
    }
    paint(painter, toScreen, alpha);
    if (!_children.empty())
        drawChildren(painter, toScreen, alpha);
}

void Node::drawChildren(Painter& painter, const Matrix& toScreen, float alpha)
{
    for (const Ref<Node>& child : _children)
        child->draw(painter, toScreen, alpha);
}

void Node::drawContent(Painter& painter, const Matrix& toScreen, float alpha)
{
    paint(painter, toScreen, alpha);
    const Node* hidden = hiddenSide();
    if (!hidden)
    {
        drawChildren(painter, toScreen, alpha);
        return;
    }
    // The back is mirrored in x because a card turned round mirrors it once more, so that it reads
    // the right way.
    for (const Ref<Node>& child : _children)
        if (child != hidden)
            child->draw(painter, child == _extras->back ? toScreen * Matrix{.a = -1} : toScreen, alpha);
}

void Node::drawMasked(Painter& painter, const Matrix& toScreen, float alpha)
{
    if (!_extras->mask)
    {
        drawContent(painter, toScreen, alpha);
        return;
    }
    FilterPicture& picture = getOrMake(_extras->maskedPicture);
    // Drawn with alpha 1, since drawCircle() applies the real alpha; passing 0.5 to both would
    // give 0.25. The radius isn't passed either, as it only shapes the circle's mesh.
    picture.update([this](Painter& painter, const Matrix& toPicture) { drawContent(painter, toPicture, 1); },
                   toScreen.scale(), 0, {});
    if (!picture.isEmpty())
        drawCircle(painter, picture, _extras->mask->center, _extras->mask->radius, toScreen, alpha);
}

void Node::drawFilter(Painter& painter, const Matrix& toScreen, float alpha)
{
    const Filter& filter = *_extras->filter;
    // Only a first shadow or glow can wait, because the content is still drawn without it. A
    // blurred or grey object would be missing for that frame.
    if (!_extras->filteredPicture && !replacesContent(filter) && !painter.reserveNewShadow())
    {
        markChanged(); // requests another frame for the shadow, since this frame takes no more
        return;
    }
    FilterPicture& picture = getOrMake(_extras->filteredPicture);
    // The filter takes in the masked content, so the shadow of a masked object is round.
    picture.update([this](Painter& painter, const Matrix& toPicture) { drawMasked(painter, toPicture, 1); },
                   toScreen.scale(), filter.blurUnits,
                   {.grey = filter.kind == Filter::Kind::GREY ? filter.strength : 0,
                    .isSilhouette = !replacesContent(filter)});
    if (!picture.isEmpty())
        drawFilterPicture(painter, picture, filter, toScreen, alpha);
}

void Node::drawWithEffects(Painter& painter, const Matrix& toScreen, float alpha)
{
    const Extras& extras = *_extras;
    // `toScreen` leaves out the turn, which is applied here. Perspective encloses the clip, so
    // they must be ended in reverse order below.
    if (extras.turn != 0)
        painter.beginPerspective(Turn(toScreen, {_pivotX, _pivotY}, extras.turn));
    if (extras.clip)
        painter.pushClip(toScreen.apply(Stage::withSideMargins(*extras.clip)),
                         extras.fadeAbove * toScreen.scale(), extras.fadeBelow * toScreen.scale());

    // A shadow or glow has to come before the content in order to lie beneath it. Both are inside
    // the clip, which cuts them off, too.
    if (extras.filter)
        drawFilter(painter, toScreen, alpha);
    if (!extras.filter || !replacesContent(*extras.filter))
        drawMasked(painter, toScreen, alpha);

    if (extras.clip)
        painter.popClip();
    if (extras.turn != 0)
        painter.endPerspective();
}

} // namespace stage
