#pragma once

#include "stage/controls/Button.h"

namespace menu
{

// An icon on a disc, on a dark ground that fades out to the right. Words on its face stand beside the disc,
// from as far right as the key is high.
class DiscKey : public stage::Button
{
public:
    struct Look
    {
        const char* icon;
        stage::Size size;
        float disc; // its width
        stage::Color discColor, iconColor;
    };
    explicit DiscKey(const Look& look);
};

} // namespace menu
