#pragma once

#include "app/kit/Chosen.h"

#include <functional>

// What a game says about a piece that the finger drags. All of it may be left out.
struct Drag
{
    // Called when the piece is lifted. May move it to another layer, with changeParent().
    std::function<void()> lifted;
    // Called when the piece is dropped, also where it was lifted.
    std::function<void()> dropped;

    // Returns where the piece's position may be; asked when it is lifted. A rectangle without height lets it
    // slide sideways only. Without `bounds`, it may be anywhere on the screen.
    std::function<stage::Rect()> bounds;
    // For a piece that goes from cell to cell: returns the position to which it glides instead of `wanted`.
    std::function<stage::Point(stage::Point wanted)> snap;

    bool glows = true; // while it is held; not for pieces with a filter of their own
    // How far above the finger the piece comes to hang, in stage units, so that small ones can be laid
    // exactly. The finger slips out from under it as it sets off.
    float heightAboveFinger = 0;
};

// Lets the finger lift a piece, drag it and drop it. When the touch is cancelled, by another finger or a
// pause, the piece returns to where it was, or to where it was going when it was caught; but one with
// `bounds` or `snap` is dropped where it is.
//     makeDraggable(*piece, {.lifted = [this] { play(SoundManager::SELECT); },
//                            .dropped = [this, &piece = *piece] { judge(piece); }});
// While it must not be moved, make it untouchable.
void makeDraggable(stage::Node& piece, Drag drag);
