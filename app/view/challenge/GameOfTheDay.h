#pragma once

#include "stage/data/Xml.h"
#include "stage/display/Node.h"

namespace challenge
{

// One of a day's five games: what it is called, what it looks like, and the stars it has earned that day.
class GameOfTheDay : public stage::Node
{
public:
    static constexpr float BG_WIDTH = 200, BG_HEIGHT = 310;

    // `place`: index among the day's five games; it sets the colour.
    explicit GameOfTheDay(int place);

    // Shows the calendar's entry of an activity with its result.
    void update(const stage::Xml& entry);
    // Shows the stars for a score, given in percent of the full score.
    void showStars(int normalScore);
    // Lets the stars of a new run fade in if they are more than the entry has.
    void updateScore(int normalScore);
    const stage::Xml& entry() const { return _entry; }

private:
    stage::Ref<stage::Node> makeStars(int stars) const;

    int _place;
    stage::Xml _entry;
    stage::Ref<stage::Node> _stars;
};

} // namespace challenge
