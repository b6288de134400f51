#include "app/view/score/ActivityScoreGraph.h"

#include "app/controller/ScoreService.h"
#include "app/model/LMS.h"
#include "app/model/Numbers.h"
#include "app/view/score/WorldStanding.h"
#include "stage/data/NumberText.h"

using namespace stage;

namespace score
{

namespace
{

constexpr float PADDING = 10;
constexpr float CORNER = 14;
constexpr Color AREA_TOP = 0x557A2E, AREA_FOOT = 0x2E4016;
constexpr Color CURRENT_COLOR = 0xFEF385, MAX_COLOR = 0x638EC5, NUMBER_COLOR = 0xFFFF00;

WorldStanding worldOf(const RunResult& run)
{
    return {ScoreService::getInstance().histogram(run.key), static_cast<double>(run.fullScore / 2)};
}

} // namespace

ActivityScoreGraph::ActivityScoreGraph(RunResult run, float width, float height)
    : _run(std::move(run)), _width(width), _height(height)
{
    setTouchable(false);
    const auto ground = add<Shape>();
    ground->rect({0, 0, width, height}, {.alpha = 0.12f, .toAlpha = 0.2f}, Radii::all(CORNER));

    std::vector<Point> curve;
    for (float x = PADDING; x <= width - PADDING; x += 4)
        curve.push_back(pointAt(((x - PADDING) / (width - 2 * PADDING) * 2 - 1) * WorldStanding::FARTHEST));
    ground->areaUnder(curve, height, {.color = AREA_TOP, .toColor = AREA_FOOT});
    ground->polyline(curve, {.thickness = 4});

    _bars = add<Shape>();
    const auto addLabel = [&](const char* label, Align align)
    {
        add<Text>(label, TextStyle{.size = 24, .width = width - 30, .align = align, .hasShadow = true})
            ->setPosition(15, height - 56);
    };
    addLabel("LOW", Align::LEFT);
    addLabel("HIGH", Align::RIGHT);
    _standing = add<Text>("", TextStyle{.size = 20, .hasShadow = true, .lineSpacing = 6});
    _standing->setPosition(16, 10);
    update();
}

Point ActivityScoreGraph::pointAt(double z) const
{
    const double part = (z / WorldStanding::FARTHEST + 1) / 2;
    const double density = std::exp(-z * z / 2) / std::sqrt(2 * std::numbers::pi);
    const float top = _height - PADDING;
    return {PADDING + static_cast<float>(part) * (_width - 2 * PADDING),
            top - 2 * top * static_cast<float>(density)};
}

double ActivityScoreGraph::proportion(const RunResult& run)
{
    return worldOf(run).topPercentage(run.score);
}

void ActivityScoreGraph::update()
{
    draw();
    ScoreService::getInstance().readHistogram(steps(), _run.key, [this] { draw(); });
}

void ActivityScoreGraph::draw()
{
    const WorldStanding world = worldOf(_run);
    const double best = std::as_const(LMS::getInstance().load(_run.key))["highScores"][0].number();

    _bars->clear();
    drawBar(world.z(_run.score), CURRENT_COLOR);
    drawBar(world.z(best), MAX_COLOR);

    _standing->setText("");
    const auto addLine = [&](const char* label, double score)
    {
        const Text::Run number{.color = NUMBER_COLOR, .size = 24};
        _standing->append(label);
        _standing->append(numberText(score), number);
        _standing->append(" is the top ");
        _standing->append(numberText(world.topPercentage(score)) + "%.", number);
    };
    addLine("Current score ", _run.score);
    addLine("\nHighest score ", best);
}

void ActivityScoreGraph::drawBar(double z, Color color)
{
    const Point top = pointAt(z);
    _bars->rect({top.x - 3, top.y, 6, _height - top.y}, {.color = color});
    _bars->circle(top, 10, {.color = WHITE});
    _bars->circle(top, 7.5f, {.color = color});
}

} // namespace score
