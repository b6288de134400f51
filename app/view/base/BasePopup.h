#pragma once

#include "stage/controls/Button.h"
#include "stage/text/Text.h"

// A question on a wooden board, with a key for yes and one for no. Nothing behind it can be touched. It
// raises "select_button" with the answer as `type`, "submit" or "cancel". The listener has to remove or
// hide the popup.
class BasePopup : public stage::Node
{
public:
    static constexpr const char* SELECT_BUTTON = "select_button";
    static constexpr const char* SUBMIT = "submit";
    static constexpr const char* CANCEL = "cancel";
    static constexpr stage::Color INK = 0x822E09;

    explicit BasePopup(const std::string& question, const std::string& submitText = "OK",
                       const std::string& cancelText = "CANCEL");

protected:
    static stage::Rect board();

    stage::Ref<stage::Text> _question;

private:
    void addKey(const std::string& caption, stage::Rect area, stage::Color color, const char* answer);
};
