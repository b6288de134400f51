/*
 * Deals shuffled pairs of cards into a grid and judges the player's taps two at a time. The
 * constructor lays the cards out untouchable, and turnAllDown() opens them for play. From then on
 * onTapped() keeps the first card of a couple in _firstCard and compares the second with it, which
 * leaves both up or sends them back through turnDown().
 */
#include "app/activity/memory/findtwins/PlayGround.h"

#include "app/view/base/BaseGame.h"
#include "stage/Stage.h"

using namespace stage;

namespace findtwins
{

PlayGround::PlayGround(Ref<GameContent> content, int cols, int rows)
    : GameNode(std::move(content)), _pairsLeft(cols * rows / 2)
{
    constexpr float GAP = 20;
    const auto pictures = textures("card_");
    const auto back = texture("backcard");
    for (int i = 0; i < cols * rows; ++i)
        _cards.push_back({add<FlipKey>(pictures[i / 2], back), i / 2});
    // Has to come before the listeners are set: they hold references to elements of _cards, so the
    // vector mustn't be reordered or grow afterwards.
    Stage::get().random().shuffle(_cards);
    for (int i = 0; i < cols * rows; ++i)
    {
        const Card& card = _cards[i];
        const auto col = static_cast<float>(i % cols), row = static_cast<float>(i / cols);
        card.key->setPosition((col + 0.5f) * back->width() + col * GAP,
                              (row + 0.5f) * back->height() + row * GAP);
        card.key->setTouchable(false);
        card.key->onTriggered([this, &card] { onTapped(card); });
    }
}

void PlayGround::turnAllDown()
{
    for (const Card& card : _cards)
        turnDown(*card.key);
}

void PlayGround::turnDown(FlipKey& key)
{
    key.flip(FlipKey::Side::BACK);
    key.setTouchable(true);
}

void PlayGround::onTapped(const Card& card)
{
    card.key->setTouchable(false);
    card.key->flip(FlipKey::Side::FRONT);
    if (!_firstCard)
    {
        play(SoundManager::SELECT);
        _firstCard = &card;
        return;
    }

    // Cleared at once, so a tap on another card during LOOK_TIME begins a new couple.
    const Card& firstCard = *std::exchange(_firstCard, nullptr);
    const bool areTwins = card.pictureNumber == firstCard.pictureNumber;
    if (!areTwins)
        after(LOOK_TIME,
              [this, &firstCard, &card]
              {
                  turnDown(*firstCard.key);
                  turnDown(*card.key);
              });
    else if (--_pairsLeft == 0)
        raise(BaseGame::LEVEL_COMPLETE);
    report(BaseGame::UPDATE_SCORE, areTwins, toStage(card.key->position()));
}

} // namespace findtwins
