#pragma once

#include "app/view/base/GameNode.h"
#include "stage/controls/Button.h"

namespace decalcomanie
{

// The colours to choose from, one of them on the brush. Its place is the middle of its lower edge.
class Palette : public GameNode
{
public:
    explicit Palette(stage::Ref<GameContent> content);

    int color() const { return _color; }

private:
    void choose(int color);

    std::vector<stage::Ref<stage::Node>> _rings; // each shown on the chosen colour only
    int _color = 0;
};

} // namespace decalcomanie
