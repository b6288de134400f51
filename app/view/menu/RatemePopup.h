#pragma once

#include "app/view/base/BasePopup.h"

namespace menu
{

// Asks the player to rate the app.
class RatemePopup : public BasePopup
{
public:
    RatemePopup();
};

} // namespace menu
