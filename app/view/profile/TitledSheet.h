#pragma once

#include "stage/display/Node.h"

#include <string>

namespace profile
{

// A titled sheet in the middle of the screen, on a dark veil that takes every touch.
class TitledSheet : public stage::Node
{
public:
    static constexpr float TITLE_HEIGHT = 64;

    TitledSheet(stage::Size size, const std::string& title);

protected:
    // The sheet itself; (0, 0) is its upper left corner.
    stage::Node& sheet() { return *_sheet; }

private:
    stage::Ref<stage::Node> _sheet;
};

} // namespace profile
