#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace rarozuzi
{

// Ten leaves, spread evenly, that fall behind the pillars again and again.
class Leaves : public GameNode
{
public:
    explicit Leaves(stage::Ref<GameContent> content);

private:
    struct Leaf
    {
        stage::Ref<stage::Image> picture;
        float x;
        float speed; // units a second
        float spin;  // radians a second
    };
    void advance(double elapsed);

    std::vector<Leaf> _leaves;
};

} // namespace rarozuzi
