/*
 * Draws a planet with its comets and keeps them turning. Each ring has its data in _rings and a
 * node with the same index in _ringNodes; every frame moves the angle in the data on and copies it
 * to the node. The game reads the same data to work out hits, so both must stay in step.
 */
#include "app/activity/reasoning/vivazavuvezov/Planet.h"

using namespace stage;

namespace vivazavuvezov
{

Planet::Planet(Ref<GameContent> content, std::vector<CometRing> rings)
    : GameNode(std::move(content)), _rings(std::move(rings))
{
    _body = add<Image>(texture("orbit_0"));
    _body->alignPivot();
    for (const CometRing& ring : _rings)
    {
        // All comets of a ring hang on one node at the planet's middle, so turning that node makes
        // them circle together.
        _ringNodes.push_back(add<Node>());
        for (const auto& [kind, place] : ring.comets)
        {
            const auto comet = _ringNodes.back()->add<Image>(texture("comet_" + std::to_string(kind)));
            comet->alignPivot();
            comet->setPosition(place);
        }
    }
    steps().everyFrame([this](double elapsed) { turn(static_cast<float>(elapsed)); });
}

void Planet::turn(float seconds)
{
    constexpr float SPIN_SPEED = -0.6f;
    _body->setRotation(_body->rotation() + SPIN_SPEED * seconds);
    for (std::size_t i = 0; i < _rings.size(); ++i)
    {
        // The angle is kept in the ring because timeOfHit() starts from it when the ship is
        // launched.
        _rings[i].rotation += _rings[i].speed * seconds;
        _ringNodes[i]->setRotation(_rings[i].rotation);
    }
}

void Planet::scatter()
{
    constexpr double SCATTER_TIME = 1;
    // A comet 192 units from the middle ends 1536 units away.
    constexpr float SCATTER_FACTOR = 8; // by which the comets' distance from the planet grows
    // With no ring data left, turn() spins only the body, so the comets fly straight outwards
    // instead of curving. The nodes outlive the data here, which is why the loop in turn() is
    // bounded by _rings.
    _rings.clear();
    for (const auto& ringNode : _ringNodes)
        for (const auto& comet : ringNode->children())
            comet->tween(
                SCATTER_TIME,
                {.x = SCATTER_FACTOR * comet->x(), .y = SCATTER_FACTOR * comet->y(), .ease = Ease::LINEAR});
    after(SCATTER_TIME,
          [this]
          {
              // Only the rings go; the planet's body stays, as the ship is standing on it.
              for (const auto& ringNode : _ringNodes)
                  ringNode->removeFromParent();
          });
}

} // namespace vivazavuvezov
