#pragma once

#include "stage/assets/Pixels.h"

#include <vector>

// Puts pictures of one size side by side, row by row, and shrinks them: the whole is as wide as one of them
// was.
stage::Pixels filmStrip(const std::vector<stage::Pixels>& frames);
