#pragma once

#include "app/activity/observation/wordsearch/Board.h"
#include "app/activity/observation/wordsearch/TextCard.h"
#include "app/view/base/BaseGame.h"

namespace wordsearch
{

// A field of letters, and a list of the words that are hidden in it.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void initViews() override;
    void prepare(int level) override;

private:
    void judge(std::string word);

    Puzzle _puzzle;
    stage::Ref<Board> _board;
    stage::Ref<stage::Node> _wordList;
    std::vector<stage::Ref<TextCard>> _cards;
};

} // namespace wordsearch
