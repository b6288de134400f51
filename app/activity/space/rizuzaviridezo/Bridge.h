#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

namespace rizuzaviridezo
{

// A ladder that grows upright from the edge of a roof, and is then lowered across the gap. Positioned by its
// foot.
class Bridge : public GameNode
{
public:
    static constexpr double LOWER_TIME = 1;

    explicit Bridge(stage::Ref<GameContent> content) : GameNode(std::move(content))
    {
        const auto picture = texture("log_source");
        _ladder = add<stage::TiledImage>(picture, picture->width(), 0.f);
        add<stage::Image>(texture("hindge_source"))->alignPivot();
        setLength(4);
    }

    float length() const { return _length; }
    void setLength(float length)
    {
        constexpr float MAX_LENGTH = 480;
        _length = std::min(length, MAX_LENGTH);
        _ladder->setHeight(_length);
        _ladder->setOffset(0, _length); // so that the rungs stay where they are
        _ladder->setPivot(_ladder->width() / 2, _length);
    }
    void lowerAtOnce() { _ladder->setRotation(stage::PI / 2); }
    void lower() { _ladder->tween(LOWER_TIME, {.rotation = stage::PI / 2, .ease = stage::Ease::CUBIC_IN}); }

private:
    stage::Ref<stage::TiledImage> _ladder;
    float _length = 0;
};

} // namespace rizuzaviridezo
