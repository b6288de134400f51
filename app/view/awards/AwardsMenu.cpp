/*
 * Divides the sheet into two halves: the badges on the left at full height, the ranking and the
 * distribution graph stacked on the right. The constructor makes and places these parts, and
 * update refreshes the three of them. The two init methods add keys at the lower edge through
 * addButton; a key does nothing itself but raises a bubbling event for an ancestor to handle.
 */
#include "app/view/awards/AwardsMenu.h"

#include "app/controller/FirebaseController.h"
#include "app/model/DateText.h"
#include "app/view/base/Colors.h"
#include "app/view/menu/DiscKey.h"
#include "stage/Stage.h"

using namespace stage;

namespace awards
{

namespace
{

constexpr float HALF_WIDTH = menu::HomeTab::WIDTH / 2;
constexpr float HEADING_HEIGHT = 48, GAP = 15; // GAP is also the margin at the bottom
constexpr float PROFILE_BUTTON_WIDTH = 384;

} // namespace

AwardsMenu::AwardsMenu(int tabIndex, float sheetHeight)
    : HomeTab({.caption = "Awards",
               .icon = "icon_awards",
               .color = 0x00355F,
               .lineColor = 0x489FCE,
               .screenView = "Menu_Awards"},
              tabIndex, sheetHeight)
{
    constexpr float BADGES_X = 40, RANKING_X = HALF_WIDTH + 60;
    // Rounding down keeps the lower right part on a whole coordinate. For a sheet 800 high, height
    // is 800 - 48 - 15 = 737 and halfHeight is 368.
    const float height = sheetHeight - HEADING_HEIGHT - GAP, halfHeight = std::floor(height / 2);
    addHeading("My Badges", 0);
    // Being narrower by BADGES_X, the container ends exactly at the middle of the sheet.
    _allAwards = content().add<AwardsContainer>(HALF_WIDTH - BADGES_X, height);
    _allAwards->setPosition(BADGES_X, HEADING_HEIGHT);

    const Date today = Stage::get().date();
    // MONTHS is indexed from 0, so month 3 reads MONTHS[2]. The month is written once here; update
    // doesn't touch the heading.
    addHeading("World Brains", HALF_WIDTH)
        ->append(std::string(" ") + MONTHS[today.month - 1] + " " + std::to_string(today.year),
                 {.color = WHITE});
    _leaderboard = content().add<ChallengeLeaderScreen>(halfHeight);
    _leaderboard->setPosition(RANKING_X, HEADING_HEIGHT);
    // The graph gives up GAP of its height for the space above it. In the example it starts at 48
    // + 368 + 15 = 431 and ends at 784, just within the bottom margin that begins at 785.
    _graph = content().add<NormalDistributionGraph>(score::RankingList::WIDTH, halfHeight - GAP);
    _graph->setPosition(RANKING_X, HEADING_HEIGHT + halfHeight + GAP);
}

// The text box is half the sheet wide, so `x` picks the half over which the words are centred. The
// text is returned so that the caller can append to it.
Ref<Text> AwardsMenu::addHeading(const std::string& words, float x)
{
    const auto heading = content().add<Text>(words,
                                             TextStyle{.size = 24,
                                                       .color = colors::TITLE,
                                                       .width = HALF_WIDTH,
                                                       .height = HEADING_HEIGHT,
                                                       .align = Align::CENTER,
                                                       .alignY = AlignY::MIDDLE,
                                                       .hasShadow = true});
    heading->setX(x);
    return heading;
}

// The nickname is read when the key is made; update doesn't renew it.
void AwardsMenu::initProfileButton()
{
    addButton("launch_profile", "icon_nickname", 0, PROFILE_BUTTON_WIDTH,
              FirebaseController::getInstance().nickname());
}

void AwardsMenu::initAnalyzerButton()
{
    // Starts where the profile key ends, so the two keys stand side by side without a gap.
    addButton("launch_analyzer", "icon_bpi", PROFILE_BUTTON_WIDTH, 256, "My Brain");
}

// The key's callback keeps the `event` pointer, not a copy of its characters, so pass a string
// that outlives the key, such as a literal.
void AwardsMenu::addButton(const char* event, const char* icon, float x, float width,
                           const std::string& words)
{
    constexpr float HEIGHT = 64;
    constexpr Color ICON_COLOR = 0x00FFFF;
    const auto button = content().add<menu::DiscKey>(menu::DiscKey::Look{.icon = icon,
                                                                         .size = {width, HEIGHT},
                                                                         .discWidth = 56,
                                                                         .discColor = 0x336699,
                                                                         .iconColor = ICON_COLOR});
    button->setPosition(x, sheetHeight() - HEIGHT);
    button->face()
        .add<Text>(words,
                   TextStyle{.size = 24,
                             .color = ICON_COLOR,
                             .width = width - HEIGHT,
                             .height = HEIGHT,
                             .alignY = AlignY::MIDDLE,
                             .shrinksToFit = true})
        ->setX(HEIGHT);
    button->onTriggered([this, event] { raise(event, {}, Bubbles::YES); });
}

void AwardsMenu::update()
{
    _allAwards->update();
    _leaderboard->update();
    _graph->update();
}

} // namespace awards
