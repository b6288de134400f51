/*
 * Plays a valley in which lines are drawn first and the piggy rolls afterwards. prepare() builds
 * the valley and the canvases, which pass touches on to it; RUN removes the canvases and lets the
 * piggy go. The valley's callback or the RETRY key then leads to finish(), which reports the
 * result. The standing piggy and the valley's rolling one are swapped on the way, so whoever shows
 * one has to hide the other.
 */
#include "app/activity/space/zeredodazadarad/Game.h"

#include "app/activity/space/shared/Sea.h"
#include "app/activity/space/shared/Sky.h"
#include "app/activity/space/zeredodazadarad/Map.h"
#include "stage/Stage.h"
#include "stage/display/SlicedImage.h"

using namespace stage;

namespace zeredodazadarad
{

void Game::initViews()
{
    const float height = Stage::get().height(), seaY = height - TILE_SIZE;
    add<space::Sky>(height, Point{448, 96});
    const auto hills = add<Image>(texture("hills"));
    hills->setPosition(0, seaY - hills->height());
    hills->setTouchable(false);
    _canvases = add<Node>();
    _map = add<Node>();
    for (const bool isLeft : {true, false})
    {
        constexpr float OVERHANG = 16; // how far the wall's stones jut into the valley
        const auto wall = add<Image>(texture("wall"));
        wall->setTouchable(false);
        // The right wall is the same picture mirrored. It extends to the left of its position,
        // which is why its x is the outer edge, edgeX + width, and not edgeX.
        wall->setScale(isLeft ? 1.f : -1.f, 1);
        const float edgeX = isLeft ? TILE_SIZE + OVERHANG : Stage::WIDTH - TILE_SIZE - OVERHANG;
        wall->setPosition(isLeft ? edgeX - wall->width() : edgeX + wall->width(), seaY - wall->height());
    }
    _piggy = add<Actor>(content()->assets, "piggy_idle_", Actor::Style{.anchor = {0.5f, 1}});
    _piggy->setTouchable(false);
    add<space::Sea>(Rect{0, seaY, Stage::WIDTH, TILE_SIZE});
    _runKey = addKey("RUN", "icon_resume");
    _runKey->onTriggered([this] { run(); });
    _retryKey = addKey("RETRY", "icon_replay");
    _retryKey->onTriggered([this] { finish(false); });
}

Ref<Button> Game::addKey(const std::string& caption, const std::string& icon)
{
    constexpr float WIDTH = 3 * TILE_SIZE, CORNER_RADIUS = 8;
    const auto face = make<Shape>();
    face->rect({0, 0, WIDTH, TILE_SIZE}, {.color = BLACK, .alpha = 0.5f}, Radii::all(CORNER_RADIUS));
    const auto key = add<Button>(Ref<Node>(face));
    key->setIcon(texture(icon));
    key->setCaption(caption, {.size = 36});
    // Both keys get this same place, so they must not be visible together: run() hides one before
    // the other appears.
    key->setPosition((Stage::WIDTH - WIDTH) / 2, Stage::get().height() - TILE_SIZE);
    return key;
}

void Game::prepare(int level)
{
    const Map map(document().level(level).json);
    _spin = map.spin;
    _runKey->hide();
    _retryKey->hide();
    _map->removeChildren();
    _valley = _map->add<space::Valley>(content(), map.cliff, OBSTACLES, "piggy_run_",
                                       [this](bool isHome) { finish(isHome); });
    _valley->piggy().hide();
    _piggy->setPosition(map.cliff.footOf(map.cliff.piggy));
    _piggy->act("piggy_idle_");
    _piggy->show();

    _canvases->removeChildren();
    for (const Rect area : map.canvases)
    {
        constexpr float RIM_WIDTH = 24;
        const auto canvas =
            _canvases->add<SlicedImage>(texture("canvas"), Insets::all(RIM_WIDTH), area.width, area.height);
        canvas->setPosition(area.x, area.y);
        // The area is captured by value because the loop variable is gone when the touch comes.
        canvas->onTouch([this, area](const Touch& touch) { _valley->draw(touch, area); });
    }
}

void Game::run()
{
    // Without the canvases no touch reaches draw() any more, so the lines are final once the piggy
    // starts.
    _canvases->removeChildren();
    _runKey->hide();
    _piggy->actOnce("piggy_prerun_",
                    [this]
                    {
                        _piggy->hide();
                        _valley->roll(_spin);
                        _retryKey->appear();
                    });
}

void Game::finish(bool isHome)
{
    constexpr double JOY_TIME = 2;
    _retryKey->hide();
    const Point piggyPlace = _valley->piggy().position(),
                surfacePlace{piggyPlace.x, Stage::get().height() - TILE_SIZE};
    // y grows downwards. A piggy that has sunk below the sea's surface is reported at the surface:
    // with the surface at 700, a piggy at 750 gives 700, one at 500 stays at 500.
    const Point place = toStage(piggyPlace.y < surfacePlace.y ? piggyPlace : surfacePlace);
    const Json result = {{"result", isHome ? SUCCESS : FAIL}, {"x", place.x}, {"y", place.y}};
    if (!isHome)
    {
        _valley->stop();
        play(SoundManager::WRONG);
        return raise(LEVEL_COMPLETE, result);
    }
    // This comes before the wait below, so that the homecoming doesn't use up seconds that count
    // as points.
    if (level() == NO_LEVELS) // after the last level, the seconds left become points
        raise(STOP_TIMER);
    raiseAfter(space::Valley::HOMECOMING_TIME + JOY_TIME, LEVEL_COMPLETE, result);
    _valley->bringHome(
        [this]
        {
            play(SoundManager::SUCCESS);
            // The rolling piggy is placed by its centre and the standing one by its feet, hence
            // the shift down by one radius.
            _piggy->setPosition(_valley->piggy().position() + Point{0, space::Course::PIGGY_RADIUS});
            _valley->piggy().hide();
            _piggy->act("piggy_home_");
            _piggy->show();
        });
}

} // namespace zeredodazadarad
