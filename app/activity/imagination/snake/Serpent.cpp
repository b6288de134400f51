#include "app/activity/imagination/snake/Serpent.h"

#include <algorithm>

using namespace stage;

namespace snake
{

namespace
{

// Returns points on a line, `distance` apart.
std::vector<Point> pointsAlong(const std::vector<Point>& line, float distance)
{
    std::vector<Point> points = {line.front()};
    float distanceToNext = distance;
    for (std::size_t i = 1; i < line.size(); ++i)
    {
        const Point segment = line[i] - line[i - 1];
        const float length = segment.length();
        for (; distanceToNext <= length; distanceToNext += distance)
            points.push_back(line[i - 1] + segment * (distanceToNext / length));
        distanceToNext -= length;
    }
    return points;
}

// Rounds the corners of a line: each point moves to the mean of the points around it.
std::vector<Point> smoothed(const std::vector<Point>& points)
{
    constexpr int MAX_REACH = 3; // points to each side, fewer near the ends of the line
    std::vector<Point> smoothPoints;
    const auto pointCount = static_cast<int>(points.size());
    for (int i = 0; i < pointCount; ++i)
    {
        const int reach = std::min({i, pointCount - 1 - i, MAX_REACH});
        Point sum;
        for (int j = i - reach; j <= i + reach; ++j)
            sum = sum + points[j];
        smoothPoints.push_back(sum * (1.f / static_cast<float>(2 * reach + 1)));
    }
    return smoothPoints;
}

// Returns the two ends of a line and the points where it bends. The others would only take time to draw.
std::vector<Point> bendsOf(const std::vector<Point>& line)
{
    std::vector<Point> bends = {line.front()};
    for (std::size_t i = 1; i + 1 < line.size(); ++i)
    {
        const Point segmentBefore = line[i] - line[i - 1], segmentAfter = line[i + 1] - line[i];
        if (std::abs(segmentBefore.x * segmentAfter.y - segmentBefore.y * segmentAfter.x) > 0.01f)
            bends.push_back(line[i]);
    }
    bends.push_back(line.back());
    return bends;
}

// Returns the frames of an animation: the head looks ahead, flicks its tongue twice, and blinks later.
std::vector<Ref<Texture>> headFrames(const std::vector<Ref<Texture>>& pictures)
{
    const auto &ahead = pictures[0], &tongue = pictures[1], &longTongue = pictures[2], &blink = pictures[3];
    std::vector<Ref<Texture>> frames(36, ahead);
    for (const int flickStart : {4, 8})
    {
        frames[flickStart] = frames[flickStart + 2] = tongue;
        frames[flickStart + 1] = longTongue;
    }
    frames[26] = blink;
    return frames;
}

} // namespace

Serpent::Serpent(Ref<GameContent> content, Ref<Image> light)
    : GameNode(std::move(content)), _light(std::move(light))
{
    constexpr Point NECK = {32, 30}; // in the head's picture
    setTouchable(false);
    _skin = add<Shape>();
    _head = add<Clip>(headFrames(textures("head_")));
    _head->setPivot(NECK.x, NECK.y);
    _head->setScale(0.88f); // makes the neck as wide as the body
}

void Serpent::placeOn(const Field& field)
{
    readField(field);
    _tailTip = _body.back() * 2 - _body.front();
    draw(_body.front(), _body.back());
}

void Serpent::creep(const Field& field, double seconds)
{
    const Point head = _body.front(), tail = _body.back();
    readField(field);
    const auto glide = [this, head, tail](float progress)
    { draw(head + (_body.front() - head) * progress, tail + (_body.back() - tail) * progress); };
    glide(0);
    _motion = steps().animate(seconds, glide, Ease::LINEAR);
}

void Serpent::readField(const Field& field)
{
    _motion.cancel(); // the previous step may not have quite ended
    _body.clear();
    for (const Cell cell : field.snake())
        _body.push_back(Field::GRID.middleOf(cell));
    _head->setRotation(rotationOf(field.direction()));
}

void Serpent::bump(const Field& field)
{
    constexpr float BUMP_DISTANCE = 9;
    const Cell step = stepTo(field.direction());
    const Point push = Point{static_cast<float>(step.col), static_cast<float>(step.row)} * BUMP_DISTANCE;
    _motion.cancel();
    _motion = steps().animate(
        0.3,
        [this, push](float progress) { draw(_body.front() + push * std::sin(progress * PI), _body.back()); },
        Ease::LINEAR);
}

void Serpent::turnHead(Direction direction)
{
    const float turn = std::remainder(rotationOf(direction) - _head->rotation(), 2 * PI);
    _head->tween(0.08, {.spin = turn});
}

// Draws the snake from `head` through the middles of its cells to the tapering end behind `tail`.
void Serpent::draw(Point head, Point tail)
{
    constexpr float POINT_DISTANCE = 4;
    constexpr float RADIUS = 17.5f; // more than half a cell, so that two parts side by side share a rim
    constexpr float TAIL_LENGTH = 40;
    constexpr int FIRST_SPOT_INDEX = 10,
                  POINTS_PER_SPOT = 7; // the spot before these is in the head's picture
    constexpr Color SHADED_GRASS = 0x14482A, RIM = 0xB8560C, FLANK = 0xF59A1C, SKIN = 0xFFC23A,
                    HIGHLIGHT = 0xFFE88A, SPOT = 0xE2481E, INNER_SPOT = 0xFFD65A;

    _tailTip = tail + (_tailTip - tail) * (TAIL_LENGTH / (_tailTip - tail).length());
    std::vector<Point> line = {head};
    line.insert(line.end(), _body.begin() + 1, _body.end());
    line.push_back(tail);
    line.push_back(_tailTip);
    const auto points = smoothed(pointsAlong(line, POINT_DISTANCE));
    const auto pointCount = static_cast<int>(points.size());
    const int taperedCount = std::min(14, pointCount / 2), thickCount = pointCount - taperedCount;
    const auto thickLine = bendsOf({points.begin(), points.begin() + thickCount});

    const auto widthFactor = [=](int i)
    {
        const float relativeTipDistance =
            static_cast<float>(pointCount - i) / static_cast<float>(taperedCount + 1);
        return std::min(1.f, 0.2f + 0.8f * relativeTipDistance);
    };

    _skin->clear();
    const auto drawLayer = [&](float radius, Color color, Point offset = {})
    {
        std::vector<Point> movedLine = thickLine;
        for (Point& point : movedLine)
            point = point + offset;
        _skin->polyline(std::move(movedLine), {.thickness = 2 * radius, .color = color});
        for (int i = thickCount; i < pointCount; ++i)
            _skin->circle(points[i] + offset, radius * widthFactor(i), {.color = color});
    };
    drawLayer(RADIUS, SHADED_GRASS, {4, 7});
    drawLayer(RADIUS, RIM);
    drawLayer(RADIUS * 0.84f, FLANK);
    drawLayer(RADIUS * 0.62f, SKIN);
    drawLayer(RADIUS * 0.3f, HIGHLIGHT);
    for (int i = FIRST_SPOT_INDEX; i < pointCount; i += POINTS_PER_SPOT)
    {
        _skin->circle(points[i], RADIUS * 0.4f * widthFactor(i), {.color = SPOT});
        _skin->circle(points[i], RADIUS * 0.17f * widthFactor(i), {.color = INNER_SPOT});
    }
    _head->setPosition(head);
    _light->setPosition(head);
}

} // namespace snake
