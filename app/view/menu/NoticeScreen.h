#pragma once

#include "stage/data/Json.h"
#include "stage/display/Node.h"

namespace menu
{

// A page for messages to the player. It doesn't show them yet.
class NoticeScreen : public stage::Node
{
public:
    NoticeScreen();

    void update(const stage::Json& messages) {}
};

} // namespace menu
