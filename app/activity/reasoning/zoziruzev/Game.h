#pragma once

#include "app/activity/reasoning/zoziruzev/Painting.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

namespace zoziruzev
{

// An original painting, and below it an equal one among three forgeries. A tap in this row ends the deal.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void prepare(int level) override;

private:
    void addPaintings(const std::string& sceneName);
    void judge(Painting& painting, bool isGenuine);
    void endLevel(bool isGenuine);

    Ring<std::string> _sceneNames;
    stage::Ref<Painting> _original;
    std::vector<stage::Ref<Painting>> _row; // from left to right
};

} // namespace zoziruzev
