/*
 * Fills the beach with shuffled umbrellas and lets the player collect them in threes. A tap goes
 * to `pick()`, which gathers umbrellas of one kind in `_chosenUmbrellas` and ends in
 * `launchChosen()` or `rejectChoice()`. Both lock the beach, because their delayed steps still
 * need that list, and unlock it after emptying the list.
 */
#include "app/activity/observation/tilemaster/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace tilemaster
{

namespace
{

constexpr std::size_t GROUP_NUMBER = 3; // how many umbrellas fly off together
constexpr double ANIM_TIME = 0.3;
constexpr double DELAY_TIME = 0.2; // from the start of one flying umbrella to the next

} // namespace

void Game::initViews()
{
    constexpr float BEACH_Y = BaseDashBoard::BOARD_HEIGHT;
    constexpr float TILE_SIZE = Umbrella::TILE_SIZE;
    const float height = Stage::get().height() - BEACH_Y;
    // Half a row fits at the lower edge: on a long beach, it hints that there is more below.
    const float rowHeight = height / (std::floor(height / TILE_SIZE) + 0.5f);
    // A height of 3.8 tiles gives rows of 3.8 / 3.5, about 1.09 tiles, so `gapY` is 0.09 of a
    // tile.
    _beach = add<Scroller>(Stage::WIDTH, height,
                           ScrollerLayout{.columns = static_cast<int>(Stage::WIDTH / TILE_SIZE),
                                          .gapY = rowHeight - TILE_SIZE,
                                          .cellSize = Size{TILE_SIZE, TILE_SIZE}});
    _beach->setY(BEACH_Y);
    _beach->allowTwoThumbs();
    _flyingUmbrellas = add<Node>();
    _flyingUmbrellas->setTouchable(false);
}

void Game::prepare(int level)
{
    constexpr double OPENING_SPAN = 0.3; // from the first umbrella to the last
    constexpr float FRAME_RATE = 30;
    _chosenUmbrellas.clear();
    _flyingUmbrellas->removeChildren();
    _beach->clearItems();
    // Undoes a lock that a launch or a rejected choice may have left.
    _beach->setTouchable(true);

    // `types`: umbrella kinds; `rockets`: umbrellas of each kind; `angle`: radians that they turn per frame
    const LevelData data = document().level(level);
    // Two types with three rockets each give 0, 0, 0, 1, 1, 1 before the shuffle.
    std::vector<int> kinds;
    for (int kind = 0; kind < data["types"].integer(); ++kind)
        kinds.insert(kinds.end(), data["rockets"].integer(), kind);
    Random& random = Stage::get().random();
    random.shuffle(kinds);
    // Turns radians per frame into radians per second: 0.1 becomes 3.
    const float spin = FRAME_RATE * static_cast<float>(data["angle"].number());
    // The number of umbrellas already on the beach serves as the index. With 30 umbrellas the step
    // is 0.01 s, and the last one opens after 0.29 s.
    const double delayStep = OPENING_SPAN / static_cast<double>(kinds.size());
    for (const int kind : kinds)
        addUmbrella(kind, random.next() > 0.5 ? spin : -spin,
                    delayStep * static_cast<double>(_beach->items().size()));
    arriveIn(OPENING_SPAN + Umbrella::OPENING_TIME);
}

void Game::addUmbrella(int kind, float spin, double delay)
{
    const auto umbrella = make<Umbrella>(content(), kind, spin);
    umbrella->onTouch(
        [this, &umbrella = *umbrella](const Touch& touch)
        {
            if (touch.ended())
                pick(umbrella);
        });
    umbrella->open(delay);
    _beach->addItem(umbrella);
}

void Game::pick(Umbrella& umbrella)
{
    // A second tap on a chosen umbrella takes it back.
    if (std::erase(_chosenUmbrellas, &umbrella) > 0)
    {
        umbrella.showChosen(false);
        return play(SoundManager::SELECT);
    }
    // Comparing with the first is enough, since an umbrella of another kind never gets into the
    // list.
    if (!_chosenUmbrellas.empty() && _chosenUmbrellas.front()->kind() != umbrella.kind())
        return rejectChoice();
    umbrella.showChosen(true);
    _chosenUmbrellas.emplace_back(&umbrella);
    if (_chosenUmbrellas.size() < GROUP_NUMBER)
        return play(SoundManager::SELECT);
    report(UPDATE_SCORE, true);
    launchChosen();
}

void Game::launchChosen()
{
    _beach->setTouchable(false);
    double delay = 0;
    for (const auto& umbrella : _chosenUmbrellas)
    {
        umbrella->changeParent(*_flyingUmbrellas);
        umbrella->tween(ANIM_TIME, {.y = -Umbrella::TILE_SIZE, .rotation = 2 * PI, .delay = delay});
        delay += DELAY_TIME;
    }
    // The three start at 0, 0.2 and 0.4 s, and `delay` ends at 0.6. So the gaps close after 0.9 s,
    // 0.2 s after the last flight ends.
    after(ANIM_TIME + delay, [this] { closeGaps(); });
    movesFor(ANIM_TIME + delay + Scroller::CLOSE_UP_TIME);
    // The chosen umbrellas still count as items until `closeGaps()` removes them, so equal sizes
    // mean that these were the last.
    if (_beach->items().size() == _chosenUmbrellas.size())
        raiseAfter(ANIM_TIME + delay, LEVEL_COMPLETE, true);
}

void Game::closeGaps()
{
    for (const auto& umbrella : _chosenUmbrellas)
        _beach->removeItem(*umbrella);
    _chosenUmbrellas.clear();
    _flyingUmbrellas->removeChildren();
    _beach->setTouchable(true);
}

void Game::rejectChoice()
{
    report(UPDATE_SCORE, false);
    _beach->setTouchable(false);
    // The earlier choices stay marked for 0.3 s and are then all dropped, so the player starts
    // again from none.
    after(ANIM_TIME,
          [this]
          {
              for (const auto& umbrella : _chosenUmbrellas)
                  umbrella->showChosen(false);
              _chosenUmbrellas.clear();
              _beach->setTouchable(true);
          });
}

} // namespace tilemaster
