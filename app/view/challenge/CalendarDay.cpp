/*
 * Draws one cell of the month in one of three forms: a plain recess without a number, a recess
 * with pressed-in text for a day to come, or a coloured key for a day up to today. Each update()
 * throws away the old drawing and builds the new one from the bottom layer up. The background is a
 * flat colour with a relief picture over it, and write() puts the two texts on top.
 */
#include "app/view/challenge/CalendarDay.h"

#include "app/AppState.h"
#include "app/model/ChallengeCalendar.h"
#include "app/view/base/SheetShadow.h"
#include "stage/display/Image.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

using namespace stage;

namespace challenge
{

namespace
{

constexpr Color BLANK_COLOR = 0x0E3A6D, FUTURE_COLOR = 0x0E4485;
constexpr Color NONE_COLOR = 0xFF4A04, PARTLY_DONE_COLOR = 0x4EA6FD, FINISHED_COLOR = 0x5FD64C;
constexpr Color FONT_COLOR = WHITE, FUTURE_FONT_COLOR = 0x0F3A6D, FUTURE_HIGHLIGHT_COLOR = 0x8FC0FF;
constexpr float DAY_FONT_SIZE = 36, PROGRESS_FONT_SIZE = 28;
constexpr Point DAY_POSITION{27, 24}; // the middle of the day's number
constexpr float CORNER_RADIUS = 10;
constexpr float MARGIN = 8; // right of the progress or tick in the lower corner

// With five games a day, 0 gives NONE_COLOR, 1 to 4 give PARTLY_DONE_COLOR and 5 gives
// FINISHED_COLOR.
Color colorFor(int progress)
{
    if (progress == 0)
        return NONE_COLOR;
    return progress < ChallengeCalendar::GAMES_PER_DAY ? PARTLY_DONE_COLOR : FINISHED_COLOR;
}

} // namespace

CalendarDay::CalendarDay(float height) : _height(height)
{
    // Draws the empty form, so that the cell has a look before its day is known. It uses _height,
    // which is set by then.
    update(0);
    // With the pivot in the middle, the calendar can place the cell by its centre.
    setPivot(WIDTH / 2, height / 2);
}

void CalendarDay::update(int day, int today, int progress)
{
    removeChildren();
    _day = day;
    if (day == 0)
        return addBackground(BLANK_COLOR, "day_mould");

    const std::string number = std::to_string(day);
    const std::string progressText =
        std::to_string(progress) + "/" + std::to_string(ChallengeCalendar::GAMES_PER_DAY);
    // The text is written twice: first a faint light copy, shifted by 1 each way, then the dark
    // one over it. In the other order the highlight would lie on top of the digits.
    if (day > today)
    {
        addBackground(FUTURE_COLOR, "day_mould");
        write(number, progressText,
              {.color = FUTURE_HIGHLIGHT_COLOR, .alpha = 0.38f, .offset = {1, 1}}); // as if pressed in
        write(number, progressText, {.color = FUTURE_FONT_COLOR});
        return setTouchable(false);
    }

    // The shadow is added before the background so that it lies beneath the key.
    add<SheetShadow>(Rect{0, 0, WIDTH, _height});
    addBackground(colorFor(progress), "day_key");
    // The frame is inset by 2 and its corner radius is smaller by the same 2, so its corners share
    // their centres with those of the key, at 10 from each edge.
    if (day == today)
        add<Shape>()->rectLine({2, 2, WIDTH - 4, _height - 4}, {.thickness = 4, .color = LIGHT},
                               Radii::all(CORNER_RADIUS - 2));
    // The tick takes the place of the "5/5" text, which is left empty, as both belong in the lower
    // right corner.
    const bool isFinished = progress == ChallengeCalendar::GAMES_PER_DAY;
    write(number, isFinished ? "" : progressText, {.color = FONT_COLOR, .hasShadow = true});
    if (isFinished)
    {
        const auto tick = add<Image>(AppState::get().assets->texture("icon_complete"));
        // Placed by its upper left corner: a tick 30 wide starts at 160 - 8 - 30 = 122.
        tick->setPosition(WIDTH - MARGIN - tick->width(), _height - 3 - tick->height());
    }
}

void CalendarDay::addBackground(Color color, const char* reliefName)
{
    add<Shape>()->rect({0, 0, WIDTH, _height}, {.color = color}, Radii::all(CORNER_RADIUS));
    add<SlicedImage>(AppState::get().assets->texture(reliefName), Insets::all(16), WIDTH, _height);
}

void CalendarDay::write(const std::string& day, const std::string& progress, const TextLook& look)
{
    const auto addText = [&](const std::string& words, float size, Point pivot, Point place)
    {
        const auto text =
            add<Text>(words, TextStyle{.size = size, .color = look.color, .hasShadow = look.hasShadow});
        text->alignPivot(pivot.x, pivot.y);
        text->setPosition(place + look.offset);
        text->setAlpha(look.alpha);
    };
    addText(day, DAY_FONT_SIZE, {0.5f, 0.5f}, DAY_POSITION);
    // The pivot {1, 1} holds the text by its lower right corner, so a longer text grows to the
    // left and the margin stays the same.
    addText(progress, PROGRESS_FONT_SIZE, {1, 1}, {WIDTH - MARGIN, _height});
}

} // namespace challenge
