#pragma once

#include "stage/display/Filter.h"
#include "stage/display/Node.h"

constexpr stage::Color CHOSEN_GLOW = 0xFFFF00;

// Shows by a glow that the player has chosen a piece, or holds it.
//     setChosen(*ball, true);     setChosen(*ball, false);
inline void setChosen(stage::Node& piece, bool isChosen, stage::Color glow = CHOSEN_GLOW)
{
    if (isChosen)
        piece.setFilter(stage::Filter::glow({.color = glow, .blur = 8, .strength = 2}));
    else
        piece.clearFilter();
}
