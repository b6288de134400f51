#pragma once

#include "Image.h"

// Takes from a wide background what the common veil of the play screen (see PlayScreen) will lay over it, so
// that players see it as it is drawn.
void takeVeil(Image& background);
