#pragma once

#include "app/view/base/BasePopup.h"
#include "stage/data/Json.h"

namespace menu
{

// Tells the player that there is a newer edition of the app, and which games it adds. The popup raises
// "submit_update" if the player wants to update, and closes with either answer.
class UpdatePopup : public BasePopup
{
public:
    static constexpr const char* SUBMIT_UPDATE = "submit_update";

    // `newGames` is a list of {name: description}.
    explicit UpdatePopup(const stage::Json& newGames);
};

} // namespace menu
