#pragma once

#include "stage/display/Node.h"
#include "stage/display/Shape.h"

// The start-up screen: the app's name over a bar that grows while the shared pictures and sounds are loaded.
class Preloader : public stage::Node
{
public:
    Preloader();

    void update(float ratio);

private:
    stage::Rect _bar;
    stage::Ref<stage::Shape> _progress;
};
