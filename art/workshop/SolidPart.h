#pragma once

#include "Image.h"

struct Area
{
    int x = 0, y = 0, width = 0, height = 0;
};

// The largest opaque rectangle of a picture.
Area solidPart(const Image& image);
