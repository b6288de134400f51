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

    // `index`: among the day's five games, from 0. It determines the colour.
    explicit GameOfTheDay(int index);

    // Shows the game of a calendar entry, with the stars it has earned.
    void update(const stage::Xml& entry);
    // Shows the stars for a score, given in percent of the full score.
    void showStars(int normalScore);
    // Fades in the stars for a new run if they are more than the game had before.
    void updateScore(int normalScore);
    const stage::Xml& entry() const { return _entry; }

private:
    stage::Ref<stage::Node> makeStars(int stars) const;

    int _index;
    stage::Xml _entry;
    stage::Ref<stage::Node> _stars;
};

} // namespace challenge
