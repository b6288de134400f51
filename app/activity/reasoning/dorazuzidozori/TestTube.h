#pragma once

#include "app/activity/reasoning/dorazuzidozori/Rack.h"
#include "app/view/base/GameNode.h"

namespace dorazuzidozori
{

// A test tube with its spheres, seen through the glass.
class TestTube : public GameNode
{
public:
    static constexpr float TUBE_WIDTH = 128;

    TestTube(stage::Ref<GameContent> content, const Rack::Tube& spheres);

    // The top sphere rises out of the tube, or sinks back.
    void popUp();
    void putDown();
    // The top sphere goes over to another tube.
    void passSphere(TestTube& to);
    // All spheres in the tube swell for a moment, one after the other.
    void cheer();

private:
    stage::Node& topSphere() const { return *_spheres->children().back(); }
    void sink(stage::Node& sphere);

    stage::Ref<stage::Node> _spheres; // from the bottom up
};

} // namespace dorazuzidozori
