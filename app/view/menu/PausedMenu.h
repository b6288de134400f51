#pragma once

#include "stage/data/Xml.h"
#include "stage/display/Node.h"

namespace menu
{

// The page in place of a paused activity. It raises "change" with the choice as `type`: "resume" or "quit".
class PausedMenu : public stage::Node
{
public:
    explicit PausedMenu(const stage::Xml& policy);
};

} // namespace menu
