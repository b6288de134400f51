#pragma once

#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

#include <set>

namespace insectfriends
{

// The insects and tablecloths of the picnic, in the order of the current run.
struct Guests
{
    explicit Guests(const GameContent& content)
        : insects(content.assets->textures("insect_")), cloths(content.assets->textures("table_"))
    {
    }

    std::vector<stage::Ref<stage::Texture>> insects, cloths;
};

// A tablecloth with insects, one more on each level. The player has to tap an insect that wasn't chosen
// before in this run. The board reports the choice, and the level's end once the cloth is taken away.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    stage::Node& insect(int number) const { return *_insects[number]; }

protected:
    void prepare(int level) override;

private:
    void layCloth();
    void layInsects(int count);
    void choose(int number);

    stage::Ref<stage::Node> _cloth;
    std::vector<stage::Ref<stage::Button>> _insects;
    std::set<int> _chosenInsects;
    int _clothsLaid = 0;
};

} // namespace insectfriends
