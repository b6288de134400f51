/*
 * Builds the tile of one month and adds its awards as they come. The constructor makes the fixed
 * parts: sheet, headings, shelf and the empty place for a ribbon. showAward then decides whether
 * an award is new and known, and passes it to addMedal or addCup. _shownPrizes records what the
 * tile already bears, so the same list of awards can be passed in again without doubling anything.
 */
#include "app/view/awards/AwardsMonthly.h"

#include "app/AppState.h"
#include "app/model/ChallengeCalendar.h"
#include "app/model/DateText.h"
#include "app/model/UpperCase.h"
#include "app/view/base/Sheet.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

#include <algorithm>

using namespace stage;

namespace awards
{

namespace
{

constexpr Color BG_COLOR = 0x1A5486, FONT_COLOR = 0x9DD9E5;
constexpr float PADDING = 10, SHELF_Y = 43;
constexpr const char *CHALLENGE_PRIZE = "challenge", *BEST_MEDAL = "diamond";

Ref<Image> makePicture(const std::string& name)
{
    return make<Image>(AppState::get().assets->texture(name));
}

// `month` counts from 0. at() throws if it is out of range.
std::string abbreviation(int month)
{
    return upperCase(std::string(MONTHS.at(month)).substr(0, 3));
}

} // namespace

AwardsMonthly::AwardsMonthly(int year, int month) : _year(year), _month(month)
{
    add<Sheet>(WIDTH, HEIGHT, Fill{.color = BG_COLOR, .toAlpha = 0.85f});
    // Both headings use the same box and height; the alignment alone sends them to opposite edges.
    const auto addText = [this](const std::string& words, Align align)
    {
        add<Text>(words,
                  TextStyle{.size = 24, .color = FONT_COLOR, .width = WIDTH - 2 * PADDING, .align = align})
            ->setPosition(PADDING, 3);
    };
    addText(abbreviation(month), Align::LEFT);
    addText(std::to_string(year), Align::RIGHT);

    const auto shelf = add(makePicture("shelf"));
    shelf->setPosition((WIDTH - shelf->width()) / 2, SHELF_Y);
    _medals = add<Node>();
    _medals->setY(SHELF_Y + 3);
    _ribbonPlace = add(makePicture("perfect_place"));
    _ribbonPlace->alignPivot(0.5f, 1);
    _ribbonPlace->setPosition(WIDTH / 2, HEIGHT - 3);
}

bool AwardsMonthly::isMonthOf(const Xml& award) const
{
    return award.integer("year") == _year && award.integer("month") == _month;
}

void AwardsMonthly::showAward(const Xml& award)
{
    const std::string prize = award.attribute("prize");
    const bool isMedal = std::ranges::any_of(ChallengeCalendar::MEDALS,
                                             [&](const auto& medal) { return medal.prize == prize; });
    // Skips a prize that the tile already shows, and prizes that are neither a medal nor the
    // challenge cup. A month therefore shows one cup at most, with the rank of the first award
    // that arrives.
    if (std::ranges::count(_shownPrizes, prize) > 0 || (!isMedal && prize != CHALLENGE_PRIZE))
        return;
    _shownPrizes.push_back(prize);
    isMedal ? addMedal(prize) : addCup(award.integer("rank"));
}

void AwardsMonthly::addMedal(const std::string& prize)
{
    const auto medal = _medals->add(makePicture("icon_" + prize));
    // The new medal is already counted, hence the - 1: the third medal of width 40 goes to x 80.
    // This relies on medals of equal width. The row has then grown, so it is centred again.
    medal->setX(medal->width() * (_medals->childCount() - 1));
    _medals->setX((WIDTH - _medals->width()) / 2);
    if (prize != BEST_MEDAL)
        return;
    // The best medal also earns the ribbon, which takes over the position of its empty place. Both
    // have their pivot at the middle of the bottom edge, so they line up. As a prize is accepted
    // once, the place is removed once.
    const auto ribbon = add(makePicture("icon_perfect"));
    ribbon->alignPivot(0.5f, 1);
    ribbon->setPosition(_ribbonPlace->position());
    _ribbonPlace->removeFromParent();
}

void AwardsMonthly::addCup(int rank)
{
    const auto cupWithRank = add<Node>();
    const auto cup = cupWithRank->add(makePicture("icon_challenge"));
    const auto rankText = cupWithRank->add<Text>(
        std::to_string(rank),
        TextStyle{.size = 32, .height = cup->height(), .alignY = AlignY::MIDDLE, .hasShadow = true});
    rankText->setX(cup->width());
    // The group can be centred only after the rank stands beside the cup, since its width includes
    // both. It stays at y 0, between the month and the year.
    cupWithRank->setX(std::floor((WIDTH - cupWithRank->width()) / 2));
}

} // namespace awards
