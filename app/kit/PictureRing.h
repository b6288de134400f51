#pragma once

#include "app/kit/Ring.h"
#include "app/view/base/GameContent.h"

// The large pictures of art/holidays, one after the other in random order. While one is shown, the next is
// loaded, so that few are in memory at a time.
//     PictureRing& _pictures = shared<PictureRing>();
class PictureRing
{
public:
    explicit PictureRing(const GameContent& content);

    // Returns the last picture again while the next one is still loading; before the first is loaded, one of
    // the game's own pictures.
    stage::Ref<stage::Texture> next();

private:
    void loadNext();

    stage::Steps _steps; // stops the loading when the game goes
    Ring<std::string> _pictureNames;
    stage::Ref<stage::Texture> _picture;
    stage::Ref<stage::Assets> _nextAssets;
};
