#pragma once

#include "app/view/base/GameNode.h"
#include "stage/data/Json.h"
#include "stage/display/Image.h"

#include <set>

namespace bontewinter
{

// A small planet with twelve places on its rim, counted clockwise from the top. A child walks from one to the
// next. When it reaches the last one, a grandmother comes out of the house, who would like some mushrooms,
// and the planet's mushrooms appear. This solves the how-to-play.
class Planet : public GameNode
{
public:
    static constexpr float RADIUS = 180;

    // {earth: [[kind, place, how deep it stands] or ["mushroom", type, place], ...], player: place,
    // stuffs: [[types of mushrooms], ...]}. The kinds are "home", "tree" and "fullmoon"; `stuffs` are the
    // grandmother's wishes, two at most.
    Planet(stage::Ref<GameContent> content, const stage::Json& scene);

    // Moves the child one place clockwise, or back if `direction` is -1. Houses and trees block its way.
    void movePlayer(int direction);

private:
    stage::Ref<stage::Image> picture(const std::string& name) const;
    // Returns a node that turns the thing about the middle of the planet.
    stage::Ref<stage::Node> placeOnRim(const stage::Ref<stage::Node>& thing, float place, float depth = 0);
    void addThing(const stage::Json& thing);
    void addGrandma(const stage::Json& wishes);
    stage::Ref<stage::Node> makeBubble(const stage::Json& wish, float side) const;
    void showGrandma();

    std::set<int> _impassables;
    int _position; // the child's place
    stage::Ref<stage::Node> _player, _grandma;
    std::vector<stage::Ref<stage::Node>> _mushrooms;
};

} // namespace bontewinter
