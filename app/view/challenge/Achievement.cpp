#include "app/view/challenge/Achievement.h"

#include "app/AppState.h"
#include "app/controller/ChallengeService.h"
#include "app/controller/FirebaseController.h"
#include "app/model/ChallengeCalendar.h"
#include "app/view/base/Sheet.h"
#include "stage/controls/Button.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace challenge
{

namespace
{

constexpr float GAUGE_X = 410, BUTTON_HEIGHT = 56, FONT_SIZE = 24;
constexpr Color DISC_COLOR = 0x91982C, ICON_COLOR = 0x80FF80, PILL_COLOR = 0x00201D;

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
    _gauge->setPosition(GAUGE_X, std::trunc((height - 74) / 2));
    _gauge->setTouchable(false);
    _progress = add<Text>("", TextStyle{.size = FONT_SIZE, .hasShadow = true});
    update();
    updateUserProfile();
}

void Achievement::addButtons()
{
    const auto profile = addButton(GAUGE_X, 368, "icon_nickname", LAUNCH_PROFILE);
    profile->add<Text>("Setup Account", TextStyle{.size = FONT_SIZE, .color = 0x808080})
        ->setPosition(BUTTON_HEIGHT, -3);
    _nickname = profile->add<Text>(
        "",
        TextStyle{.size = FONT_SIZE, .color = ICON_COLOR, .width = 306, .height = 30, .shrinksToFit = true});
    _nickname->setPosition(BUTTON_HEIGHT, 24);
    _nickname->setName("nickname");

    const auto analyzer = addButton(GAUGE_X + 378, 256, "icon_bpi", LAUNCH_ANALYZER);
    analyzer
        ->add<Text>(
            "Brain Analyzer",
            TextStyle{
                .size = FONT_SIZE, .color = ICON_COLOR, .height = BUTTON_HEIGHT, .alignY = AlignY::MIDDLE})
        ->setX(BUTTON_HEIGHT);
}

// An icon on a disc, on a dark ground that fades out to the right.
Ref<Node> Achievement::addButton(float x, float width, const char* icon, const char* event)
{
    constexpr float MIDDLE = BUTTON_HEIGHT / 2, DISC = 24;
    const auto face = make<Node>();
    face->add<Quad>(width, BUTTON_HEIGHT, WHITE, 0.f);
    const auto ground = face->add<Quad>(width / 2, 2 * DISC, PILL_COLOR);
    ground->setCornerAlphas({.topLeft = 0.5f, .topRight = 0, .bottomLeft = 0.5f, .bottomRight = 0});
    ground->setPosition(MIDDLE, MIDDLE - DISC);
    face->add<Shape>()->circle({MIDDLE, MIDDLE}, DISC, {.color = DISC_COLOR});
    const auto image = face->add<Image>(AppState::get().assets->texture(icon));
    image->setTint(ICON_COLOR);
    image->alignPivot();
    image->setScale(32 / image->height());
    image->setPosition(MIDDLE, MIDDLE);

    const auto button = add<Button>(face);
    button->setPosition(x, _height - BUTTON_HEIGHT);
    button->setName(event);
    button->onTriggered([this, event] { raise(event, {}, Bubbles::YES); });
    return face;
}

void Achievement::update()
{
    _gauge->show(starsOf(calendar()), calendar().possibleStars());
    showProgress(starsOf(calendar()));
    ChallengeService::getInstance().findLastRank(steps(), [this] { raise(UPDATE_BADGE, {}, Bubbles::YES); });
}

void Achievement::update(int day, const Xml& entry, const RunResult& run)
{
    const int before = starsOf(calendar());
    const auto noAwards = [] { return AppState::get().policy.child("badges").children("award").size(); };
    const std::size_t noAwardsBefore = noAwards();
    if (calendar().record(day, entry.attribute("no"), run.normalScore()) == 0)
        return;
    raise(UPDATE_DATABASE, {}, Bubbles::YES);
    if (noAwards() > noAwardsBefore)
        raise(UPDATE_BADGE, {}, Bubbles::YES);

    const int after = starsOf(calendar());
    upload(before, after);
    showProgress(after);
    _gauge->grow(after, calendar().possibleStars());
}

void Achievement::upload(int oldStars, int newStars)
{
    ChallengeService& service = ChallengeService::getInstance();
    service.upload(oldStars, newStars);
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
    constexpr float AIR = 14;
    _progress->setText("Progress: " + std::to_string(stars) + " / "
                       + std::to_string(calendar().possibleStars()));
    _progress->setPosition(BG_WIDTH - AIR - _progress->width(), _height - _progress->height());
}

void Achievement::updateUserProfile()
{
    _nickname->setText(FirebaseController::getInstance().nickname());
}

} // namespace challenge
