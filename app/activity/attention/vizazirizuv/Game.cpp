#include "app/activity/attention/vizazirizuv/Game.h"

#include "app/kit/PassingClip.h"
#include "stage/Stage.h"
#include "stage/display/Particles.h"

using namespace stage;

namespace vizazirizuv
{

namespace
{

constexpr double SLIDE_TIME = 0.5; // of the player's boat when it comes in
constexpr float WAITING_X = -Stage::OUT_OF_SIGHT;
constexpr double CRASH_TIME = 1;

// How far pictures may overlap without a crash, since no boat fills the corners of its picture.
constexpr float OVERLAP = 12;

Size hullSizeOf(const Texture& picture)
{
    return {picture.width() - OVERLAP, picture.height() - OVERLAP};
}

} // namespace

void Game::initViews()
{
    const float height = Stage::get().height();
    _banks = add<Banks>(content(), Stage::WIDTH, height);

    _traffic = add<Node>();
    std::vector<Size> hullSizes;
    for (const auto& picture : textures("enemy_"))
        for (int i = 0; i < 2; ++i)
        {
            _boats.push_back(addBoat(picture));
            hullSizes.push_back(hullSizeOf(*picture));
        }
    addHero();
    const float laneDistance = std::floor(height / 2 - texture("soil_texture")->height());
    _river = std::make_unique<River>(Random(Stage::get().random().below(1 << 30)),
                                     hullSizeOf(*texture("hero_boat")), std::move(hullSizes), laneDistance);
}

// Adds one of the other boats, which come towards the hero.
Ref<Node> Game::addBoat(const Ref<Texture>& picture)
{
    const auto boat = _traffic->add<Node>();
    addHull(*boat, picture, -1);
    boat->hide();
    return boat;
}

// Adds the hull and its bow wave; `heading` is 1 to the right, -1 to the left.
void Game::addHull(Node& boat, const Ref<Texture>& picture, float heading)
{
    constexpr float BOW_WAVE_DISTANCE = 4;  // in front of the hull
    constexpr float ONCOMING_ALPHA = 0.45f; // of the other boats' bow waves
    const auto bowWave = boat.add<Image>(texture("wash"));
    bowWave->alignPivot(1, 0.5f);
    // Stretched in proportion to the hull's length.
    bowWave->setScale(heading * picture->width() / texture("hero_boat")->width(), 1);
    bowWave->setAlpha(heading > 0 ? 1 : ONCOMING_ALPHA);
    bowWave->setX(heading * (picture->width() / 2 + BOW_WAVE_DISTANCE));
    boat.add<Image>(picture)->alignPivot();
}

void Game::addHero()
{
    _hero = add<Node>();
    const auto boat = texture("hero_boat");
    const auto wake = _hero->add<Particles>(content()->assets->particles("wake"), texture("particle"));
    wake->setX(-boat->width() / 2 + 10);
    wake->start();
    addHull(*_hero, boat, 1);
}

void Game::initControllers()
{
    MovingGame::initControllers();
    onTouch(
        [this](const Touch& touch)
        {
            if (touch.began() && _river->changeLane())
                play(SoundManager::SELECT);
        });
}

void Game::prepare(int level)
{
    _river->begin(level);
    slideInHero();
    arriveIn(SLIDE_TIME);
}

void Game::slideInHero()
{
    _hero->show();
    _hero->setX(WAITING_X);
    _hero->tween(SLIDE_TIME, {.x = River::HERO_X});
    show(0);
}

void Game::step()
{
    switch (_river->advance())
    {
    case River::StepResult::UNEVENTFUL:
        return;
    case River::StepResult::NEW_TILE:
        return raise(UPDATE_SCORE, true);
    case River::StepResult::NEW_LEVEL:
        return raise(LEVEL_COMPLETE, true);
    case River::StepResult::CRASH:
        return crash();
    }
}

void Game::show(float stepProgress)
{
    const float movedDistance = _river->speed() * stepProgress, middleY = Stage::get().height() / 2;
    _banks->scrollTo(_river->distance() + movedDistance);
    for (const auto& boat : _boats)
        boat->hide();
    for (const auto& [index, x, y] : _river->boats())
    {
        _boats[index]->show();
        _boats[index]->setAlpha(1);
        _boats[index]->setPosition(x - movedDistance, middleY + y);
    }
    constexpr float LEAN = 0.006f; // radians for each unit that the hero moves sideways in a step
    _hero->setY(middleY + _river->heroY() + _river->heroShift() * stepProgress);
    _hero->setRotation(_river->heroShift() * LEAN);
}

void Game::crash()
{
    close();
    play(SoundManager::WRONG);
    show(0);
    explode(_hero->position());
    explode({_river->hitBoat().x, Stage::get().height() / 2 + _river->hitBoat().y});
    _hero->hide();
    _hero->setX(WAITING_X); // so that its next wake doesn't begin at the place of the crash
    for (const auto& boat : _boats)
        boat->tween(CRASH_TIME / 3, {.alpha = 0, .delay = CRASH_TIME * 2 / 3});
    raiseAfter(CRASH_TIME, LEVEL_COMPLETE, false);
    after(CRASH_TIME,
          [this]
          {
              if (isOver())
                  return;
              play(SoundManager::SHUFFLE);
              _river->goOn();
              slideInHero();
              after(1, [this] { start(); });
          });
}

void Game::explode(Point place)
{
    constexpr float FRAMES_PER_SECOND = 18;
    add<PassingClip>(textures("explode_"), FRAMES_PER_SECOND)->setPosition(place);
}

} // namespace vizazirizuv
