/*
 * Builds a clock face whose hands show the current time, and lets the player fill the empty seats
 * on its ring. show() fills the dial and collects the seats in order of their hours. A touch on a
 * seat goes to choose(), which sets _chosenSeat and moves the marker, and placeSign() then hands
 * the sign to that seat. Once isFull() holds, reveal() goes through the same seats and shows the
 * answers.
 */
#include "app/activity/reasoning/rodiradudud/Clock.h"

#include "stage/Stage.h"
#include "stage/display/Filter.h"

#include <algorithm>

using namespace stage;

namespace rodiradudud
{

namespace
{

constexpr float HOUR_RADIUS = 195;
constexpr float ANSWER_RADIUS = 115; // inside the ring of seats

float rotationAt(int hour)
{
    // Index 0 is one step clockwise from the top, and the last index makes a full turn back to the
    // top.
    return static_cast<float>(hour + 1) * 2 * PI / Pattern::HOURS;
}

// Puts `piece` at `radius` from the middle of the clock, with its upper edge outwards.
void putAt(Node& piece, float rotation, float radius)
{
    piece.setRotation(rotation);
    // Rotation 0 gives (0, -radius), straight above the middle, and a quarter turn gives (radius,
    // 0).
    piece.setPosition(radius * std::sin(rotation), -radius * std::cos(rotation));
}

} // namespace

Clock::Clock(Ref<GameContent> content) : GameNode(std::move(content))
{
    add<Image>(texture("clock_frame"))->alignPivot();
    _dial = add<Node>();

    // The hands lie above the dial, so they must let touches through to the seats.
    _hands = add<Node>();
    _hands->setTouchable(false);
    const Date now = Stage::get().date();
    // Whole turns don't matter: 15:30 gives 15.5 / 12 = 1.29 turns, which looks the same as 3:30.
    addHand("clock_hourhand", (now.hour + now.minute / 60.0) / 12);
    addHand("clock_minutehand", now.minute / 60.0);
    _hands->add<Image>(texture("clock_center"))->alignPivot();

    _marker = add<Image>(texture("icon_selected"));
    _marker->alignPivot();
    _marker->setTouchable(false);
    _marker->hide();
}

void Clock::addHand(const char* picture, double turns)
{
    constexpr float TAIL_LENGTH = 40; // behind the axle
    const auto hand = _hands->add<Image>(texture(picture));
    hand->setPivot(hand->width() / 2, hand->height() - TAIL_LENGTH);
    hand->setRotation(static_cast<float>(turns) * 2 * PI);
}

void Clock::show(const Pattern& pattern)
{
    constexpr double POP_TIME = 0.2;
    for (int hour = 0; hour < Pattern::HOURS; ++hour)
    {
        const bool isHidden = std::ranges::count(pattern.hiddenHours(), hour) > 0;
        Ref<Node> piece;
        if (isHidden)
            piece = addSeat(pattern[hour], rotationAt(hour));
        else
        {
            piece = _dial->add<Symbol>(*content(), pattern[hour]);
            piece->setScale(Symbol::SCALE_ON_CLOCK);
        }
        putAt(*piece, rotationAt(hour), HOUR_RADIUS);
        // Symbols and seats differ in their final scale, so it is read before the piece shrinks to
        // 0 and then serves as the tween's target.
        const float scale = piece->scaleX();
        piece->setScale(0);
        // The starts are spread over the first 0.4 seconds, so even the last piece is fully grown
        // within SHOW_TIME.
        piece->tween(POP_TIME, {.scale = scale, .delay = (SHOW_TIME - POP_TIME) * hour / Pattern::HOURS});
    }
}

Ref<Seat> Clock::addSeat(Sign answer, float rotation)
{
    const auto seat = _dial->add<Seat>(content(), answer, rotation);
    seat->onTriggered(
        [this, &seat = *seat]
        {
            play(SoundManager::SELECT);
            // A second touch on the chosen seat gives up the choice.
            choose(_chosenSeat == &seat ? nullptr : &seat);
        });
    _seats.push_back(seat);
    return seat;
}

void Clock::choose(Seat* seat)
{
    _chosenSeat = seat;
    _marker->setVisible(seat);
    if (!seat)
        return;
    _marker->setPosition(seat->position());
    _marker->setScale(1.3f);
    _marker->tween(0.2, {.scale = 1});
}

bool Clock::placeSign(Sign sign, Point from)
{
    if (!_chosenSeat)
    {
        for (const auto& seat : _seats)
            seat->pulse();
        return false;
    }
    _chosenSeat->toTop(); // the sign flies over the other seats
    _chosenSeat->take(sign, from);
    // Each sign needs a new choice of seat, so a second key press can't replace the sign just
    // placed.
    choose(nullptr);
    return true;
}

bool Clock::isFull() const
{
    // Also true as long as there are no seats, as before show().
    return std::ranges::all_of(_seats, [](const auto& seat) { return seat->isTaken(); });
}

bool Clock::isCorrect() const
{
    return std::ranges::all_of(_seats, [](const auto& seat) { return seat->isCorrect(); });
}

double Clock::reveal()
{
    constexpr double LANDING_TIME = 0.4; // lets the last sign reach its seat
    constexpr double TIME_PER_ANSWER = 0.3;
    // Hides the marker, which would otherwise stay round a seat during the answers.
    choose(nullptr);
    _hands->tween(LANDING_TIME, {.alpha = 0});
    // Three seats get their answers at 0.4, 0.7 and 1.0 seconds. The result is 1.3, when the last
    // answer has finished growing.
    double time = LANDING_TIME;
    for (const auto& seat : _seats)
    {
        after(time, [this, &seat = *seat] { showAnswer(seat); });
        time += TIME_PER_ANSWER;
    }
    return time;
}

void Clock::showAnswer(Seat& seat)
{
    seat.showWhetherCorrect();
    const auto symbol = _dial->add<Symbol>(*content(), seat.answer());
    symbol->setFilter(Filter::shadow());
    // The same rotation as the seat's, but a smaller radius, puts the answer right beside its seat
    // on the inner side.
    putAt(*symbol, seat.rotation(), ANSWER_RADIUS);
    symbol->setScale(0);
    symbol->tween(0.3, {.scale = Symbol::SCALE_ON_CLOCK});
}

} // namespace rodiradudud
