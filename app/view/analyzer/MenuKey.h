#pragma once

#include "stage/controls/Button.h"

namespace analyzer
{

// An entry of the analyzer's menu. The current one is pushed in and points at its page.
class MenuKey : public stage::Button
{
public:
    static constexpr float WIDTH = 328, HEIGHT = 64;
    static constexpr stage::Color COLOR = 0x529535;

    // `name` also chooses the icon.
    MenuKey(const std::string& name, const std::string& caption);

    void setCurrent(bool isCurrent);

private:
    stage::Ref<stage::Shape> _ground;
    stage::Ref<stage::Node> _glow;
};

} // namespace analyzer
