#pragma once

#include "app/activity/thinking/vadidadu/PlayGround.h"
#include "app/activity/thinking/vadidadu/Stuff.h"
#include "app/view/base/BaseGame.h"

namespace vadidadu
{

// A meadow. At its left are the pieces to lay on it, at its right the keys that start and recall the dog.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    // Puts the dog back to its start, unless it has come home or stepped on lava.
    void recallDog();

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void layOut();
    void fitPlayGround();
    void addStuff(Tile tile, int quantity, float y);

    void select(Stuff& stuff);
    void showHint();
    void onTapped(Cell cell);
    void onPlay();
    void onEnd(bool isHome);
    void onCancel();

    stage::Json _data; // of the current level
    stage::Ref<PlayGround> _playground;
    stage::Ref<stage::Button> _playKey, _cancel;
    stage::Ref<stage::Node> _panel, _help;
    stage::Ref<stage::Text> _message;

    std::vector<stage::Ref<Stuff>> _stuffs;
    stage::Ref<Stuff> _selected;
    struct LaidPiece
    {
        stage::Ref<Stuff> stuff;
        Cell cell;
    };
    std::vector<LaidPiece> _history; // from the earliest to the latest
};

} // namespace vadidadu
