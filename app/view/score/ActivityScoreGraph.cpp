#include "app/view/score/ActivityScoreGraph.h"

#include "app/AppState.h"
#include "app/controller/ScoreService.h"
#include "app/model/LMS.h"
#include "app/model/Numbers.h"
#include "app/view/base/Colors.h"
#include "app/view/score/WorldStanding.h"
#include "stage/Stage.h"
#include "stage/data/NumberText.h"

#include <algorithm>

using namespace stage;

namespace score
{

namespace
{

constexpr Color MAX_COLOR = 0x638EC5;
constexpr float KESTREL_SIZE = 100;
constexpr double PARTY_TIME = 2; // until digits and light leave

WorldStanding worldOf(const RunResult& run)
{
    return {ScoreService::getInstance().histogram(run.key), static_cast<double>(run.fullScore / 2)};
}

} // namespace

ActivityScoreGraph::ActivityScoreGraph(RunResult run, float width, float height)
    : _run(std::move(run)),
      _bestScore(std::as_const(LMS::getInstance().load(_run.key))["highScores"][0].number()),
      _shownZ(-WorldStanding::FARTHEST), _width(width)
{
    constexpr float CORNER = 14;
    setTouchable(false);
    add<Shape>()->rect({0, 0, width, height}, {.alpha = 0.12f, .toAlpha = 0.2f}, Radii::all(CORNER));
    _sky = add<Node>();
    _sky->setClip(Rect{2, 2, width - 4, height - 4});
    _hill = add<Hill>(width, height);

    const TextStyle style{.size = 20, .hasShadow = true, .lineSpacing = 6};
    _scores = add<Text>("", style);
    _scores->setPosition(16, 10);
    _ranks = add<Text>("", style);
    _kestrel = _hill->carry(make<Kestrel>(KESTREL_SIZE));
    _kestrel->setPosition(_hill->pointAt(_shownZ));
    _hill->lightUpTo(_shownZ);
    update();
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
    _runZ = world.z(_run.score);
    _bestZ = world.z(_bestScore);
    drawMarks();
    drawStanding();
    if (_isRevealed && _shownZ != _runZ)
        flyTo(_runZ, FLIGHT_TIME);
}

// The run's pole comes with the kestrel. Where both meet, the run's shows on either side of the best one's.
void ActivityScoreGraph::drawMarks()
{
    constexpr float THICKNESS = 6;
    _hill->clearMarks();
    const float apart = std::abs(_hill->pointAt(_runZ).x - _hill->pointAt(_bestZ).x);
    if (_hasLanded)
        _hill->mark(_runZ, colors::RESULT_LIGHT, apart < THICKNESS ? 2 * THICKNESS : THICKNESS);
    if (_hasLanded || _bestScore != _run.score)
        _hill->mark(_bestZ, MAX_COLOR, THICKNESS);
}

// "Current score 1390 is in the top 5.1%."
void ActivityScoreGraph::drawStanding()
{
    const Text::Run number{.color = colors::TITLE, .size = 24};
    const WorldStanding world = worldOf(_run);
    _scores->setText("");
    _ranks->setText("");
    const auto addLine = [&](const std::string& lineBreak, const char* label, double score)
    {
        _scores->append(lineBreak + label);
        _scores->append(numberText(score), number);
        _ranks->append(lineBreak + "is in the top ");
        _ranks->append(world.topShare(score) + ".", number);
    };
    addLine("", "Current score ", _run.score);
    addLine("\n", "Highest score ", _bestScore);

    // On the summit the kestrel stands between the two halves.
    constexpr float GAP = 5, AIR = 10, HALF_KESTREL = 0.45f * KESTREL_SIZE;
    const Point summit = _hill->pointAt(_runZ);
    const float left = _scores->x() + _scores->width() + GAP;
    const bool isInTheWay = summit.y - KESTREL_SIZE < _scores->height() && summit.x + HALF_KESTREL > left;
    const float right = std::min(summit.x + HALF_KESTREL, _width - AIR - _ranks->width());
    _ranks->setPosition(isInTheWay ? right : left, _scores->y());
}

void ActivityScoreGraph::reveal()
{
    _isRevealed = true;
    flyTo(_runZ, FLIGHT_TIME);
}

void ActivityScoreGraph::settle()
{
    _isRevealed = true;
    _hasLanded = true;
    _shownZ = _runZ;
    _kestrel->setPosition(_hill->pointAt(_runZ));
    _hill->lightUpTo(_runZ);
    drawMarks();
}

void ActivityScoreGraph::flyTo(double z, double seconds)
{
    const double from = _shownZ;
    _kestrel->fly(
        seconds,
        [this, from, z](float part)
        {
            _shownZ = from + (z - from) * part;
            _hill->lightUpTo(_shownZ);
            return _hill->pointAt(_shownZ);
        },
        [this]
        {
            _hasLanded = true;
            drawMarks();
        });
}

void ActivityScoreGraph::celebrate()
{
    constexpr double COMING = 0.4, GOING = 0.4;
    const Point middle = _kestrel->position() - Point{0, KESTREL_SIZE / 2};
    const auto addLight = [&](const char* picture, float scale, float alpha)
    {
        const auto light = _sky->add<Image>(AppState::get().assets->texture(picture));
        light->alignPivot();
        light->setPosition(middle);
        light->setTint(colors::GOLD_LIGHT);
        light->setAlpha(0);
        light->setScale(0.3f * scale);
        light->timeline()
            .move(*light, COMING, {.alpha = alpha, .scale = scale})
            .wait(PARTY_TIME - COMING)
            .move(*light, GOING, {.alpha = 0, .then = [&light = *light] { light.removeFromParent(); }});
        return light;
    };
    addLight("glow", 4, 0.8f);
    const auto rays = addLight("rays", 2, 0.32f);
    rays->tween(COMING + PARTY_TIME + GOING, {.rotation = 0.5f, .ease = Ease::LINEAR});

    // Over the kestrel, or beside it where there is no sky left above.
    const auto digits = add<Text>(groupedText(_run.score, Stage::get().language()),
                                  TextStyle{.size = 96, .font = "Playtime"});
    digits->alignPivot();
    const float half = digits->width() / 2, lowest = _scores->y() + _scores->height() + 60;
    Point place = _kestrel->position() - Point{0, KESTREL_SIZE + 60};
    if (place.y < lowest)
        place = {place.x + 0.45f * KESTREL_SIZE + half, std::max(place.y, lowest)};
    digits->setPosition(std::clamp(place.x, half + 8, std::max(half + 8, _width - half - 8)), place.y);
    digits->setScale(0);
    digits->timeline()
        .move(*digits, 0.7, {.scale = 1, .ease = Ease::ELASTIC_OUT})
        .wait(PARTY_TIME - 0.7)
        .move(*digits, GOING,
              {.dy = -30, .alpha = 0, .then = [&digits = *digits] { digits.removeFromParent(); }});

    const Point middleOfDigits = digits->position();
    addTwinkle(middleOfDigits + Point{half - 6, -34}, 0.5);
    addTwinkle({std::min(middle.x + 72, _width - 20), middle.y}, 0.8);
    addTwinkle(middle + Point{-70, 14}, 1.1);
}

void ActivityScoreGraph::addTwinkle(Point place, double delay)
{
    after(delay,
          [this, place]
          {
              const auto twinkle = add<Clip>(AppState::get().assets->textures("twinkle_"), 24.f);
              twinkle->alignPivot();
              twinkle->setPosition(place);
              twinkle->onEnd([&twinkle = *twinkle] { twinkle.removeFromParent(); });
          });
}

} // namespace score
