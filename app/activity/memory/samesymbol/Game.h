#pragma once

#include "app/activity/memory/samesymbol/SymbolCard.h"
#include "app/activity/memory/samesymbol/SymbolOrder.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace samesymbol
{

// Card after card drops in, and the player says whether it shows the same symbol as the card before. The
// board reports each answer and goes on by itself; in the how-to-play it ends with the first answer.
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
    void dropNext();
    void answer(const stage::Button& key, bool saysSame);

    SymbolOrder _order{shared<Symbols>().count(), stage::Stage::get().random()};
    stage::Ref<stage::Node> _cards;
    stage::Ref<SymbolCard> _card; // the newest card
    int _previousSymbol = 0;
    stage::Ref<stage::Button> _yesKey, _noKey;
    bool _isAsking = false;
};

} // namespace samesymbol
