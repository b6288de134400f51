/*
 * Connects the rules in Table with the cards on the screen. prepare() deals a new table, taps
 * select or remove cards, and the deal key turns the stock. A card's number in the deal is its
 * index in _cards and also its name in Table, so both must be filled from the same deal. Each
 * removal changes the table first and then animates the card; the removal that empties the pyramid
 * ends the level.
 */
#include "app/activity/attention/rido13/Game.h"

#include "app/activity/attention/rido13/Baize.h"
#include "app/view/base/BaseDashBoard.h"

using namespace stage;

namespace rido13
{

namespace
{

// The first is reported once per removal, so a king brings as much as a pair.
constexpr int REMOVAL_SCORE = 5, PYRAMID_SCORE = 100;
constexpr double DEAL_TIME = 0.5;
constexpr double DEAL_DELAY = 0.02; // from one card to the next

// A pyramid of six cards and a stock of three. The pairs can be removed in one order only.
const Deal PRACTICE_DEAL = {"card_diamond_13", "card_spade_12",  "card_clover_1",
                            "card_heart_5",    "card_diamond_7", "card_clover_11",
                            "card_heart_8",    "card_spade_2",   "card_clover_6"};

} // namespace

// The order of adding is the order of drawing: the tray and the stock's ring lie below the card
// layer, so cards in the stock cover the ring.
void Game::initViews()
{
    add<Baize>(content());
    _field = add<Node>();
    addTray();
    _stockRing = _field->add<Shape>();
    _stockRing->ring({}, 42, {.thickness = 5});
    _cardLayer = _field->add<Node>();
}

// Adds the tray below the pyramid, with the deal key and the place of the waste pile.
void Game::addTray()
{
    // The pyramid of seven rows reaches 416 below the board: 6 rows of 48 plus a card's height of
    // 128. The tray is centred in what remains below.
    constexpr float WIDTH = 308, HEIGHT = 160, PADDING = 16,
                    PYRAMID_BOTTOM = BaseDashBoard::BOARD_HEIGHT + 416;
    _tray = _field->add<Node>();
    _tray->setPosition((Stage::WIDTH - WIDTH) / 2,
                       PYRAMID_BOTTOM + (Stage::get().height() - PYRAMID_BOTTOM - HEIGHT) / 2);
    _tray->add<Shape>()->rect({0, 0, WIDTH, HEIGHT}, {.color = 0x004040, .alpha = 0.8f}, Radii::all(8));
    const auto wasteFrame = _tray->add<Image>(texture("placeholder"));
    wasteFrame->alignPivot();
    wasteFrame->setPosition(WIDTH - PADDING - 4 - Card::WIDTH / 2, HEIGHT / 2);
    // The cards lie in _field, not in the tray, so the place is converted to the field's
    // coordinates. The tray must have its position by now.
    _wasteMiddle = _tray->position() + wasteFrame->position();

    _dealKey = _tray->add<Button>(texture("btn_deal"));
    _dealKey->setPosition((WIDTH - _dealKey->width()) / 2, PADDING);
    _dealKey->onTriggered([this] { turnStock(); });
}

void Game::prepare(int)
{
    constexpr float STOCK_MARGIN = 132; // from the practice's stock to the screen's lower edge
    // finishPyramid() leaves the field without touches, so each deal has to turn them on again.
    _field->setTouchable(true);
    _tray->setVisible(!isInstruction());
    _dealKey->setEnabled(true);
    // Mirrors the waste pile's place across the middle of the stage, which puts the stock at the
    // left end of the centred tray.
    _stockMiddle = isInstruction() ? Point{Stage::WIDTH / 2, Stage::get().height() - STOCK_MARGIN}
                                   : Point{Stage::WIDTH - _wasteMiddle.x, _wasteMiddle.y};
    _stockRing->setPosition(_stockMiddle);

    const Deal deal = isInstruction() ? PRACTICE_DEAL : shuffledDeal(Stage::get().random());
    _table = Table(deal, rowCount());
    _selected = {};
    _cardLayer->removeChildren();
    _cards.clear();
    for (const std::string& face : deal)
    {
        const int number = static_cast<int>(_cards.size());
        const auto card = _cardLayer->add<Card>(content(), face);
        // Each later card goes below the earlier ones, so the stock's top card, which comes first
        // in the deal, is drawn on top.
        card->toBack();
        card->setPosition(_stockMiddle);
        card->onTouch(
            [this, number](const Touch& touch)
            {
                if (touch.ended())
                    tap(number);
            });
        _cards.push_back(card);
    }
    dealPyramid();
}

void Game::dealPyramid()
{
    const int size = Table::pyramidSize(rowCount());
    for (int card = 0; card < size; ++card)
    {
        const Point place = placeInPyramid(card);
        // Reverses the stacking for the pyramid: later rows must cover the rows above them.
        _cards[card]->toTop();
        _cards[card]->tween(DEAL_TIME, {.x = place.x, .y = place.y, .delay = card * DEAL_DELAY});
    }
    after(0, [this] { play(SoundManager::SHUFFLE); }); // plays only once no page covers the table
    // Covers the last card's delay and its flight.
    arriveIn(DEAL_TIME + size * DEAL_DELAY);
}

Point Game::placeInPyramid(int card) const
{
    constexpr float COLUMN_DISTANCE = 135, ROW_DISTANCE = 48;
    const float top = isInstruction() ? Stage::get().height() / 5 : BaseDashBoard::BOARD_HEIGHT;
    const int row = Table::rowOf(card);
    // Centres each row. Cards 3, 4 and 5 form row 2 and get -1, 0 and 1, while cards 1 and 2 in
    // row 1 get -0.5 and 0.5, between the columns of the next row.
    const float columnsFromMiddle = static_cast<float>(Table::columnOf(card)) - static_cast<float>(row) / 2;
    return {Stage::WIDTH / 2 + COLUMN_DISTANCE * columnsFromMiddle,
            top + Card::HEIGHT / 2 + ROW_DISTANCE * static_cast<float>(row)};
}

void Game::tap(int card)
{
    // Also turns away covered cards in the stock and the waste.
    if (!_table.isFree(card))
        return;
    if (_table.isKing(card))
        remove({card});
    else if (!_selected)
    {
        play(SoundManager::SELECT);
        select(card);
    }
    else if (const int selectedCard = *_selected; _table.isPair(selectedCard, card))
    {
        // Clears the selection while the card is still in play; selectedCard is a copy, so it
        // outlasts this.
        select({});
        remove({selectedCard, card});
    }
    else
        select({});
}

void Game::select(std::optional<int> card)
{
    if (_selected)
        _cards[*_selected]->setSelected(false);
    _selected = card;
    if (_selected)
        _cards[*_selected]->setSelected(true);
}

void Game::remove(const std::vector<int>& cards)
{
    play(SoundManager::CORRECT);
    // Cards fly away from each other, a king to the nearer side.
    const float otherX = cards.size() == 1 ? Stage::WIDTH / 2 : _cards[cards.back()]->x();
    // With both cards at the same x, or a king right in the middle, the first goes to the right.
    const bool isFirstToLeft = _cards[cards.front()]->x() < otherX;
    for (const int card : cards)
    {
        _table.remove(card);
        // The first card takes the chosen side and the second the opposite one. Both stay in
        // _cards, so the numbers of the others don't shift.
        flyAway(*_cards[card], (card == cards.front()) == isFirstToLeft);
    }
    raise(UPDATE_SCORE, {{"result", SUCCESS}, {"score", REMOVAL_SCORE}});
    if (_table.isCleared())
        finishPyramid();
}

void Game::flyAway(Card& card, bool isToLeft)
{
    constexpr float RADIUS = 100;
    // The arc's centre lies 100 to one side, so the half circle starts at the card's place and
    // ends 200 away on that side.
    const float centerOffset = isToLeft ? -RADIUS : RADIUS;
    // A card in flight must not catch touches meant for those it uncovers.
    card.setTouchable(false);
    card.toTop();
    card.tween(DEAL_TIME,
               {.alpha = 0,
                .arc = Arc{.center = card.position() + Point{centerOffset, 0},
                           .radius = RADIUS,
                           .from = isToLeft ? 0 : -PI,
                           .to = isToLeft ? -PI : 0},
                .then = [&card] { card.removeFromParent(); }});
}

void Game::finishPyramid()
{
    // Blocks taps and the deal key, both inside the field, until the next prepare(). The bonus and
    // the end of the level wait for the last cards to fly off.
    _field->setTouchable(false);
    after(DEAL_TIME, [this] { play(SoundManager::CORRECT); });
    raiseAfter(DEAL_TIME, UPDATE_SCORE, {{"result", SUCCESS}, {"score", PYRAMID_SCORE}});
    raiseAfter(DEAL_TIME, LEVEL_COMPLETE, true);
}

void Game::turnStock()
{
    constexpr double RETURN_TIME = DEAL_TIME / 2;
    // The selected card may be about to be covered or moved.
    select({});
    // Must be read before the table turns, since that fills the empty stock again.
    const bool isWasteReturning = _table.stock().empty();
    if (isWasteReturning && _table.waste().empty())
        return _dealKey->setEnabled(false);

    _table.turnStock();
    double endTime = 0;
    const auto slide = [&](int number, Point place, double slideTime, double delay)
    {
        Card& card = *_cards[number];
        // Only x changes, as both piles lie at the same height. A card comes to the top when its
        // own slide starts, not when it is scheduled.
        card.tween(slideTime, {.x = place.x, .delay = delay, .onStart = [&card] { card.toTop(); }});
        endTime = delay + slideTime;
    };
    // The table has turned already, so the card to move is now the waste's top one. When the waste
    // returns, the stock is walked from its bottom card up, and the last to arrive is its new top
    // card.
    if (!isWasteReturning)
        slide(_table.waste().back(), _wasteMiddle, DEAL_TIME, 0);
    else
        for (int i = 0; const int card : _table.stock())
            slide(card, _stockMiddle, RETURN_TIME, DEAL_DELAY * i++);
    // Keeps taps and further turns out until the last slide is over: for ten returning cards, 9 *
    // 0.02 + 0.25 = 0.43 seconds.
    _field->setTouchable(false);
    after(endTime, [this] { _field->setTouchable(true); });
}

} // namespace rido13
