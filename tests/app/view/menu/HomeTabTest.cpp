/*
 * Puts two overlapping tabs on a bare stage and checks which of them shows its sheet and which
 * reacts to a tap on its header. Tab is a minimal HomeTab whose sheet holds one text.
 */
#include "app/view/menu/HomeTab.h"

#include "app/AppState.h"
#include "stage/Stage.h"
#include "stage/text/Text.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

struct Tab : menu::HomeTab
{
    explicit Tab(int tabIndex) : menu::HomeTab({.caption = "Tab " + std::to_string(tabIndex)}, tabIndex, 500)
    {
        content().add<Text>("Sheet " + std::to_string(tabIndex));
    }
};

} // namespace

TEST(HomeTabTest, OnlyTheHeaderOfATabBehindCanBeChosen)
{
    const Stage stage(Stage::Options{});
    AppState::get().assets = make<Assets>();
    Player player;
    std::string chosenTabs;
    for (int tabIndex : {0, 1})
    {
        const auto tab = Stage::get().root().add<Tab>(tabIndex);
        // The tab only reports the choice. Nothing here calls setChosen() in return, so tab 1
        // stays in front.
        tab->on(menu::HomeTab::SELECT,
                [&chosenTabs, tabIndex](auto&) { chosenTabs += std::to_string(tabIndex); });
        tab->setChosen(tabIndex == 1);
    }
    EXPECT_TRUE(player.sees("Sheet 1"));
    EXPECT_FALSE(player.sees("Sheet 0"));

    player.tap("Tab 1");
    player.tap("Tab 0");
    // Tapping the header of the tab in front raises no event.
    EXPECT_EQ(chosenTabs, "0");
    AppState::get().assets = nullptr;
}
