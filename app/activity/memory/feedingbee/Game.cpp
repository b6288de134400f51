/*
 * Runs a garden as a cycle of flower states. growFlower() starts the clock, whose callback makes
 * the flower READY; a touch that ends then passes its bee to giveFlower(), which updates the
 * count, sends the flower off as FLYING and, unless the garden is decided, already starts the
 * clock again. onFlowerGiven() shows the bee's reaction on arrival and has a decided garden
 * cleared.
 */
#include "app/activity/memory/feedingbee/Game.h"

#include "app/kit/Chosen.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"

#include <algorithm>

using namespace stage;

namespace feedingbee
{

namespace
{

constexpr int MORE_BEES_THAN_LEVEL = 2;
constexpr float TOUCH_RADIUS = 80; // around the middle of a bee
constexpr double GROW_TIME = 0.5;
constexpr double GIVE_TIME = 0.5;
constexpr double LOOK_TIME = 0.6; // at the bee fed last
constexpr double LEAVE_TIME = 1;

} // namespace

void Game::initViews()
{
    for (const auto& picture : textures("tree_"))
    {
        _trees.push_back(add<Image>(picture));
        _trees.back()->alignPivot();
    }
    _beeLayer = add<Node>();
    _beeLayer->steps().everyFrame(
        [this](double elapsed)
        {
            // The bees wait while a flower flies, so that it arrives where its bee is. When they
            // leave, fly() would overwrite the position that leave() tweens.
            if (_flowerState != FlowerState::FLYING && !_areBeesLeaving)
                for (const auto& bee : _bees)
                    bee->fly(elapsed);
        });
    _clock = add<Clock>(content()); // above the bees, so that no bee hides it
    _clock->setPosition(Stage::WIDTH / 2, Stage::get().height());
    _flower = add<Image>(texture("icon_flower"));
    _flower->alignPivot();
    // Bees are quick, so a touch near a bee counts as well. Therefore the whole screen takes touches.
    add<Quad>(Stage::WIDTH, Stage::get().height(), WHITE, 0.f)
        ->onTouch([this](const Touch& touch) { onTouch(touch); });
}

void Game::prepare(int level)
{
    plantTrees(level);
    _beeLayer->removeChildren();
    _bees.clear();
    _areBeesLeaving = _isDecided = false;
    _flowersLeft = level + MORE_BEES_THAN_LEVEL;
    for (int i = 0; i < _flowersLeft; ++i)
        _bees.push_back(_beeLayer->add<Bee>(content()));
    _clock->prepare(_flowersLeft);
    _flowerState = FlowerState::GROWING;
    _flower->hide();
    arriveIn(GROW_TIME);
}

void Game::plantTrees(int level)
{
    constexpr float DESIGN_HEIGHT = 960;
    const auto gardens = document().xml.children("trees");
    // A garden is a bare list of numbers, x and y for each tree, which needs the brackets to be
    // parsed as an array. Tree 1 takes the numbers at 2 and 3.
    const Json coordinates = Json::parse("[" + gardens[level % gardens.size()].text() + "]").value_or(Json{});
    // The places are meant for a height of 960: on a stage 800 high, the trees move up by 80.
    const float shiftY = (DESIGN_HEIGHT - Stage::get().height()) / 2;
    for (int i = 0; i < static_cast<int>(_trees.size()); ++i)
    {
        _trees[i]->setPosition(static_cast<float>(coordinates[2 * i].number()),
                               static_cast<float>(coordinates[2 * i + 1].number()) - shiftY);
        _trees[i]->setScale(0);
        _trees[i]->tween(GROW_TIME, {.scale = 1, .ease = Ease::CUBIC_OUT});
    }
}

void Game::init(int)
{
    after(1, [this] { growFlower(); });
}

void Game::growFlower()
{
    _clock->run(
        [this]
        {
            play(SoundManager::SHUFFLE);
            _flowerState = FlowerState::READY;
            _flower->setPosition(_clock->faceMiddle());
            _flower->setScale(0.4f);
            _flower->show();
            _flower->tween(0.2, {.scale = 1.2f});
        });
}

void Game::onTouch(const Touch& touch)
{
    if (touch.began())
    {
        _touchedBee = beeAt(touch.in(*this));
        if (_touchedBee && _flowerState == FlowerState::READY)
            setChosen(*_touchedBee, true);
    }
    if (!_touchedBee || !(touch.ended() || touch.cancelled()))
        return;
    // The bee is picked where the touch begins, so it may fly on before the touch ends. A
    // cancelled touch only takes back the highlight.
    Bee& bee = *std::exchange(_touchedBee, nullptr);
    setChosen(bee, false);
    if (touch.ended() && _flowerState == FlowerState::READY)
        giveFlower(bee);
}

Bee* Game::beeAt(Point place) const
{
    const auto distance = [place](const Ref<Bee>& bee) { return (bee->position() - place).length(); };
    const auto nearest = std::ranges::min_element(_bees, {}, distance);
    // Without bees, `nearest` is the end and must not be dereferenced.
    return nearest != _bees.end() && distance(*nearest) < TOUCH_RADIUS ? nearest->get() : nullptr;
}

void Game::giveFlower(Bee& bee)
{
    // Read first, because feed() clears it.
    const bool wasHungry = bee.isHungry();
    bee.feed();
    _clock->markGivenFlowers(--_flowersLeft);
    _isDecided = !wasHungry || _flowersLeft == 0;
    // Waits 0.5 + 0.6 + 1 = 2.1 s for the flight, the look and the departure. The last flower can
    // also go to a fed bee, so `wasHungry` and not the count gives the result.
    if (_isDecided)
        raiseAfter(GIVE_TIME + LOOK_TIME + LEAVE_TIME, LEVEL_COMPLETE, wasHungry);
    else
        growFlower();

    // The clock may already be running for the next flower. Its round has to outlast GIVE_TIME, or
    // onFlowerGiven() would hide that flower and set its state back.
    _flowerState = FlowerState::FLYING;
    _flower->tween(GIVE_TIME, {.x = bee.x(), .y = bee.y(), .scale = 1, .then = [this, &bee, wasHungry] {
                                   onFlowerGiven(bee, wasHungry);
                               }});
    play(wasHungry ? SoundManager::CORRECT : SoundManager::WRONG);
    raise(UPDATE_SCORE, {{"result", wasHungry ? SUCCESS : FAIL}, {"flowersLeft", _flowersLeft}});
}

void Game::onFlowerGiven(Bee& bee, bool wasHungry)
{
    _flowerState = FlowerState::GROWING;
    _flower->hide();
    wasHungry ? bee.enjoy() : bee.refuse();
    if (_isDecided)
        after(LOOK_TIME, [this] { clearGarden(); });
}

void Game::clearGarden()
{
    _areBeesLeaving = true;
    for (const auto& bee : _bees)
        bee->leave(LEAVE_TIME);
    // Starts after 0.5 s, so the trees vanish just as the bees finish leaving, at 1 s.
    for (const auto& tree : _trees)
        tree->tween(GROW_TIME, {.scale = 0, .ease = Ease::CUBIC_IN, .delay = LEAVE_TIME - GROW_TIME});
}

} // namespace feedingbee
