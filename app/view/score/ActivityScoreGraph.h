#pragma once

#include "app/model/RunResult.h"
#include "app/view/score/Hill.h"
#include "app/view/score/Kestrel.h"
#include "stage/text/Text.h"

namespace score
{

// The distribution of all players' scores in an activity as a hill, with a run's and the player's best score
// marked. It is drawn at once, and again when the service has answered. The kestrel waits at the left until
// reveal().
class ActivityScoreGraph : public stage::Node
{
public:
    static constexpr double FLIGHT_TIME = 0.9;

    ActivityScoreGraph(RunResult run, float width, float height);

    // Returns the estimated percentage of all players who reach at least the run's score.
    static double proportion(const RunResult& run);

    // Draws the graph again after scores have changed.
    void update();
    // Lets the kestrel glide to the place of the run's score.
    void reveal();
    // Puts the kestrel at the place of the run's score without a flight.
    void revealAtOnce();
    // Celebrates a new best score for a moment, with light and large digits.
    void celebrate();

private:
    void addEveningSky(float width, float height, float cornerRadius);
    void draw();
    void drawMarks();
    void drawStanding();
    void writeStanding(const std::string& separator);
    void fly();
    void addTwinkle(stage::Point place, double delay);

    RunResult _run;
    double _bestScore;
    double _runZ = 0, _bestZ = 0;
    bool _isRevealed = false, _hasLanded = false;
    float _width;

    stage::Ref<stage::Node> _celebrationLights;
    stage::Ref<Hill> _hill;
    stage::Ref<Kestrel> _kestrel;
    stage::Ref<stage::Text> _standingText;
};

} // namespace score
