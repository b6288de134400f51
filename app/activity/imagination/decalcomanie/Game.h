#pragma once

#include "app/activity/imagination/decalcomanie/FlipCard.h"
#include "app/activity/imagination/decalcomanie/Page.h"
#include "app/activity/imagination/decalcomanie/Palette.h"
#include "app/activity/imagination/decalcomanie/Photo.h"
#include "app/view/base/BaseGame.h"

namespace decalcomanie
{

// A small symmetric picture to copy. The player paints its left half on one page; folding this page
// over prints the right half on the other. Then the faults are shown, one by one, and the board reports a
// `score` of up to 100.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    void submit();

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void layPrint(Page& page);
    void showPrint();
    void mark(Cell fault);

    Pattern _pattern;
    stage::Ref<Photo> _photo;
    stage::Ref<Palette> _palette;
    stage::Ref<FlipCard> _flipCard;
    stage::Ref<stage::Node> _print; // the mirrored copy on the right page
    stage::Ref<stage::Button> _submit;
};

} // namespace decalcomanie
