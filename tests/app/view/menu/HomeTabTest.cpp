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
    explicit Tab(int place) : menu::HomeTab({.caption = "Tab " + std::to_string(place)}, place, 500)
    {
        content().add<Text>("Sheet " + std::to_string(place));
    }
};

} // namespace

TEST(HomeTabTest, OnlyTheHeaderOfATabBehindCanBeChosen)
{
    const Stage stage(Stage::Options{});
    AppState::get().assets = make<Assets>();
    Player player;
    std::string chosenPlaces;
    for (int place : {0, 1})
    {
        const auto tab = Stage::get().root().add<Tab>(place);
        tab->on(menu::HomeTab::SELECT,
                [&chosenPlaces, place](auto&) { chosenPlaces += std::to_string(place); });
        tab->setChosen(place == 1);
    }
    EXPECT_TRUE(player.sees("Sheet 1"));
    EXPECT_FALSE(player.sees("Sheet 0"));

    player.tap("Tab 1");
    player.tap("Tab 0");
    EXPECT_EQ(chosenPlaces, "0");
    AppState::get().assets = nullptr;
}
