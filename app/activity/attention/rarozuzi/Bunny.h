#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Clip.h"

namespace rarozuzi
{

// The hero. Its position is on the ground below its feet; hops and falls move only its picture.
class Bunny : public GameNode
{
public:
    explicit Bunny(stage::Ref<GameContent> content);

    void stand();
    void hop(double seconds);
    void land();
    void fall(double seconds);
    void burn(double seconds);
    void comeBack(double seconds);

private:
    stage::Ref<stage::Image> _shadow;
    stage::Ref<stage::Clip> _body;
};

} // namespace rarozuzi
