#include "app/activity/imagination/snake/Serpent.h"

#include <algorithm>

using namespace stage;

namespace snake
{

namespace
{

// Points at even distances on a line.
std::vector<Point> walk(const std::vector<Point>& line, float step)
{
    std::vector<Point> points = {line.front()};
    float left = step; // until the next one
    for (std::size_t i = 1; i < line.size(); ++i)
    {
        const Point way = line[i] - line[i - 1];
        const float length = way.length();
        for (; left <= length; left += step)
            points.push_back(line[i - 1] + way * (left / length));
        left -= length;
    }
    return points;
}

// The same way without corners.
std::vector<Point> smoothed(const std::vector<Point>& points)
{
    constexpr int REACH = 3; // to both sides, as far as there are points
    std::vector<Point> smooth;
    const auto noPoints = static_cast<int>(points.size());
    for (int i = 0; i < noPoints; ++i)
    {
        const int reach = std::min({i, noPoints - 1 - i, REACH});
        Point sum;
        for (int j = i - reach; j <= i + reach; ++j)
            sum = sum + points[j];
        smooth.push_back(sum * (1.f / static_cast<float>(2 * reach + 1)));
    }
    return smooth;
}

// The points where a line bends, and its ends: the others only cost time.
std::vector<Point> bendsOf(const std::vector<Point>& line)
{
    std::vector<Point> bends = {line.front()};
    for (std::size_t i = 1; i + 1 < line.size(); ++i)
    {
        const Point before = line[i] - line[i - 1], after = line[i + 1] - line[i];
        if (std::abs(before.x * after.y - before.y * after.x) > 0.01f)
            bends.push_back(line[i]);
    }
    bends.push_back(line.back());
    return bends;
}

} // namespace

Serpent::Serpent(Ref<GameContent> content) : GameNode(std::move(content))
{
    constexpr Point NECK = {24, 24}; // in the head's picture
    setTouchable(false);
    _light = add<Image>(texture("sun_spot"));
    _light->alignPivot();
    _skin = add<Shape>();
    _head = add<Clip>(textures("head_"));
    _head->setPivot(NECK.x, NECK.y);
    _head->setScale(1.15f);
}

void Serpent::lie(const Field& field)
{
    take(field);
    draw(_body.front(), _body.back());
}

void Serpent::creep(const Field& field, double seconds)
{
    const Point head = _body.front(), tail = _body.back();
    take(field);
    const auto glide = [this, head, tail](float part)
    { draw(head + (_body.front() - head) * part, tail + (_body.back() - tail) * part); };
    glide(0);
    _motion = steps().animate(seconds, glide, Ease::LINEAR);
}

void Serpent::take(const Field& field)
{
    _motion.cancel(); // it may have a picture to go
    _body.clear();
    for (const Cell cell : field.snake())
        _body.push_back(Field::GRID.middleOf(cell));
    _head->setRotation(rotationOf(field.direction()));
}

void Serpent::bump(const Field& field)
{
    constexpr float REACH = 9;
    const Cell step = stepTo(field.direction());
    const Point way = Point{static_cast<float>(step.col), static_cast<float>(step.row)} * REACH;
    _motion.cancel();
    _motion = steps().animate(
        0.3, [this, way](float part) { draw(_body.front() + way * std::sin(part * PI), _body.back()); },
        Ease::LINEAR);
}

void Serpent::look(Direction direction)
{
    const float turn = std::remainder(rotationOf(direction) - _head->rotation(), 2 * PI);
    _head->tween(0.08, {.spin = turn});
}

// From the head through the middles of its cells to the tail, which grows thin.
void Serpent::draw(Point head, Point tail)
{
    constexpr float STEP = 4;
    constexpr float RADIUS = 15;
    constexpr int NO_STEPS_A_SPOT = 4;
    constexpr Color SHADED_MAT = 0x14482A, RIM = 0xC9780F, SKIN = 0xFFB92E, LIT = 0xFFDC6E, SPOT = 0xF08A1C;

    std::vector<Point> line = {head};
    line.insert(line.end(), _body.begin() + 1, _body.end());
    line.push_back(tail);
    const auto points = smoothed(walk(line, STEP));
    const auto noPoints = static_cast<int>(points.size());
    const int noTapered = std::min(12, noPoints / 3), noThick = noPoints - noTapered;
    const auto thick = bendsOf({points.begin(), points.begin() + noThick});

    _skin->clear();
    const auto layer = [&](float radius, Color color, Point offset = {})
    {
        std::vector<Point> moved = thick;
        for (Point& point : moved)
            point = point + offset;
        _skin->polyline(std::move(moved), {.thickness = 2 * radius, .color = color});
        for (int i = noThick; i < noPoints; ++i)
        {
            const float part =
                0.3f + 0.7f * static_cast<float>(noPoints - i) / static_cast<float>(noTapered + 1);
            _skin->circle(points[i] + offset, radius * part, {.color = color});
        }
    };
    layer(RADIUS, SHADED_MAT, {3, 5});
    layer(RADIUS, RIM);
    layer(RADIUS * 0.87f, SKIN);
    layer(RADIUS * 0.4f, LIT);
    for (int i = NO_STEPS_A_SPOT; i < noThick; i += NO_STEPS_A_SPOT)
        _skin->circle(points[i], RADIUS * 0.3f, {.color = SPOT});
    _head->setPosition(head);
    _light->setPosition(head);
}

} // namespace snake
