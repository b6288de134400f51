/*
 * Draws a tile with a game's picture, name, category and stars, and swaps the stars when a run
 * earns more. update() rebuilds the whole tile: the entry says which game it is and how it went,
 * while the picture and the names come from the game's catalogue entry in the policy. _stars is
 * the icon now in the header, and is null while the tile has no game. showStars() replaces that
 * icon at once, updateScore() with a fade.
 */
#include "app/view/challenge/GameOfTheDay.h"

#include "app/AppState.h"
#include "app/model/ActivityKey.h"
#include "app/model/ChallengeCalendar.h"
#include "app/model/PolicyDocument.h"
#include "app/view/base/SheetShadow.h"
#include "app/view/menu/GamePicture.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

#include <array>

using namespace stage;

namespace challenge
{

namespace
{

// Both tables are read with the tile's index, without a check, so they need a colour for each of
// the day's games.
constexpr std::array<Color, 5> BACK_COLORS = {0xCE3E3C, 0xFC8B00, 0x73B610, 0x1EB9E9, 0xA55DE7};
constexpr std::array<Color, 5> DIFFICULTY_COLORS = {0x912C2A, 0xB16200, 0x51800B, 0x1582A4, 0x7441A2};
constexpr float HEADER_HEIGHT = 60, CORNER_RADIUS = 14;
constexpr float MIDDLE_X = GameOfTheDay::BG_WIDTH / 2;
constexpr float ICON_Y = 140;                       // the picture's middle
constexpr float ACTIVITY_Y = 210, CATEGORY_Y = 270; // the texts' upper edges
constexpr float TEXT_SIZE = 24;

} // namespace

GameOfTheDay::GameOfTheDay(int index) : _index(index)
{
    setPivot(MIDDLE_X, BG_HEIGHT / 2);
    update({});
}

void GameOfTheDay::update(const Xml& entry)
{
    _entry = entry;
    // The old icon goes with the other children. If _stars kept it, showStars() on a tile that has
    // become blank would take it for the current one.
    _stars = nullptr;
    removeChildren();
    const Rect area{0, 0, BG_WIDTH, BG_HEIGHT};
    add<SheetShadow>(area);
    const auto background = add<Shape>();
    background->rect(area, {.color = BACK_COLORS[_index]}, Radii::all(CORNER_RADIUS));
    background->rect({0, 0, BG_WIDTH, HEADER_HEIGHT}, {.color = DIFFICULTY_COLORS[_index]},
                     {.topLeft = CORNER_RADIUS, .topRight = CORNER_RADIUS});
    // A shadow below the header, which fades from a quarter to nothing within 6.
    background->rect({0, HEADER_HEIGHT, BG_WIDTH, 6}, {.color = SHADE, .alpha = 0.25f, .toAlpha = 0});
    background->rect({10, 250, BG_WIDTH - 20, 2}, {.color = WHITE});
    add<SlicedImage>(AppState::get().assets->texture("sheet_light")->part({12, 12, 96, 96}), Insets::all(32),
                     BG_WIDTH, BG_HEIGHT);

    const Xml catalogueEntry =
        AppState::get().policy.child("source").child("activity", "no", entry.attribute("no"));
    // Without a matching catalogue entry, the tile stays a coloured blank and _stars stays null.
    if (!catalogueEntry)
        return;
    const auto picture = add<menu::GamePicture>(catalogueEntry.attribute("no"));
    // Whatever the picture's own width, it takes up 0.9 * 200 = 180 of the tile.
    picture->setScale(BG_WIDTH * 0.9f / menu::GamePicture::WIDTH);
    picture->setPosition((BG_WIDTH - picture->width()) / 2, ICON_Y - picture->height() / 2);
    const auto addLine = [this](const std::string& words, float y)
    {
        // The text box is 192 wide and starts at 4, which leaves 4 free on either side. A name too
        // long for it is set smaller.
        add<Text>(words,
                  TextStyle{.size = TEXT_SIZE,
                            .width = BG_WIDTH - 8,
                            .height = TEXT_SIZE * 1.5f,
                            .align = Align::CENTER,
                            .hasShadow = true,
                            .shrinksToFit = true})
            ->setPosition(4, y);
    };
    addLine(PolicyDocument::shownName(catalogueEntry), ACTIVITY_Y);
    addLine(shownCategory(ActivityKey::ofEntry(catalogueEntry).category), CATEGORY_Y);
    // The icon for no stars comes first. Only a completed game has it replaced, by the stars for
    // its recorded score.
    _stars = add(makeStars(0));
    if (entry.attribute("complete") == "true")
        showStars(entry.integer("score"));
}

void GameOfTheDay::showStars(int normalScore)
{
    if (_stars)
        _stars->removeFromParent();
    _stars = add(makeStars(ChallengeCalendar::starsFor(normalScore)));
}

void GameOfTheDay::updateScore(int normalScore)
{
    const int stars = ChallengeCalendar::starsFor(normalScore);
    // The old stars are read from the calendar's entry, so this must run before the new result is
    // written there. Had the game 2 stars, a run worth 2 changes nothing, and one worth 3 starts
    // the fade.
    if (_entry.integer("stars") >= stars)
        return;
    constexpr double FADE_OUT_TIME = 0.5, FADE_IN_TIME = 1;
    // The callback keeps its own reference to the old icon. When the fade ends, _stars already
    // stands for the new one, which would otherwise be removed.
    _stars->tween(FADE_OUT_TIME, {.alpha = 0, .then = [oldStars = _stars] { oldStars->removeFromParent(); }});
    _stars = add(makeStars(stars));
    // Starts unseen, and is fully there half a second after the old icon has gone.
    _stars->setAlpha(0);
    _stars->tween(FADE_IN_TIME, {.alpha = 1});
}

Ref<Node> GameOfTheDay::makeStars(int stars) const
{
    // The number of stars is the index, so it must be from 0 to 3.
    static constexpr std::array STAR_ICONS = {"icon_unfinished", "icon_easy", "icon_normal", "icon_hard"};
    const auto icon = make<Image>(AppState::get().assets->texture(STAR_ICONS[stars]));
    icon->alignPivot();
    icon->setPosition(MIDDLE_X, HEADER_HEIGHT / 2);
    return icon;
}

} // namespace challenge
