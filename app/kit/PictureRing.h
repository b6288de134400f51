#pragma once

#include "app/kit/Ring.h"
#include "app/view/base/GameContent.h"

// The large pictures of art/holidays, one after the other in an order of chance. Only the one that is shown
// is in memory, and the next, which comes meanwhile:
//     PictureRing& _pictures = shared<PictureRing>();
class PictureRing
{
public:
    explicit PictureRing(const GameContent& content);

    // The same again while the next one is still on its way: to begin with the title's, which the game has
    // among its own pictures.
    stage::Ref<stage::Texture> next();

private:
    void bringNext();

    stage::Steps _steps; // a game that has gone reads no more
    Ring<std::string> _names;
    stage::Ref<stage::Texture> _picture;
    stage::Ref<stage::Assets> _coming;
};
