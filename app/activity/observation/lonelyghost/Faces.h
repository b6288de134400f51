#pragma once

#include "app/kit/Ring.h"
#include "app/view/base/GameContent.h"
#include "stage/Stage.h"

namespace lonelyghost
{

// The pictures of ghosts, which take turns on the board, in the practice and on the title: `shared<Faces>()`.
class Faces : public Ring<stage::Ref<stage::Texture>>
{
public:
    explicit Faces(const GameContent& content) : Ring(shuffled(content.assets->textures("ghost_"))) {}

private:
    static std::vector<stage::Ref<stage::Texture>> shuffled(std::vector<stage::Ref<stage::Texture>> pictures)
    {
        stage::Stage::get().random().shuffle(pictures);
        return pictures;
    }
};

} // namespace lonelyghost
