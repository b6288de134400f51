#pragma once

#include "Image.h"

struct Area
{
    int x = 0, y = 0, width = 0, height = 0;
};

// The largest rectangle of a picture through which nothing shines.
Area solidPart(const Image& image);
