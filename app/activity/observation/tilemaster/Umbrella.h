#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace tilemaster
{

// A beach umbrella from above, in the middle of a square that can be touched.
class Umbrella : public GameNode
{
public:
    static constexpr float TILE_SIZE = 128;
    static constexpr double OPENING_TIME = 0.25;

    // `spin`: how fast the umbrella turns, in radians per second.
    Umbrella(stage::Ref<GameContent> content, int kind, float spin);

    int kind() const { return _kind; }
    void open(double delay);
    void showChosen(bool isChosen);

private:
    int _kind;
    stage::Ref<stage::Image> _shadow, _cloth;
};

} // namespace tilemaster
