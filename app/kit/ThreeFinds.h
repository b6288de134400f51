#pragma once

#include "app/view/base/BaseInstruction.h"

// The how-to-play of a game of finding and nothing else: the player tries the play board, and three finds
// open the way on, whatever goes wrong between them. Board::stop() is called then, so that nothing more
// falls.
template <class Board> class ThreeFinds : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        constexpr float TOP = 60; // where the dashboard is in play; captions cover nothing there
        _practice = practice<Board>({.background = Board::BACKGROUND, .captionY = TOP});
        scenes({{.isPractice = true, .open = [this] { _noFinds = 0; }}, {}});
    }

    void onUpdateScore(const stage::Event& event) override
    {
        constexpr int ENOUGH = 3;
        _noFinds += event["result"] == BaseGame::SUCCESS;
        if (_noFinds < ENOUGH)
            return;
        _practice->stop();
        solve();
    }

private:
    stage::Ref<Board> _practice;
    int _noFinds = 0;
};
