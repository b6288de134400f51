#pragma once

#include "app/activity/reasoning/rodiradudud/Seat.h"
#include "app/view/base/GameNode.h"

namespace rodiradudud
{

// A clock that shows the time of day. Its hours carry the signs of a pattern, or an empty seat where the
// sign is hidden: the player chooses a seat, then a sign for it. The clock is positioned by its centre.
class Clock : public GameNode
{
public:
    explicit Clock(stage::Ref<GameContent> content);

    // Makes the signs appear one after the other, from one o'clock.
    void show(const Pattern& pattern);
    static constexpr double SHOW_TIME = 0.6;

    // Brings a sign from the point `from` on the stage to the chosen seat. If no seat is chosen,
    // makes the empty seats pulse and returns false.
    bool placeSign(Sign sign, stage::Point from);
    bool isFull() const;

    bool isCorrect() const;

    // Shows the answers beside their seats, one after the other. Returns how long that takes.
    double reveal();

private:
    void addHand(const char* picture, double turns);
    stage::Ref<Seat> addSeat(Sign answer, float rotation);
    void choose(Seat* seat); // null for none
    void showAnswer(Seat& seat);

    stage::Ref<stage::Node> _dial, _hands;
    stage::Ref<stage::Node> _marker; // round the chosen seat
    std::vector<stage::Ref<Seat>> _seats;
    Seat* _chosenSeat = nullptr;
};

} // namespace rodiradudud
