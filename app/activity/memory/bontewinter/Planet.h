#pragma once

#include "app/view/base/GameNode.h"
#include "stage/data/Json.h"
#include "stage/display/Image.h"

#include <set>

namespace bontewinter
{

// A small planet with twelve places on its rim, counted clockwise from the top. The player is a child who
// walks from place to place. Once the child reaches the last place, a grandmother who wishes for mushrooms
// comes out of the house, and the planet's mushrooms appear. In the how-to-play, this completes the practice.
class Planet : public GameNode
{
public:
    static constexpr float RADIUS = 180;

    // `scene` is {earth: [thing, ...], player: place, stuffs: [wish, ...]}. A thing is [kind, place, depth in
    // the ground], where the kind is "home", "tree" or "fullmoon", or it is ["mushroom", type, place]. A wish
    // is a list of mushroom types. The grandmother has two wishes at most.
    Planet(stage::Ref<GameContent> content, const stage::Json& scene);

    // Moves the player one place clockwise, or back if `direction` is -1. Houses and trees block the way.
    void movePlayer(int direction);

private:
    stage::Ref<stage::Image> makePicture(const std::string& name) const;
    // Adds the thing to a new node, whose rotation moves the thing round the planet. Returns the node.
    stage::Ref<stage::Node> placeOnRim(const stage::Ref<stage::Node>& thing, float place, float depth = 0);
    void addThing(const stage::Json& thing);
    void addGrandma(const stage::Json& wishes);
    stage::Ref<stage::Node> makeBubble(const stage::Json& wish, float side) const;
    void showGrandma();

    std::set<int> _impassables;
    int _position; // the player's place
    stage::Ref<stage::Node> _player, _grandma;
    std::vector<stage::Ref<stage::Node>> _mushrooms;
};

} // namespace bontewinter
