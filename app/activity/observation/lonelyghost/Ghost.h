#pragma once

#include "stage/display/Image.h"
#include "stage/display/Quad.h"

namespace lonelyghost
{

// A ghost, positioned by its centre and touchable all over its square.
class Ghost : public stage::Node
{
public:
    static constexpr float TILE_SIZE = 230;

    explicit Ghost(stage::Ref<stage::Texture> picture)
    {
        add<stage::Quad>(TILE_SIZE, TILE_SIZE, stage::WHITE, 0.f)->alignPivot();
        add<stage::Image>(std::move(picture))->alignPivot();
    }

    // Bobs down and back up again and again. Each way takes `seconds`.
    void bob(double seconds)
    {
        constexpr float DISTANCE = 20;
        timeline()
            .move(*this, seconds, {.dy = DISTANCE, .ease = stage::Ease::ELASTIC_OUT})
            .move(*this, seconds, {.dy = -DISTANCE, .ease = stage::Ease::ELASTIC_IN})
            .repeat();
    }
};

} // namespace lonelyghost
