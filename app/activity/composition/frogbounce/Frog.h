#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Clip.h"

namespace frogbounce
{

// A frog of one of six colours. Its eyes keep their own colour, so they are a separate clip in front of the
// body. Positioned by its feet.
class Frog : public GameNode
{
public:
    Frog(stage::Ref<GameContent> content, int kind);

    void idle();
    void jump(); // plays the animation once
    void dive(); // plays the animation once, then hides the frog
    void rejoice();
    void smile();

private:
    void animate(const std::string& bodyPictures, const std::string& eyesPictures, bool isLooping);

    stage::Ref<stage::Clip> _body, _eyes;
};

} // namespace frogbounce
