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
constexpr float KESTREL_SIZE = 140;
constexpr double PARTY_TIME = 2; // until digits and light begin to fade

WorldStanding worldOf(const RunResult& run)
{
    return {ScoreService::getInstance().histogram(run.key), static_cast<double>(run.fullScore / 2)};
}

} // namespace

ActivityScoreGraph::ActivityScoreGraph(RunResult run, float width, float height)
    : _run(std::move(run)), _bestScore(LMS::getInstance().load(_run.key)["highScores"][0].number()),
      _width(width)
{
    constexpr float CORNER_RADIUS = 14;
    setTouchable(false);
    add<Shape>()->rect({0, 0, width, height}, {.alpha = 0.12f, .toAlpha = 0.2f}, Radii::all(CORNER_RADIUS));
    addEveningSky(width, height, CORNER_RADIUS);
    _partyLights = add<Node>();
    _partyLights->setClip(Rect{2, 2, width - 4, height - 4});
    _hill = add<Hill>(width, height);

    _kestrel = add<Kestrel>(KESTREL_SIZE);
    _hill->seat(*_kestrel, -WorldStanding::MAX_Z);
    _standing = add<Text>("", TextStyle{.size = 20, .hasShadow = true, .lineSpacing = 6});
    update();
}

// The sky glows at the hill's foot, and is dark enough at the top for what is written there.
void ActivityScoreGraph::addEveningSky(float width, float height, float cornerRadius)
{
    constexpr Color DUSK = 0x0F4A66, GLOW = 0xFFC860;
    const float horizonY = height - Hill::PADDING;
    const Radii upperCorners = {.topLeft = cornerRadius, .topRight = cornerRadius};
    add<Shape>()
        ->rect({0, 0, width, 0.6f * horizonY}, {.color = DUSK, .alpha = 0.55f, .toAlpha = 0}, upperCorners)
        .rect({0, 0, width, horizonY}, {.color = GLOW, .alpha = 0, .toAlpha = 0.75f}, upperCorners)
        .rect({0, horizonY, width, Hill::PADDING}, {.color = colors::RESULT_INK},
              {.bottomRight = Hill::PADDING, .bottomLeft = Hill::PADDING});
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
    if (_isRevealed && _hill->litTo() != _runZ)
        fly();
}

// Draws the run's pole once the kestrel has landed, wider where the best score's pole would hide it.
void ActivityScoreGraph::drawMarks()
{
    constexpr float THICKNESS = 6;
    _hill->clearMarks();
    const float distance = std::abs(_hill->pointAt(_runZ).x - _hill->pointAt(_bestZ).x);
    if (_hasLanded)
        _hill->mark(_runZ, colors::RESULT_LIGHT, distance < THICKNESS ? 2 * THICKNESS : THICKNESS);
    if (_hasLanded || _bestScore != _run.score)
        _hill->mark(_bestZ, MAX_COLOR, THICKNESS);
}

// Near the summit the kestrel would hide the text. There the sentences are broken into lines, and go to the
// right corner if that is free.
void ActivityScoreGraph::drawStanding()
{
    constexpr float MARGIN_X = 16, MARGIN_TOP = 10;
    constexpr float LEFT_WING = 0.63f * KESTREL_SIZE, RIGHT_WING = 0.28f * KESTREL_SIZE;
    writeStanding(" ");
    _standing->setPosition(MARGIN_X, MARGIN_TOP);
    const Rect words = _standing->bounds();
    const Point feet = _hill->pointAt(_runZ);
    if (feet.y - KESTREL_SIZE > words.bottom() || feet.x - LEFT_WING > words.right())
        return;
    writeStanding("\n");
    const float rightX = _width - MARGIN_X - _standing->width();
    if (feet.x + RIGHT_WING < rightX)
        _standing->setX(rightX);
}

// "Current score 1390 is in the top 5.1%." `separator`, a space or a line break, comes before "is".
void ActivityScoreGraph::writeStanding(const std::string& separator)
{
    const Text::Run numberStyle{.color = colors::TITLE, .size = 24};
    const WorldStanding world = worldOf(_run);
    const auto addSentence = [&](const char* label, double score)
    {
        _standing->append(label);
        _standing->append(numberText(score), numberStyle);
        _standing->append(separator + "is in the top ");
        _standing->append(world.topShare(score) + ".", numberStyle);
    };
    _standing->setText("");
    addSentence("Current score ", _run.score);
    addSentence("\nHighest score ", _bestScore);
}

void ActivityScoreGraph::reveal()
{
    _isRevealed = true;
    fly();
}

void ActivityScoreGraph::revealAtOnce()
{
    _isRevealed = true;
    _hasLanded = true;
    _hill->seat(*_kestrel, _runZ);
    drawMarks();
}

void ActivityScoreGraph::fly()
{
    _hill->guide(*_kestrel, _runZ, FLIGHT_TIME,
                 [this]
                 {
                     _hasLanded = true;
                     drawMarks();
                 });
}

void ActivityScoreGraph::celebrate()
{
    constexpr double FADE_IN = 0.4, FADE_OUT = 0.4;
    const Point middle = _kestrel->position() - Point{0, KESTREL_SIZE / 2};
    const auto addLight = [&](const char* picture, float scale, float alpha)
    {
        const auto light = _partyLights->add<Image>(AppState::get().assets->texture(picture));
        light->alignPivot();
        light->setPosition(middle);
        light->setTint(colors::GOLD_LIGHT);
        light->setAlpha(0);
        light->setScale(0.3f * scale);
        light->timeline()
            .move(*light, FADE_IN, {.alpha = alpha, .scale = scale})
            .wait(PARTY_TIME - FADE_IN)
            .move(*light, FADE_OUT, {.alpha = 0, .then = [&light = *light] { light.removeFromParent(); }});
        return light;
    };
    addLight("glow", 4, 0.8f);
    const auto rays = addLight("rays", 2, 0.32f);
    rays->tween(FADE_IN + PARTY_TIME + FADE_OUT, {.rotation = 0.5f, .ease = Ease::LINEAR});

    // The digits appear above the kestrel, or beside it if there is no room above.
    const auto digits = add<Text>(groupedText(_run.score, Stage::get().language()),
                                  TextStyle{.size = 96, .font = "Playtime"});
    digits->alignPivot();
    const float halfWidth = digits->width() / 2, minY = _standing->bounds().bottom() + 60;
    Point place = _kestrel->position() - Point{0, KESTREL_SIZE + 60};
    if (place.y < minY)
        place = {place.x + 0.45f * KESTREL_SIZE + halfWidth, std::max(place.y, minY)};
    digits->setPosition(std::clamp(place.x, halfWidth + 8, std::max(halfWidth + 8, _width - halfWidth - 8)),
                        place.y);
    digits->setScale(0);
    digits->timeline()
        .move(*digits, 0.7, {.scale = 1, .ease = Ease::ELASTIC_OUT})
        .wait(PARTY_TIME - 0.7)
        .move(*digits, FADE_OUT,
              {.dy = -30, .alpha = 0, .then = [&digits = *digits] { digits.removeFromParent(); }});

    const Point middleOfDigits = digits->position();
    addTwinkle(middleOfDigits + Point{halfWidth - 6, -34}, 0.5);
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
