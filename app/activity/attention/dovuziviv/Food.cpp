#include "app/activity/attention/dovuziviv/Food.h"

#include <array>
#include <cstdlib>

using namespace stage;

namespace dovuziviv
{

namespace
{

struct Line
{
    explicit Line(const Cut& cut) : start(cut.from)
    {
        const Point cutVector = cut.to - cut.from;
        normal = Point{-cutVector.y, cutVector.x} * (1 / cutVector.length());
    }
    // Returns a positive distance on one side of the line, and a negative one on the other.
    float distanceTo(Point place) const
    {
        return (place.x - start.x) * normal.x + (place.y - start.y) * normal.y;
    }

    Point start, normal;
};

// Returns on which side of a line a sector lies: 1 or -1. Bit i of the sector's number stands for line i.
float sideOf(int sector, std::size_t lineIndex)
{
    return sector >> lineIndex & 1 ? 1.f : -1.f;
}

// The part of an outline on one side of a line; `side` is 1 or -1.
std::vector<Point> partOf(const std::vector<Point>& outline, const Line& line, float side)
{
    std::vector<Point> part;
    for (std::size_t i = 0; i < outline.size(); ++i)
    {
        const Point corner = outline[i], nextCorner = outline[(i + 1) % outline.size()];
        const float distance = side * line.distanceTo(corner),
                    nextDistance = side * line.distanceTo(nextCorner);
        if (distance >= 0)
            part.push_back(corner);
        if ((distance >= 0) != (nextDistance >= 0))
            part.push_back(corner + (nextCorner - corner) * (distance / (distance - nextDistance)));
    }
    return part;
}

} // namespace

Food::Food(Pixels picture, Size size)
    : _picture(std::move(picture)), _size(size), _density(static_cast<float>(_picture.width()) / size.width)
{
}

bool Food::isFoodAt(Point place) const
{
    constexpr unsigned MIN_ALPHA = 128; // edges are antialiased
    const auto pixelAt = [this](float units) { return static_cast<int>(std::floor(units * _density)); };
    return _picture.get(pixelAt(place.x), pixelAt(place.y)) >> 24 >= MIN_ALPHA;
}

// Returns whether the cut begins and ends beside the food and crosses it once.
bool Food::isCutBy(const Cut& cut) const
{
    if (isFoodAt(cut.from) || isFoodAt(cut.to))
        return false;
    const Point cutVector = cut.to - cut.from;
    const int stepCount = static_cast<int>(std::ceil(cutVector.length() * _density));
    int firstHit = 0, lastHit = 0, hitCount = 0;
    for (int i = 1; i < stepCount; ++i)
        if (isFoodAt(cut.from + cutVector * (static_cast<float>(i) / static_cast<float>(stepCount))))
        {
            if (hitCount++ == 0)
                firstHit = i;
            lastHit = i;
        }
    constexpr float MAX_GAP = 4; // in units: how far a cut may run outside the food at an uneven edge
    return hitCount > 0 && static_cast<float>(lastHit - firstHit + 1 - hitCount) < MAX_GAP * _density;
}

std::vector<Food::Piece> Food::pieces(const std::vector<Cut>& cuts, int pieceCount) const
{
    if (!std::ranges::all_of(cuts, [this](const Cut& cut) { return isCutBy(cut); }))
        return {};
    const std::vector<Line> lines(cuts.begin(), cuts.end());
    if (lines.size() == 2)
    {
        const Cut& cut = cuts[0];
        const float fromDistance = lines[1].distanceTo(cut.from), toDistance = lines[1].distanceTo(cut.to);
        const bool isCrossingOnFood = fromDistance != toDistance
            && isFoodAt(cut.from + (cut.to - cut.from) * (fromDistance / (fromDistance - toDistance)));
        if (isCrossingOnFood != (pieceCount == 4))
            return {};
    }

    struct SectorSum
    {
        int pixelCount = 0;
        Point placeSum;
    };
    std::array<SectorSum, 4> sectorSums;
    int foodPixelCount = 0;
    for (int row = 0; row < _picture.height(); ++row)
        for (int col = 0; col < _picture.width(); ++col)
        {
            const Point place =
                Point{static_cast<float>(col) + 0.5f, static_cast<float>(row) + 0.5f} * (1 / _density);
            if (!isFoodAt(place))
                continue;
            int sector = 0;
            for (std::size_t i = 0; i < lines.size(); ++i)
                sector |= (lines[i].distanceTo(place) > 0) << i;
            ++sectorSums[sector].pixelCount;
            sectorSums[sector].placeSum = sectorSums[sector].placeSum + place;
            ++foodPixelCount;
        }

    // Two lines that cross beside the food leave one sector without food; the piece in the opposite sector
    // lies between the other two.
    const bool hasEmptySector = pieceCount == 3;
    const auto emptySector = static_cast<int>(std::ranges::min_element(sectorSums, {}, &SectorSum::pixelCount)
                                              - sectorSums.begin());
    std::vector<Piece> pieces;
    int shareLeft = 1000;
    for (int sector = 0; sector < 1 << lines.size(); ++sector)
    {
        if (hasEmptySector && sector == emptySector)
            continue;
        const SectorSum& sectorSum = sectorSums[sector];
        if (sectorSum.pixelCount == 0)
            return {};
        Piece piece{.outline = {{0, 0}, {_size.width, 0}, {_size.width, _size.height}, {0, _size.height}},
                    .middle = sectorSum.placeSum * (1.f / sectorSum.pixelCount),
                    .share = static_cast<int>(std::lround(1000.0 * sectorSum.pixelCount / foodPixelCount))};
        for (std::size_t i = 0; i < lines.size(); ++i)
        {
            const float side = sideOf(sector, i);
            piece.outline = partOf(piece.outline, lines[i], side);
            if (!hasEmptySector || side == sideOf(emptySector, i))
                piece.outward = piece.outward + lines[i].normal * side;
        }
        if (const float length = piece.outward.length(); length > 0)
            piece.outward = piece.outward * (1 / length);
        shareLeft -= piece.share;
        pieces.push_back(std::move(piece));
    }
    pieces.back().share += shareLeft; // so that the shares add up to 1000
    return pieces;
}

int scoreOf(const std::vector<Food::Piece>& pieces)
{
    constexpr int FULL_SCORE = 50;
    const int pieceCount = static_cast<int>(pieces.size());
    int totalError = 0; // summed over all pieces, in thousandths of an equal piece
    for (const Food::Piece& piece : pieces)
        totalError += std::abs(1000 - pieceCount * piece.share);
    return std::max(0, FULL_SCORE * 10 * pieceCount - totalError) / (10 * pieceCount);
}

} // namespace dovuziviv
