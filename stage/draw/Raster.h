#pragma once

#include "stage/assets/Pixels.h"
#include "stage/draw/PaintedPage.h"

#include <vector>

namespace stage
{

// What the graphics chip would make of these drawings, one over the other, reckoned here: for those who want
// to read the points of what was drawn. Slow beside the chip, and never waits for it.
Pixels rasterized(const std::vector<Drawing>& drawings, int width, int height,
                  const PaintedPage::Finish& finish = {});

} // namespace stage
