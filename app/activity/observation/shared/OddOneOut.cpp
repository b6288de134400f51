/*
 * Leads a deal from the leaving of the old pieces to the tap that decides it. Derived classes
 * supply the movements through `bringIn()` and `sendAway()`, and hand over their pieces with
 * `addPiece()`.
 */
#include "app/activity/observation/shared/OddOneOut.h"

#include "app/view/base/RisingMark.h"
#include "stage/display/Image.h"

using namespace stage;

namespace observation
{

void OddOneOut::initViews()
{
    _pieces = add<Node>();
}

void OddOneOut::prepare(int level)
{
    const double leaveTime = isInstruction() ? 1 : 2; // until the next pieces come
    // An empty board, as at the first deal, needs no wait.
    const double waitTime = _pieces->childCount() > 0 ? leaveTime : 0;
    sendAllAway();
    after(waitTime,
          [this, level]
          {
              // The game may have ended during the wait; then no new pieces come.
              if (isOver())
                  return;
              play(SoundManager::SHUFFLE);
              bringIn(level);
          });
    arriveIn(waitTime);
}

void OddOneOut::sendAllAway()
{
    const auto leavingPieces = _pieces->children();
    for (int i = 0; i < static_cast<int>(leavingPieces.size()); ++i)
        sendAway(*leavingPieces[i], i);
}

void OddOneOut::clearGame()
{
    _pieces->removeChildren();
}

// A tap counts even if the piece moves away from under the finger.
void OddOneOut::addPiece(const Ref<Node>& piece, bool isOdd)
{
    _pieces->add(piece)->onTouch(
        [this, &piece = *piece, isOdd](const Touch& touch)
        {
            if (touch.ended())
                decide(piece, isOdd);
        });
}

void OddOneOut::decide(const Node& piece, bool isOdd)
{
    constexpr float MARK_RISE = 100;
    const auto mark = make<Image>(texture(isOdd ? "icon_correct" : "icon_wrong"));
    add<RisingMark>(mark, MARK_RISE)->setPosition(piece.position());
    // A wrong tap completes the deal as well; `isOdd` tells the listener which it was.
    report(LEVEL_COMPLETE, isOdd);
}

} // namespace observation
