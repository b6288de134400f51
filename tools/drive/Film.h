#pragma once

#include "stage/assets/Pixels.h"

#include <vector>

// Shrinks frames of equal size and lays them out in rows. The result is about as wide as one frame was.
stage::Pixels filmStrip(const std::vector<stage::Pixels>& frames);
