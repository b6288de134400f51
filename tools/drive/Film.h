#pragma once

#include "stage/assets/Pixels.h"

#include <vector>

// Pictures of one size side by side, row by row, each as much smaller as it takes: the whole is as wide as
// one of them was.
stage::Pixels filmStrip(const std::vector<stage::Pixels>& frames);
