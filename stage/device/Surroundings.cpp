#include "stage/device/Surroundings.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <optional>
#include <utility>

namespace stage
{

namespace
{

// In parts of the stage's width.
constexpr float GROUND = 0.8f;       // reaches from an edge so far into the stage,
constexpr float WALL = 0.2f;         // or so far if it fills the height
constexpr float JUTTING = 0.05f;     // if it ends no further out, it is mirrored there
constexpr float HAIRLINE = 0.007f;   // less high, it is a part of something
constexpr float SOFT_EDGE = 0.0012f; // of a picture, beyond its own
constexpr float DARKENING = 0.16f;

constexpr float DARKNESS = 0.5f; // where the darkening ends

// In pixels.
constexpr float SEAM = 1;     // the outermost ones of a picture are dim, and painted anew
constexpr float SAME = 0.01f; // tiles meet within that

// With each corner's distance from the stage's edge, outwards, for its x.
struct Polygon
{
    std::array<Vertex, 5> corners;
    int count = 3;

    // Keeps what lies further out than that, or with -1 what lies nearer.
    void cut(float distance, float outwards);
};

Vertex onTheWay(const Vertex& from, const Vertex& to, float part)
{
    const auto at = [part](float a, float b) { return a + (b - a) * part; };
    return {at(from.x, to.x),
            at(from.y, to.y),
            at(from.w, to.w),
            at(from.u, to.u),
            at(from.v, to.v),
            from.color == to.color ? from.color : faded(from.color, 1 - part) + faded(to.color, part)};
}

void Polygon::cut(float distance, float outwards)
{
    const Polygon whole = *this;
    count = 0;
    for (int i = 0; i < whole.count; ++i)
    {
        const Vertex &one = whole.corners[i], &next = whole.corners[(i + 1) % whole.count];
        const float kept = (one.x - distance) * outwards, nextKept = (next.x - distance) * outwards;
        if (kept >= 0)
            corners[count++] = one;
        if (kept > 0 && nextKept < 0) // reckoned alike for both neighbours of an edge
            corners[count++] = onTheWay(one, next, kept / (kept - nextKept));
        else if (kept < 0 && nextKept > 0)
            corners[count++] = onTheWay(next, one, nextKept / (nextKept - kept));
    }
}

// The triangles from there on that share corners, as a picture's two do.
std::uint32_t figureEnd(const std::uint16_t* indices, std::uint32_t first, std::uint32_t end)
{
    int last = 0;
    for (std::uint32_t i = first; i < end; i += 3)
    {
        const auto [least, most] = std::minmax({indices[i], indices[i + 1], indices[i + 2]});
        if (i > first && least > last)
            return i;
        last = std::max<int>(last, most);
    }
    return end;
}

} // namespace

// A figure, or a row of tiles.
struct Surroundings::Piece
{
    const Drawing* picture;
    const Drawing::Run* run;
    std::uint32_t first, end; // index
    Rect box;

