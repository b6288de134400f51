#pragma once

#include "app/view/fittest/TestCard.h"

#include <vector>

namespace fittest
{

// The result of the fit test: a graph with a spoke for each category, on which the player's score is marked,
// between the cards of the tests. The page's key raises "play_next".
class ResultPage : public stage::Node
{
public:
    static constexpr const char* PLAY_NEXT = "play_next";

    explicit ResultPage(const std::vector<stage::Xml>& tests);

    // Lets the graph grow from the middle, spoke by spoke, after `delay` seconds.
    void update(const std::vector<double>& results, double delay);

private:
    void addRings();
    void addCards(const std::vector<stage::Xml>& tests);
    void addLegend();
    void addTitle();
    void addButton();
    // `progress` is the number of spokes that have grown; 2.5 is half-way through the third.
    void draw(const std::vector<double>& results, float progress);

    stage::Point _center;
    stage::Ref<stage::Shape> _graph;
    std::vector<stage::Ref<TestCard>> _cards;
};

} // namespace fittest
