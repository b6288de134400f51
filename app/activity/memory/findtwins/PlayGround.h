#pragma once

#include "app/kit/FlipKey.h"
#include "app/view/base/GameNode.h"

namespace findtwins
{

// Rows of cards, two of each picture, which lie face up at first and then face down. The player turns them;
// two that match stay up. Raises the events of a board: UPDATE_SCORE for every two cards, and LEVEL_COMPLETE
// with the last pair.
class PlayGround : public GameNode
{
public:
    static constexpr double LOOK_TIME = 1; // at two cards that were turned

    PlayGround(stage::Ref<GameContent> content, int cols, int rows);

    void conceal();

private:
    struct Card
    {
        stage::Ref<FlipKey> key;
        int pictureNumber;
    };

    void onTapped(const Card& card);
    void turnDown(FlipKey& key);

    std::vector<Card> _cards;
    const Card* _chosen = nullptr; // the card that waits for its twin
    int _pairsLeft;
};

} // namespace findtwins
