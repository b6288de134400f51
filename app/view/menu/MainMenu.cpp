/*
 * Assembles the home screen and coordinates its tabs, which don't know of each other. Each tab's
 * SELECT leads to choose(), which alone decides what is chosen, what lies in front and whether the
 * panel is seen. Events of the daily challenge, the calendar and the panel are handled here and
 * turned into calls on the other parts or into an event for the outside. showDay() sets the day
 * that later updates refer to, and also switches to the daily challenge.
 */
#include "app/view/menu/MainMenu.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/view/allgames/AllGames.h"
#include "app/view/base/Colors.h"
#include "app/view/friends/FriendsHome.h"
#include "app/view/menu/HomeLayout.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

#include <algorithm>

using namespace stage;

namespace menu
{

namespace
{

constexpr float TAB_X = 20;
constexpr const char* SUBTITLE = "A clearer mind, a little every day";

Xml calendarElement()
{
    return AppState::get().policy.child("calendar");
}

} // namespace

MainMenu::MainMenu()
{
    const HomeLayout layout(Stage::get().height());
    addTitle(layout.titleHeight);
    // Added before the tabs, so the bird lies behind them and the sheet covers what reaches below
    // its claws.
    addBird(layout.tabY + HomeLayout::HEADER_HEIGHT);
    _dailyChallenge = addTab(make<challenge::DailyChallenge>(0, layout.dailyHeight));
    _calendar = addTab(make<challenge::Calendar>(1, layout.sheetHeight));
    addTab(make<allgames::AllGames>(2, layout.sheetHeight));
    _awardsMenu = addTab(make<awards::AwardsMenu>(3, layout.sheetHeight));
    addTab(make<friends::FriendsHome>(4, layout.sheetHeight))->hide(); // not open to players yet
    for (const auto& tab : _tabs)
        tab->setPosition(TAB_X, layout.tabY);
    _achievement = add<challenge::Achievement>(layout.panelHeight);
    _achievement->setPosition(TAB_X, layout.panelY());

    // Raised again under the name that the game keys use, so a listener handles one event for both
    // and tells them apart by `source`.
    _dailyChallenge->on(challenge::DailyChallenge::LAUNCH_CHALLENGE,
                        [this](const Event& event) {
                            raise(Event{.name = "launch_activity",
                                        .data = {{"source", "challenge"}},
                                        .detail = event.detail});
                        });
    _calendar->on(challenge::Calendar::CHANGE_DAY,
                  [this](const Event& event)
                  {
                      // The event counts days from 1, while showDay() counts from 0: day 15
                      // becomes 14. A missing or zero day is ignored.
                      if (const int day = event["day"].integer(); day > 0)
                          showDay(day - 1);
                  });
    for (const char* event :
         {challenge::Achievement::UPDATE_BADGE, challenge::Achievement::CHALLENGE_UPDATED})
        _achievement->on(event, [this](auto&) { _awardsMenu->update(); });
    // Comes last, because it ends in choose(), which needs all the tabs and the panel.
    showDay(Stage::get().date().day - 1);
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

// The kestrel sits on the sheet's upper edge, right of the headers, and looks down at the games. While the
// account window is open, it sits on that window instead.
void MainMenu::addBird(float sheetY)
{
    constexpr float BIRD_X = 1150, BIRD_HEIGHT = 150;
    constexpr Point CLAWS = {0.34f, 0.94f}; // between the claws, as fractions of the picture's size
    _bird = add<Image>(AppState::get().assets->texture("kestrel"));
    _bird->alignPivot(CLAWS.x, CLAWS.y);
    // The claws are at 0.94 of the height, so a bird sheetY / 0.94 high just touches the screen's
    // top. For sheetY = 120 that gives about 127 instead of 150.
    _bird->setScale(std::min(BIRD_HEIGHT, sheetY / CLAWS.y) / _bird->height()); // keeps all of it in sight
    _bird->setPosition(BIRD_X, sheetY);
    _bird->setRotation(-0.14f); // puts both feet on the edge
    _bird->setFilter(Filter::shadow({.distance = 10, .color = SHADE, .alpha = 0.45f, .blur = 5}));
    _bird->setTouchable(false);
    on(challenge::Achievement::LAUNCH_PROFILE, [this](auto&) { _bird->hide(); });
}

template <class Tab> Ref<Tab> MainMenu::addTab(Ref<Tab> tab)
{
    // The handler refers to the tab by reference, not by a Ref of its own, so the tab doesn't hold
    // itself alive; `_tabs` keeps it.
    tab->on(HomeTab::SELECT,
            [this, &chosen = *tab](auto&)
            {
                ResourceManager::getInstance().sendScreenView(chosen.screenView());
                choose(chosen);
            });
    _tabs.push_back(tab);
    // Returns the tab's own type, so the constructor can store it as a DailyChallenge or Calendar,
    // though `_tabs` holds plain HomeTabs.
    return add(std::move(tab));
}

void MainMenu::choose(HomeTab& chosen)
{
    for (const auto& tab : _tabs)
        tab->setChosen(tab == &chosen);
    // Puts the chosen sheet over the lower ends of the other headers, which are drawn 10 lower.
    // The panel has to be raised after this, or the sheet would cover it.
    chosen.toTop();
    Stage::get().ignoreSecondTap();
    _achievement->setVisible(&chosen == _dailyChallenge.get());
    _achievement->toTop(); // its medals stand in front of the tab
}

void MainMenu::showDay(int day)
{
    // The day is stored even if the calendar has no entry for it. In that case the daily challenge
    // keeps its former content, but is still chosen.
    _currDay = day;
    const auto days = calendarElement().children("challenge");
    if (day < static_cast<int>(days.size()))
        _dailyChallenge->update(days[day]);
    else
        logLine("The calendar has no day " + std::to_string(day + 1) + ".");
    choose(*_dailyChallenge);
}

void MainMenu::updateAchievement(const Xml& entry, const RunResult& run)
{
    _dailyChallenge->updateScore(entry, run.normalScore()); // before the calendar gets the new stars
    // The awards tab isn't updated here: it follows when the panel raises one of the events bound
    // in the constructor.
    _achievement->update(_currDay, entry, run);
    _calendar->update(_currDay);
}

void MainMenu::onAccountClosed()
{
    _achievement->updateUserProfile();
    // Brings back the bird that the LAUNCH_PROFILE handler in addBird() has hidden.
    _bird->show();
}

void MainMenu::update()
{
    // Keeps the day but reads its entry afresh; it also leaves the daily challenge chosen,
    // whichever tab was open.
    showDay(_currDay);
    _calendar->update();
    _achievement->update();
    _awardsMenu->update();
}

} // namespace menu
