#pragma once

#include "app/kit/Chosen.h"

#include <functional>

// How a piece behaves that the finger drags. All members are optional.
struct Drag
{
    // Called when the piece is lifted. May move it to another layer, with changeParent().
    std::function<void()> lifted;
    // Called when the piece is dropped, even at the place where it was lifted.
    std::function<void()> dropped;

    // Returns the area in which the piece's position must stay; called when the piece is lifted. With a
    // height of 0 the piece slides sideways only. Without `bounds`, it may be anywhere on the screen.
    std::function<stage::Rect()> bounds;
    // For a piece that goes from cell to cell: returns where it glides when the finger drags it to
    // `wantedPosition`.
    std::function<stage::Point(stage::Point wantedPosition)> snap;

    bool glows = true; // while it is held; set it to false for pieces with a filter of their own
    // How far above the finger the piece hangs, in stage units, so that the finger doesn't hide small pieces.
    // The piece gets there gradually, as the finger moves.
    float heightAboveFinger = 0;
};

// Lets the finger lift a piece, drag it and drop it. When another finger or a pause cancels the touch, the
// piece goes back to its place, or to where it was heading when it was lifted. A piece with `bounds` or
// `snap` is dropped where it is instead.
//     makeDraggable(*piece, {.lifted = [this] { play(SoundManager::SELECT); },
//                            .dropped = [this, &piece = *piece] { judge(piece); }});
// While the piece must not be moved, make it untouchable.
void makeDraggable(stage::Node& piece, Drag drag);
