#pragma once

#include "stage/assets/Assets.h"
#include "stage/display/Node.h"
#include "stage/display/Shape.h"

namespace menu
{

// The start-up screen: the app's name over a bar that grows while the shared pictures are loaded. Its own
// pictures are few, so that they are loaded quickly.
class Preloader : public stage::Node
{
public:
    Preloader();

    void update(float ratio);

private:
    void showTitle();

    stage::Rect _bar;
    stage::Ref<stage::Assets> _assets;
    stage::Ref<stage::Node> _scenery;
    stage::Ref<stage::Shape> _progressBar;
};

} // namespace menu
