/*
 * Shows the player's progress in the challenge: stars on a gauge and as text, the top players, and
 * keys for the profile and the analyzer. The stars are read from the app's policy through a
 * calendar, not stored here. When a run ends, update(day, entry, run) records it, raises events
 * for what has changed, starts the upload and refreshes the display. The top players are refreshed
 * later, when a pending upload has ended.
 */
#include "app/view/challenge/Achievement.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/controller/ChallengeService.h"
#include "app/controller/FirebaseController.h"
#include "app/model/ChallengeCalendar.h"
#include "app/model/LMS.h"
#include "app/view/base/Notice.h"
#include "app/view/base/Sheet.h"
#include "app/view/menu/DiscKey.h"
#include "stage/Stage.h"

using namespace stage;

namespace challenge
{

namespace
{

constexpr float GAUGE_X = 410, BUTTON_HEIGHT = 60, TEXT_X = 60, FONT_SIZE = 24;
constexpr Color DISC_COLOR = 0x91982C, ICON_COLOR = 0x80FF80;

// Made anew for each use, so a read after record() sees the new stars.
ChallengeCalendar calendar()
{
    return ChallengeCalendar(AppState::get().policy);
}

int starsOf(const ChallengeCalendar& calendar)
{
    return calendar.element().integer("stars");
}

} // namespace

Achievement::Achievement(float height) : _height(height)
{
    add<Sheet>(BG_WIDTH, height, Fill{.color = BACK_COLOR})->setTouchable(false);
    _topPlayers = add<TopPlayers>();
    _topPlayers->setPosition(10, (height - TopPlayers::HEIGHT) / 2);
    addButtons();
    _gauge = add<Gauge>();
    // Truncated to a whole number: a height of 301 gives 113 instead of 113.5.
    _gauge->setPosition(GAUGE_X, std::trunc((height - 74) / 2));
    _gauge->setTouchable(false);
    _progressText = add<Text>("", TextStyle{.size = FONT_SIZE, .hasShadow = true});
    // Needs both the gauge and the progress text, so it must come after they are made.
    showStars();
    AppState::get().whenOnline(steps(), [this] { findLastMonthsRank(); });
    updateUserProfile();
}

void Achievement::addButtons()
{
    Node& profileFace = addButton(GAUGE_X, 368, "icon_nickname", LAUNCH_PROFILE);
    profileFace.add<Text>("Set Up Account", TextStyle{.size = FONT_SIZE, .color = 0xA9C4BF})
        ->setPosition(TEXT_X, 1);
    _nickname = profileFace.add<Text>(
        "",
        TextStyle{.size = FONT_SIZE, .color = ICON_COLOR, .width = 306, .height = 30, .shrinksToFit = true});
    _nickname->setPosition(TEXT_X, 28);
    _nickname->setName("nickname");

    addButton(GAUGE_X + 378, 256, "icon_bpi", LAUNCH_ANALYZER)
        .add<Text>(
            "Brain Analyzer",
            TextStyle{
                .size = FONT_SIZE, .color = ICON_COLOR, .height = BUTTON_HEIGHT, .alignY = AlignY::MIDDLE})
        ->setX(TEXT_X);
}

// Places a key on the lower edge and returns its face, to which the caller adds the captions. The
// lambda keeps only the pointer `eventName`, so pass a string that outlives the key, such as a
// constant.
Node& Achievement::addButton(float x, float width, const char* icon, const char* eventName)
{
    const auto button = add<menu::DiscKey>(menu::DiscKey::Look{.icon = icon,
                                                               .size = {width, BUTTON_HEIGHT},
                                                               .discWidth = 48,
                                                               .discColor = DISC_COLOR,
                                                               .iconColor = ICON_COLOR});
    button->setPosition(x, _height - BUTTON_HEIGHT);
    button->setName(eventName);
    button->onTriggered([this, eventName] { raise(eventName, {}, Bubbles::YES); });
    return button->face();
}

// Refreshes the display without recording a run; the overload below is the one that records.
void Achievement::update()
{
    showStars();
    findLastMonthsRank();
}

void Achievement::showStars()
{
    _gauge->show(starsOf(calendar()), calendar().possibleStars());
    showProgress(starsOf(calendar()));
}

void Achievement::findLastMonthsRank()
{
    ChallengeService::getInstance().findLastMonthsRank(steps(),
                                                       [this] { raise(UPDATE_BADGE, {}, Bubbles::YES); });
}

void Achievement::update(int day, const Xml& entry, const RunResult& run)
{
    findLastMonthsRank();
    // The old stars and the award count must be taken before record() changes the policy, or there
    // would be nothing to compare with.
    const int oldStars = starsOf(calendar());
    const auto countAwards = [] { return AppState::get().policy.child("badges").children("award").size(); };
    const std::size_t oldAwardCount = countAwards();
    // A result of 0 ends the update here: no database event, no upload, and the gauge stays as it
    // is.
    if (calendar().record(day, entry.attribute("no"), run.normalScore()) == 0)
        return;
    raise(UPDATE_DATABASE, {}, Bubbles::YES);
    // The badge event depends on the number of awards, not on the stars, so a run can raise the
    // first event without this one.
    if (countAwards() > oldAwardCount)
        raise(UPDATE_BADGE, {}, Bubbles::YES);

    const int newStars = starsOf(calendar());
    upload(oldStars, newStars);
    showProgress(newStars);
    _gauge->grow(newStars, calendar().possibleStars());
}

void Achievement::upload(int oldStars, int newStars)
{
    ChallengeService& service = ChallengeService::getInstance();
    service.upload(oldStars, newStars);
    // The wait is set up only if an upload is running after the call; otherwise neither the top
    // players nor CHALLENGE_UPDATED follow. The service is a singleton, so the lambda may hold it
    // by reference after this method returns.
    if (service.isUploading())
        steps().when([&service] { return !service.isUploading(); },
                     [this]
                     {
                         _topPlayers->update();
                         raise(CHALLENGE_UPDATED);
                     });
}

void Achievement::showProgress(int stars)
{
    constexpr float PADDING = 14;
    _progressText->setText("Progress: " + std::to_string(stars) + " / "
                           + std::to_string(calendar().possibleStars()));
    // The width changes with the digits, so the text is set first and then placed with its right
    // edge 14 from the sheet's edge.
    _progressText->setPosition(BG_WIDTH - PADDING - _progressText->width(),
                               _height - _progressText->height());
}

void Achievement::updateUserProfile()
{
    _nickname->setText(FirebaseController::getInstance().nickname());
}

void Achievement::showGuideMessage()
{
    constexpr double STAY_TIME = 2;
    const auto notice =
        add<Notice>("Change your nickname here.", Notice::Look{.color = WHITE, .size = 24, .padding = 14});
    // A notice's origin is its centre, so half its width is added to line its left edge up with
    // the profile key. Its middle lies one key height above the top of the keys.
    notice->setPosition(GAUGE_X + notice->width() / 2, _height - 2 * BUTTON_HEIGHT);
    // Waits two seconds, fades for 0.4 and then removes the notice. The lambda takes a plain
    // reference, because a Ref held in the notice's own timeline would make the notice own itself.
    notice->timeline().wait(STAY_TIME).move(
        *notice, 0.4, {.alpha = 0, .then = [&notice = *notice] { notice.removeFromParent(); }});
}

void Achievement::onNewUser()
{
    constexpr int HIGHEST_USER_NUMBER = 999;
    FirebaseController& cloud = FirebaseController::getInstance();
    KeyValueStore& store = ResourceManager::getInstance().appSO();
    store.set("nickname", cloud.getUniqueNickname());
    store.flush();
    if (cloud.isLoggedIn())
    {
        // The account is changed as a copy and set back whole, which keeps its other fields.
        Json account = cloud.loggedUserData();
        // Adding 1 makes the numbers run from 1 to 999 instead of from 0.
        account["user_id"] = "user_" + std::to_string(1 + Stage::get().random().below(HIGHEST_USER_NUMBER));
        cloud.setLoggedUserData(std::move(account));
    }
    LMS::getInstance().setRankingKey({});
    // Comes last, so that the key shows the name after the new one has been stored.
    updateUserProfile();
}

} // namespace challenge