    const Vertex& corner(std::uint32_t index) const
    {
        return picture->vertices.data()[run->base + picture->indices.data()[index]];
    }
    void measure(float stageWidth)
    {
        Point least{1e9f, 1e9f}, most{-1e9f, -1e9f};
        for (std::uint32_t i = first; i < end; ++i)
        {
            const Vertex& v = corner(i);
            least = {std::min(least.x, v.x), std::min(least.y, v.y)};
            most = {std::max(most.x, v.x), std::max(most.y, v.y)};
        }
        // A page's clip is as wide as the stage, and what it shows goes on beside it.
        if (run->clip && (run->clip->left() > 1 || run->clip->right() < stageWidth - 1))
        {
            least.x = std::max(least.x, run->clip->left());
            most.x = std::min(most.x, run->clip->right());
        }
        box = {least.x, least.y, most.x - least.x, most.y - least.y};
    }
    // The box of a turned picture may be as high as a wall, without its being one.
    bool isTurned() const
    {
        const Vertex &one = corner(first), &next = corner(first + 1);
        return end - first == 6 && std::abs(next.x - one.x) > SAME && std::abs(next.y - one.y) > SAME;
    }
    // Whether that is the next tile.
    bool takes(const Piece& next)
    {
        if (std::abs(next.box.left() - box.right()) > SAME || std::abs(next.box.top() - box.top()) > SAME
            || std::abs(next.box.bottom() - box.bottom()) > SAME)
            return false;
        box.width += next.box.width;
        end = next.end;
        return true;
    }
};

struct Surroundings::Side
{
    float outwards; // -1 on the left, 1 on the right
    float edge;     // of the stage, on the screen
    float width;    // from there to the screen's
};

const Drawing& Surroundings::of(const Drawing& picture, const Graphics::Screen& stage, int screenWidth)
{
    _stage = {static_cast<float>(stage.width), static_cast<float>(stage.height)};
    const int right = stage.x + stage.width;
    const Side sides[] = {{-1, static_cast<float>(stage.x), static_cast<float>(stage.x)},
                          {1, static_cast<float>(right), static_cast<float>(screenWidth - right)}};
    const auto addPiece = [&](const Piece& piece)
    {
        for (const Side& side : sides)
            add(piece, side);
    };
    const Rect middle{3, 3, _stage.width - 6, _stage.height - 6};
    _painter.clear();
    for (const Drawing::Run& run : picture.runs)
    {
        if (run.beside == Beside::NOTHING)
            continue;
        if (run.solid && run.solid->common(middle) == middle)
            _painter.clear(); // it hides all below
        const Rect seen = seenOf(run);
        const bool isCut = seen.height < _stage.height - 1;
        if (isCut)
            _painter.pushClip({0, seen.y, static_cast<float>(screenWidth), seen.height},
                              run.fade ? run.fade->above : 0, run.fade ? run.fade->below : 0);
        std::optional<Piece> row;
        for (std::uint32_t first = run.first; first < run.first + run.count;)
        {
            Piece figure{&picture, &run, first,
                         figureEnd(picture.indices.data(), first, run.first + run.count)};
            figure.measure(_stage.width);
            first = figure.end;
            if (row && row->takes(figure))
                continue;
            if (row)
                addPiece(*row);
            row = figure;
        }
        if (row)
            addPiece(*row);
        if (isCut)
            _painter.popClip();
    }
    for (const Side& side : sides)
        darken(side);
    return _painter.drawing();
}

// The part of the stage in which it shows.
Rect Surroundings::seenOf(const Drawing::Run& run) const
{
    const Rect stage{0, 0, _stage.width, _stage.height};
    return run.clip ? stage.common(*run.clip) : stage;
}

void Surroundings::add(const Piece& piece, const Side& side)
{
    const float left = piece.box.left(), right = piece.box.right() - _stage.width;
    const float beyond = side.outwards < 0 ? -left : right;
    if (beyond <= -SEAM)
        return;
    if (piece.run->beside == Beside::ALL)
        return copy(piece, side, {});
    const float within = _stage.width + (side.outwards < 0 ? right : -left);
    // By its height alone, so that the ground stays the same while it slides.
    const bool isHigh = piece.box.height > seenOf(*piece.run).height - 2 && !piece.isTurned();
    const bool crossesStage = within > GROUND * _stage.width;
    const bool isWall = isHigh && within > WALL * _stage.width;
    const bool fillsSide = isHigh && beyond >= side.width;
    const bool isGround = crossesStage || isWall || fillsSide;
    const bool endsThere = beyond < JUTTING * _stage.width && piece.box.height > HAIRLINE * _stage.width;
    const bool isMirrored = isGround && beyond < side.width && (isHigh || endsThere);
    const bool goesOn = beyond > SOFT_EDGE * _stage.width;
    if (isGround && (goesOn || !isMirrored))
        copy(piece, side, {});
    if (isMirrored)
        copy(piece, side, {.mirror = goesOn ? beyond : 0});
    // What comes in is seen whole as soon as a sixth of it is on the stage, and nothing of what still waits
    // outside.
    const float hidden = 1 - 6 * within / piece.box.width; // of that sixth
    if (!isGround && within > 0)
        copy(piece, side, hidden > 0 ? Copy{.fade = within / hidden} : Copy{});
}

void Surroundings::copy(const Piece& piece, const Side& side, const Copy& how)
{
    for (std::uint32_t i = piece.first; i < piece.end; i += 3)
    {
        Polygon polygon;
        for (int k = 0; k < 3; ++k)
        {
            Vertex& corner = polygon.corners[k] = piece.corner(i + k);
            corner.x = side.outwards < 0 ? -corner.x : corner.x - _stage.width;
            if (how.mirror)
                corner.x = 2 * (*how.mirror - SEAM) - corner.x;
        }
        polygon.cut(-SEAM, 1);
        polygon.cut(std::min(how.fade, side.width), -1);
        if (polygon.count < 3)
            continue;
        const auto room = _painter.add(*piece.run->page, polygon.count, 3 * (polygon.count - 2));
        std::uint16_t* index = room.indices.data();
        for (int k = 0; k < polygon.count; ++k)
        {
            Vertex& corner = room.vertices[k] = polygon.corners[k];
            corner.color = faded(corner.color, 1 - corner.x / how.fade);
            corner.x = side.edge + side.outwards * corner.x;
            if (k >= 2)
                for (const int other : {0, k - 1, k})
                    *index++ = static_cast<std::uint16_t>(room.base + other);
        }
    }
}

// As a photograph is darker towards its corners.
void Surroundings::darken(const Side& side)
{
    constexpr int STEPS = 6;
    const auto darkness = [&](float distance, int row)
    {
        const float part = distance / (DARKENING * _stage.width);
        return multipliedColor(BLACK, std::min(1.f, DARKNESS * part * part * (row == 1 ? 0.8f : 1.2f)));
    };
    TexturePage& page = _painter.plainPage();
    const float width = side.width / STEPS, height = _stage.height / 2;
    for (int row = 0; row < 2; ++row)
        for (int i = 0; i < STEPS; ++i)
        {
            const float near = i * width, far = near + width;
            _painter.quad(
                page, {page.white().x, page.white().y, 0, 0},
                {side.edge + side.outwards * near, row * height, side.outwards * width, height}, {},
                {darkness(near, row), darkness(far, row), darkness(near, row + 1), darkness(far, row + 1)});
        }
}

} // namespace stage
