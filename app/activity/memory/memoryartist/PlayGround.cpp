#include "app/activity/memory/memoryartist/PlayGround.h"

#include "stage/Stage.h"

using namespace stage;

namespace memoryartist
{

namespace
{

constexpr float TOWER_MIDDLE_X = 320;
constexpr float DISTANCE = 160;      // from the tower's middle to the middle of a bridge
constexpr float BRIDGE_HEIGHT = 192; // from one bridge up to the next
constexpr float GOAT_INSET = 8;      // how far the goat stands below the bridge's upper edge
constexpr float SUNBEAM_INSET = 60;  // how far the sunbeam reaches below the bridge's upper edge
constexpr double JUMP_TIME = 0.3;

float xOf(int bridgeNumber)
{
    return TOWER_MIDDLE_X + (bridgeNumber % 2 == 0 ? -DISTANCE : DISTANCE);
}

} // namespace

PlayGround::PlayGround(Ref<GameContent> content)
    : GameNode(std::move(content)), _bridgeY(Stage::get().height() - texture("bridge_1")->height())
{
    _tower = add<Node>();
    const auto rock = texture("rock");
    _rock = _tower->add<TiledImage>(rock, rock->width(), Stage::get().height() + 2 * BRIDGE_HEIGHT);
    _rock->setX(TOWER_MIDDLE_X - rock->width() / 2);
    _sunbeam = add<Image>(texture("sunbeam"));
    _sunbeam->alignPivot(0.5f, 1);
    _goat = add<Clip>(textures("goat_"));
    _goat->alignPivot(0.5f, 1);
    land();
}

void PlayGround::jump()
{
    land();
    ++_jumpCount;
    _tower->tween(JUMP_TIME, {.dy = BRIDGE_HEIGHT});
    _sunbeam->setX(xOf(_jumpCount));
    _sunbeam->setAlpha(0);
    _sunbeam->tween(JUMP_TIME, {.alpha = 1, .ease = Ease::QUAD_IN});
    _goat->setScale(_jumpCount % 2 == 0 ? -1 : 1, 1);
    _goat->tween(JUMP_TIME / 2,
                 {.x = TOWER_MIDDLE_X,
                  .dy = -BRIDGE_HEIGHT / 2,
                  .ease = Ease::QUAD_OUT,
                  .then = [this]
                  {
                      _goat->tween(JUMP_TIME / 2,
                                   {.x = xOf(_jumpCount),
                                    .dy = BRIDGE_HEIGHT / 2,
                                    .ease = Ease::QUAD_IN,
                                    .then = [this] { land(); }});
                  }});
}

void PlayGround::land()
{
    _goat->stopTweens();
    _goat->setPosition(xOf(_jumpCount), _bridgeY + GOAT_INSET);
    _sunbeam->stopTweens();
    _sunbeam->setAlpha(1);
    _sunbeam->setPosition(xOf(_jumpCount), _bridgeY + SUNBEAM_INSET);
    _tower->stopTweens();
    _tower->setY(BRIDGE_HEIGHT * static_cast<float>(_jumpCount));
    _rock->setY(-_tower->y() - BRIDGE_HEIGHT);
    updateBridges();
}

// Keeps a bridge ready beyond the screen's upper edge, since the tower comes down with the next jump.
void PlayGround::updateBridges()
{
    const auto isNeeded = [this](const Bridge& bridge)
    { return _tower->y() + bridge.y() <= Stage::get().height(); };
    while (!_bridges.empty() && !isNeeded(*_bridges.front()))
    {
        _bridges.front()->removeFromParent();
        _bridges.pop_front();
    }
    while (_bridges.empty() || _tower->y() + _bridges.back()->y() >= 0)
    {
        const auto bridge = _tower->add<Bridge>(content(), _builtBridgeCount);
        bridge->setPosition(xOf(_builtBridgeCount),
                            _bridgeY - BRIDGE_HEIGHT * static_cast<float>(_builtBridgeCount));
        _bridges.push_back(bridge);
        ++_builtBridgeCount;
    }
}

} // namespace memoryartist
