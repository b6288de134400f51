/*
 * Shows where a run and the player's best score stand among the players of the world, as a hill
 * with poles, a sentence for each score and a bird that flies to the run's place. draw() turns
 * both scores into z with the histogram at hand, and places marks, text and flight by them.
 * update() draws at once and again when the service has answered, so z can change while the bird
 * is in the air. _isRevealed allows flights, and _hasLanded lets the run's pole appear.
 * celebrate() takes its places from the bird's position, so it belongs after the landing.
 */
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
constexpr double CELEBRATION_TIME = 2; // seconds until the digits and the light begin to fade

WorldStanding worldStandingFor(const RunResult& run)
{
    return {ScoreService::getInstance().histogram(run.key), static_cast<double>(run.fullScore / 2)};
}

} // namespace

// The best score is read through _run.key, not through the parameter, which has been moved from by
// then. This relies on _run being declared before _bestScore. The best score is loaded just once;
// update() doesn't read it again.
ActivityScoreGraph::ActivityScoreGraph(RunResult run, float width, float height)
    : _run(std::move(run)), _bestScore(LMS::getInstance().load(_run.key)["highScores"][0].number()),
      _width(width)
{
    constexpr float CORNER_RADIUS = 14;
    setTouchable(false);
    add<Shape>()->rect({0, 0, width, height}, {.alpha = 0.12f, .toAlpha = 0.2f}, Radii::all(CORNER_RADIUS));
    addEveningSky(width, height, CORNER_RADIUS);
    // Added before the hill, so that the light of celebrate() shines from behind it.
    _celebrationLights = add<Node>();
    _celebrationLights->setClip(Rect{2, 2, width - 4, height - 4});
    _hill = add<Hill>(width, height);

    _kestrel = add<Kestrel>(KESTREL_SIZE);
    _hill->seat(*_kestrel, -WorldStanding::MAX_Z);
    _standingText = add<Text>("", TextStyle{.size = 20, .hasShadow = true, .lineSpacing = 6});
    update();
}

// The sky glows at the hill's foot, and is dark enough at the top for the text there.
void ActivityScoreGraph::addEveningSky(float width, float height, float cornerRadius)
{
    constexpr Color DUSK = 0x0F4A66, GLOW = 0xFFC860;
    const float horizonY = height - Hill::PADDING;
    const Radii upperCorners = {.topLeft = cornerRadius, .topRight = cornerRadius};
    // The dusk fades out on the way down while the glow gains strength, so they blend in the
    // middle. The strip below the horizon is rounded by its own height, as cornerRadius may be
    // larger than that.
    add<Shape>()
        ->rect({0, 0, width, 0.6f * horizonY}, {.color = DUSK, .alpha = 0.55f, .toAlpha = 0}, upperCorners)
        .rect({0, 0, width, horizonY}, {.color = GLOW, .alpha = 0, .toAlpha = 0.75f}, upperCorners)
        .rect({0, horizonY, width, Hill::PADDING}, {.color = colors::RESULT_INK},
              {.bottomRight = Hill::PADDING, .bottomLeft = Hill::PADDING});
}

double ActivityScoreGraph::proportion(const RunResult& run)
{
    return worldStandingFor(run).topPercentage(run.score);
}

void ActivityScoreGraph::update()
{
    draw();
    ScoreService::getInstance().readHistogram(steps(), _run.key, [this] { draw(); });
}

void ActivityScoreGraph::draw()
{
    const WorldStanding world = worldStandingFor(_run);
    _runZ = world.z(_run.score);
    _bestZ = world.z(_bestScore);
    drawMarks();
    drawStanding();
    // The lit edge of the ground tells how far the bird has come. If a new histogram moves the
    // run's place, during a flight or after it, a flight starts from the present position; if the
    // place is the same, the bird stays.
    if (_isRevealed && _hill->litToZ() != _runZ)
        fly();
}

// Draws a pole at the best score and, once the kestrel has landed, one at the run's score. The run's pole is
// wider where the other would hide it.
void ActivityScoreGraph::drawMarks()
{
    constexpr float THICKNESS = 6;
    _hill->clearMarks();
    const float distance = std::abs(_hill->pointAt(_runZ).x - _hill->pointAt(_bestZ).x);
    // The pole of the best score is drawn later and lies on top. If both stand at the same place,
    // a run's pole 12 wide still shows 3 on either side of the other's 6.
    if (_hasLanded)
        _hill->mark(_runZ, colors::RESULT_LIGHT, distance < THICKNESS ? 2 * THICKNESS : THICKNESS);
    // Until the landing, a best score equal to the run's stays unmarked, since its pole would show
    // beforehand where the bird is going to land.
    if (_hasLanded || _bestScore != _run.score)
        _hill->mark(_bestZ, MAX_COLOR, THICKNESS);
}

