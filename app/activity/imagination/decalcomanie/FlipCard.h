#pragma once

#include "app/activity/imagination/decalcomanie/Pattern.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Canvas.h"
#include "stage/display/Card.h"

#include <functional>

namespace decalcomanie
{

// The page that the player paints, which folds over onto the page at its right. Positioned by the middle of
// the fold.
class FlipCard : public GameNode
{
public:
    FlipCard(stage::Ref<GameContent> content, std::function<int()> brushColor);

    // Opens the page and clears it.
    void restart();
    const Pattern& painting() const { return _painting; }
    // The picture as painted; the board also shows it mirrored.
    const stage::Ref<stage::Canvas>& canvas() const { return _canvas; }
    void hideGrid() { _grid->hide(); }
    void markFault(Cell cell);

    static stage::Motion foldingOver() { return {.turn = stage::PI, .ease = stage::Ease::LINEAR}; }
    static stage::Motion unfolding() { return {.turn = 0, .ease = stage::Ease::LINEAR}; }
    stage::Node& card() const { return *_card; }

private:
    void onTouch(const stage::Touch& touch);
    void paint(Cell cell);

    std::function<int()> _brushColor;
    std::vector<stage::Ref<stage::Texture>> _colors;
    Pattern _painting;
    stage::Ref<stage::Canvas> _canvas;
    stage::Ref<stage::Card> _card;
    stage::Ref<stage::Node> _field; // the part to paint; parent of the nodes below
    stage::Ref<stage::Node> _grid, _faultMarks;
    stage::Ref<stage::Node> _cellMark; // on the cell under the finger
};

} // namespace decalcomanie
