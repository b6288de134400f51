#include "app/view/menu/MainMenu.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/view/allgames/AllGames.h"
#include "app/view/base/Colors.h"
#include "app/view/menu/HomeLayout.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

using namespace stage;

namespace menu
{

namespace
{

constexpr float TAB_X = 20;
constexpr const char* SUBTITLE = "A clearer mind, a little every day";

} // namespace

MainMenu::MainMenu()
{
    const HomeLayout layout(Stage::get().height());
    addTitle(layout.titleHeight);
    addTab(make<allgames::AllGames>(0, layout.sheetHeight));
    for (const auto& tab : _tabs)
        tab->setPosition(TAB_X, layout.tabY);
    _tabs.front()->setChosen(true);
}

void MainMenu::addTitle(float height)
{
    const auto logo = add<Image>(AppState::get().assets->texture("icon_logo"));
    logo->setPosition(10, std::floor((height - logo->height()) / 2));
    const auto subtitle =
        add<Text>(SUBTITLE, TextStyle{.size = 36, .color = colors::TITLE, .hasShadow = true});
    subtitle->alignPivot(0, 0.5f);
    subtitle->setPosition(logo->bounds().right() + 20, height / 2);
}

void MainMenu::addTab(Ref<HomeTab> tab)
{
    tab->on(HomeTab::SELECT, [this, chosen = tab.get()](auto&) { choose(*chosen); });
    _tabs.push_back(add(std::move(tab)));
}

void MainMenu::choose(HomeTab& chosen)
{
    ResourceManager::getInstance().sendScreenView(chosen.screenView());
    for (const auto& tab : _tabs)
        tab->setChosen(tab == &chosen);
    chosen.toTop();
}

} // namespace menu
