#pragma once

#include "app/activity/space/dozaderidura/Sightings.h"
#include "app/activity/space/dozaderidura/Spyglass.h"
#include "app/activity/space/dozaderidura/Symbol.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace dozaderidura
{

// A spyglass in which a condor shows for a moment, at higher levels with a symbol and dummies. The player
// touches where the condor was, then chooses the symbol. LEVEL_COMPLETE also carries the touch's `score`.
class Game : public BaseGame
{
public:
    explicit Game(stage::Ref<GameContent> content);

    // The valley by night, to lay over the darkened background.
    static stage::Ref<stage::Image> makeNight(const GameNode& game);
    // Shows the figures to remember. If called before the level begins, they stay until it begins.
    void revealFigures();

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    enum class State
    {
        SHOW,
        SELECT_BIRD,
        SELECT_SYMBOL,
        WAIT
    };

    void addKeys();
    stage::Ref<stage::Node> addFigure(stage::Ref<stage::Node> figure, stage::Point place);
    void conceal();
    void onTouch(const stage::Touch& touch);
    void selectPlace(stage::Point place);
    void selectSymbol(const std::string& name);
    void endLevel(bool isRight);

    Sightings _sightings;
    Ring<int> _symbolKinds;
    Ring<stage::Ref<stage::Texture>> _dummyPictures;

    State _state = State::SHOW;
    int _score = 0; // for the touch, 0 to 10
    stage::Ref<Spyglass> _spyglass;
    stage::Ref<stage::Node> _figures; // condor, symbol and dummies
    stage::Ref<stage::Node> _condor;
    stage::Ref<Symbol> _symbol;
    stage::Ref<stage::Node> _crosshair; // where the player aims
    stage::Ref<stage::Node> _keys;      // the symbols to choose from, in a ring
};

} // namespace dozaderidura
