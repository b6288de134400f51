#pragma once

#include "stage/display/Node.h"

// The banner that closes a run: two veils slide together and the words "Training Completed" drop onto them.
// While it shows, nothing beneath it can be touched.
class GameoverPopup : public stage::Node
{
public:
    explicit GameoverPopup(float y); // the middle of the words
};
