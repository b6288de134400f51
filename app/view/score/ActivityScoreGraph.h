#pragma once

#include "app/view/base/ActivityDocument.h"
#include "stage/display/Shape.h"
#include "stage/text/Text.h"

namespace score
{

// The spread of all players' scores in an activity, with the player's newest and best score in it. It shows
// at once what is known, and better when the world has answered.
class ActivityScoreGraph : public stage::Node
{
public:
    ActivityScoreGraph(ActivityDocument document, float width, float height);

    // After scores have changed.
    void update();

private:
    void draw();
    void drawBar(double z, stage::Color color);
    stage::Point pointAt(double z) const;

    ActivityDocument _document;
    float _width;
    float _height;
    stage::Ref<stage::Shape> _bars;
    stage::Ref<stage::Text> _standing;
};

} // namespace score
