/*
 * Drops ingredients at a steady pace and moves them and the burger in small fixed steps. prepare()
 * sets up a level at rest, and init() starts the play. move() then asks catches() about the items
 * and hands caught ones to take(), which updates recipe, board and score and may call finish().
 * _isPlaying is the switch that they share: once it is off, nothing falls, moves or is caught.
 */
#include "app/activity/space/zurirazadodado/Game.h"

#include "stage/Stage.h"
#include "stage/data/SplitList.h"
#include "stage/display/Filter.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace zurirazadodado
{

namespace
{

constexpr float TILE_SIZE = 128; // the width of a column
constexpr int FIRST_COLUMN = 3, LAST_COLUMN = 9;
constexpr double CREATION_TIME = 1; // between two ingredients
constexpr float ITEM_SCALE = 0.75f;
constexpr double LEAN_TIME = 1;        // in which a spoilt burger leans over
// On level 1 an item falls 11 units a frame, 330 a second, which makes less than 1.4 units a step.
constexpr double STEP_TIME = 1. / 240; // so short that ingredients don't fall through the burger
constexpr const char* MISS_SOUND = "sound_missing";

// The speeds below are per frame at this rate.
constexpr float FRAME_RATE = 30;
constexpr float VELOCITY = 10; // plus the number of the level
constexpr float ANGULAR_VELOCITY = 0.15f;
constexpr float FOLLOW_RATE = 0.1f; // the part of the distance to the finger that the burger covers

} // namespace

void Game::initViews()
{
    constexpr float FADE_HEIGHT = 40;
    const float height = Stage::get().height();
    add<Quad>(Stage::WIDTH, height, WHITE, 0.f); // invisible; takes touches
    _counter = add<Image>(texture("counter"));
    _counter->setTouchable(false);
    _counter->setPosition((Stage::WIDTH - _counter->width()) / 2, height - WORKTOP_HEIGHT);
    _burger = add<Burger>(content());
    _burger->setScale(ITEM_SCALE);
    _itemLayer = add<Node>();
    _itemLayer->setTouchable(false);
    _itemLayer->setClip(Rect{0, 0, Stage::WIDTH, height}, FADE_HEIGHT);
    _recipeBoard = add<RecipeBoard>(content());
}

void Game::initControllers()
{
    // When the finger lifts, _fingerX becomes empty and the burger stays where it is.
    onTouch([this](const Touch& touch)
            { _fingerX = touch.began() || touch.moved() ? std::optional(touch.in(*this).x) : std::nullopt; });
    steps().atFixedRate(STEP_TIME, [this] { move(static_cast<float>(STEP_TIME)); });
}

void Game::prepare(int level)
{
    _counter->setVisible(!isInstruction()); // Instruction adds a counter that isn't scaled down
    _itemLayer->removeChildren();
    _items.clear();
    _fingerX.reset();
    _isPlaying = false;
    _burger->reset();
    _burger->setPosition(Stage::WIDTH / 2, Stage::get().height() - TILE_SIZE);
    _burger->setRotation(0);

    const int recipeCount = static_cast<int>(document().xml.children("level").size());
    // The recipes start over when the levels outnumber them: with 5 recipes, level 5 uses recipe 5
    // and level 6 recipe 1. The speed goes on rising, since move() uses the level itself.
    _recipe = Recipe(document().level((level - 1) % recipeCount + 1).json);
    _recipeBoard->init(_recipe);
    Random& random = Stage::get().random();
    _ingredients =
        Ring(_recipe.fallingIngredients(splitList(document().xml.child("ingredients").text()), random));
    std::vector<int> columns;
    for (int column = FIRST_COLUMN; column <= LAST_COLUMN; ++column)
        columns.push_back(column);
    _columns = Ring<int>::shuffled(columns, random);
}

void Game::init(int)
{
    _isPlaying = true;
    every(CREATION_TIME, [this] { dropNext(); });
}

void Game::dropNext()
{
    // The timer isn't cancelled by finish(), so a late tick has to be ignored here.
    if (!_isPlaying)
        return;
    const std::string& ingredient = _ingredients.next();
    const auto picture = _itemLayer->add<Image>(texture(ingredient));
    picture->alignPivot(0.5f, 1);
    picture->setScale(ITEM_SCALE);
    picture->setFilter(Filter::shadow());
    // The pivot is at the lower edge, so at y = 0 the item is still just above the stage.
    picture->setPosition(static_cast<float>(_columns.next()) * TILE_SIZE, 0);
    _items.push_back({ingredient, picture});
}

void Game::move(float elapsed)
{
    if (!_isPlaying)
        return;
    const float frameCount = elapsed * FRAME_RATE;
    if (_fingerX)
    {
        const float distance = *_fingerX - _burger->x();
        // The rate is a power of the frame count, so the pace doesn't depend on the step: a whole
        // frame covers 0.1 of the distance, and a step of 0.125 frames about 0.013. The clamp
        // keeps the burger within the columns in which items fall.
        _burger->setX(std::clamp(_burger->x() + distance * (1 - std::pow(1 - FOLLOW_RATE, frameCount)),
                                 FIRST_COLUMN * TILE_SIZE, LAST_COLUMN * TILE_SIZE));
    }
    for (const Item& item : _items)
    {
        item.picture->moveBy(0, (VELOCITY + static_cast<float>(level())) * frameCount);
        item.picture->setRotation(item.picture->rotation()
                                  + static_cast<float>(item.turnDirection) * ANGULAR_VELOCITY * frameCount);
    }
    // Going backwards, an erased item shifts only those already handled. The check of _isPlaying
    // ends the loop when take() has finished the level, so nothing more lands on the burger.
    for (std::size_t i = _items.size(); i-- > 0 && _isPlaying;)
    {
        const bool isCaught = catches(_items[i]);
        if (!isCaught && _items[i].picture->bounds().top() < Stage::get().height())
            continue;
        // A copy, because the erased element's name is still needed by take().
        const Item removedItem = _items[i];
        _items.erase(_items.begin() + static_cast<std::ptrdiff_t>(i));
        removedItem.picture->removeFromParent();
        if (isCaught)
            take(removedItem.ingredient);
    }
}

bool Game::catches(Item& item)
{
    const Rect burger = _burger->box(), box = item.picture->bounds();
    const float y = box.center().y;
    if (item.turnDirection != 0 || burger.contains(box.center()))
        return item.turnDirection == 0;
    // The item's middle has missed, so an edge decides. With the burger from 500 to 600 and an
    // item from 590 to 690, the left edge is inside and the item tips clockwise, away from the
    // burger. The direction is then kept, so the sound plays once and the item can't be caught
    // later.
    item.turnDirection = burger.contains({box.left(), y}) ? 1 : burger.contains({box.right(), y}) ? -1 : 0;
    if (item.turnDirection != 0)
        play(MISS_SOUND);
    return false;
}

void Game::take(const std::string& ingredient)
{
    Node& layer = _burger->add(ingredient);
    layer.setScale(1.12f, 0.7f);
    layer.tween(0.25, {.scale = 1, .ease = Ease::ELASTIC_OUT});
    // The top bun isn't part of the recipe. It ends the level, with success only if nothing is
    // still wanted.
    if (ingredient == TOP_BUN)
        return finish(_recipe.isComplete());

    const bool isWanted = _recipe.take(ingredient);
    _recipeBoard->update(_recipe);
    report(UPDATE_SCORE, isWanted, _burger->toStage({}));
    // The new layer is already counted here, and right and wrong layers count alike: with a recipe
    // of 4 pieces, the wrong one that makes 7 layers spoils the burger.
    if (isWanted || !_recipe.isSpoilt(_burger->getNumberOfIngredients()))
        return;
    _burger->tween(LEAN_TIME, {.rotation = 0.3f, .ease = Ease::QUAD_IN});
    finish(false, LEAN_TIME);
}

void Game::finish(bool isSuccess, double delay)
{
    // Play stops at once, even if the result is delayed, so the level can't finish twice while the
    // burger leans.
    _isPlaying = false;
    after(delay, [this, isSuccess] { play(isSuccess ? SoundManager::SUCCESS : SoundManager::FAIL); });
    const Point place = _burger->toStage({});
    raiseAfter(delay, LEVEL_COMPLETE,
               {{"result", isSuccess ? SUCCESS : FAIL}, {"x", place.x}, {"y", place.y}});
}

} // namespace zurirazadodado
