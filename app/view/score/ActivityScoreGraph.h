#pragma once

#include "app/model/RunResult.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace score
{

// The spread of all players' scores in an activity, with a run's and the player's best score in it. It shows
// at once what is known, and better when the world has answered.
class ActivityScoreGraph : public stage::Node
{
public:
    ActivityScoreGraph(RunResult run, float width, float height);

    // The run's top percentage in the world, as far as that is known.
    static double proportion(const RunResult& run);

    // After scores have changed.
    void update();

private:
    void draw();
    void drawBar(double z, stage::Color color);
    stage::Point pointAt(double z) const;

    RunResult _run;
    float _width;
    float _height;
    stage::Ref<stage::Shape> _bars;
    stage::Ref<stage::Text> _standing;
};

} // namespace score
