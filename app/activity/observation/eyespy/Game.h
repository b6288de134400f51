#pragma once

#include "app/activity/observation/eyespy/ItemBlock.h"
#include "app/kit/Pile.h"
#include "app/view/base/BaseGame.h"

namespace eyespy
{

// Things pile up at the left, words in a bin at the right. Tapping a thing that a word names removes both.
// Finds, misses and a full bin are reported.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    void stop() override;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;
    void clearGame() override;
    bool isLanding() const override { return !_pile->rests() || !_bin->rests(); }

private:
    void placeItem();
    void placeWord();
    void select(stage::Node& item);

    stage::Ref<stage::Node> _pileLayer;
    stage::Ref<Pile> _pile, _bin;
    std::vector<ItemBlock::Item> _items; // not yet dropped
    std::vector<std::string> _words;     // not yet dropped
};

} // namespace eyespy
