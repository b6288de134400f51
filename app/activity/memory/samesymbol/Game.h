#pragma once

#include "app/activity/memory/samesymbol/SymbolCard.h"
#include "app/activity/memory/samesymbol/SymbolOrder.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace samesymbol
{

// Card after card drops in, and the player says whether it shows the same symbol as the card before. The game
// has a single level, which only the clock ends; in the how-to-play, the first answer ends it.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    stage::Ref<stage::Button> addKey(const char* caption, stage::Color color, float x, bool saysSame);
    stage::Ref<SymbolCard> addCard(int symbol);
    void dropNextCard();
    void answer(const stage::Button& key, bool saysSame);

    SymbolOrder _order{shared<Symbols>().count(), stage::Stage::get().random()};
    stage::Ref<stage::Node> _cards;
    stage::Ref<SymbolCard> _card; // the newest card
    int _previousSymbol = 0;
    stage::Ref<stage::Button> _yesKey, _noKey;
    bool _isAsking = false;
};

} // namespace samesymbol
