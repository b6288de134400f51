#include "app/activity/reasoning/dizivudevirazod/Game.h"

#include "app/kit/Draggable.h"
#include "app/model/UpperCase.h"
#include "app/view/base/Sheet.h"
#include "stage/Stage.h"
#include "stage/display/SlicedImage.h"

#include <algorithm>

using namespace stage;

namespace dizivudevirazod
{

namespace
{

constexpr float SHELF_X = 810;
constexpr float ROW_MIDDLE_X = SHELF_X / 2; // the posts and the rules are centred here

// The y at which the posts stand in the ground.
float groundY()
{
    return Stage::get().height() / 2 + 200;
}

Point positionOnShelf(int shelfPlace)
{
    constexpr int BAGS_PER_ROW = 3;
    constexpr float COLUMN_WIDTH = 140, ROW_HEIGHT = 200;
    return {SHELF_X + 70 + COLUMN_WIDTH * static_cast<float>(shelfPlace % BAGS_PER_ROW),
            groundY() - 246 + ROW_HEIGHT * static_cast<float>(shelfPlace / BAGS_PER_ROW)};
}

} // namespace

void Game::initVariables()
{
    for (const auto& picture : textures("item_"))
        _seedNames.push_back(upperCase(picture->name().substr(std::string("item_").size())));
}

void Game::initViews()
{
    addSubmitKey();
    const auto shelf = add<Image>(texture("shelf"));
    shelf->setPosition(SHELF_X, groundY() - shelf->height());
    _problemLayer = add<Node>();
}

void Game::prepare(int level)
{
    _problem.emplace(level, _seedNames, Stage::get().random());
    _problemLayer->removeChildren();
    addPosts();
    addRules();
    addBags();
    _submit->setEnabled(false);
    _problemLayer->tween(0.3, {.alpha = 1}); // the last problem may have faded out
    arriveIn(0);                             // seeds can be lifted at once
}

void Game::addPosts()
{
    constexpr float STEP = Post::WIDTH + 50;
    const int postCount = _problem->postCount();
    _row.assign(postCount, EMPTY);
    _posts.clear();
    for (int i = 0; i < postCount; ++i)
    {
        _posts.push_back(_problemLayer->add<Post>(content(), i + 1));
        _posts.back()->setPosition(
            ROW_MIDDLE_X + STEP * (static_cast<float>(i) - static_cast<float>(postCount - 1) / 2),
            groundY() - texture("post")->height());
    }
    if (const auto& plantedSeed = _problem->plantedSeed())
    {
        _posts[plantedSeed->post]->plant(plantedSeed->seed);
        _row[plantedSeed->post] = plantedSeed->seed;
    }
}

void Game::addRules()
{
    constexpr float TEXT_WIDTH = 540, MARGIN = 20;
    const auto texts = make<Node>();
    float y = 0;
    for (const std::string& ruleText : _problem->ruleTexts())
    {
        const auto text =
            texts->add<Text>(ruleText, TextStyle{.size = 28, .color = 0x3A3D3C, .width = TEXT_WIDTH});
        text->setY(y);
        y += text->height() + MARGIN;
    }
    const float width = TEXT_WIDTH + 2 * MARGIN, height = y + MARGIN;
    const Point corner = {ROW_MIDDLE_X - width / 2, Stage::get().height() / 4 - height / 2};
    constexpr float FRAME_WIDTH = 16;
    _problemLayer
        ->add<SlicedImage>(texture("sign"), Insets::all(32), width + 2 * FRAME_WIDTH,
                           height + 2 * FRAME_WIDTH)
        ->setPosition(corner - Point{FRAME_WIDTH, FRAME_WIDTH});
    const auto sheet = _problemLayer->add<Sheet>(width, height, Fill{.color = 0x8DBCAE});
    sheet->setPosition(corner);
    sheet->add(texts)->setPosition(MARGIN, MARGIN);
}

void Game::addSubmitKey()
{
    constexpr float WIDTH = 220, HEIGHT = 84;
    _submit = add<Button>(WIDTH, HEIGHT, 0x18785C);
    _submit->setCaption("SUBMIT", {.size = 36});
    _submit->setPosition((Stage::WIDTH - WIDTH) / 2, (groundY() + Stage::get().height() - HEIGHT) / 2);
    _submit->onTriggered([this] { submit(); });
}

void Game::addBags()
{
    std::vector<int> seeds = _problem->seedsToPlant();
    Stage::get().random().shuffle(seeds);
    _bags.clear();
    for (const int seed : seeds)
    {
        const auto bag = _problemLayer->add<SeedBag>(content(), seed);
        bag->setPosition(positionOnShelf(static_cast<int>(_bags.size())));
        _bags.push_back(bag);
        makeDraggable(*bag,
                      {.lifted = [this] { play(SoundManager::SELECT); },
                       .dropped = [this, &bag = *bag] { drop(bag); }});
    }
}

// Puts the bag on a post that it touches, in place of any bag there, or back on the shelf.
void Game::drop(SeedBag& bag)
{
    constexpr double LANDING_TIME = 0.2;
    std::ranges::replace(_row, bag.seed, EMPTY);
    const auto post = std::ranges::find_if(
        _posts, [&](const auto& post) { return post->bounds().intersects(bag.bounds()); });
    const auto postIndex = post - _posts.begin();
    const auto& plantedSeed = _problem->plantedSeed();
    if (post == _posts.end() || (plantedSeed && plantedSeed->post == postIndex))
    {
        play(SoundManager::WRONG);
        returnToShelf(bag);
    }
    else
    {
        play(SoundManager::SHUFFLE);
        for (const auto& other : _bags)
            if (other->seed == _row[postIndex])
                returnToShelf(*other);
        _row[postIndex] = bag.seed;
        bag.tween(LANDING_TIME, {.x = (*post)->x(), .y = (*post)->y()});
    }
    _submit->setEnabled(std::ranges::count(_row, EMPTY) == 0);
}

void Game::returnToShelf(SeedBag& bag)
{
    constexpr double RETURN_TIME = 0.5;
    const auto shelfPlace = std::ranges::find(_bags, &bag, &Ref<SeedBag>::get) - _bags.begin();
    const Point home = positionOnShelf(static_cast<int>(shelfPlace));
    bag.tween(RETURN_TIME, {.x = home.x, .y = home.y});
}

void Game::submit()
{
    constexpr double LOOK_TIME = 2, LEAVE_TIME = 1, PRACTICE_LOOK_TIME = 1.5;
    constexpr Point MARK_OFFSET = {40, -132}; // from a post to the upper right corner of its bag
    close();
    _submit->setEnabled(false);
    const auto verdict = _problem->judge(_row);
    for (const auto& [seed, isCorrect] : verdict.marks)
    {
        const auto postIndex = std::ranges::find(_row, seed) - _row.begin();
        _problemLayer->add<LastingMark>(texture(isCorrect ? "icon_correct" : "icon_wrong"))
            ->setPosition(_posts[postIndex]->position() + MARK_OFFSET);
    }
    report(UPDATE_SCORE, verdict.isCorrect, toStage({SHELF_X - 65, groundY()}));
    if (isInstruction())
        return raiseAfter(PRACTICE_LOOK_TIME, LEVEL_COMPLETE, verdict.isCorrect);
    after(LOOK_TIME,
          [this]
          {
              if (!isOver())
                  _problemLayer->tween(LEAVE_TIME, {.alpha = 0});
          });
    raiseAfter(LOOK_TIME + LEAVE_TIME, LEVEL_COMPLETE, verdict.isCorrect);
}

} // namespace dizivudevirazod
