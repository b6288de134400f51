#pragma once

#include "stage/assets/Pixels.h"

#include <vector>

// Shrinks pictures of equal size and lays them out in rows. The result is about as wide as one picture.
stage::Pixels filmStrip(const std::vector<stage::Pixels>& frames);
