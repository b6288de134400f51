#include "stage/device/Surroundings.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

namespace stage
{

namespace
{

// How dark it is at that part of the stage's width from its edge, and over which part pieces fade out.
constexpr float DARKNESS = 0.5f, REACH = 0.14f, FADE = 0.06f;
constexpr float SAME = 0.01f;  // tiles meet within that
constexpr float GROUND = 0.8f; // of the stage's width, at least
constexpr float LEAST_HEIGHT = 8;
constexpr float SOFT_EDGE = 1.5f; // of a picture, in pixels

} // namespace

void Surroundings::find(const Drawing& picture, float width, float height, float bar)
{
    _pieces.clear();
    std::size_t strip = 0; // where the running row of tiles begins
    const auto endStrip = [&]
    {
        if (strip == _pieces.size())
            return;
        const float left = _pieces[strip].box.left(), right = _pieces.back().box.right();
        const float top = _pieces[strip].box.top(), bottom = _pieces[strip].box.bottom();
        const bool isHigh = top < 1 && bottom > height - 1, isThin = bottom - top < LEAST_HEIGHT;
        // From `edge` it reaches so far into the stage, and so far beyond.
        const auto isGroundAt = [&](float inwards, float outwards)
        {
            if (outwards < -1)
                return false;
            const bool endsThere = std::abs(outwards) < 0.1f; // a hairline elsewhere is a part of something
            return inwards > GROUND * width ? endsThere || !isThin : isHigh && outwards >= bar;
        };
        const bool isGround = isGroundAt(right, -left) || isGroundAt(width - left, right - width);
        if (isGround)
            for (std::size_t i = strip; i < _pieces.size(); ++i)
            {
                _pieces[i].isGround = true;
                _pieces[i].isTile = strip + 1 < _pieces.size();
            }
        else
            _pieces.erase(std::remove_if(_pieces.begin() + strip, _pieces.end(),
                                         [&](const Piece& piece)
                                         { return piece.box.left() >= 0 && piece.box.right() <= width; }),
                          _pieces.end());
        strip = _pieces.size();
    };
    for (const Drawing::Run& run : picture.runs)
        for (std::uint32_t i = 0; i < run.count;)
        {
            // Triangles that share corners.
            const std::uint16_t* const indices = picture.indices.data() + run.first;
            const std::uint32_t begin = i;
            int first = indices[i], last = first;
            for (; i < run.count; i += 3)
            {
                const auto [least, most] = std::minmax({indices[i], indices[i + 1], indices[i + 2]});
                if (i > begin && least > last)
                    break;
                first = std::min<int>(first, least);
                last = std::max<int>(last, most);
            }
            Point least{1e9f, 1e9f}, most{-1e9f, -1e9f};
            for (int k = first; k <= last; ++k)
            {
                const Vertex& v = picture.vertices.data()[run.base + k];
                least = {std::min(least.x, v.x), std::min(least.y, v.y)};
                most = {std::max(most.x, v.x), std::max(most.y, v.y)};
            }
            // A clip as wide as the stage is one of heights.
            if (run.clip && (run.clip->left() > 1 || run.clip->right() < width - 1))
            {
                least.x = std::max(least.x, run.clip->left());
                most.x = std::min(most.x, run.clip->right());
            }
            const Rect box{least.x, least.y, most.x - least.x, most.y - least.y};
            if (strip < _pieces.size())
            {
                const Rect& before = _pieces.back().box;
                if (std::abs(box.left() - before.right()) >= SAME
                    || std::abs(box.top() - before.top()) >= SAME
                    || std::abs(box.bottom() - before.bottom()) >= SAME)
                    endStrip();
            }
            if (box.width > 0 && box.left() < width + bar && box.right() > -bar)
                _pieces.push_back(
                    {&run, indices + begin, static_cast<int>(i - begin), first, last - first + 1, box});
        }
    endStrip();
}

// `side`: -1 on the left, 1 on the right.
void Surroundings::add(const Drawing& picture, const Graphics::Screen& stage, float side, float bar)
{
    const auto width = static_cast<float>(stage.width), height = static_cast<float>(stage.height);
    const float x = static_cast<float>(stage.x), edge = side < 0 ? 0 : width;
    const Rect whole{side < 0 ? 0 : x + width, 0, bar, height};
    const Fade fade{.bottom = height, .edge = x + edge, .beside = side * FADE * width};
    Rect clip = whole; // of the running run,
    bool isFading = false;
    _painter.pushClip(clip);
    for (const Piece& piece : _pieces)
    {
        const float beyond = side < 0 ? -piece.box.left() : piece.box.right() - width;
        // A picture that goes on there shows as it is.
        const bool isTrue = beyond >= bar || !piece.isGround || (beyond > 2 * SOFT_EDGE && !piece.isTile);
        if (isTrue && beyond <= 0)
            continue;
        Rect seen = whole;
        if (piece.run->clip)
            seen = seen.common({0, piece.run->clip->y, 1e6f, piece.run->clip->height});
        if (seen.isEmpty())
            continue;
        if (seen.y != clip.y || seen.height != clip.height || isFading == piece.isGround)
        {
            clip = seen;
            isFading = !piece.isGround;
            _painter.popClip();
            if (isFading)
                _painter.pushClip(clip, fade);
            else
                _painter.pushClip(clip);
        }
        const auto room = _painter.add(*piece.run->page, piece.noVertices, piece.noIndices);
        for (int i = 0; i < piece.noVertices; ++i)
        {
            Vertex& vertex = room.vertices[i];
            vertex = picture.vertices.data()[piece.run->base + piece.firstVertex + i];
            vertex.x =
                x + (isTrue ? vertex.x : 2 * edge - vertex.x - side); // a picture may be softer at its edge
        }
        for (int i = 0; i < piece.noIndices; ++i)
            room.indices[i] = static_cast<std::uint16_t>(room.base + piece.indices[i] - piece.firstVertex);
    }
    _painter.popClip();
    const std::uint32_t far = multipliedColor(BLACK, std::min(1.f, DARKNESS * bar / (REACH * width)));
    TexturePage& page = _painter.plainPage();
    _painter.quad(page, {page.white().x, page.white().y, 0, 0}, whole, {},
                  side < 0 ? Painter::Corners{far, 0, far, 0} : Painter::Corners{0, far, 0, far});
}

const Drawing& Surroundings::of(const Drawing& picture, const Graphics::Screen& stage, int screenWidth)
{
    _painter.clear();
    const float left = static_cast<float>(stage.x);
    const float right = static_cast<float>(screenWidth - stage.x - stage.width);
    find(picture, static_cast<float>(stage.width), static_cast<float>(stage.height), std::max(left, right));
    add(picture, stage, -1, left);
    add(picture, stage, 1, right);
    return _painter.drawing();
}

} // namespace stage
