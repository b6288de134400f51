#pragma once

#include "app/view/analyzer/CategoryBPI.h"
#include "app/view/analyzer/MenuKey.h"
#include "app/view/analyzer/Overall.h"

namespace analyzer
{

// Where the player stands: a page for the overall brain performance index (BPI) and one for each category,
// chosen from a menu. It raises "cancel" to be closed, and "launch_activity" when the player chooses a game,
// see menu::GameKey.
class Analyzer : public stage::Node
{
public:
    static constexpr float TITLE_HEIGHT = 64;

    Analyzer();

    // Updates and shows the page that was chosen last.
    void open();

private:
    void addTitle();
    void addMenu();
    void choosePage(const std::string& name);

    std::vector<stage::Ref<MenuKey>> _menuKeys;
    std::string _currMenu;
    stage::Ref<Overall> _overall;
    stage::Ref<CategoryBPI> _category;
};

} // namespace analyzer
