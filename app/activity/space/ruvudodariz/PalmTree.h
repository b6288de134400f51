#pragma once

#include "stage/Stage.h"
#include "stage/display/Image.h"

#include <cmath>

namespace ruvudodariz
{

// A palm tree that sways in the wind. Positioned by its foot.
class PalmTree : public stage::Image
{
public:
    explicit PalmTree(stage::Ref<stage::Texture> picture)
        : Image(std::move(picture)), _pace(stage::Stage::get().random().between(0.9, 1.8))
    {
        setTouchable(false);
        alignPivot(0.5f, 1);
        steps().everyFrame([this](double elapsed) { sway(elapsed); });
    }

private:
    void sway(double elapsed)
    {
        constexpr float MAX_ANGLE = 0.05f;
        _time += elapsed;
        setSkew(MAX_ANGLE * static_cast<float>(std::sin(_time * _pace)));
    }

    double _pace; // of the swaying, in radians a second
    double _time = 0;
};

} // namespace ruvudodariz
