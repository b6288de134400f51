/*
 * Moves three saucers around a model and judges which one is touched. The rule that ties the
 * methods together is that after layOut() the first entry of _satellites is the matching one, and
 * choose() relies on it. A frame step calls advance() while _isOrbiting is set, which layOut()
 * does and choose() undoes.
 */
#include "app/activity/space/duzerivuz/PlayGround.h"

#include "stage/Stage.h"

using namespace stage;

namespace duzerivuz
{

namespace
{

constexpr float MAX_RADIUS = 220;                       // of the orbit
// A round of the orbit takes about 21 seconds, a turn of the patterns about 14.
constexpr float ORBIT_SPEED = 0.3f, SPIN_SPEED = 0.45f; // radians a second

} // namespace

PlayGround::PlayGround(Ref<GameContent> content, Listener onChosen)
    : GameNode(std::move(content)), _onChosen(std::move(onChosen))
{
    const auto orbit = add<Image>(texture("orbit"));
    orbit->alignPivot();
    orbit->setTouchable(false);
    _modelSaucer = add<Saucer>(this->content(), "plate_center");
    _modelSaucer->setTouchable(false);
    for (int i = 0; i < 3; ++i)
        addSatellite(static_cast<float>(i) * 2 * PI / 3);
    advance(0);
    steps().everyFrame(
        [this](double elapsed)
        {
            if (_isOrbiting)
                advance(static_cast<float>(elapsed));
        });
}

void PlayGround::addSatellite(float angle)
{
    const auto saucer = make<Saucer>(content(), "plate_satellite");
    const auto key = add<Button>(Ref<Node>(saucer));
    // The captured reference is to the saucer itself, not to its entry in _satellites, so
    // shuffling the entries doesn't disturb it.
    key->onTriggered([this, &saucer = *saucer] { choose(saucer); });
    _satellites.push_back({key, saucer, angle});
}

void PlayGround::layOut(const Puzzle& puzzle, bool isSpinning)
{
    // Key, saucer and angle move together, so no saucer jumps on the orbit. What changes is which
    // of them comes first and so gets the right pattern.
    Stage::get().random().shuffle(_satellites);
    _modelSaucer->draw(puzzle.model, puzzle.grid);
    _satellites[0].saucer->draw(puzzle.model, puzzle.grid);
    _satellites[1].saucer->draw(puzzle.wrongPatterns[0], puzzle.grid);
    _satellites[2].saucer->draw(puzzle.wrongPatterns[1], puzzle.grid);
    _satellites[0].saucer->setName("right_saucer");
    for (int i = 1; i < 3; ++i)
        _satellites[i].saucer->setName("wrong_saucer");
    _isSpinning = isSpinning;
    _patternAngle = 0;
    _isOrbiting = true;
    // Applies the reset angle now, so a pattern turned in the last puzzle is upright again even if
    // this one doesn't spin.
    advance(0);
}

void PlayGround::choose(Saucer& saucer)
{
    const bool isRight = &saucer == _satellites[0].saucer.get();
    _isOrbiting = false;
    saucer.addMark(isRight);
    if (!isRight)
        _satellites[0].saucer->addMark(true);
    // The model and its match swell after a wrong choice too, to point out the pair.
    _modelSaucer->swell();
    _satellites[0].saucer->swell();
    _onChosen(isRight);
}

void PlayGround::advance(float seconds)
{
    if (_isSpinning)
        _patternAngle += SPIN_SPEED * seconds;
    // Bound by reference, so that the new angle is kept for the next frame. The model isn't
    // turned, which leaves it as the fixed pattern to compare with.
    for (auto& [key, saucer, angle] : _satellites)
    {
        angle += ORBIT_SPEED * seconds;
        key->setPosition(MAX_RADIUS * std::cos(angle), MAX_RADIUS * std::sin(angle));
        saucer->turnPattern(_patternAngle);
    }
}

} // namespace duzerivuz
