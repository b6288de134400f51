#pragma once

#include "app/kit/FlipKey.h"
#include "app/view/base/GameNode.h"

namespace findtwins
{

// Rows of cards, two of each picture, which lie face up until turnAllDown(). Then the player turns up two
// cards at a time, and they stay up if they match. Raises UPDATE_SCORE for every two cards turned up, and
// LEVEL_COMPLETE when the last pair is found.
class PlayGround : public GameNode
{
public:
    static constexpr double LOOK_TIME = 1; // for the two cards just turned up

    PlayGround(stage::Ref<GameContent> content, int cols, int rows);

    void turnAllDown();

private:
    struct Card
    {
        stage::Ref<FlipKey> key;
        int pictureNumber;
    };

    void onTapped(const Card& card);
    void turnDown(FlipKey& key);

    std::vector<Card> _cards;
    const Card* _firstCard = nullptr; // null unless the next tap turns up a second card
    int _pairsLeft;
};

} // namespace findtwins
