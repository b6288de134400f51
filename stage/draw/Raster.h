#pragma once

#include "stage/assets/Pixels.h"
#include "stage/draw/PaintedPage.h"

#include <vector>

namespace stage
{

// Renders these drawings in software, one over the other, for code that reads the pixels. Slower than the
// GPU, but never waits for it.
Pixels rasterized(const std::vector<Drawing>& drawings, int width, int height,
                  const PaintedPage::Effects& effects = {});

} // namespace stage