// Writes how good the scores are. If the kestrel would hide the sentences, they are broken into lines and, if
// there is room, moved to the right corner.
void ActivityScoreGraph::drawStanding()
{
    constexpr float MARGIN_X = 16, MARGIN_TOP = 10;
    constexpr float LEFT_WING_REACH = 0.63f * KESTREL_SIZE, RIGHT_WING_REACH = 0.28f * KESTREL_SIZE;
    // Tries the wide layout first, with each sentence in one line, because its bounds decide
    // whether the bird is in the way.
    writeStanding(" ");
    _standingText->setPosition(MARGIN_X, MARGIN_TOP);
    const Rect textBounds = _standingText->bounds();
    const Point feet = _hill->pointAt(_runZ);
    // The text can stay if the bird's head is below it or its left wing is to the right of it.
    // With the feet at (400, 250), the bird begins at y = 110 and at x = 311.8.
    if (feet.y - KESTREL_SIZE > textBounds.bottom() || feet.x - LEFT_WING_REACH > textBounds.right())
        return;
    writeStanding("\n");
    const float rightX = _width - MARGIN_X - _standingText->width();
    if (feet.x + RIGHT_WING_REACH < rightX)
        _standingText->setX(rightX);
}

// Writes sentences such as "Current score 1390 is in the top 5.1%.", with `separator` before "is".
void ActivityScoreGraph::writeStanding(const std::string& separator)
{
    const Text::Run numberStyle{.color = colors::TITLE, .size = 24};
    const WorldStanding world = worldStandingFor(_run);
    const auto addSentence = [&](const char* label, double score)
    {
        _standingText->append(label);
        _standingText->append(numberText(score), numberStyle);
        _standingText->append(separator + "is in the top ");
        _standingText->append(world.topPercentageText(score) + ".", numberStyle);
    };
    _standingText->setText("");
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
    // Seating the bird also lights the ground up to _runZ, so a later draw() starts a flight just
    // when the run's place has changed.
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
    const auto addLight = [&](const char* pictureName, float scale, float alpha)
    {
        const auto light = _celebrationLights->add<Image>(AppState::get().assets->texture(pictureName));
        light->alignPivot();
        light->setPosition(middle);
        light->setTint(colors::GOLD_LIGHT);
        light->setAlpha(0);
        light->setScale(0.3f * scale);
        light->timeline()
            .move(*light, FADE_IN, {.alpha = alpha, .scale = scale})
            .wait(CELEBRATION_TIME - FADE_IN)
            .move(*light, FADE_OUT, {.alpha = 0, .then = [&light = *light] { light.removeFromParent(); }});
        return light;
    };
    addLight("glow", 4, 0.8f);
    const auto rays = addLight("rays", 2, 0.32f);
    // The turn is set to 2.8 seconds, but the light is gone after 0.4 + 1.6 + 0.4 = 2.4, so the
    // rays still turn while they fade.
    rays->tween(FADE_IN + CELEBRATION_TIME + FADE_OUT, {.rotation = 0.5f, .ease = Ease::LINEAR});

    // The digits appear above the kestrel, or beside it if there is no room above.
    const auto digits = add<Text>(groupedText(_run.score, Stage::get().language()),
                                  TextStyle{.size = 96, .font = "Playtime"});
    digits->alignPivot();
    const float halfWidth = digits->width() / 2, minY = _standingText->bounds().bottom() + 60;
    Point place = _kestrel->position() - Point{0, KESTREL_SIZE + 60};
    // With the feet at y = 250 and the text ending at 60, the digits would be centred at 50, above
    // the limit of 120. They move to 120 and to the right, past the bird.
    if (place.y < minY)
        place = {place.x + 0.45f * KESTREL_SIZE + halfWidth, std::max(place.y, minY)};
    // The upper limit is raised to the lower one if the digits are too wide for the graph, because
    // std::clamp must not get a reversed range.
    digits->setPosition(std::clamp(place.x, halfWidth + 8, std::max(halfWidth + 8, _width - halfWidth - 8)),
                        place.y);
    digits->setScale(0);
    digits->timeline()
        .move(*digits, 0.7, {.scale = 1, .ease = Ease::ELASTIC_OUT})
        .wait(CELEBRATION_TIME - 0.7)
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
