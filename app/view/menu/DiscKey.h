#pragma once

#include "stage/controls/Button.h"

namespace menu
{

// A key with an icon on a disc, on a dark background that fades out to the right. Text on its face should
// begin beside the disc, at x = the key's height.
class DiscKey : public stage::Button
{
public:
    struct Look
    {
        const char* icon;
        stage::Size size;
        float discWidth;
        stage::Color discColor, iconColor;
    };
    explicit DiscKey(const Look& look);
};

} // namespace menu
