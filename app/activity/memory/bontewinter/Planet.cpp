/*
 * Builds a small round world from Json and lets the player hop along its rim. Whatever stands on
 * the rim hangs in a holder node at the planet's centre, so turning the holder carries the picture
 * round with its foot on the ground. Places run from 0 to 11, and movePlayer() looks up the
 * blocked ones before each step. The grandmother and the mushrooms are there from the start but
 * hidden, until the player reaches place 11.
 */
#include "app/activity/memory/bontewinter/Planet.h"

#include "app/view/base/BaseGame.h"
#include "stage/display/Shape.h"

using namespace stage;

namespace bontewinter
{

namespace
{

constexpr int SLICES = 12;               // places on the rim
constexpr float ANGLE = 2 * PI / SLICES; // between two neighbouring places
constexpr double MOVE_TIME = 0.2;
constexpr float GRANDMA_PLACE = -0.35f; // beside the house

// Turns `holder` to a place on the rim, the shorter way round.
void turnTo(Node& holder, float place)
{
    // From place 11 to place 0 the difference is -330 degrees, which the remainder turns into 30.
    // Without it the holder would run back round the whole planet.
    holder.tween(MOVE_TIME, {.spin = std::remainder(ANGLE * place - holder.rotation(), 2 * PI)});
}

} // namespace

Planet::Planet(Ref<GameContent> content, const Json& scene)
    : GameNode(std::move(content)), _position(scene["player"].integer())
{
    add(makePicture("surface"))->alignPivot();
    _player = placeOnRim(makePicture("player_0"), static_cast<float>(_position)); // behind all other things
    for (const Json& thing : scene["earth"].items())
        addThing(thing);
    addGrandma(scene["stuffs"]);
}

Ref<Image> Planet::makePicture(const std::string& name) const
{
    return make<Image>(texture(name));
}

Ref<Node> Planet::placeOnRim(const Ref<Node>& thing, float place, float depth)
{
    const auto holder = add<Node>();
    holder->add(thing)->alignPivot(0.5f, 1);
    // The foot of the picture is its pivot. At depth 0 it stands on the rim, at depth 10 its y is
    // -170, and it sinks 10 into the ground.
    thing->setY(depth - RADIUS);
    holder->setRotation(ANGLE * place);
    return holder;
}

void Planet::addThing(const Json& thing)
{
    const std::string kind = thing[0].text();
    if (kind == "mushroom")
    {
        const std::string type = std::to_string(thing[1].integer());
        _mushrooms.push_back(
            placeOnRim(makePicture("mushroom_" + type), static_cast<float>(thing[2].integer())));
        _mushrooms.back()->hide();
        return;
    }
    const int place = thing[1].integer();
    const bool isHome = kind == "home";
    placeOnRim(makePicture(isHome ? "house" : kind), static_cast<float>(place) + (isHome ? 0.2f : 0),
               static_cast<float>(thing[2].integer()));
    // The full moon takes up no place. A house blocks the place it is given, although its picture
    // stands 0.2 places, or 6 degrees, further on.
    if (kind != "fullmoon")
        _impassables.insert(place);
}

// Adds the grandmother with a speech bubble for each wish, one to her left and one to her right.
void Planet::addGrandma(const Json& wishes)
{
    const auto grandma = makePicture("grandma_0");
    float side = -1;
    // The first wish gets side -1 and later ones get 1, so a third bubble would cover the second.
    for (const Json& wish : wishes.items())
        grandma->add(makeBubble(wish, std::exchange(side, 1.f)))->moveBy(grandma->width() / 2, 0);
    _grandma = placeOnRim(grandma, 0);
    _grandma->hide();
}

Ref<Node> Planet::makeBubble(const Json& wish, float side) const
{
    constexpr float BUBBLE_DISTANCE = 32, MARGIN = 6, TAIL_SIZE = 10;
    const auto bubble = make<Node>(), mushrooms = make<Node>();
    for (const Json& type : wish.items())
    {
        // The width so far is where the next picture begins, so it has to be read before that
        // picture is added.
        const float x = mushrooms->width();
        mushrooms->add(makePicture("mushroom_" + std::to_string(type.integer())))->setX(x);
    }
    const float width = mushrooms->width() + 2 * MARGIN, height = mushrooms->height() + 2 * MARGIN;
    // The tip of the tail leans towards the grandmother: for the left bubble it lies at x = 10.
    // The tail overlaps the box by 1 so that no gap shows.
    bubble->add<Shape>()
        ->polygon({{-TAIL_SIZE, -1}, {-side * TAIL_SIZE, TAIL_SIZE}, {TAIL_SIZE, -1}}, {})
        .rect({-width / 2, -height, width, height}, {}, Radii::all(12));
    bubble->add(mushrooms)->setPosition(MARGIN - width / 2, MARGIN - height);
    bubble->setPosition(side * BUBBLE_DISTANCE, -TAIL_SIZE);
    return bubble;
}

void Planet::movePlayer(int direction)
{
    constexpr float HOP_HEIGHT = 14;
    // Adding SLICES keeps the result from going negative: a step back from 0 gives (0 - 1 + 12) %
    // 12 = 11.
    const int nextPlace = (_position + direction + SLICES) % SLICES;
    if (_impassables.contains(nextPlace))
        return play(SoundManager::BEEP);
    _position = nextPlace;
    turnTo(*_player, static_cast<float>(nextPlace));
    // This is the picture inside the holder. While the holder turns, the picture moves along its
    // own y, so the hop leads away from the planet's centre at every place.
    Node& playerPicture = *_player->children().front();
    playerPicture.timeline()
        .move(playerPicture, MOVE_TIME / 2, {.y = -RADIUS - HOP_HEIGHT})
        .move(playerPicture, MOVE_TIME / 2, {.y = -RADIUS, .ease = Ease::QUAD_IN});
    // The delay lets the hop end first. Once the grandmother is out, further visits change
    // nothing.
    if (nextPlace == SLICES - 1 && !_grandma->isVisible())
        after(MOVE_TIME, [this] { showGrandma(); });
}

void Planet::showGrandma()
{
    _grandma->show();
    turnTo(*_grandma, GRANDMA_PLACE);
    for (const auto& mushroom : _mushrooms)
        mushroom->appear();
    raise(BaseGame::LEVEL_COMPLETE, {{"result", BaseGame::SUCCESS}}, Bubbles::YES);
}

} // namespace bontewinter
