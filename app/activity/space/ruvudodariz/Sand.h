#pragma once

#include "app/activity/space/ruvudodariz/Islands.h"
#include "app/view/base/GameNode.h"
#include "stage/base/Random.h"

namespace ruvudodariz
{

// The ground of a beach: islands of sand, dry and bright above, damp and dark at their foot, with grass and
// pebbles.
class Sand : public GameNode
{
public:
    Sand(stage::Ref<GameContent> content, const Beach& beach);

private:
    void addIsland(const Outline& outline);
    void shadeSides(const Outline& outline);
    void addGrass(const Outline& outline);
    void addPebbles(const Beach::Block& block);
    float randomBetween(double from, double to);

    stage::Random _random; // seeded by the beach, so that the beach looks the same each time
    stage::Ref<Node> _grass;
};

} // namespace ruvudodariz
