/*
 * Draws the hive, a bar with one mark per flower, and a clock face whose frames are stepped by a
 * timer. prepare() has to come first, since it sets the number of marks that markGivenFlowers()
 * draws; run() then plays one round and reports its end through a callback. Heights count upwards
 * as negative y from the hive's lower edge.
 */
#include "app/activity/memory/feedingbee/Clock.h"

using namespace stage;

namespace feedingbee
{

namespace
{

constexpr Color HIVE_COLOR = 0xD2D2D2, GIVEN_FLOWER_COLOR = 0xFFFF00;
constexpr float BAR_HEIGHT = 40, MARK_DISTANCE = 40, MARK_RADIUS = 12;
constexpr double STEP_TIME = 0.2;

} // namespace

Clock::Clock(Ref<GameContent> content) : GameNode(std::move(content))
{
    constexpr float FACE_TOP = 10;
    const auto hive = add<Image>(texture("icon_timer"));
    hive->setTint(HIVE_COLOR);
    hive->alignPivot(0.5f, 1);
    _bar = add<Shape>();
    _marks = add<Shape>();
    _face = add<Clip>(textures("timer_"));
    _face->stop();
    _face->alignPivot();
    _face->setY(-hive->height() + FACE_TOP + _face->height() / 2);
}

void Clock::prepare(int flowerCount)
{
    constexpr float MARGIN = 28; // at both ends of the row of marks
    // Three flowers give 40 * 3 + 2 * 28 = 176.
    const float width = MARK_DISTANCE * static_cast<float>(flowerCount) + 2 * MARGIN;
    const Rect area = {-width / 2, -BAR_HEIGHT, width, BAR_HEIGHT};
    _bar->clear()
        .rect({area.x + 2, area.y - 3, area.width, area.height}, {.color = SHADE, .alpha = 0.2f},
              Radii::all(BAR_HEIGHT / 2))
        .rect(area, {.color = HIVE_COLOR}, Radii::all(BAR_HEIGHT / 2))
        .rectLine({area.x + 1, area.y + 1, area.width - 2, area.height - 2},
                  {.thickness = 2, .color = LIGHT, .alpha = 0.7f}, Radii::all(BAR_HEIGHT / 2 - 1));
    _flowerCount = flowerCount;
    markGivenFlowers(flowerCount);
    _face->setFrame(0);
}

void Clock::markGivenFlowers(int flowersLeft)
{
    _marks->clear();
    for (int i = 0; i < _flowerCount; ++i)
    {
        // Centres the row on x = 0: three marks are at -40, 0 and 40. With two flowers left, only
        // the one at 40 is filled.
        const float marksFromMiddle = static_cast<float>(i) - static_cast<float>(_flowerCount - 1) / 2;
        const Point center = {MARK_DISTANCE * marksFromMiddle, -BAR_HEIGHT / 2};
        if (i < flowersLeft)
            _marks->circle(center, MARK_RADIUS, {.color = SHADE, .alpha = 0.3f});
        else
            _marks->circle(center, MARK_RADIUS, {.color = GIVEN_FLOWER_COLOR});
        _marks->ring(center, MARK_RADIUS, {.thickness = 2});
    }
}

void Clock::run(std::function<void()> then)
{
    _face->setFrame(0);
    _ticking = every(STEP_TIME,
                     [this, then = std::move(then)]
                     {
                         // A clip of n frames takes n - 1 steps: 11 frames would last 10 * 0.2 = 2
                         // s.
                         _face->setFrame(_face->frame() + 1);
                         if (_face->frame() < _face->frameCount() - 1)
                             return;
                         // Cancelled before the callback: if that started a new round, a later
                         // cancel() would stop the new one.
                         _ticking.cancel();
                         then();
                     });
}

} // namespace feedingbee
