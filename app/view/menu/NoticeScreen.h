#pragma once

#include "stage/data/Json.h"
#include "stage/display/Node.h"

namespace menu
{

// A page for messages to the player, which have no look yet.
class NoticeScreen : public stage::Node
{
public:
    NoticeScreen();

    void update(const stage::Json& messages) {}
};

} // namespace menu
