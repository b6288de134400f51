#pragma once

#include "stage/controls/Button.h"

namespace allgames
{

// A tile that leads to another of our apps. No grid shows one yet.
class CSPromotion : public stage::Button
{
public:
    CSPromotion();
};

} // namespace allgames
