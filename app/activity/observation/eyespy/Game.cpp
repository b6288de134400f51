/*
 * Runs two piles side by side, one of things and one of words that name them. prepare() builds the
 * piles and shuffles both queues, init() starts the pouring, and placeItem() and placeWord() then
 * take from the queues until stop(). The name links the two sides: a word may fall only when its
 * thing is in sight, and a tapped thing looks for its word in the bin.
 */
#include "app/activity/observation/eyespy/Game.h"

#include "app/activity/observation/shared/WordBlock.h"
#include "app/kit/PileFrame.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

using namespace stage;

namespace eyespy
{

namespace
{

constexpr double ITEM_PLACE_TIME = 0.4;
constexpr double WORD_PLACE_TIME = 5;
constexpr int MIN_WORDS = 5; // if a find leaves fewer in the bin, the next word comes at once
constexpr float WORD_HEIGHT = 36;
constexpr Color LIGHT_ON_SLATE = 0x93A5FF;

constexpr float WALL_THICKNESS = PileFrame::THICKNESS;
constexpr float PILE_WIDTH = 800;
Rect pileArea()
{
    return {WALL_THICKNESS, 0, PILE_WIDTH, Stage::get().height() - WALL_THICKNESS};
}
Rect binArea()
{
    // Pile and bin share the wall between them, so only one thickness is added.
    const float x = pileArea().right() + WALL_THICKNESS;
    return {x, 0, Stage::WIDTH - WALL_THICKNESS - x, pileArea().height};
}
// How many things fit below the dashboard. Further things wait until one has been found.
int maxItems()
{
    constexpr float AREA_PER_ITEM = 10600; // including the gaps around the item
    // With 600 left below the dashboard, 800 * 600 / 10600 gives 45.3, so 45 things.
    return static_cast<int>(PILE_WIDTH * (pileArea().height - BaseDashBoard::BOARD_HEIGHT) / AREA_PER_ITEM);
}
int maxWords()
{
    // Rounded up: a bin 700 high holds 19.4 rows, so the twentieth word is the one that fills it.
    return static_cast<int>(std::ceil(binArea().height / WORD_HEIGHT));
}

} // namespace

void Game::initViews()
{
    const Rect bin = binArea();
    const float rowsHeight = static_cast<float>(maxWords()) * WORD_HEIGHT;
    const auto slate = add<TiledImage>(texture("word_row"), bin.width, rowsHeight);
    slate->setTouchable(false);
    // Aligned with the floor, so the rows match words stacked from below, and any part of a row
    // too many sticks out at the top.
    slate->setPosition(bin.x, bin.bottom() - rowsHeight);
    const auto light = add<Quad>(bin.width, bin.height);
    light->setTouchable(false);
    light->setPosition(bin.x, bin.y);
    light->setColors({LIGHT_ON_SLATE, SHADE, SHADE, SHADE});
    light->setCornerAlphas({0.45f, 0, 0, 0.4f});
    const auto drawing = add<Image>(texture("chalk_eye"));
    drawing->setTouchable(false);
    drawing->alignPivot();
    drawing->setPosition(bin.center());
    _pileLayer = add<Node>();
    // The frames are added after the pile layer and lie over it, so they must not take the taps.
    for (const Rect area : {binArea(), pileArea()})
        add<PileFrame>(content(), area)->setTouchable(false);
}

void Game::prepare(int)
{
    clearGame();
    _pile = _pileLayer->add<Pile>(pileArea(), ItemBlock::SIZE);
    _pile->onTapped([this](Node& item) { select(item); });
    _bin = _pileLayer->add<Pile>(binArea(), binArea().width);

    _items = ItemBlock::itemsOf(document());
    _words.clear();
    for (const auto& item : _items)
        _words.push_back(item.name);
    // Shuffled separately, so a word's turn doesn't depend on when its thing falls.
    Stage::get().random().shuffle(_items);
    Stage::get().random().shuffle(_words);
}

void Game::init(int)
{
    placeItem();
    _pile->pour(ITEM_PLACE_TIME, maxItems(), [this] { placeItem(); });
    _bin->pour(WORD_PLACE_TIME, maxWords(), [this] { placeWord(); });
}

void Game::stop()
{
    _pile->stopPouring();
    _bin->stopPouring();
}

void Game::clearGame()
{
    _pileLayer->removeChildren();
}

void Game::placeItem()
{
    if (_items.empty())
        return;
    const auto item = make<ItemBlock>(content(), _items.back());
    _items.pop_back();
    // The pile supplies the body, but only the block knows its outline.
    item->giveShape(*_pile->drop(item));
}

void Game::placeWord()
{
    const auto isInSight = [this](const std::string& word)
    {
        // Null if the thing is still waiting or already found. One that is still behind the
        // dashboard doesn't count either.
        const Node* const item = _pile->find(word);
        return item && item->y() > BaseDashBoard::BOARD_HEIGHT;
    };
    // If A, B, C, D wait and C is the first in sight, the queue turns to C, D, A, B and C falls.
    // With none in sight nothing falls, and the queue stays as it is.
    const auto nextWord = std::ranges::find_if(_words, isInSight);
    if (nextWord == _words.end())
        return;
    // Words whose things can't be seen yet go to the end of the queue.
    std::rotate(_words.begin(), nextWord, _words.end());
    const auto word = make<observation::WordBlock>(texture("texture_block"), _words.front(),
                                                   TextStyle{.size = 28, .color = BLACK});
    _words.erase(_words.begin());
    _bin->drop(word)->addBox(word->width(), WORD_HEIGHT);
    // Counted after the drop, so the word that reaches the limit ends the level.
    if (_bin->childCount() < maxWords())
        return;
    stop();
    raise(LEVEL_COMPLETE, false);
}

void Game::select(Node& item)
{
    play(SoundManager::SELECT);
    // Only words in the bin count: tapping a thing whose word is still waiting is a miss.
    Node* const word = _bin->find(item.name());
    if (word)
    {
        _pile->pop(item);
        _bin->pop(*word);
    }
    // After the pops `word` is only compared with null, as its node may be gone.
    report(UPDATE_SCORE, word != nullptr);
    if (word && _bin->childCount() < MIN_WORDS)
        placeWord();
}

} // namespace eyespy
