#pragma once

#include "app/kit/Ring.h"
#include "app/view/base/GameContent.h"
#include "stage/Stage.h"

namespace lonelyghost
{

// A ring of the ghosts' pictures. Board, practice and title share it through `shared<Faces>()`.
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
