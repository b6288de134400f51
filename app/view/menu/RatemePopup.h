/*
 * Declares a popup that is complete once it is constructed.
 */
#pragma once

#include "app/view/base/BasePopup.h"

namespace menu
{

class RatemePopup : public BasePopup
{
public:
    RatemePopup();
};

} // namespace menu
