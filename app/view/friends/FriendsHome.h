#pragma once

#include "app/view/menu/HomeTab.h"
#include "stage/controls/TextArea.h"
#include "stage/controls/TextInput.h"

namespace friends
{

// The players' message board. The home menu keeps it hidden; whoever shows it must call connect().
class FriendsHome : public menu::HomeTab
{
public:
    FriendsHome(int tabIndex, float sheetHeight);

    // Shows all messages there are, then each new one.
    void connect();

private:
    void send();

    stage::Ref<stage::TextArea> _messages;
    stage::Ref<stage::TextInput> _input;
};

} // namespace friends
