#pragma once

#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

#include <set>

namespace insectfriends
{

// The pictures of the insects and tablecloths, in the order in which the current run uses them.
struct PicnicPictures
{
    explicit PicnicPictures(const GameContent& content)
        : insects(content.assets->textures("insect_")), cloths(content.assets->textures("table_"))
    {
    }

    std::vector<stage::Ref<stage::Texture>> insects, cloths;
};

// A tablecloth with insects, one more on each level. The player has to tap an insect that wasn't chosen
// before in this run. Raises UPDATE_SCORE when an insect is tapped, and LEVEL_COMPLETE once the cloth has
// gone.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    stage::Node& insect(int index) const { return *_insects[index]; }

protected:
    void prepare(int level) override;

private:
    void layCloth();
    void layInsects(int count);
    void choose(int index);

    stage::Ref<stage::Node> _cloth;
    std::vector<stage::Ref<stage::Button>> _insects;
    std::set<int> _chosenInsects;
    int _laidClothCount = 0;
};

} // namespace insectfriends
