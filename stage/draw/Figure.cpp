/*
 * Turns outlines and lines into triangle meshes whose edges fade out, and hands them to a Painter.
 * An outline becomes an inner and an outer ring in fill(), while stroke() and band() reduce a line
 * to cross-sections that join() connects. Both ways append to the same list of meshes.
 * markOpaque() and the fill() with a picture then change the last entry of that list, so they
 * depend on which mesh was added last. paint() walks the list from first to last, so later meshes
 * lie over earlier ones.
 */
#include "stage/draw/Figure.h"

#include "stage/draw/Painter.h"

#include <algorithm>
#include <cmath>

namespace stage
{

namespace
{

// How far the fading rim may extend at a pointed corner, in half pixels.
constexpr float MAX_MITER_LENGTH = 2;
// Largest angle between neighbouring corners of a round joint or end, in radians.
constexpr float ROUND_STEP_ANGLE = 0.35f;

// Positive when b points clockwise from a on the screen, because y grows downwards. The tests for
// winding, convexity and ears rest on this sign.
float cross(Point a, Point b)
{
    return a.x * b.y - a.y * b.x;
}

float dot(Point a, Point b)
{
    return a.x * b.x + a.y * b.y;
}

// A zero vector stays zero, which avoids a division by zero.
Point unitVector(Point p)
{
    const float length = p.length();
    return length > 0 ? p * (1 / length) : Point{};
}

// Left as seen when moving along p with y pointing down: (1, 0), to the right, becomes (0, -1),
// upwards. On a clockwise outline this is the outward side.
Point turnedLeft(Point p)
{
    return {p.y, -p.x};
}

// Positive for a clockwise outline. The unit square (0,0), (1,0), (1,1), (0,1) gives 2.
float twiceSignedArea(const std::vector<Figure::Spot>& outline)
{
    float area = 0;
    for (std::size_t i = 0; i < outline.size(); ++i)
        area += cross(outline[i].place, outline[(i + 1) % outline.size()].place);
    return area;
}

// Expects a clockwise outline, where a left turn gives a negative cross product. The small
// tolerance lets nearly straight corners pass.
bool isConvex(const std::vector<Figure::Spot>& outline)
{
    const std::size_t count = outline.size();
    for (std::size_t i = 0; i < count; ++i)
    {
        const Point a = outline[i].place, b = outline[(i + 1) % count].place,
                    c = outline[(i + 2) % count].place;
        if (cross(b - a, c - b) < -1e-3f)
            return false;
    }
    return true;
}

// Triangulates a clockwise outline by ear clipping.
std::vector<std::uint16_t> triangulated(const std::vector<Figure::Spot>& outline)
{
    std::vector<std::uint16_t> remaining(outline.size()), indices;
    for (std::size_t i = 0; i < remaining.size(); ++i)
        remaining[i] = static_cast<std::uint16_t>(i);
    const auto placeOf = [&](std::uint16_t i) { return outline[i].place; };
    const auto isEar = [&](std::size_t i)
    {
        const std::size_t count = remaining.size();
        const std::uint16_t before = remaining[(i + count - 1) % count], tip = remaining[i],
                            after = remaining[(i + 1) % count];
        const Point a = placeOf(before), b = placeOf(tip), c = placeOf(after);
        // A corner that bends inwards or runs straight on can't be cut off as an ear.
        if (cross(b - a, c - b) <= 0)
            return false;
        // Only corners strictly inside the triangle block an ear; those on its edge don't.
        return std::none_of(remaining.begin(), remaining.end(),
                            [&](std::uint16_t other)
                            {
                                const Point p = placeOf(other);
                                return other != before && other != tip && other != after
                                    && cross(b - a, p - a) > 0 && cross(c - b, p - b) > 0
                                    && cross(a - c, p - c) > 0;
                            });
    };
    while (remaining.size() > 2)
    {
        // The search stops at the last corner even if that is no ear. One corner is therefore
        // removed in every round, and the loop ends after n - 2 triangles whatever the outline
        // looks like.
        std::size_t ear = 0;
        while (ear + 1 < remaining.size() && !isEar(ear))
            ++ear;
        const std::size_t count = remaining.size();
        indices.insert(indices.end(),
                       {remaining[(ear + count - 1) % count], remaining[ear], remaining[(ear + 1) % count]});
        remaining.erase(remaining.begin() + static_cast<std::ptrdiff_t>(ear));
    }
    return indices;
}

// Keeps the texture coordinates half a texel inside the picture, since other pictures may lie next to it on
// the page.
void setTextureCoordinates(const Texture& picture, const std::vector<Figure::Spot>& spots,
                           std::span<Vertex> vertices)
{
    const Rect pixels = picture.pixelsInPage();
    const auto width = static_cast<float>(picture.page().width()),
               height = static_cast<float>(picture.page().height());
    for (std::size_t i = 0; i < spots.size(); ++i)
    {
        const Point pointInPicture = spots[i].place;
        // Converts from the picture's own units to pixels, as the page may hold it at another
        // scale.
        const float x = pointInPicture.x * pixels.width / picture.width(),
                    y = pointInPicture.y * pixels.height / picture.height();
        // A picture 64 pixels wide is read from 0.5 to 63.5, also by the rim's outer spots, which
        // may lie beyond it. The inner max() keeps the limits in order when the picture is
        // narrower than a pixel.
        vertices[i].u = (pixels.x + std::clamp(x, 0.5f, std::max(pixels.width - 0.5f, 0.5f))) / width;
        vertices[i].v = (pixels.y + std::clamp(y, 0.5f, std::max(pixels.height - 0.5f, 0.5f))) / height;
    }
}

// Compares with the last point kept, not with the last one seen, so many tiny steps still add up
// to a new point. Equal points that aren't neighbours stay.
std::vector<Point> withoutRepeats(const std::vector<Point>& points)
{
    std::vector<Point> result;
    for (const Point p : points)
        if (result.empty() || (p - result.back()).length() > 1e-3f)
            result.push_back(p);
    return result;
}

} // namespace

// Repeated points go first, since an edge without length has no normal. Then the outline is made
// clockwise, so that turnedLeft() points outwards. The indices have 16 bits, which limits both
// rings and the middle together to 65536 spots.
void Figure::fill(std::vector<Spot> outline, std::optional<Spot> middle)
{
    const auto isRepeat = [](const Spot& a, const Spot& b) { return (a.place - b.place).length() < 1e-3f; };
    outline.erase(std::unique(outline.begin(), outline.end(), isRepeat), outline.end());
    // The outline closes by itself, so a last point that repeats the first is dropped.
    while (outline.size() > 1 && isRepeat(outline.front(), outline.back()))
        outline.pop_back();
    if (outline.size() < 3)
        return;
    if (twiceSignedArea(outline) < 0)
        std::reverse(outline.begin(), outline.end());

    // Spots 0 to count - 1 are the inner ring, the next count spots the outer ring, and spot 2 *
    // count is the middle, if there is one.
    const int count = static_cast<int>(outline.size());
    Mesh mesh;
    mesh.spots.reserve(2 * count + 1);
    const auto addOutline = [&](float halfPixelsOut)
    {
        for (int i = 0; i < count; ++i)
        {
            const Point before = outline[(i + count - 1) % count].place, here = outline[i].place,
                        after = outline[(i + 1) % count].place;
            const Point n = turnedLeft(unitVector(here - before)), m = turnedLeft(unitVector(after - here));
            // Moves both adjoining edges by the same distance: at a right angle the miter is 1.41
            // long. The lower limit of the divisor keeps it at 2 or less, and prevents a division
            // by zero where the outline turns straight back.
            const Point miter = (n + m) * (1 / std::max(1 + dot(n, m), 1 / MAX_MITER_LENGTH));
            mesh.spots.push_back(
                {here + miter * (halfPixelsOut * _halfPixel), halfPixelsOut > 0 ? 0 : outline[i].color});
        }
    };
    addOutline(-1);
    addOutline(1);

    if (middle)
    {
        // The middle follows both rings, so its index is 2 * count. A fan of triangles connects it
        // to the inner ring.
        mesh.spots.push_back(*middle);
        for (int i = 0; i < count; ++i)
            for (const int corner : {2 * count, i, (i + 1) % count})
                mesh.indices.push_back(static_cast<std::uint16_t>(corner));
    }
    else if (isConvex(outline))
        for (int i = 2; i < count; ++i)
            for (const int corner : {0, i - 1, i})
                mesh.indices.push_back(static_cast<std::uint16_t>(corner));
    else
        mesh.indices = triangulated(outline);

    // Two triangles for each edge join the inner ring to the transparent outer one. A square
    // without a middle thus has 8 spots and 6 + 24 = 30 indices.
    for (int i = 0; i < count; ++i)
    {
        const int next = (i + 1) % count;
        for (const int corner : {i, next, count + i, count + i, next, count + next})
            mesh.indices.push_back(static_cast<std::uint16_t>(corner));
    }
    _meshes.push_back(std::move(mesh));
}

// Applies to the last mesh alone and replaces an area set before. paint() passes it on only at
// full alpha.
void Figure::markOpaque(const Rect& area)
{
    if (!_meshes.empty())
        _meshes.back().opaqueArea = area;
}

void Figure::fill(const std::vector<Point>& outline, Ref<Texture> picture)
{
    std::vector<Spot> spots;
    // White leaves the picture's own colours as they are, since the shader multiplies both.
    for (const Point p : outline)
        spots.push_back({p, vertexColor(WHITE, 1)});
    // An outline with fewer than three distinct points adds no mesh. Without this check an earlier
    // mesh would get the picture.
    const std::size_t meshCount = _meshes.size();
    fill(std::move(spots));
    if (_meshes.size() > meshCount)
        _meshes.back().picture = std::move(picture);
}

void Figure::stroke(const std::vector<Point>& line, float thickness, std::uint32_t color, bool isClosed)
{
    std::vector<Point> points = withoutRepeats(line);
    if (isClosed && points.size() > 1 && (points.front() - points.back()).length() < 1e-3f)
        points.pop_back();
    const int count = static_cast<int>(points.size());
    if (count == 0)
        return;
    if (count == 1)
    {
        points.push_back(points[0] + Point{_halfPixel * 0.01f, 0});
        return stroke(points, thickness, color, false);
    }
    // A line thinner than a pixel is drawn a pixel wide, and paler.
    const float halfThickness = std::max(thickness / 2, _halfPixel);
    // A line a quarter of a pixel thick has 0.125 / 0.5 = 0.25 as its factor here.
    const std::uint32_t strokeColor = faded(color, thickness / 2 / halfThickness);

    // The index wraps around, so on a closed line the last direction leads back to the first
    // point.
    const auto direction = [&](int i) { return unitVector(points[(i + 1) % count] - points[i]); };
    bool mayCrossItself = !isClosed && count > 2;
    std::vector<Section> sections;
    // Builds the end from its outermost section, with alpha 0, inwards to the tip. The far end is
    // then reversed, because join() needs the sections in order along the line. The normal stays
    // that of the line, so left remains left at both ends.
    const auto addEnd = [&](Point tip, Point outward, Point normal, bool isStart)
    {
        // A line more than two pixels thick gets a round end in ceil(1.571 / 0.35) = 5 steps of 18
        // degrees. A thinner one just fades out half a pixel beyond its tip.
        const int stepCount =
            halfThickness > 2 * _halfPixel ? static_cast<int>(std::ceil(PI / 2 / ROUND_STEP_ANGLE)) : 0;
        std::vector<Section> cap = {{tip + outward * (stepCount ? halfThickness + _halfPixel : _halfPixel),
                                     normal, stepCount ? 0 : halfThickness, 0}};
        for (int i = 1; i < stepCount; ++i)
        {
            const float angle = PI / 2 * i / stepCount;
            cap.push_back(
                {tip + outward * (halfThickness * std::cos(angle)), normal, halfThickness * std::sin(angle)});
        }
        if (isStart)
            cap.push_back({tip, normal, halfThickness});
        else
        {
            cap.push_back({tip, normal, halfThickness});
            std::reverse(cap.begin(), cap.end());
        }
        sections.insert(sections.end(), cap.begin(), cap.end());
    };
    if (!isClosed)
        addEnd(points[0], direction(0) * -1, turnedLeft(direction(0)), true);
    for (int i = isClosed ? 0 : 1; i < (isClosed ? count : count - 1); ++i)
    {
        const Point n = turnedLeft(direction((i + count - 1) % count)), m = turnedLeft(direction(i));
        // The signed angle by which the line turns here, positive for clockwise.
        const float angle = std::atan2(cross(n, m), dot(n, m));
        if (std::abs(angle) <= ROUND_STEP_ANGLE)
        {
            // A slight bend needs one section, lengthened to keep the thickness: by less than 2
            // percent at the largest angle allowed here. The divisor stays far from zero for the
            // same reason.
            sections.push_back({points[i], (n + m) * (1 / (1 + dot(n, m))), halfThickness});
            continue;
        }
        // The sections of a round joint overlap on the inner side of the bend.
        mayCrossItself = true;
        // A right angle takes 5 steps, hence 6 sections around the same point. The first has the
        // normal before the bend, the last the one after it.
        const int stepCount = static_cast<int>(std::ceil(std::abs(angle) / ROUND_STEP_ANGLE));
        for (int k = 0; k <= stepCount; ++k)
        {
            const float partAngle = angle * k / stepCount, sine = std::sin(partAngle),
                        cosine = std::cos(partAngle);
            sections.push_back(
                {points[i], {n.x * cosine - n.y * sine, n.x * sine + n.y * cosine}, halfThickness});
        }
    }
    if (!isClosed)
        addEnd(points[count - 1], direction(count - 2), turnedLeft(direction(count - 2)), false);
    join(sections, strokeColor, strokeColor, isClosed);
    // join() has just added this mesh. A line of the least width has no inside, only rims. If it
    // were painted once, a faint rim could keep out the stronger middle of another stretch that
    // crosses it.
    _meshes.back().mayCrossItself = mayCrossItself && halfThickness > _halfPixel;
}

void Figure::band(const std::vector<Point>& line, float thickness, std::uint32_t upperColor,
                  std::uint32_t lowerColor)
{
    const std::vector<Point> points = withoutRepeats(line);
    std::vector<Section> sections;
    // Fewer than two distinct points give no section, and the mesh then has no triangles.
    for (std::size_t i = 0; i < points.size() && points.size() > 1; ++i)
    {
        // The normal stands on the line between both neighbours, or on the only adjoining stretch
        // at an end. It isn't lengthened at bends.
        const Point before = points[i ? i - 1 : 0], after = points[std::min(i + 1, points.size() - 1)];
        sections.push_back({points[i], turnedLeft(unitVector(after - before)), thickness / 2});
    }
    join(sections, upperColor, lowerColor, false);
}

// Makes four spots of a section, from left to right: outer rim, inner edge, inner edge, outer rim.
// Between them run three lanes: 0 and 2 are the rims, 1 is the inside, where the left colour
// blends into the right one.
void Figure::join(const std::vector<Section>& sections, std::uint32_t leftColor, std::uint32_t rightColor,
                  bool isClosed)
{
    Mesh mesh;
    for (const auto& [center, normal, halfThickness, alpha] : sections)
    {
        // At half a pixel or less of half thickness, both inner spots meet at the center.
        const float inner = std::max(halfThickness - _halfPixel, 0.f), outer = halfThickness + _halfPixel;
        mesh.spots.insert(mesh.spots.end(),
                          {{center + normal * outer, 0},
                           {center + normal * inner, faded(leftColor, alpha)},
                           {center - normal * inner, faded(rightColor, alpha)},
                           {center - normal * outer, 0}});
    }
    const int count = static_cast<int>(sections.size());
    // The line's inside comes before its rims, so that no rim shows where the line crosses itself.
    for (const int lane : {1, 0, 2})
        for (int i = 0; i < (isClosed ? count : count - 1); ++i)
        {
            // For i = 2 and lane 1, a is 9 and b is 13, which gives the triangles 9, 13, 10 and
            // 10, 13, 14. On a closed line the modulo joins the last section to the first.
            const int a = 4 * i + lane, b = 4 * ((i + 1) % count) + lane;
            for (const int corner : {a, b, a + 1, a + 1, b, b + 1})
                mesh.indices.push_back(static_cast<std::uint16_t>(corner));
        }
    _meshes.push_back(std::move(mesh));
}

void Figure::paint(Painter& painter, const Matrix& toScreen, float alpha) const
{
    for (const Mesh& mesh : _meshes)
    {
        // Alpha 0 doesn't count, as every mesh has it along its rims.
        const auto isTranslucent = [=](const Spot& spot)
        { return spot.color >> 24 != 0 && spot.color >> 24 != 255; };
        // Only a translucent line shows where it was painted twice. Opaque colour painted over
        // itself looks the same.
        const bool paintsOnce = mesh.mayCrossItself
            && (alpha < 1 || std::any_of(mesh.spots.begin(), mesh.spots.end(), isTranslucent));
        if (paintsOnce)
            painter.setPaintsOnce(true);
        TexturePage& page = mesh.picture ? mesh.picture->page() : painter.plainPage();
        // Plain colours read a white texel, so that the same shader serves them and pictures.
        const float u = page.whiteTexel().x / page.width(), v = page.whiteTexel().y / page.height();
        const auto buffer =
            painter.add(page, static_cast<int>(mesh.spots.size()), static_cast<int>(mesh.indices.size()));
        std::transform(mesh.spots.begin(), mesh.spots.end(), buffer.vertices.begin(),
                       [=](const Spot& spot)
                       {
                           const Point p = toScreen.apply(spot.place);
                           return Vertex{p.x, p.y, 1, u, v, faded(spot.color, alpha)};
                       });
        // Replaces the white texel's coordinates set just above, so it has to come after them.
        if (mesh.picture)
            setTextureCoordinates(*mesh.picture, mesh.spots, buffer.vertices);
        // The mesh counts its spots from 0, but the painter may have put them behind other
        // vertices of the batch.
        std::transform(mesh.indices.begin(), mesh.indices.end(), buffer.indices.begin(),
                       [base = buffer.base](std::uint16_t index)
                       { return static_cast<std::uint16_t>(index + base); });
        if (paintsOnce)
            painter.setPaintsOnce(false);
        else if (alpha >= 1)
            painter.markOpaque(mesh.opaqueArea, toScreen, static_cast<int>(mesh.indices.size()));
    }
}

} // namespace stage
