#pragma once

#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

namespace decalcomanie
{

// The colours to choose from, one of them on the brush. Positioned by the middle of its lower edge.
class Palette : public GameNode
{
public:
    explicit Palette(stage::Ref<GameContent> content);

    int color() const { return _color; }

private:
    void choose(int color);

    std::vector<stage::Ref<stage::Node>> _rings; // only the one on the chosen colour is shown
    int _color = 0;
};

} // namespace decalcomanie
