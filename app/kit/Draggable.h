#pragma once

#include "app/kit/Chosen.h"

#include <functional>

// What a game says about a piece that the finger drags. All of it may be left out.
struct Drag
{
    // It may be brought to another layer here, with changeParent().
    std::function<void()> lifted;
    // Wherever it lies now, also where it was lifted.
    std::function<void()> dropped;

    // As a rule it may be anywhere on the screen. Where its way is limited, this says where its position may
    // be, asked when it is lifted: a rectangle without height lets it slide sideways only.
    std::function<stage::Rect()> room;
    // For what goes from place to place: the position it takes for the one the finger wants. It glides there.
    std::function<stage::Point(stage::Point wanted)> place;

    bool glows = true; // while it is held; not for pieces with a filter of their own
    // For small pieces that are laid exactly: so far above the finger, on the stage, it comes to hang. The
    // finger slips out from under it as it sets off.
    float hangs = 0;
};

// Lets the finger lift a piece, drag it and drop it. When the touch is taken away, by another finger or a
// pause, the piece lies where it was, or where it was going when it was caught; but one whose way is limited
// is dropped where it has come to.
//     makeDraggable(*piece, {.lifted = [this] { play(SoundManager::SELECT); },
//                            .dropped = [this, &piece = *piece] { judge(piece); }});
// While it must not be moved, make it untouchable.
void makeDraggable(stage::Node& piece, Drag drag);
